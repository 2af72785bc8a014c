import { expect, test } from 'vitest';
import type { Player } from '../../server/Player.ts';
import { createDragon } from '../../server/rules/dragons.ts';
import { RoleAttributeType } from '../../src/core/enums/index.ts';
import { Game } from '../game.ts';

const game = await Game.shared();
const { site } = game;

const KINDS = 32;

/** Gives a dragon of each kind in this range. */
function collect(player: Player, first: number, last: number): void {
  for (let kind = first; kind <= last; kind++) {
    player.state.pets.push(createDragon(player, { configId: 110000000 + kind, image: 11 }));
  }
}

test('the handbook rewards a new appearance, and five kinds of dragons; its chest is empty after the last reward', async () => {
  await game.comeBack('collector', { [RoleAttributeType.GEMS]: 0 }, (player) => collect(player, 1, 5));
  await game.tap('btn_handbook');
  await game.reads('迅猛龙');
  await game.tap('btn_get');
  await game.sees('txt_isget');
  expect(game.player?.attribute(RoleAttributeType.GEMS)).toBeGreaterThan(0);
  await game.tap('clip_box');
  await game.tap('btn_get');
  await game.reads('觉醒果实x1');
  await game.tap('btn_close');

  game.change((player) => {
    collect(player, 6, KINDS);
    Object.assign(player.state.sections.handbook ?? {}, { claimed: 30 });
  });
  await game.tap('btn_handbook');
  await game.reads(`${KINDS}/${KINDS}`);
  expect(await site.read('clip_box', 'index')).toBe(1);
  await game.tap('clip_box');
  await game.tap('btn_get');
  await game.reads('觉醒果实x1');
  expect(await site.read('clip_box', 'index')).toBe(2);
  await game.tap('btn_close');
  await game.sees('btnHome');
  expect(site.faults).toEqual([]);
});
