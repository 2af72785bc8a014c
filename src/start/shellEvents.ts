/*
 * Turns events of the native shell into calls on sound, login and scenes. `handleShellEvent` picks
 * the action by type and ignores types without a case; a version is only passed on to the caller's
 * callback. A relogin logs out at once and logs in later, through the engine's timers.
 */
import { AndroidJSCallUtil, EventManager, fire, type ShellEvent, SoundsManager } from '../core';
import { timers } from '../engine';
import { ClientSender, WebSocketManager } from '../net';
import { SceneMananger } from '../ui';

/** Delay of a new login after a logout, until the login scene is connected. */
const RELOGIN_DELAY = 2000;

const owner = {};

function quickLogin({ agentId = '', channelId = '', channelUid = '', token = '' }: ShellEvent): void {
  ClientSender.ReqUserQuickLogin(agentId, channelId, channelUid, token);
}

function runInFront(isInFront: boolean): void {
  if (!isInFront) {
    SoundsManager.ins.stopAll();
    return;
  }
  SoundsManager.ins.playCurMusic();
  fire(EventManager.APP_IN_FRONT);
}

function logout(): void {
  SceneMananger.ins.logout();
  WebSocketManager.ins.removeHeartReq();
}

/** Handles the events of the native shell. */
export function handleShellEvent(event: ShellEvent, onVersion: (version: string | undefined) => void): void {
  switch (event.type) {
    case AndroidJSCallUtil.APP_BACKGROUND_RUN:
      // A missing `isRun` counts as being in the background and stops the sound.
      runInFront(event.isRun === true);
      break;
    case AndroidJSCallUtil.GAME_VERSION:
      onVersion(event.gameVersion);
      break;
    case AndroidJSCallUtil.GAME_LOGIN:
      quickLogin(event);
      break;
    case AndroidJSCallUtil.GAME_LOGOUT:
      logout();
      break;
    case AndroidJSCallUtil.GAME_RELOGIN:
      logout();
      // `apart` keeps the logins of several relogins separate, so a second event does not replace
      // a waiting one.
      timers.once(RELOGIN_DELAY, owner, quickLogin, [event], { apart: true });
      break;
  }
}
