/*
 * Claims two rewards of the handbook on screen, one for the appearance of a dragon and one for
 * owning five kinds, starting without gems so that a gain is visible.
 */
import { expect, test } from 'vitest';
import { createDragon } from '../../server/rules/dragons.ts';
import { RoleAttributeType } from '../../src/core/enums/index.ts';
import { Game } from '../game.ts';

const game = await Game.shared();
const { site } = game;

test('the handbook rewards a new appearance, and five kinds of dragons', async () => {
  await game.comeBack('collector', { [RoleAttributeType.GEMS]: 0 }, (player) => {
    // The config ids run from 110000001 to 110000005, so each dragon is of a different kind.
    for (let kind = 1; kind <= 5; kind++)
      player.state.pets.push(createDragon(player, { configId: 110000000 + kind, image: 11 }));
  });
  await game.tap('btn_handbook');
  await game.reads('迅猛龙');
  await game.tap('btn_get');
  await game.sees('txt_isget');
  expect(game.player?.attribute(RoleAttributeType.GEMS)).toBeGreaterThan(0);
  await game.tap('clip_box');
  await game.tap('btn_get');
  await game.reads('觉醒果实x1');
  await game.tap('btn_close');
  await game.misses('btn_close');
  expect(site.faults).toEqual([]);
});
