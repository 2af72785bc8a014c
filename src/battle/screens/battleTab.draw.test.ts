/*
 * Plays whole fights on a simulated clock and checks that the battle tab survives them and cleans
 * up. The requests that matter are replaced by mocks: `waves` counts finished idle waves, and
 * `onSeen` is what the server answers after a playback. `receive` delivers a log as the main
 * screen would, and `until` advances the clock until a condition holds. After each test, the pools
 * must be as full as before it, and no timer, loop or figure may be left.
 */
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { anyFight } from '../../../server/fight/anyFight';
import { BattleType, EventManager, GameButtomTabIndex, GameConfig, LoopManager } from '../../core';
import { timers } from '../../engine';
import type { TestClock } from '../../engine/testClock';
import { ClientSender } from '../../net';
import { GameDataManager, GoodsVo, HeroVo } from '../../state';
import { ConfigManager } from '../../tables';
import { GetHeroView, LayerManager, ModuleManager, ObjectPoolUtil, UIManager } from '../../ui';
import { BattleEngine } from '../BattleEngine';
import type { BloodUpdate } from '../index';
import type { FighterPetInfo } from '../log/FighterPetInfo';
import { FightLogInfo } from '../log/FightLogInfo';
import { FightLogs } from '../log/FightLogs';
import { MapManager } from '../map/MapManager';
import { filesArrive, prepareFights } from '../testStage';
import type { BattleFailMediator } from './BattleFailMediator';
import type { BattleSuccessMediator } from './BattleSuccessMediator';
import { BloodRow } from './BloodRow';
import { ChallengeBossViewUI } from './ChallengeBossViewUI';
import { MapBattleMediator } from './MapBattleMediator';
import screens from './screens';

const pools = ['hero', 'enemy', 'skill', 'floatFontTips'];
/**
 * Free objects per pool, in the order of `pools`, so index 1 stands for the enemies.
 */
const idle = () => pools.map((kind) => ObjectPoolUtil.idleCount(kind));
const state = GameDataManager.ins;

/**
 * Serves only as the owner of the timer that delays the server's answer.
 */
const server = {};

let clock: TestClock;
let tab: MapBattleMediator;
let full: number[];
let waves = 0;
/** The server's answer to the end of a playback. */
let onSeen = () => {};

beforeAll(async () => {
  clock = await prepareFights();
  for (const [name, screen] of Object.entries(screens)) ModuleManager.ins.register(name, screen);
  MapManager.ins.initGridMapConfig();
  vi.spyOn(console, 'warn').mockImplementation(() => {});
});

beforeEach(() => {
  state.clearAll();
  // The baseline for `afterEach`: a figure that isn't returned makes its pool smaller than this.
  full = idle();
  waves = 0;
  onSeen = () => BattleEngine.ins.showBossBattleResultView([]);
  vi.spyOn(ClientSender, 'reqMapNormalFightEnd').mockImplementation(() => void waves++);
  // The answer comes a frame later, as a real one would not arrive within the call. `onSeen` is
  // looked up only then, so a test can still replace it.
  vi.spyOn(ClientSender, 'reqTureFightEnd').mockImplementation(() => timers.onceFrames(1, server, () => onSeen()));
  Object.assign(state.selfPlayerData, {
    playerId: 10_000_001n,
    mapId: 1001n,
    mapSceneId: 10001n,
    mapSceneMaxId: 10001n,
  });
  state.selfPlayerData.initPlayerRoleVo();
});

afterEach(() => {
  BattleEngine.ins.dispose();
  tab.dispose();
  UIManager.ins.clearAllUIS();
  // Five seconds for effects that are still running to end and return their objects, before
  // anything is counted.
  for (let rest = 0; rest < 50; rest++) clock.step(100);
  expect(idle()).toEqual(full);
  expect([timers.count, LoopManager.ins.count, LayerManager.ins.roleLayer.childCount]).toEqual([0, 0, 0]);
});

/** Puts dragons into the first slots of the lineup. */
function lineUp(count: number): void {
  const kinds = ConfigManager.ins.heroTypeDic.values;
  state.selfPlayerData.upHeroVos = Array.from({ length: count }, (_, slot) => {
    const looks = { configId: kinds[slot]?.sid, image: 11, qualityId: 10005 };
    const hero = Object.assign(new HeroVo(), { heroId: BigInt(slot + 1), ...looks });
    hero.initBaseData();
    // Slots and kinds both count from 0, while the hero ids above start at 1.
    hero.lineupGrid = slot;
    hero.initRowColPos();
    return hero;
  });
}

function enter(): void {
  tab = new MapBattleMediator().open();
  tab.enterMapBattle();
  tab.updateSceneMap(true);
}

/**
 * Maps a fight kind to the way the tab presents it. For a kind that isn't listed, `receive` shows
 * nothing.
 */
