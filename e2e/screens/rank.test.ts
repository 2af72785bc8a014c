import { beforeEach, expect, test } from 'vitest';
import { Game } from '../game.ts';

const game = await Game.shared();
const { site } = game;

beforeEach(() => game.comeBack('climber'));

test('the boards show who leads', async () => {
  await game.tap('btn_rank');
  await game.reads(game.player?.state.name ?? '');
  await site.tapWords('部落');
  await game.reads('详情');
  await site.tapWords('关卡');
  await game.sees('pnl_scene');
  await game.tap('btn_close');
  await game.misses('pnl_scene');
  expect(site.faults).toEqual([]);
});
