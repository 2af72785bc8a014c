import {
  BattleReportDataType,
  BattleType,
  EventManager,
  GameButtomTabIndex,
  GameConfig,
  MusicBGType,
  SoundsManager,
} from '../../core';
import { guarded, timers } from '../../engine';
import { GameDataManager } from '../../state';
import { ConfigManager } from '../../tables';
import { ModuleManager, ModuleRegister } from '../../ui';
import { Tableau } from '../../ui/roles';
import type { BaseRole } from '../display';
import type { FightLogInfo } from '../log/FightLogInfo';
import { FightLogs } from '../log/FightLogs';
import { MapManager } from '../map/MapManager';
import { BattleReportData } from '../report/BattleReportData';
import { Fight } from './Fight';

const DEFAULT_SPEED = 1.5;
/** So long the field stays as the last blow has left it, unless the result is there before. */
const AFTERMATH = 600;
/** The next fight does not wait longer for the server to tell how a gate boss's fight went. */
const LONGEST_ANSWER = 10_000;
const FIRST_GATE = 10001n;
/** Their outcome is shown as soon as they have been played; in the other modes the server tells it. */
const settled: readonly BattleType[] = [BattleType.PVP_FRIEND, BattleType.PVP_EXPEDITION];

const musics: Partial<Record<number, MusicBGType>> = {
  [GameButtomTabIndex.HOME]: MusicBGType.PLAYER_VILLAGE,
  [GameButtomTabIndex.WORLD_MAP]: MusicBGType.WORLD_MAP,
};

/** Plays the fights that the server has decided: from the handing over of the figures to the return of the idle fight. */
export class BossBattleEngine {
  private fight: Fight | undefined;

  /** `loopBattleRun` lets the idle fight go on. */
  constructor(private readonly loopBattleRun: () => void) {}

  startBattle(heroes: readonly BaseRole[], enemies: readonly BaseRole[], log: FightLogInfo): void {
    this.clear();
    this.fight = new Fight(heroes, enemies, log, () => this.finish(log));
    if (this.fight.scene.data.isPveBoss) EventManager.ins.dispatchEvent(EventManager.PVE_BOSS_BLOOD_VISIBLE, true);
    this.fight.start();
    Tableau.prepare();
  }

  /** Skips to the end of the log. It counts once, and not any more when the log has ended. */
  fastEndBattle(): void {
    if (!this.fight || this.fight.isEnd) return;
    this.fight.skip();
    this.finish(this.fight.log);
  }

  /**
   * Takes down whatever is left of a fight, also in the middle of it. The idle fight takes over, and a log that waits gets
   * its turn. Another fight that has begun since goes on.
   */
  endBattle(log: FightLogInfo | undefined): void {
    if (!log) return;
    const logs = FightLogs.ins;
    const stands = log === logs.current && (this.fight !== undefined || !log.isOver);
    if (stands) {
      logs.end(log);
      this.tearDown();
    }
    logs.release(log);
  }

  /** The result of the gate boss that was fought last. */
  showBattleResultView(items: readonly unknown[]): void {
    const log = FightLogs.ins.resultOf(BattleType.PVE_BOSS);
    if (!log) return;
    if (log.isOver && log === this.fight?.log) this.tearDown();
    timers.stopOwner(this);
    if (log.isWin) ModuleManager.ins.showModuleMediator(ModuleRegister.battleSuccessMediator, items);
    else ModuleManager.ins.showScreen('BattleFailMediator');
  }

  /** The game scene closes. */
  dispose(): void {
    this.clear();
    FightLogs.ins.clear();
  }

  /** The log has come to its end, and whoever waits for that is told. */
  private finish(log: FightLogInfo): void {
    FightLogs.ins.end(log);
    if (settled.includes(log.fightType)) ModuleManager.ins.showScreen('settleMediator', { isWin: log.isWin });
    if (!this.fight?.scene.data.isPveBoss) return;
    reportResult(log);
    if (log.fightType === BattleType.PVE_EXERCISE) {
      this.tearDown();
      FightLogs.ins.release(log);
    } else timers.once(AFTERMATH, this, this.awaitResult, [log]);
  }

  /** The idle fight goes on before the server has told the result. */
  private awaitResult(log: FightLogInfo): void {
    this.tearDown();
    timers.once(LONGEST_ANSWER, this, () => FightLogs.ins.release(log));
  }

  /** Each step is taken, whatever becomes of the others. */
  private tearDown(): void {
    const isPveBoss = this.fight?.scene.data.isPveBoss;
    const steps = [
      () => this.clear(),
      () => MapManager.ins.backLoopMap(),
      () => EventManager.ins.dispatchEvent(EventManager.CHALLENGE_BOSS, true),
      this.loopBattleRun,
      playModuleMusic,
      () => isPveBoss && EventManager.ins.dispatchEvent(EventManager.PVE_BOSS_BLOOD_VISIBLE, false),
    ];
    for (const step of steps) guarded(step, undefined);
    GameConfig.BATTLE_ADDSPEED_TIMES = DEFAULT_SPEED;
  }

  /** The battle tab's own figures live on; those of a fight screen go. */
  private clear(): void {
    timers.stopOwner(this);
    const { fight } = this;
    this.fight = undefined;
    if (!fight) return;
    fight.cancel();
    const { field, data } = fight.scene;
    for (const role of field.roleAry) {
      role.setAniCall();
      if (role.isPlayer) role.setEnergyViewVisible(false);
    }
    fight.scene.clear();
    if (!data.isPveBoss) for (const role of field.roleAry) role.dispose();
  }
}

/** By then who has won already has the next gate before him; who has lost still has the same one. */
function reportResult({ isWin }: FightLogInfo): void {
  const { mapSceneId = FIRST_GATE, mapSceneMaxId = mapSceneId } = GameDataManager.ins.selfPlayerData;
  const fought = isWin && mapSceneMaxId > FIRST_GATE ? mapSceneMaxId - 1n : mapSceneMaxId;
  const sceneName = ConfigManager.ins.getGateSceneConfig(fought)?.gateName;
  const type = isWin ? BattleReportDataType.SUCCESS : BattleReportDataType.FAIL;
  if (sceneName) BattleReportData.ins.addBattleReportVo(type, { sceneName });
}

/** The music of the module to which the player comes back. */
function playModuleMusic(): void {
  const sounds = SoundsManager.ins;
  const { curModuleId } = ModuleManager.ins;
  if (curModuleId !== GameButtomTabIndex.BATTLE) sounds.playerMusicByEnum(musics[curModuleId] ?? MusicBGType.UI_BG);
  else if (sounds.curLoopBgMusic) sounds.playLoopMapBgMusic(sounds.curLoopBgMusic);
}
