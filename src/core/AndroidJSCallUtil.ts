import { guarded } from '../engine/errors';
import { type ShellObject, shell } from '../engine/platform/shell';
import { GameConfig } from './GameConfig';

/** What the device tells about itself; any of it may be missing. */
export interface PhoneInfo {
  deviceId?: string;
  pfId?: string | number;
  gprs?: string;
  phoneIp?: string;
  deviceType?: string;
}

/** News that the shell reports through the global `jsCallBack`. */
export interface ShellEvent {
  type: number;
  isRun?: boolean;
  gameVersion?: string;
  agentId?: string;
  channelId?: string;
  channelUid?: string;
  token?: string;
}

export interface Payment {
  price: number;
  roleId: bigint;
  roleName: string;
  cpOrderId: bigint;
  backurl: string;
  infos: string;
  argList: readonly string[];
  /** The row of the pay table, which Android asks for; its `sid` is the price. */
  payConfig?: { readonly sid: number; readonly gems: number; readonly product_id: string } | undefined;
  /** The report of the player's role that Android wants beside the order. */
  roleRecord: string;
}

const classNames: Partial<Record<string, string>> = { ios: 'JSBridge', android: 'com.tmw.dragon.JSBridge' };

/** The client's door to the native shell; in a browser every call answers none or false. */
export class AndroidJSCallUtil {
  static readonly APP_BACKGROUND_RUN = 1;
  static readonly GAME_VERSION = 2;
  static readonly GAME_LOGIN = 3;
  static readonly GAME_LOGOUT = 4;
  static readonly GAME_RELOGIN = 5;

  /** The system that the shell runs on. */
  static os = '';
  static bridge: ShellObject | undefined;

  /** Makes the bridge object and lets the shell report its news. */
  static registerMethod(onNews: (news: ShellEvent) => void): void {
    const native = shell();
    AndroidJSCallUtil.os = native?.os ?? '';
    const className = classNames[AndroidJSCallUtil.os];
    AndroidJSCallUtil.bridge = className ? native?.create(className) : undefined;
    Object.assign(globalThis, { jsCallBack: (news: ShellEvent) => guarded(onNews, undefined, news) });
  }

  static checkApkGameVersion(): void {
    call(AndroidJSCallUtil.os === 'ios' ? 'checkGameVersion:' : 'checkGameVersion', GameConfig.VERSION);
  }

  /** Asks for the channel's login; false where there is none. */
  static loginBySdk(): boolean {
    return Boolean(call('loginBySdk'));
  }

  static jsCallAndroidPhoneInfo(): PhoneInfo | undefined {
    const answer = call('getPhoneInfo');
    if (typeof answer !== 'string' || answer === '') return undefined;
    try {
      const info: unknown = JSON.parse(answer);
      return info instanceof Object ? (info as PhoneInfo) : undefined;
    } catch {
      console.warn('the shell told nothing readable about the device');
      return undefined;
    }
  }

  static jsCallAndroidSetRoleInfo(roleRecord: string, isCreate: 0 | 1 = 0): void {
    if (roleRecord) call('setGameRoleInfo', roleRecord, isCreate);
  }

  static showPayView(payment: Payment): void {
    if (AndroidJSCallUtil.os === 'ios') call('showPayView:', iosOrder(payment));
    else call('showPayView', androidOrder(payment), payment.roleRecord);
  }
}

/** A call that fails in the shell has no answer; the game goes on. */
function call(name: string, ...args: unknown[]): unknown {
  try {
    return AndroidJSCallUtil.bridge?.call(name, ...args);
  } catch (error) {
    console.warn(`the shell failed at ${name}: ${error}`);
    return undefined;
  }
}

const iosOrder = ({ price, roleId, roleName, cpOrderId, backurl, infos, argList }: Payment): string =>
  JSON.stringify({ price, roleId: String(roleId), roleName, cpOrderId: String(cpOrderId), backurl, infos, argList });

const androidOrder = ({ payConfig, cpOrderId, infos }: Payment): string =>
  JSON.stringify({
    goodsID: payConfig?.product_id ?? '',
    goodsName: String(payConfig?.gems ?? ''),
    cpOrderID: String(cpOrderId),
    count: String(payConfig?.gems ?? ''),
    amount: String(payConfig?.sid ?? ''),
    extrasParams: infos,
  });
