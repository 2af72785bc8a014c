import type { DictionaryKey } from '../engine/platform/dictionary';
import { GameServerState } from '../net/GameServerState';
import { ConfigManager } from '../tables/ConfigManager';
import { ServerInfoVo } from '../tables/records/ServerInfoVo';
import type { GateSceneConfig } from '../tables/rows';
import { PlayerData } from './PlayerData';
import { QuestStore } from './QuestStore';
import { EnemyData } from './values/EnemyData';
import { MasterNPCVo } from './values/MasterNPCVo';

/** The game servers, how far the player has come on the map, and the enemies of the idle fight there. */
export class GateStore extends QuestStore {
  serverList: ServerInfoVo[] = [];
  /** The server chosen for entry. */
  curServerInfo: ServerInfoVo | undefined;
  /** The wave of the idle fight. */
  enemyData: EnemyData | undefined;

  /** The offline test list; the last server used stays chosen when it still has an address. */
  saveServerInfoList(list: readonly Partial<ServerInfoVo>[], lastServer: Partial<ServerInfoVo> | undefined): void {
    this.serverList = list.map((server) => Object.assign(new ServerInfoVo(), server));
    const running = this.serverList.find(({ state }) => state === GameServerState.GameServer_State_ON);
    this.curServerInfo = lastServer?.ip ? Object.assign(new ServerInfoVo(), lastServer) : running;
  }

  choiceServerInfo(index: number): void {
    this.curServerInfo = this.serverList[index];
  }

  /** The player of the offline test. */
  saveSelfPlayerData({ data }: { data: string }): void {
    this.selfPlayerData = new PlayerData();
    this.selfPlayerData.playerName = data;
  }

  /** The gate that the player has reached and not yet beaten. */
  getSceneIsChallenge(sceneId: DictionaryKey): boolean {
    return this.isOnOpenMap(sceneId) && this.selfPlayerData.mapSceneMaxId === BigInt(sceneId);
  }

  getSceneIsSweep(sceneId: DictionaryKey): boolean {
    return this.isOnOpenMap(sceneId) && (this.selfPlayerData.mapSceneMaxId ?? 0n) > BigInt(sceneId);
  }

  getMapIsOpen(mapId: number | bigint): boolean {
    return (this.selfPlayerData.mapMaxId ?? 0n) >= mapId;
  }

  getCurSceneRandomAtk(): number {
    return this.currentGate()?.getRandowAtk() ?? 0;
  }

  produceEnemyData(): void {
    const wave = new EnemyData();
    const ids = this.currentGate()?.getRandowHandUpMasters() ?? [];
    wave.masterNPCVos = ids.map((id, slot) => {
      const enemy = new MasterNPCVo();
      enemy.lineupGrid = slot;
      enemy.initBaseData(Number(id));
      enemy.initRowColPos();
      return enemy;
    });
    this.enemyData = wave;
  }

  /** Everybody in the idle fight goes back to the own place. */
  resetRolePoint(): void {
    const enemies = this.enemyData?.masterNPCVos ?? [];
    for (const role of [...this.selfPlayerData.upHeroVos, ...enemies]) role.initRowColPos();
  }

  /** The fastest dragon stands first in the lineup from now on. */
  calMapRowColPosPoint(): void {
    const heroes = this.selfPlayerData.upHeroVos.sort((a, b) => b.speed - a.speed);
    for (const hero of heroes) hero.initRowColPos();
  }

  private currentGate(): GateSceneConfig | undefined {
    return ConfigManager.ins.getGateSceneConfig(this.selfPlayerData.mapSceneId);
  }

  private isOnOpenMap(sceneId: DictionaryKey): boolean {
    const gate = ConfigManager.ins.getGateSceneConfig(sceneId);
    return gate !== undefined && this.getMapIsOpen(gate.mapId);
  }
}
