import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { anyFight } from '../../../server/fight/anyFight';
import { BattleType, GameConfig, LoopManager } from '../../core';
import { timers } from '../../engine';
import type { TestClock } from '../../engine/testClock';
import { ClientSender } from '../../net';
import { GameDataManager, HeroVo } from '../../state';
import { ConfigManager } from '../../tables';
import { type Disposable, LayerManager, ObjectPoolUtil, UIManager } from '../../ui';
import { BattleEngine } from '../BattleEngine';
import { FightLogInfo } from '../log/FightLogInfo';
import { FightLogs } from '../log/FightLogs';
import { MapManager } from '../map/MapManager';
import { filesArrive, prepareFights } from '../testStage';
import { registerBattle } from '.';
import { MapBattleMediator } from './MapBattleMediator';

const pools = ['hero', 'enemy', 'skill', 'floatFontTips'];
const idle = () => pools.map((kind) => ObjectPoolUtil.idleCount(kind));
const state = GameDataManager.ins;

let clock: TestClock;
let tab: MapBattleMediator;
let full: number[];
let waves = 0;
/** What happens when the server has been told that a fight was seen. */
let onSeen = () => {};

beforeAll(async () => {
  clock = await prepareFights();
  registerBattle();
  MapManager.ins.initGridMapConfig();
  vi.spyOn(console, 'warn').mockImplementation(() => {});
});

beforeEach(() => {
  state.clearAll();
  full = idle();
  waves = 0;
  onSeen = () => BattleEngine.ins.showBossBattleResultView([]);
  vi.spyOn(ClientSender, 'reqMapNormalFightEnd').mockImplementation(() => void waves++);
  vi.spyOn(ClientSender, 'reqTureFightEnd').mockImplementation(() => onSeen());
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
  for (let rest = 0; rest < 50; rest++) clock.step(100);
  expect(idle()).toEqual(full);
  expect([timers.count, LoopManager.ins.count, LayerManager.ins.roleLayer.childCount]).toEqual([0, 0, 0]);
  vi.restoreAllMocks();
});

/** Puts dragons into the first slots of the lineup. */
function lineUp(count: number): void {
  const kinds = ConfigManager.ins.heroTypeDic.values;
  state.selfPlayerData.upHeroVos = Array.from({ length: count }, (_, slot) => {
    const hero = Object.assign(new HeroVo(), { heroId: BigInt(slot + 1), configId: kinds[slot]?.sid, image: 11 });
    hero.initBaseData();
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

/** Brings a log to the battle tab as the main screen does. */
function receive(kind: BattleType): void {
  const show = () => {
    if (kind === BattleType.PVE_BOSS) tab.awaitBoss();
    else tab.enterPvp();
  };
  FightLogs.ins.take(new FightLogInfo(anyFight(kind, kind)), show);
}

async function until(isDone: () => boolean): Promise<void> {
  for (let step = 0; !isDone(); step++) {
    if (step > 60_000) throw new Error('nothing happens any more');
    clock.step(50);
    if (step % 10 === 0) await filesArrive();
  }
}

const results = () => [...UIManager.ins.UIObjs] as Disposable[];

test('200 waves go by, whatever else comes: bosses, duels, an empty lineup, missing models, other tabs', async () => {
  lineUp(5);
  enter();
  await until(() => waves === 30);

  receive(BattleType.PVE_BOSS);
  receive(BattleType.PVP_PK);
  await until(() => results().length > 0);
  expect(FightLogs.ins.current?.fightType).toBe(BattleType.PVE_BOSS);
  onSeen = () => BattleEngine.ins.challegenBossFastEnd();
  for (const result of results()) result.dispose();
  await until(() => state.isChallengeBoss);
  expect(FightLogs.ins.current?.fightType).toBe(BattleType.PVP_PK);
  expect(tab.getView().visible).toBe(false);
  await until(() => !state.isChallengeBoss);
  expect(tab.getView().visible).toBe(true);

  const { HERO_DEFAULT_ANI_MODELID } = GameConfig;
  Object.assign(GameConfig, { HERO_DEFAULT_ANI_MODELID: 'missing011' });
  lineUp(2);
  await until(() => waves === 100);
  Object.assign(GameConfig, { HERO_DEFAULT_ANI_MODELID });

  lineUp(0);
  await until(() => waves === 101);
  for (let second = 0; second < 60; second++) clock.step(1000);
  expect(waves).toBe(101);
  lineUp(1);
  tab.chatHideClear();
  await until(() => waves === 200);
}, 60_000);
