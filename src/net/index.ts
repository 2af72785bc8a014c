export { ClientSender } from './ClientSender';
export { GameServerState } from './GameServerState';
export { ServerHeartHandler, ServerResFailure, ServerResSuccessed } from './generalAnswers';
export { HttpManager } from './HttpManager';
export { LoginServerInfo, loadSettings } from './LoginServerInfo';
export type * from './messages';
export { type Notices, provideNotices } from './notices';
export { on } from './on';
export { Protocol } from './Protocol';
export {
  type HandlerClass,
  handlerOf,
  LOGIN_REFUSED,
  type Message,
  type MessageId,
  SocketHandler,
} from './SocketHandler';
export { session } from './session';
export { CONNECTION_LOST, SERVER_LOST, WebSocketManager } from './WebSocketManager';
