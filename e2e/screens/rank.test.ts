/*
 * Opens the ranking window and goes through its tabs, comparing the first list with the strongest
 * player that the server knows.
 */
import { beforeEach, expect, test } from 'vitest';
import type { Player } from '../../server/Player.ts';
import { RoleAttributeType } from '../../src/core/enums/index.ts';
import { Game } from '../game.ts';

/**
 * These are cell indexes in `list_title`. Index 0 is the ranking by power, which is open from the
 * start.
 */
const ARENA = 1;
const CLANS = 2;
const GATES = 3;

const game = await Game.shared();
const { site } = game;

beforeEach(() => game.comeBack('climber'));

test('each ranking is requested when its tab is selected, and shows its leader', async () => {
  const force = (player: Player) => player.attribute(RoleAttributeType.FORCE);
  // Computed after `comeBack`, so the returning player takes part. On equal power the earlier
  // player stays the leader.
  const leader = game.server.world.all.reduce((best, one) => (force(one) > force(best) ? one : best));
  await game.tap('btn_rank');
  await game.reads(leader.state.name);
  await game.tapCell('list_title', ARENA);
  // Only visitors of the arena have a rank there.
  await expect.poll(() => site.read('pnl_pvp', 'self_rank.text')).toBe('0');
  await game.tapCell('list_title', CLANS);
  await game.reads('详情');
  await game.tapCell('list_title', GATES);
  await game.sees('scene_name');
  await game.tap('btn_close');
  await game.misses('pnl_scene');
  expect(site.faults).toEqual([]);
});
