import { GameConfig } from '../core/GameConfig';

/** Where the client finds the gate server and the collection endpoint of the usage records. */
export class LoginServerInfo {
  static IP = '127.0.0.1';
  static PORT = 9111;
  /** No usage records are sent without a host. */
  static LOG_IP = '';
  static LOG_PORT = 18501;
}

interface Address {
  host?: string;
  port?: number;
}

/** Reads what this installation is set to. A gate without a host runs beside the page. */
export async function loadSettings(): Promise<void> {
  let set: { gate?: Address; collection?: Address; debugLine?: string } = {};
  try {
    set = await (await fetch('settings.json')).json();
  } catch (error) {
    console.warn(`no settings, the usual ones hold: ${error}`);
  }
  LoginServerInfo.IP = set.gate?.host || location.hostname || LoginServerInfo.IP;
  LoginServerInfo.PORT = set.gate?.port ?? LoginServerInfo.PORT;
  LoginServerInfo.LOG_IP = set.collection?.host ?? LoginServerInfo.LOG_IP;
  LoginServerInfo.LOG_PORT = set.collection?.port ?? LoginServerInfo.LOG_PORT;
  GameConfig.DEBUG_LINE = set.debugLine ?? '';
}
