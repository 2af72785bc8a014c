import { AndroidJSCallUtil } from '../../core/AndroidJSCallUtil';
import { GameConfig } from '../../core/GameConfig';
import { timers } from '../../engine/time';
import { HttpManager } from '../../net/HttpManager';
import { LoginServerInfo } from '../../net/LoginServerInfo';
import { HTTPReqType } from '../../tables/records/HTTPReqType';
import { GameDataManager } from '../GameDataManager';

const RETRY_MS = 50_000;

type Values = Record<string, string | number | bigint>;

/** The device as the records name it; in a browser nothing is known of it. */
function device(): { device_id: string | number; pf_id: number } {
  const info = AndroidJSCallUtil.jsCallAndroidPhoneInfo();
  return { device_id: info?.deviceId || 0, pf_id: Number(info?.pfId) || 0 };
}

/** One-way records of how the client is used. Nothing that the player sees waits for them. */
export class CollectionDataManager {
  static readonly ins = new CollectionDataManager();

  /** Daily quests whose completion was reported in this run. */
  readonly missionsId: number[] = [];
  /** How often each way from page to page was taken since the last report. */
  private readonly pageDataDic = new Map<string, number>();
  private lastPage = 0;
  private currentPage = 0;

  /** The client has started on a device; repeated until it is acknowledged. */
  deviceActiveSend(): void {
    const info = AndroidJSCallUtil.jsCallAndroidPhoneInfo();
    const about = info
      ? { gprs: info.gprs || '0', ip: info.phoneIp || '0.0.0.0', device_type: info.deviceType || '0' }
      : { gprs: '0', ip: '0.0.0.0', device_type: 'pc' };
    this.sendUntilAcknowledged('/deviceActive', { ...device(), ...about });
  }

  /** A role was created; repeated until it is acknowledged. */
  createUserEventSend(): void {
    this.sendUntilAcknowledged('/createUser', { user_id: GameDataManager.ins.selfPlayerData.userId, ...device() });
  }

  /** `txt`: the event's values joined by "_". */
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
    const way = `${this.lastPage}-${this.currentPage}`;
    this.pageDataDic.set(way, (this.pageDataDic.get(way) ?? 0) + 1);
  }

  /** Reports the ways counted since the last time. */
  sendPageData(): void {
    if (this.pageDataDic.size === 0) return;
    const { playerId, level = 0n } = GameDataManager.ins.selfPlayerData;
    const str = Array.from(this.pageDataDic, ([way, times]) => `${way}-${times}`).join();
    this.pageDataDic.clear();
    this.send('/ui', { role_id: playerId, lv: level, str });
  }

  /** Repeats the record with the same values until the answer is 1. */
  private sendUntilAcknowledged(path: string, values: Values): void {
    if (!LoginServerInfo.LOG_IP) return;
    const send = () =>
      this.send(path, values, (answer) => {
        if (Number(answer) === 1) timers.stop(this, send);
      });
    timers.every(RETRY_MS, this, send);
    send();
  }

  private send(path: string, values: Values, heard?: (answer: string) => void): void {
    const { LOG_IP, LOG_PORT } = LoginServerInfo;
    if (LOG_IP) HttpManager.ins.send(`http://${LOG_IP}:${LOG_PORT}${path}`, HTTPReqType.GET, values, this, heard);
  }
}
