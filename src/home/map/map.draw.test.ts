/*
 * Drives the real map, gate list and beast countdown on an opened stage, with taps and frames
 * stepped by hand, so that no test waits for real time. Tests that open a screen first put the
 * player's progress into the shared `GameDataManager`. Results are read from the views, or from
 * spies on the tips and on `ClientSender`, which still call through to the real methods.
 */
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { frames, type Label, Sprite } from '../../engine';
import { provideHost } from '../../engine/clock';
import { point, quickTap, tap } from '../../engine/testPointer';
import { ClientSender } from '../../net';
import { GameDataManager } from '../../state';
import { ConfigManager, GateSceneConfig } from '../../tables';
import { LayerManager, ModuleManager, ModuleRegister, TipsManager, UIManager } from '../../ui';
import { SweepBuyMediator } from '../earnings/SweepBuyMediator';
import { openStage } from '../testStage';
import { BossArrival } from './BossArrival';
import { GateListMediator } from './GateListMediator';
import { gateState, sweepGoods } from './gateState';
import { MapWorldMediator } from './MapWorldMediator';

/**
 * Steps of 20 ms let motions and timers run as they would in play. A time that is no multiple of
 * 20 is rounded up: 50 takes three steps, which make 60 ms.
 */
const playFor = (ms: number) => {
  for (let i = 0; i < ms; i += 20) frames.step(20);
};

/**
 * Writes into the one shared player object, so the values stay until a test calls this again. The
 * idle fight stands at gate 10001 in every case.
 */
const player = (gate: bigint, map: bigint, sweepNum = 3n) =>
  Object.assign(GameDataManager.ins.selfPlayerData, {
    level: 30n,
    mapSceneMaxId: gate,
    mapMaxId: map,
    mapSceneId: 10001n,
    sweepNum,
  });

beforeAll(async () => {
  await openStage('map', 'scene');
  ConfigManager.ins.parseMap();
  ConfigManager.ins.parseGateScene();
  ModuleManager.ins.register('MapWorldMediator', MapWorldMediator);
  ModuleManager.ins.register('GateListMediator', GateListMediator);
});

beforeEach(() => {
  vi.spyOn(TipsManager.ins, 'showCenterFloatMsg');
});

// Screens left open by a failed test would otherwise take the taps of the next one, and the spies
// would keep their call counts.
afterEach(() => {
  ModuleManager.ins.dispose();
  UIManager.ins.clearAllUIS();
  vi.restoreAllMocks();
});

// ---------------------------------------------------------------- the map

const openMap = (): MapWorldMediator => {
  const map = ModuleManager.ins.showModuleMediator(ModuleRegister.mapWorldMediator) as MapWorldMediator;
  playFor(5000);
  // With the board at 0, board coordinates serve as tap positions without conversion.
  map.getView().sprElements.x = 0;
  return map;
};

/** A point on each land, in the board's coordinates. */
const FOREST = { x: 231 + 330, y: 622 + 100 };
const BORDER = { x: 447 + 240, y: 857 + 120 };

const gateLists = () => LayerManager.ins.uiLayer.children.filter((view) => 'listGate' in view);

test('an open land shows its gates once, however often it is tapped; they close with the map', () => {
  player(10005n, 1001n);
  const map = openMap();
  tap(BORDER.x, BORDER.y);
  playFor(40);
  // Comes 40 ms after the first tap, while the first list may still be opening.
  tap(BORDER.x, BORDER.y);
  playFor(400);
  expect(gateLists()).toHaveLength(1);
  map.dispose();
  expect(LayerManager.ins.uiLayer.maskCount).toBe(0);
  expect(gateLists()).toHaveLength(0);
});

test('a closed land says why it is closed; a drag over an open one opens nothing', () => {
  player(10005n, 1001n);
  const map = openMap();
  tap(FOREST.x, FOREST.y);
  expect(TipsManager.ins.showCenterFloatMsg).toHaveBeenCalledWith('关卡未开启，请通关上一地图所有关卡', 30);
  point('down', BORDER.x, BORDER.y);
  point('move', BORDER.x - 15, BORDER.y);
  point('up', BORDER.x - 15, BORDER.y);
  playFor(400);
  // The board goes on after the finger is lifted: 15 px of finger take it to -55.
  expect(map.getView().sprElements.x).toBe(-55);
  expect(gateLists()).toHaveLength(0);
  map.dispose();
});

// ---------------------------------------------------------------- gates

test.each([
  {
    name: 'below the highest gate, before sweeping is learned',
    gate: 10001,
    highest: 10003n,
    map: 1001n,
    is: 'beaten',
  },
  { name: 'below the highest gate', gate: 10001, highest: 10015n, map: 1002n, is: 'sweep' },
  { name: 'the highest gate', gate: 10015, highest: 10015n, map: 1002n, is: 'challenge' },
  { name: 'above the highest gate', gate: 10016, highest: 10015n, map: 1002n, is: 'locked' },
  { name: 'on a map that is not open yet', gate: 10011, highest: 10011n, map: 1001n, is: 'locked' },
])('$name: $is', ({ gate, highest, map, is }) => {
  // The highest map counts as well as the highest gate: in the last case gate 10011 equals the
  // highest gate, yet it is locked while 1001 is the highest map.
  player(highest, map);
  expect(gateState(Object.assign(new GateSceneConfig(), { sid: gate }))).toBe(is);
});