const show: Partial<Record<BattleType, () => void>> = {
  [BattleType.PVE_BOSS]: () => tab.awaitBoss(),
  [BattleType.PVE_CRUSADE]: () => tab.enterPveAgentChalleangeBoss(),
  [BattleType.PVP_PK]: () => tab.enterPvp(),
  [BattleType.PVP_AREAM]: () => tab.enterPvp(),
  [BattleType.PVE_EXERCISE]: () => {
    // The practice fight starts like a gate boss, but the figures are created from its log,
    // because a new player has none.
    tab.awaitBoss();
    tab.initNewPlayerHeros();
  },
};

/** Passes a log to the battle tab like the main screen. */
function receive(kind: BattleType): void {
  FightLogs.ins.take(new FightLogInfo(anyFight(kind, kind)), () => show[kind]?.());
}

async function until(isDone: () => boolean): Promise<void> {
  for (let step = 0; !isDone(); step++) {
    // 60,000 steps of 50 ms are 50 minutes of game time. A fight that hangs thus fails with a
    // clear message instead of looping forever.
    if (step > 60_000) throw new Error('nothing happens any more');
    clock.step(50);
    // Loading doesn't advance with the simulated clock, so pending files get a chance every half
    // second of game time.
    if (step % 10 === 0) await filesArrive();
  }
}

/**
 * A copy, because closing a result changes the list that the test is walking through.
 */
const results = () => [...UIManager.ins.UIObjs];

const fightView = (): ChallengeBossViewUI | undefined =>
  LayerManager.ins.uiLayer.children.find((view) => view instanceof ChallengeBossViewUI);

test('200 waves pass despite bosses, duels, an empty lineup, missing models and other tabs', async () => {
  lineUp(5);
  enter();
  await until(() => waves === 30);

  receive(BattleType.PVE_BOSS);
  // Arrives while the boss fight is still busy, so it has to wait. The boss log must remain the
  // current one until its result is closed.
  receive(BattleType.PVP_PK);
  await until(() => results().length > 0);
  expect(FightLogs.ins.current?.fightType).toBe(BattleType.PVE_BOSS);
  // From here on a playback ends without a result screen, so the duel finishes by itself.
  onSeen = () => BattleEngine.ins.challegenBossFastEnd(FightLogs.ins.current);
  for (const result of results()) result.dispose();
  await until(() => state.isChallengeBoss);
  expect(FightLogs.ins.current?.fightType).toBe(BattleType.PVP_PK);
  // The duel has a screen of its own, so the tab has to be hidden until it is over.
  expect(tab.getView().visible).toBe(false);
  await until(() => !FightLogs.ins.isBusy);
  expect(tab.getView().visible).toBe(true);

  const { HERO_DEFAULT_ANI_MODELID } = GameConfig;
  // The default model now points to files that don't exist. The waves must go on regardless.
  Object.assign(GameConfig, { HERO_DEFAULT_ANI_MODELID: 'missing011' });
  lineUp(2);
  await until(() => waves === 100);
  Object.assign(GameConfig, { HERO_DEFAULT_ANI_MODELID });

  lineUp(0);
  // The wave that is under way may still end. Then a minute passes in which an empty lineup must
  // start no other.
  await until(() => waves === 101);
  for (let second = 0; second < 60; second++) clock.step(1000);
  expect(waves).toBe(101);
  lineUp(1);
  // The tab is deselected, and the remaining waves have to pass while it is hidden.
  tab.chatHideClear();
  await until(() => waves === 200);
});

test('a new player waits for a late practice fight and then gets a dragon', async () => {
  const chosen = vi.fn();
  const listener = {};
  EventManager.ins.addEvent(EventManager.BOTTOM_BTN_SELECT, listener, chosen);
  vi.spyOn(ClientSender, 'reqFightLogInfo').mockImplementation(() => {});
  GameConfig.isNewPlayer = true;
  lineUp(1);
  enter();
  // The log is held back for twelve seconds. Until it arrives, there must be no player figure.
  for (let second = 0; second < 12; second++) clock.step(1000);
  expect(tab.playerRole).toBeUndefined();
  receive(BattleType.PVE_EXERCISE);
  await until(() => !state.isChallengeBoss);
  EventManager.ins.removeOwner(listener);
  // The practice fight doesn't count as a wave, and the home tab is chosen exactly once.
  expect([GameConfig.isNewPlayer, waves, chosen.mock.calls]).toEqual([false, 0, [[GameButtomTabIndex.HOME]]]);
  expect(tab.playerRole).toBeDefined();
  expect(GetHeroView.ins.parent).toBeDefined();
});

