import type { DictionaryKey } from '../engine/platform/dictionary';
import { GameServerState } from '../net/GameServerState';
import { ConfigManager } from '../tables/ConfigManager';
import { ServerInfoVo } from '../tables/records/ServerInfoVo';
import type { GateSceneConfig } from '../tables/rows';
import { PlayerData } from './PlayerData';
import { QuestStore } from './QuestStore';
import { EnemyData } from './values/EnemyData';
import { MasterNPCVo } from './values/MasterNPCVo';

/** The game servers, the player's progress on the map and the enemies of the idle fight. */
export class GateStore extends QuestStore {
  serverList: ServerInfoVo[] = [];
  /** The selected game server. */
  curServerInfo: ServerInfoVo | undefined;
  /** The current wave of the idle fight. */
  enemyData: EnemyData | undefined;

  /** Stores the server list of the offline test. The last used server stays selected if it has an address. */
  saveServerInfoList(list: readonly Partial<ServerInfoVo>[], lastServer: Partial<ServerInfoVo> | undefined): void {
    this.serverList = list.map((server) => Object.assign(new ServerInfoVo(), server));
    const running = this.serverList.find(({ state }) => state === GameServerState.GameServer_State_ON);
    this.curServerInfo = lastServer?.ip ? Object.assign(new ServerInfoVo(), lastServer) : running;
  }

  choiceServerInfo(index: number): void {
    this.curServerInfo = this.serverList[index];
  }

  /** Creates the player of the offline test. */
  saveSelfPlayerData({ data }: { data: string }): void {
    this.selfPlayerData = new PlayerData();
    this.selfPlayerData.playerName = data;
  }

  /** Whether this is the gate that the player has reached but not yet cleared. */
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

  /** Moves all fighters of the idle fight back to their cells. */
  resetRolePoint(): void {
    const enemies = this.enemyData?.masterNPCVos ?? [];
    for (const role of [...this.selfPlayerData.upHeroVos, ...enemies]) role.initRowColPos();
  }

  /** Sorts the lineup by speed, fastest first, and positions the dragons. */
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
