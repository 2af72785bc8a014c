/*
 * Runs the client's network code against a server started in the same process and checks the login
 * exchange. Handlers are registered first, then the link connects, logs in and waits for the
 * server list.
 */
import { expect, test, vi } from 'vitest';
import { WebSocket } from 'ws';
import { LoopManager } from '../src/core/LoopManager.ts';
import { ClientSender } from '../src/net/ClientSender.ts';
import { Protocol } from '../src/net/Protocol.ts';
import { handlerOf } from '../src/net/SocketHandler.ts';
import { WebSocketManager } from '../src/net/WebSocketManager.ts';
import { startServer } from './startServer.ts';

vi.mock('../src/engine/loader', () => ({ loader: {} }));
// Unlike vi.mock, this is not hoisted: it runs after the imports but before the test connects.
vi.stubGlobal('WebSocket', WebSocket);

test('the real client logs in and receives its answers', async () => {
  const server = await startServer({ port: 0, hasResidents: false });
  const link = WebSocketManager.ins;
  const owner = { welcome: vi.fn(), servers: vi.fn() };
  link.registerHandler(Protocol.RESP_USER_LOGIN, new (handlerOf(Protocol.RESP_USER_LOGIN))(owner, owner.welcome));
  link.registerHandler(Protocol.RESP_SERVER_LIST, new (handlerOf(Protocol.RESP_SERVER_LIST))(owner, owner.servers));
  // Port 0 lets the system choose a free port, so the real one is read from the server.
  link.connect('127.0.0.1', server.port);
  await vi.waitUntil(() => link.connected, 30_000);
  ClientSender.ReqUserQuickLogin(1, 'web', 'max', '');
  await vi.waitUntil(() => owner.servers.mock.calls.length > 0, 30_000);
  // Checked as soon as the server list arrives, so the login answer has to come before it.
  expect(owner.welcome).toHaveBeenCalledWith(expect.objectContaining({ state: 1 }));
  link.closeSocket();
  LoopManager.ins.removeLoop(link);
  await server.stop();
});
