import { consoleLog, GameConfig, LG } from '../core';
import { handlerOf, on, Protocol, WebSocketManager } from '../net';
import { CollectionDataManager, GameDataManager } from '../state';
import { ServerInfoVo } from '../tables';
import { NotifyDialog, TipsManager } from '../ui';

/** The gate's answer to a login; a refusal is shown before it comes here. */
export class UserLoginHandler extends handlerOf(Protocol.RESP_USER_LOGIN) {}

/** The gate's notice board. It may come in one message with the server list, and outlive the screen that heard both. */
export class NoticeBoardHanlder extends on(Protocol.RESP_NOTICE_BOARD, ({ noticeInfo }) => {
  NotifyDialog.ins.setVisibleBtn(false);
  NotifyDialog.ins.show(noticeInfo?.title ?? '', noticeInfo?.content ?? '');
}) {}

/** The game servers to choose from. The one chosen before stays, else the first counts as chosen. */
export class ServerListInfoHandler extends on(Protocol.RESP_SERVER_LIST, ({ serverInfoList }) => {
  const state = GameDataManager.ins;
  state.serverList = serverInfoList.map(({ ip, port, serverId, serverName, state: serverState }) =>
    Object.assign(new ServerInfoVo(), { ip, port, serverId, serverName, state: serverState }),
  );
  state.curServerInfo ??= state.serverList[0];
}) {}

/** The player's record: from here on the client keeps the connection alive. */
export class PlayerInfoHanlder extends on(Protocol.RESP_PLAYER_INFO, (answer) => {
  WebSocketManager.ins.addHertReq();
  GameDataManager.ins.enterPlayer(answer);
  if (GameConfig.isNewPlayer) CollectionDataManager.ins.createUserEventSend();
  return answer;
}) {}

/** The game server's answers to a login that it doesn't know, and to an account that has no role there yet. */
export const NOT_LOADED = 2;
export const NO_ROLE = 5;

/** Tells why the game server keeps the account out; a code of 0 arrives as none. */
export const tellLoginError = (code = 0): void => TipsManager.ins.showCenterFloatMsg(LG.getTXT(`login.code${code}`));

/** The game server lets the account in only with a role, and not in every case. */
export class ServerLoginErrorHandler extends on(Protocol.RESP_SERV_ERROR, ({ code }) => {
  consoleLog('登录游戏服失败code', code);
  return code;
}) {}
