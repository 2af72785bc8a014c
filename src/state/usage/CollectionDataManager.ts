import { AndroidJSCallUtil } from '../../core/AndroidJSCallUtil';
import { GameConfig } from '../../core/GameConfig';
import { schemeFor } from '../../engine/platform/page';
import { timers } from '../../engine/time';
import { HttpManager } from '../../net/HttpManager';
import { LoginServerInfo } from '../../net/LoginServerInfo';
import { HTTPReqType } from '../../tables/records/HTTPReqType';
import { GameDataManager } from '../GameDataManager';

const RETRY_MS = 50_000;

type Values = Record<string, string | number | bigint>;

/** Device fields of the records. They are 0 in a browser. */
function device(): { device_id: string | number; pf_id: number } {
  const info = AndroidJSCallUtil.jsCallAndroidPhoneInfo();
  return { device_id: info?.deviceId || 0, pf_id: Number(info?.pfId) || 0 };
}

/** Sends records of how the client is used. The game never waits for them. */
export class CollectionDataManager {
  static readonly ins = new CollectionDataManager();

  /** Daily quests already reported in this run. */
  readonly missionsId: number[] = [];
  /** Number of transitions between each pair of pages since the last report. */
  private readonly pageDataDic = new Map<string, number>();
  private lastPage = 0;
  private currentPage = 0;

  /** Reports that the client was started on a device. Repeated until acknowledged. */
  deviceActiveSend(): void {
    const info = AndroidJSCallUtil.jsCallAndroidPhoneInfo();
    const about = info
      ? { gprs: info.gprs || '0', ip: info.phoneIp || '0.0.0.0', device_type: info.deviceType || '0' }
      : { gprs: '0', ip: '0.0.0.0', device_type: 'pc' };
    this.sendUntilAcknowledged('/deviceActive', { ...device(), ...about });
  }

  /** Reports a new role. Repeated until acknowledged. */
  createUserEventSend(): void {
    this.sendUntilAcknowledged('/createUser', { user_id: GameDataManager.ins.selfPlayerData.userId, ...device() });
  }

  /** `txt` holds the values of the event, joined by "_". */
  moduleEventSend(id: number, txt: string | number = 0): void {
    const { playerId, level = 0n } = GameDataManager.ins.selfPlayerData;
    const server_id = GameDataManager.ins.curServerInfo?.serverId ?? 0;
    this.send('/module', { role_id: playerId, server_id, pf_id: device().pf_id, lv: level, mode_id: id, data: txt });
  }

  chatEventSend(type: number, txt: string): void {
    const { playerId, playerName } = GameDataManager.ins.selfPlayerData;
    this.send('/chat', { role_id: playerId, role_name: playerName, type, txt });
  }

  rechargeEventSend(order_id: bigint, price: number): void {
    const { userId, playerId, level = 0n } = GameDataManager.ins.selfPlayerData;
    const { device_id, pf_id } = device();
    this.send('/billing', {
      order_id,
      user_id: userId,
      role_id: playerId,
      client_id: GameConfig.CLIENT_ID,
      server_id: GameDataManager.ins.curServerInfo?.serverId ?? 0,
      lv: level,
      price,
      device_id,
      ip: AndroidJSCallUtil.jsCallAndroidPhoneInfo()?.phoneIp || 0,
      pf_id,
    });
  }

  setCurrentPage(page: number): void {
    if (!page) return;
    this.lastPage = this.currentPage;
    this.currentPage = page;
    const transition = `${this.lastPage}-${this.currentPage}`;
    this.pageDataDic.set(transition, (this.pageDataDic.get(transition) ?? 0) + 1);
  }

  /** Reports the transitions since the last report. */
  sendPageData(): void {
    if (this.pageDataDic.size === 0) return;
    const { playerId, level = 0n } = GameDataManager.ins.selfPlayerData;
    const str = Array.from(this.pageDataDic, ([transition, times]) => `${transition}-${times}`).join();
    this.pageDataDic.clear();
    this.send('/ui', { role_id: playerId, lv: level, str });
  }

  /** Repeats the record with the same values until the server answers 1. */
  private sendUntilAcknowledged(path: string, values: Values): void {
    if (!LoginServerInfo.LOG_IP) return;
    const send = () =>
      this.send(path, values, (answer) => {
        if (Number(answer) === 1) timers.stop(this, send);
      });
    timers.every(RETRY_MS, this, send);
    send();
  }

  private send(path: string, values: Values, done?: (answer: string) => void): void {
    const { LOG_IP, LOG_PORT } = LoginServerInfo;
    const url = `${schemeFor('http')}://${LOG_IP}:${LOG_PORT}${path}`;
    if (LOG_IP) HttpManager.ins.send(url, HTTPReqType.GET, values, this, done);
  }
}
