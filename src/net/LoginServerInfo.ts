import { GameConfig } from '../core/GameConfig';
import { fetchCurrent } from '../engine/fetching';

/** Addresses of the gate server and of the collection endpoint for usage records. */
export class LoginServerInfo {
  static IP = '127.0.0.1';
  static PORT = 9111;
  /** If empty, no usage records are sent. */
  static LOG_IP = '';
  static LOG_PORT = 18501;
}

interface Address {
  host?: string;
  port?: number;
}

/** Reads `settings.json`. A gate without a host defaults to the host of the page. */
export async function loadSettings(): Promise<void> {
  let set: { gate?: Address; collection?: Address; debugLine?: string } = {};
  try {
    set = await fetchCurrent('settings.json');
  } catch (error) {
    console.warn(`no settings, the usual ones hold: ${error}`);
  }
  LoginServerInfo.IP = set.gate?.host || location.hostname || LoginServerInfo.IP;
  LoginServerInfo.PORT = set.gate?.port ?? LoginServerInfo.PORT;
  LoginServerInfo.LOG_IP = set.collection?.host ?? LoginServerInfo.LOG_IP;
  LoginServerInfo.LOG_PORT = set.collection?.port ?? LoginServerInfo.LOG_PORT;
  GameConfig.DEBUG_LINE = set.debugLine ?? '';
}