test('a crusade fight can be skipped once, and a shortcut on its defeat screen ends it first', async () => {
  const seen = vi.fn();
  // The mock only records the call, so no result opens by itself and the test can open the defeat
  // screen.
  onSeen = seen;
  lineUp(3);
  enter();
  receive(BattleType.PVE_CRUSADE);
  const { btnTimes, btnFast } = fightView() as ChallengeBossViewUI;
  const speeds = [1, 2, 3].map(() => {
    btnTimes.emit('click');
    return GameConfig.BATTLE_ADDSPEED_TIMES;
  });
  expect(speeds).toEqual([2, 3, 1]);
  btnFast.emit('click');
  // The second click must not report the end of the fight again.
  btnFast.emit('click');
  clock.step(16);
  expect(seen).toHaveBeenCalledOnce();

  const open = vi.spyOn(ModuleManager.ins, 'showModuleMediator').mockImplementation(() => {
    // Checked at the moment the shortcut opens its target: the enemies are already back in their
    // pool, so the fight was removed first.
    expect(idle()[1]).toBe(full[1]);
    return undefined;
  });
  const defeat = ModuleManager.ins.showScreen('BattleFailMediator') as BattleFailMediator;
  defeat.getView().img_house.emit('click');
  expect(open).toHaveBeenCalledOnce();
  open.mockRestore();
  expect(tab.getView().visible).toBe(true);
});

test('a fight that is closed during its playback unlocks the tabs', () => {
  lineUp(3);
  enter();
  receive(BattleType.PVP_PK);
  expect(state.isChallengeBoss).toBe(true);
  // Ends the fight halfway, without waiting for the playback or a result.
  BattleEngine.ins.challegenBossFastEnd(FightLogs.ins.current);
  expect([state.isChallengeBoss, fightView()]).toEqual([false, undefined]);
});

test('a lost crusade fight can be repeated against the same target', () => {
  const again = vi.spyOn(ClientSender, 'reqTfFight').mockReturnValue(true);
  onSeen = () => {};
  lineUp(3);
  enter();
  // Too large for a JavaScript number, which would round it to 2 ** 60. The check at the end
  // therefore fails if the id is ever converted on its way.
  const foes = 2n ** 60n + 1n;
  Object.assign(state, { pveMap: 10025, curAgainstId: foes });
  receive(BattleType.PVE_CRUSADE);
  // The background comes from the gate of the log; the player's own map would be 1001.
  expect([fightView()?.imgMiddle.skin, state.pveMap]).toEqual(['res/outside/map/1003/boss_middle.jpg', -1]);
  BattleEngine.ins.fastEndBattle();
  (ModuleManager.ins.showScreen('BattleFailMediator') as BattleFailMediator).getView().btnBattleAgain.emit('click');
  expect([again.mock.calls, state.pveMap]).toEqual([[[foes]], 10025]);
});

test('rewards appear one by one, and a dragon’s reveal delays the next', () => {
  lineUp(1);
  enter();
  const [dragon] = state.selfPlayerData.upHeroVos;
  // The dragon comes first, so its reveal holds back the second item.
  const items = [dragon, Object.assign(new GoodsVo(), { id: 102, num: 5n })];
  const { icons } = (ModuleManager.ins.showModuleMediator(1000, items) as BattleSuccessMediator).getView();
  const shown = () => icons.slice(0, 3).map(({ alpha, visible }) => (visible ? alpha : undefined));
  const pass = () => {
    // One frame to start the next icon, then enough time for it to fade in.
    clock.step(16);
    clock.step(300);
  };
  pass();
  pass();
  // The first icon is complete, the second waits at alpha 0 for the reveal to close, and the third
  // has no reward and stays hidden.
  expect(shown()).toEqual([1, 0, undefined]);
  GetHeroView.ins.btnGetSure.emit('click');
  pass();
  expect(shown()).toEqual([1, 1, undefined]);
});

test('a row of the HP panel shows damage, death and revival', () => {
  enter();
  const [fighter] = new FightLogInfo(anyFight(1, BattleType.PVE_BOSS)).toChallengePetList;
  const row = new BloodRow(fighter as FighterPetInfo);
  const look = () => [Math.round(row.imgBlood.width), row.imgDeath.visible, row.headIcon.gray];
  const after = (change: Partial<BloodUpdate>) => {
    row.update({ defId: '', ...change });
    return look();
  };
  // 0.7 * 114 = 79.8, rounded to 80.
  expect(after({ hurt: -30, percent: 0.7, hurtPercent: -0.3 })).toEqual([80, false, false]);
  // No damage means no change to the bar, even though `percent` differs.
  expect(after({ hurt: 0, percent: 0.2 })).toEqual([80, false, false]);
  expect(after({ hurt: -70, percent: 0, hurtPercent: -0.7 })).toEqual([0, true, true]);
  // Revival has to remove the death mark and the grey head as well; the bar returns to 0.5 * 114 =
  // 57.
  expect(after({ hurt: 50, percent: 0.5, hurtPercent: 0.5, isRelife: true })).toEqual([57, false, false]);
  row.destroy();
});
