import { consoleLog, GameConfig, LG } from '../core';
import { handlerOf, on, Protocol, WebSocketManager } from '../net';
import { CollectionDataManager, GameDataManager } from '../state';
import { ServerInfoVo } from '../tables';
import { NotifyDialog, SceneMananger, TipsManager } from '../ui';

/** The gate's answer to a login. Refusals are already shown by the connection. */
export class UserLoginHandler extends handlerOf(Protocol.RESP_USER_LOGIN) {}

/**
 * The gate's notice board. It may arrive in one message with the server list, so it doesn't depend on the login screen.
 */
export class NoticeBoardHanlder extends on(Protocol.RESP_NOTICE_BOARD, ({ noticeInfo }) => {
  NotifyDialog.ins.setVisibleBtn(false);
  NotifyDialog.ins.show(noticeInfo?.title ?? '', noticeInfo?.content ?? '');
}) {}

/**
 * List of game servers. The previous selection is kept, with its latest address and state; by default the first server is
 * selected.
 */
export class ServerListInfoHandler extends on(Protocol.RESP_SERVER_LIST, ({ serverInfoList }) => {
  const state = GameDataManager.ins;
  state.serverList = serverInfoList.map(({ ip, port, serverId, serverName, state: serverState }) =>
    Object.assign(new ServerInfoVo(), { ip, port, serverId, serverName, state: serverState }),
  );
  const { serverList, curServerInfo } = state;
  const latest = serverList.find(({ serverId }) => serverId === curServerInfo?.serverId);
  state.curServerInfo = latest ?? curServerInfo ?? serverList[0];
}) {}

/** The player's record. From now on, heartbeats keep the connection alive. */
export class PlayerInfoHanlder extends on(Protocol.RESP_PLAYER_INFO, (answer) => {
  WebSocketManager.ins.addHertReq();
  GameDataManager.ins.enterPlayer(answer);
  if (GameConfig.isNewPlayer) CollectionDataManager.ins.createUserEventSend();
}) {}

/** Error codes of the game server: unknown login, and account without a role. */
const NOT_LOADED = 2;
export const NO_ROLE = 5;

/** Shows why the game server refused the player, who may have to log in again. Code 0 is not transmitted. */
export function handleLoginError(code = 0): void {
  TipsManager.ins.showCenterFloatMsg(LG.getTXT(`login.code${code}`));
  // After a restart, the server doesn't know the login any more.
  if (code === NOT_LOADED) SceneMananger.ins.enter(SceneMananger.LOGIN_SCENE);
}

/** Error codes of the game server's login. */
export class ServerLoginErrorHandler extends on(Protocol.RESP_SERV_ERROR, ({ code }) => {
  consoleLog('登录游戏服失败code', code);
  return code;
}) {}
