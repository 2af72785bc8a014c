/*
 * Maps reports of the native shell to sound, login and scene calls, with the same cases as
 * `handleShellEvent` in shellEvents.ts, but it announces the return to the front through
 * `EventManager.ins.dispatchEvent`. The told version goes to the caller's callback, and a report
 * of another type has no effect.
 */
import { AndroidJSCallUtil, EventManager, type ShellEvent, SoundsManager } from '../core';
import { timers } from '../engine';
import { ClientSender, WebSocketManager } from '../net';
import { SceneMananger } from '../ui';

/** A new login in the channel waits until the login scene has its connection. */
const RELOGIN_DELAY = 2000;

const owner = {};

/**
 * Missing fields are passed on as empty strings.
 */
function quickLogin({ agentId = '', channelId = '', channelUid = '', token = '' }: ShellEvent): void {
  ClientSender.ReqUserQuickLogin(agentId, channelId, channelUid, token);
}

function runInFront(isInFront: boolean): void {
  if (!isInFront) {
    SoundsManager.ins.stopAll();
    return;
  }
  SoundsManager.ins.playCurMusic();
  EventManager.ins.dispatchEvent(EventManager.APP_IN_FRONT);
}

function logout(): void {
  SceneMananger.ins.logout();
  WebSocketManager.ins.removeHeartReq();
}

/** Acts on what the native shell reports. */
export function hearShell(news: ShellEvent, versionTold: (version: string | undefined) => void): void {
  switch (news.type) {
    case AndroidJSCallUtil.APP_BACKGROUND_RUN:
      runInFront(news.isRun === true);
      break;
    case AndroidJSCallUtil.GAME_VERSION:
      versionTold(news.gameVersion);
      break;
    case AndroidJSCallUtil.GAME_LOGIN:
      quickLogin(news);
      break;
    case AndroidJSCallUtil.GAME_LOGOUT:
      logout();
      break;
    case AndroidJSCallUtil.GAME_RELOGIN:
      logout();
      // The timer holds on to `news`, so the delayed login uses the ids and token of this report,
      // whatever arrives meanwhile.
      timers.once(RELOGIN_DELAY, owner, quickLogin, [news], { apart: true });
      break;
  }
}
