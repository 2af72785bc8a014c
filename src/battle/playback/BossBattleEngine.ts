import {
  BattleReportDataType,
  BattleType,
  EventManager,
  fire,
  GameButtomTabIndex,
  GameConfig,
  MusicBGType,
  SoundsManager,
} from '../../core';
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
const FIRST_GATE = 10001n;
/** Kinds whose result opens right after the playback. The others wait for the server's result. */
const withOwnResult: readonly BattleType[] = [BattleType.PVP_FRIEND, BattleType.PVP_EXPEDITION];

const musics: Partial<Record<number, MusicBGType>> = {
  [GameButtomTabIndex.HOME]: MusicBGType.PLAYER_VILLAGE,
  [GameButtomTabIndex.WORLD_MAP]: MusicBGType.WORLD_MAP,
};

/** Plays server fights, from the given figures to the return of the idle fight. */
export class BossBattleEngine {
  private fight: Fight | undefined;

  startBattle(heroes: readonly BaseRole[], enemies: readonly BaseRole[], log: FightLogInfo): void {
    this.clear();
    this.fight = new Fight(heroes, enemies, log, () => this.finish(log));
    if (this.fight.scene.data.isPveBoss) fire(EventManager.PVE_BOSS_BLOOD_VISIBLE, true);
    this.fight.start();
    Tableau.prepare();
    MapManager.ins.prepareLoopMap();
  }

  /** Skips to the end of the log. Ignored once the log has ended. */
  fastEndBattle(): void {
    if (!this.fight || this.fight.isEnd) return;
    this.fight.skip();
    this.finish(this.fight.log);
  }

  /** Removes what is left of a fight. The idle fight resumes and the next queued log starts. */
  endBattle(log: FightLogInfo | undefined): void {
    if (!log) return;
    if (log === this.fight?.log) this.tearDown();
    FightLogs.ins.release(log);
  }

  /** Opens the result of the last gate boss. */
  showBattleResultView(items: readonly unknown[]): void {
    const log = FightLogs.ins.resultOf(BattleType.PVE_BOSS);
    if (!log) return;
    if (log.isWin) ModuleManager.ins.showModuleMediator(ModuleRegister.battleSuccessMediator, items);
    else ModuleManager.ins.showScreen('BattleFailMediator');
  }

  /** The game scene closes. */
  dispose(): void {
    this.clear();
    FightLogs.ins.clear();
  }

  /** Ends the log and opens its result. */
  private finish(log: FightLogInfo): void {
    FightLogs.ins.end(log);
    if (withOwnResult.includes(log.fightType)) ModuleManager.ins.showScreen('settleMediator', { isWin: log.isWin });
    if (!this.fight?.scene.data.isPveBoss) return;
    this.tearDown();
    reportResult(log);
    if (log.fightType === BattleType.PVE_EXERCISE) FightLogs.ins.release(log);
  }

  /** Returns to the idle fight. */
  private tearDown(): void {
    const isPveBoss = this.fight?.scene.data.isPveBoss;
    this.clear();
    MapManager.ins.backLoopMap();
    fire(EventManager.CHALLENGE_BOSS, true);
    GameConfig.BATTLE_ADDSPEED_TIMES = DEFAULT_SPEED;
    playModuleMusic();
    if (isPveBoss) fire(EventManager.PVE_BOSS_BLOOD_VISIBLE, false);
  }

  /** Keeps the figures of the battle tab; those of fight screens are released. */
  private clear(): void {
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

/** After a victory the player's data already contains the next gate, after a defeat still the same one. */
function reportResult({ isWin }: FightLogInfo): void {
  const { mapSceneId = FIRST_GATE, mapSceneMaxId = mapSceneId } = GameDataManager.ins.selfPlayerData;
  const fought = isWin && mapSceneMaxId > FIRST_GATE ? mapSceneMaxId - 1n : mapSceneMaxId;
  const sceneName = ConfigManager.ins.getGateSceneConfig(fought)?.gateName;
  const type = isWin ? BattleReportDataType.SUCCESS : BattleReportDataType.FAIL;
  if (sceneName) BattleReportData.ins.addBattleReportVo(type, { sceneName });
}

/** The music of the module that the player returns to. */
function playModuleMusic(): void {
  const sounds = SoundsManager.ins;
  const { curModuleId } = ModuleManager.ins;
  if (curModuleId !== GameButtomTabIndex.BATTLE) sounds.playerMusicByEnum(musics[curModuleId] ?? MusicBGType.UI_BG);
  else if (sounds.curLoopBgMusic) sounds.playLoopMapBgMusic(sounds.curLoopBgMusic);
}
