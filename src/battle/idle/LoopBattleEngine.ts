import { EventManager, GameButtomTabIndex, GameConfig, LoopManager, MusicBGType, SoundsManager } from '../../core';
import { ClientSender } from '../../net';
import { GameDataManager } from '../../state';
import { AnimationManager, Tableau } from '../../ui/roles';
import { BattleEngine } from '../BattleEngine';
import type { FightLogInfo } from '../log/FightLogInfo';
import { MapManager } from '../map/MapManager';
import { RoleManager } from './RoleManager';
import { Wave } from './Wave';

const SECOND = 1000;

/**
 * The endless idle fight of the battle tab, which also runs while hidden. The dragons walk, meet a wave of enemies, defeat it
 * and walk on. A boss from the server takes the place of a wave.
 */
export class LoopBattleEngine {
  readonly loopKey = 'LoopBattleEngine';
  readonly roleMgr = new RoleManager();
  /** Seconds of walking since the last fight. */
  private timeCount = 0;
  private rainShowCount = GameConfig.RAIN_SHOW_LIMIT_TIME / 2;
  private wave: Wave | undefined;
  /** A boss that appears after the current wave. */
  private bossLog: FightLogInfo | undefined;
  /** No wave has appeared since the last playback, or the last wave has ended while a boss was pending. */
  private isBossTurn = true;

  run(): void {
    MapManager.ins.enemyMoveByMap = (way) => this.roleMgr.enemyMoveByMap(way);
    LoopManager.ins.addLoop(SECOND, this, this.runUpdate);
  }

  awaitBoss(log: FightLogInfo): void {
    this.bossLog = log;
    Tableau.prepare();
  }

  /** After a log playback all figures return to their idle positions; an unfinished wave is dropped. */
  loopBattleRun(): void {
    GameDataManager.ins.resetRolePoint();
    this.isBossTurn = true;
    this.bossLog = undefined;
    this.resumeWalking();
  }

  dispose(): void {
    LoopManager.ins.removeLoop(this);
    this.stopFight();
    this.roleMgr.dispose();
  }

  private runUpdate(): void {
    if (!MapManager.ins.mapScrollSwitch) return;
    this.timeCount++;
    if (this.timeCount === GameConfig.BATTLE_INTERVAL_TIME) this.meetEnemies();
    this.countRain();
  }

  private meetEnemies(): void {
    const { bossLog, roleMgr } = this;
    if (bossLog && this.isBossTurn) {
      roleMgr.produceBossEnemy(bossLog);
      SoundsManager.ins.playerMusicByEnum(MusicBGType.PVE_BATTLE);
      AnimationManager.ins.showPveBossAni(true);
      this.scrollIn(() => this.startBoss(bossLog));
      return;
    }
    GameDataManager.ins.produceEnemyData();
    const enemies = GameDataManager.ins.enemyData?.masterNPCVos ?? [];
    if (enemies.length === 0 || roleMgr.dragons.length === 0) {
      this.waitForFighters();
      return;
    }
    this.isBossTurn = false;
    roleMgr.produceEnemy(enemies);
    this.scrollIn(() => this.startWave());
  }

  /** Walks on and tries again later. A new player's dragons arrive with the log of the first fight. */
  private waitForFighters(): void {
    this.timeCount = 0;
    this.isBossTurn = true;
    if (!GameConfig.isNewPlayer) this.roleMgr.initHeros();
  }

  /** Enemies scroll in with the ground, which stops when they have arrived. */
  private scrollIn(arrived: () => void): void {
    const arrive = () => {
      this.stopWalking();
      arrived();
    };
    EventManager.ins.addEvent(EventManager.ENEMY_RUNTO_COMPLETE, this, arrive);
    MapManager.ins.enemyMoveSwitch = true;
    if (this.roleMgr.enemyRoles.length === 0) arrive();
  }

  private stopWalking(): void {
    EventManager.ins.removeOwner(this);
    MapManager.ins.enemyMoveSwitch = false;
    MapManager.ins.mapScrollSwitch = false;
    this.roleMgr.heroStand();
  }

  private startWave(): void {
    const { dragons, enemyRoles } = this.roleMgr;
    this.wave = new Wave(frontOf(dragons), [...enemyRoles], () => this.endWave());
    this.wave.start();
  }

  private endWave(): void {
    this.isBossTurn = this.bossLog !== undefined;
    this.resumeWalking();
    ClientSender.reqMapNormalFightEnd();
  }

  private startBoss(log: FightLogInfo): void {
    this.bossLog = undefined;
    AnimationManager.ins.showPveBossAni(false);
    BattleEngine.ins.challegenBoss([...this.roleMgr.heroRoles], [...this.roleMgr.enemyRoles], log);
  }

  /** Removes the enemies and applies lineup changes. */
  private resumeWalking(): void {
    this.stopFight();
    this.roleMgr.clearEnemies();
    this.roleMgr.initHeros();
  }

  private stopFight(): void {
    EventManager.ins.removeOwner(this);
    this.wave?.cancel();
    this.wave = undefined;
    this.timeCount = 0;
    MapManager.ins.enemyMoveSwitch = false;
    MapManager.ins.mapScrollSwitch = true;
  }

  /** Rain only shows while the tab is visible. */
  private countRain(): void {
    if (GameDataManager.showModuleViewInd !== GameButtomTabIndex.BATTLE) {
      AnimationManager.ins.removeBattleRainEffect();
      return;
    }
    this.rainShowCount++;
    if (this.rainShowCount <= GameConfig.RAIN_SHOW_LIMIT_TIME) return;
    this.rainShowCount = 0;
    AnimationManager.ins.addBattleRainEffect(GameConfig.RAIN_SHOW_LIMIT_TIME / 2);
  }
}

/** The dragons of the front column fight; dragons behind them fill gaps. */
function frontOf<T extends { baseRoleVo: { gridX: number } | undefined }>(dragons: readonly T[]): T[] {
  const column = ({ baseRoleVo }: T) => baseRoleVo?.gridX ?? 0;
  return [...dragons].sort((a, b) => column(b) - column(a)).slice(0, GameConfig.BATTLE_LOOP_HERO_SUM);
}
