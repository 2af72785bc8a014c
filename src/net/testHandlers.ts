import type { SocketHandler } from './SocketHandler';
import { WebSocketManager } from './WebSocketManager';

/** Passes an answer of the server to all handlers that are registered for it, the latest first. */
export function receive(id: number, message: object = {}): void {
  const { socketHanlderDic } = WebSocketManager.ins as unknown as {
    socketHanlderDic: ReadonlyMap<number, readonly SocketHandler[]>;
  };
  for (const handler of [...(socketHanlderDic.get(id) ?? [])].reverse()) handler.success(message);
}
