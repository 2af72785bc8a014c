import { AndroidJSCallUtil, GameConfig, type ShellNews, SoundsManager } from '../core';
import { timers } from '../engine';
import { ClientSender, WebSocketManager } from '../net';
import { SceneMananger } from '../ui';
import { apkZipUpdate } from './archiveUpdate';

/** A new login in the channel waits until the login scene has its connection. */
const RELOGIN_DELAY = 2000;

const owner = {};

function quickLogin({ agentId = '', channelId = '', channelUid = '', token = '' }: ShellNews): void {
  ClientSender.ReqUserQuickLogin(agentId, channelId, channelUid, token);
}

function logout(): void {
  if (SceneMananger.ins.isInGame) SceneMananger.ins.enter(SceneMananger.LOGIN_SCENE);
  WebSocketManager.ins.removeHeartReq();
}

/** Acts on what the native shell reports. */
export function hearShell(news: ShellNews, gameMain: () => void): void {
  switch (news.type) {
    case AndroidJSCallUtil.APP_BACKGROUND_RUN:
      if (news.isRun) SoundsManager.ins.playCurMusic();
      else SoundsManager.ins.stopAll();
      break;
    case AndroidJSCallUtil.GAME_VERSION:
      apkZipUpdate(news.gameVersion !== GameConfig.VERSION, gameMain);
      break;
    case AndroidJSCallUtil.GAME_LOGIN:
      quickLogin(news);
      break;
    case AndroidJSCallUtil.GAME_LOGOUT:
      logout();
      break;
    case AndroidJSCallUtil.GAME_RELOGIN:
      logout();
      timers.once(RELOGIN_DELAY, owner, quickLogin, [news], { apart: true });
      break;
  }
}