test('of many possible goods the first four show, of none none', () => {
  const goods = (awardsRandom_true: string) => sweepGoods(Object.assign(new GateSceneConfig(), { awardsRandom_true }));
  // The first number of each entry is what comes back; the fifth entry, 9, is dropped.
  expect(goods('5,1,10;6,1,10;7,2,10;8,1,10;9,1,10')).toEqual([5, 6, 7, 8]);
  expect(goods('0')).toEqual([]);
});

const openGates = (): GateListMediator => {
  const list = ModuleManager.ins.showModuleMediator(ModuleRegister.gateListMediator, 1001) as GateListMediator;
  playFor(400);
  return list;
};

test.each([10004n, 10008n, 10010n])('the list opens scrolled to gate %i, which can be challenged', (gate) => {
  player(gate, 1001n);
  const list = openGates();
  const { listGate } = list.getView();
  const buttons = listGate.cells.filter(({ btnChanllege }) => btnChanllege.visible);
  const places = buttons.map(({ btnChanllege }) => btnChanllege.toStage(0, btnChanllege.height).y);
  // Passes only if exactly one challenge button is visible. The next line checks that its bottom
  // edge lies above the list's.
  expect(places).toEqual([expect.any(Number)]);
  expect(places[0]).toBeLessThan(listGate.y + listGate.height);
  list.dispose();
});

const FIRST_ROW = 292;
/** Sweep button of the first row. */
const SWEEP = { x: 75 + 482 + 50, y: FIRST_ROW + 78 + 30 };

test('a sweep button is disabled for two seconds after a sweep', () => {
  player(10015n, 1002n);
  const sweep = vi.spyOn(ClientSender, 'reqMapSweepFight');
  const list = openGates();
  tap(SWEEP.x, SWEEP.y);
  playFor(1000);
  tap(SWEEP.x, SWEEP.y);
  expect(sweep.mock.calls).toEqual([[10001]]);
  expect(TipsManager.ins.showCenterFloatMsg).toHaveBeenCalledWith('2秒之后才能扫荡', 30);
  // Makes 2100 ms since the first tap, just past the pause of two seconds.
  playFor(1100);
  tap(SWEEP.x, SWEEP.y);
  expect(sweep).toHaveBeenCalledTimes(2);
  list.dispose();
});

test('without sweeps left the button offers to buy more, and is disabled too', () => {
  player(10015n, 1002n, 0n);
  const sweep = vi.spyOn(ClientSender, 'reqMapSweepFight');
  const list = openGates();
  tap(SWEEP.x, SWEEP.y);
  quickTap(SWEEP.x, SWEEP.y);
  // Two taps but one screen, because the second tap falls into the pause.
  expect([...UIManager.ins.UIObjs].filter((screen) => screen instanceof SweepBuyMediator)).toHaveLength(1);
  expect(sweep).not.toHaveBeenCalled();
  list.dispose();
});

test('a tap on a row moves the idle fight there, also if it is there already; a tap beside closes the list', () => {
  player(10015n, 1002n);
  const change = vi.spyOn(ClientSender, 'reqMapChangeScene');
  const list = openGates();
  tap(150, FIRST_ROW + 174 + 80);
  // The player stands at 10001 already, and the request goes out all the same.
  tap(150, FIRST_ROW + 80);
  expect(change.mock.calls).toEqual([[10002], [10001]]);
  tap(20, 1250);
  expect(list.disposed).toBe(true);
});

// ---------------------------------------------------------------- giant beasts

test('the countdown to the giant beasts continues while the page is hidden, and is updated at the next full minute', () => {
  let time = 1_700_000_000_000;
  provideHost({ now: () => time });
  const panel = new Sprite();
  const refresh = vi.fn();
  new BossArrival(panel, refresh).show(100);
  const after = (seconds: number) => {
    // The clock may jump by many seconds while only one frame of 1000 ms runs, as on a hidden
    // page.
    time += seconds * 1000;
    frames.step(1000);
    const [bar] = panel.children as unknown as { lab_BossTime: Label }[];
    return [bar?.lab_BossTime.text, refresh.mock.calls.length];
  };
  // The text shows three seconds more than remain: after 1 of 100 seconds 99 remain, and 102 reads
  // 00:01:42.
  expect(after(1)).toEqual(['BOSS即将来袭 00:01:42', 0]);
  expect(after(41)).toEqual(['BOSS即将来袭 00:01:01', 0]);
  // Now 62 seconds have passed. The text falls from 61 to 41 seconds, and passing the full minute
  // calls `refresh` once; the second after that changes neither.
  expect(after(20)).toEqual(['BOSS即将来袭 00:00:41', 1]);
  expect(after(1)).toEqual(['BOSS即将来袭 00:00:41', 1]);
  panel.destroy();
  provideHost();
});
