/*
 * Plays the learning of a skill through real taps, a test socket and manual frames. It covers a
 * player who picks a card, closes the screen, opens it again and picks once more before the server
 * has answered.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { frames, stage } from '../../engine';
import { serveFiles } from '../../engine/testFiles';
import { tap } from '../../engine/testPointer';
import { Protocol, WebSocketManager } from '../../net';
import { loadSchemas } from '../../net/loadSchemas';
import { TestSocket } from '../../net/testSocket';
import { GameDataManager, HeroVo } from '../../state';
import { ConfigManager } from '../../tables';
import { readTables } from '../../tables/testTables';
import { LayerManager, TipsManager } from '../../ui';
import { SkillStudyMediator } from './SkillStudyMediator';
import { placeOf } from './SkillStudyViewUI';

/**
 * The id has to match `petId` in the answer, or the screen ignores it.
 */
const hero = Object.assign(new HeroVo(), { heroId: 7n, configId: 110000001, qualityId: 10005, image: 11 });

beforeAll(async () => {
  await stage.start();
  await readTables();
  await loadSchemas();
  // Time now passes only through `frames.step`, so the flights and animations wait for the test.
  frames.manual();
  LayerManager.ins.init();
  serveFiles({});
  vi.stubGlobal('WebSocket', TestSocket);
});

// The handler finds the dragon through this dictionary; without the entry it would pass on
// undefined.
beforeEach(() => {
  hero.skillCount = 2;
  GameDataManager.ins.selfPlayerData.heroVoDic.set(hero.heroId, hero);
});

async function connect(): Promise<TestSocket> {
  WebSocketManager.ins.connect('game', 1);
  await vi.waitFor(() => expect(TestSocket.opened).not.toEqual([]));
  // Taking the socket out of the list keeps a later call from getting the same one.
  const socket = TestSocket.opened.pop() as TestSocket;
  socket.open();
  return socket;
}

function open(): SkillStudyMediator {
  const screen = new SkillStudyMediator(hero).open();
  frames.step(50);
  return screen;
}

/** Starts, and picks the first card before it moves. */
function pick(): void {
  const { x, y } = placeOf(0);
  // The middle of the start button: 215 + 320 / 2 and 894 + 108 / 2.
  tap(375, 948);
  tap(x, y);
}

test('a reopened screen shows the skill that was requested before', async () => {
  const tip = vi.spyOn(TipsManager.ins, 'showCenterFloatMsg').mockImplementation(() => {});
  const socket = await connect();
  const skill = ConfigManager.ins.heroSkillDic.values[0];
  const closed = open();
  pick();
  closed.dispose();
  const screen = open();
  pick();
  socket.answer([Protocol.RES_PET_STUDY_SKILL, { petId: 7n, skillCount: 1, skill: { skillId: skill?.sid } }]);
  // The answer may arrive before the cards are dealt, so frames are stepped until the card has
  // turned and its message appears.
  await vi.waitFor(() => {
    frames.step(50);
    expect(tip.mock.lastCall?.[0]).toBe(`领悟成功，获得技能${skill?.name}`);
  }, 30_000);
  // Two picks, yet one request: the second is not sent while the first is unanswered.
  expect(socket.sentIds).toEqual([Protocol.REQ_PET_STUDY_SKILL]);
  screen.dispose();
  tip.mockRestore();
});
