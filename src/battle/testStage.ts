import { BattleType, EventManager, GameConfig } from '../core';
import { Box, frames, loader, stage } from '../engine';
import type { SkeletonData } from '../engine/formats';
import { TestClock } from '../engine/testClock';
import { serveFiles, testPicture } from '../engine/testFiles';
import type { FightLogInfo as LogMessage } from '../net';
import { BaseRoleVo } from '../state';
import { readTables } from '../tables/testTables';
import { LayerManager, TipsManager } from '../ui';
import { RoleSpineAinName, Skill } from '../ui/roles';
import { BattleEngine } from './BattleEngine';
import { type BaseRole, borrowEnemy, borrowHero, type Enemy, fillRolePools, giveBack, type Hero } from './display';
import type { FighterPlayerInfo } from './log/FighterPlayerInfo';
import type { FightLogInfo } from './log/FightLogInfo';
import { FightLogs } from './log/FightLogs';
import { ResTrueFightLogHanlder } from './log/ResTrueFightLogHanlder';

/** The model of all figures: every animation takes 0.8 seconds. */
const model: SkeletonData = {
  atlas: 'dragon.png',
  zoom: 1,
  bones: [
    { name: 'root', parent: null, x: 0, y: 0 },
    { name: 'effectPos5', parent: 'root', x: 0, y: -80 },
  ],
  slots: [],
  parts: {},
  animations: Object.fromEntries(
    ['wait', 'move', 'attack', 'damage', 'die'].map((name) => [
      name,
      { duration: 0.8, keys: [{ time: 0, bones: {} }] },
    ]),
  ),
};

const known = ['dragon11', GameConfig.HERO_DEFAULT_ANI_MODELID].map((name) => `res/outside/spine/role/${name}.sk`);
/** Effects of a quarter of a second; those of the wind are missing. */
const effects = { ani: { rate: 16, frames: [null, null, null, null] }, atlas: { pictures: [], frames: {} } };

function fileAt(url: string): object | undefined {
  if (known.includes(url)) return model;
  if (url.includes('wind_')) return undefined;
  return url.endsWith('.ani') ? effects.ani : url.endsWith('.atlas') ? effects.atlas : undefined;
}

/** Files that load at once even after they were removed from the cache. */
const models: unknown[] = [];

const arrived = (urls: readonly string[]) =>
  new Promise<void>((done) =>
    loader.load(
      urls.map((url) => ({ url, kind: 'text' })),
      { done },
    ),
  );

/** The game tables and the pools of figures. */
export async function prepareTables(): Promise<void> {
  await readTables();
  fillRolePools();
  Skill.fillPool();
  TipsManager.fillPool();
}

/** Opens the stage with its layers and manual frames, and reads the game tables. */
export async function openStageWithTables(): Promise<void> {
  frames.manual();
  await stage.start();
  LayerManager.ins.init();
  await prepareTables();
}

/** Sets up everything fights need, with small models and a test clock. */
export async function prepareFights(): Promise<TestClock> {
  await prepareTables();
  const picture = testPicture(4, 4, 'red');
  serveFiles(new Proxy({}, { get: (_, url: string) => (url.endsWith('dragon.png') ? picture : fileAt(url)) }));
  await arrived(known);
  models.push(...known.map((url) => loader.cached(url)));
  return new TestClock();
}

/** Waits for pending loads. */
export function filesArrive(): Promise<unknown> {
  const { port1, port2 } = new MessageChannel();
  return new Promise((done) => {
    port1.onmessage = done;
    port2.postMessage(0);
  });
}

/** Takes and places the figures of a log like the fight screens. */
export function castOf(log: FightLogInfo): { heroes: Hero[]; enemies: Enemy[] } {
  const field = new Box();
  const isOnTab = log.fightType === BattleType.PVE_BOSS || log.fightType === BattleType.PVE_EXERCISE;
  const figure = <T extends BaseRole>(role: T, value: BaseRoleVo, rank: number, scale: number, isPlayer = false) => {
    role.initRole(value, rank, scale, field, !isOnTab, isPlayer);
    role.aniPlay(RoleSpineAinName.STAND);
    return role;
  };
  const player = (info: FighterPlayerInfo | undefined, isEnemy: boolean) => {
    if (!info) return [];
    const value = Object.assign(new BaseRoleVo(), { roleId: info.roleId, name: info.playerName, isEnemy });
    value.modelId = ['nvzhujue', 'nanzhujue'][info.gender] ?? '';
    value.lineupGrid = 5;
    value.initRowColPos(log.fightType);
    return [value];
  };
  return {
    heroes: [
      ...player(log.challenge, false).map((value) => figure(borrowHero(), value, 1, 1, true)),
      ...log.challengePetList.map((pet, i) => figure(borrowHero(), pet, i, -1)),
    ],
    enemies: [
      ...player(log.toChallenge, true).map((value) => figure(borrowEnemy(), value, 1, -1, true)),
      ...log.toChallengePetList.map((pet, i) => figure(borrowEnemy(), pet, i, 1)),
    ],
  };
}

/** Plays arriving logs like the battle tab and its fight screens. */
export class FightScreen {
  log: FightLogInfo | undefined;
  fights = 0;
  cast: ReturnType<typeof castOf> | undefined;
  private readonly handler = new ResTrueFightLogHanlder(this, this.play);

  constructor(private readonly speed: number) {
    EventManager.ins.addEvent(EventManager.CHALLENGE_BOSS, this, this.close);
  }

  receive(logInfo: LogMessage): void {
    this.handler.success({ logInfo });
  }

  /** Releases the figures, even if the fight fails. */
  close(): void {
    if (this.cast) giveBack([...this.cast.heroes, ...this.cast.enemies]);
    this.cast = undefined;
  }

  dispose(): void {
    EventManager.ins.removeOwner(this);
    BattleEngine.ins.dispose();
    this.close();
  }

  private play(): void {
    const log = FightLogs.ins.current;
    if (!log || this.cast) throw new Error('a fight comes when the last one is over');
    this.log = log;
    this.fights++;
    for (const pet of [...log.challengePetList, ...log.toChallengePetList]) {
      // Some models are missing.
      if (!pet.modelId.startsWith('b')) pet.modelId = 'dragon11';
    }
    this.cast = castOf(log);
    GameConfig.BATTLE_ADDSPEED_TIMES = this.speed;
    BattleEngine.ins.challegenBoss(this.cast.heroes, this.cast.enemies, log);
  }
}
