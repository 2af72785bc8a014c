import { guarded } from '../engine/errors';
import { type ShellObject, shell } from '../engine/platform/shell';
import { GameConfig } from './GameConfig';

/** Device information from the shell. Every field can be missing. */
export interface PhoneInfo {
  deviceId?: string;
  pfId?: string | number;
  gprs?: string;
  phoneIp?: string;
  deviceType?: string;
}

/** An event that the shell reports through the global `jsCallBack`. */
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
  /** The row of the pay table, needed on Android. `sid` is the price. */
  payConfig?: { readonly sid: number; readonly gems: number; readonly product_id: string } | undefined;
  /** The player's role record, needed on Android. */
  roleRecord: string;
}

const classNames: Partial<Record<string, string>> = { ios: 'JSBridge', android: 'com.tmw.dragon.JSBridge' };

/** Access to the native shell. In a browser every call returns undefined or false. */
export class AndroidJSCallUtil {
  static readonly APP_BACKGROUND_RUN = 1;
  static readonly GAME_VERSION = 2;
  static readonly GAME_LOGIN = 3;
  static readonly GAME_LOGOUT = 4;
  static readonly GAME_RELOGIN = 5;

  /** The operating system under the shell. */
  static os = '';
  static bridge: ShellObject | undefined;

  /** Creates the bridge object and registers the callback for shell events. */
  static registerMethod(onEvent: (event: ShellEvent) => void): void {
    const native = shell();
    AndroidJSCallUtil.os = native?.os ?? '';
    const className = classNames[AndroidJSCallUtil.os];
    AndroidJSCallUtil.bridge = className ? native?.create(className) : undefined;
    Object.assign(globalThis, { jsCallBack: (event: ShellEvent) => guarded(onEvent, undefined, event) });
  }

  static checkApkGameVersion(): void {
    call(AndroidJSCallUtil.os === 'ios' ? 'checkGameVersion:' : 'checkGameVersion', GameConfig.VERSION);
  }

  /** Opens the channel's login. Returns false if there is none. */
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
      console.warn('the device information from the shell is not valid JSON');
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

/** Calls the shell. Errors are logged and return undefined. */
function call(name: string, ...args: unknown[]): unknown {
  try {
    return AndroidJSCallUtil.bridge?.call(name, ...args);
  } catch (error) {
    console.warn(`the shell call ${name} failed: ${error}`);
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
