export { ClientSender } from './ClientSender';
export { LoginServerInfo, loadSettings } from './LoginServerInfo';
export type * from './messages';
export { provideNotices } from './notices';
export { on } from './on';
export { Protocol } from './Protocol';
export { type HandlerClass, handlerOf, LOGIN_REFUSED, type Message, type MessageId } from './SocketHandler';
export { session } from './session';
export { CONNECTION_LOST, SERVER_LOST, WebSocketManager } from './WebSocketManager';
