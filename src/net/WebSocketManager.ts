import { EventManager, fire } from '../core/EventManager';
import { LoopManager } from '../core/LoopManager';
import { consoleLog } from '../core/log';
import { ByteBuffer } from '../engine/platform/bytes';
import { Socket } from '../engine/platform/socket';
import { timers } from '../engine/time';
import { ServerHeartHandler } from './generalAnswers';
import { loadSchemas } from './loadSchemas';
import { notices } from './notices';
import { PackageIn } from './PackageIn';
import { PackageOut } from './PackageOut';
import { Protocol } from './Protocol';
import { pendingRequests } from './pendingRequests';
import type { SocketHandler } from './SocketHandler';

const HEART_BEAT_MS = 10_000;
const DISPATCH_MS = 10;

export const CONNECTION_LOST = '服务器断开连接，请重新登录！';

/** Dispatched when the connection closes unexpectedly, before the player is notified. */
export const SERVER_LOST = 'SERVER_LOST';

interface Job {
  handler: SocketHandler;
  cmd: number;
  body: Uint8Array | undefined;
}

/** The only connection to a server: first to the gate, then to the selected game server. */
export class WebSocketManager {
  /** Sequence number of the next frame on the current connection. */
  static codeCount = 0;

  static readonly ins = new WebSocketManager();

  readonly loopKey = 'WebSocketManager';
  ip = '';
  port = 0;
  /** Whether to reconnect after the player confirms a lost connection. Set by screens that cannot work without one. */
  reconnects = false;

  private webSocket: Socket | undefined;
  private readonly byteBuffData = new ByteBuffer();
  private readonly packageIn = new PackageIn();
  private readonly socketHanlderDic = new Map<number, SocketHandler[]>();
  private readonly resPackHandlers: Job[] = [];
  private whenOpen: (() => void) | undefined;

  get connected(): boolean {
    return this.webSocket?.connected ?? false;
  }

  /** Closes the current connection without notifying the player, and opens a new one. */
  connect(ip: string, port: number): void {
    this.ip = ip;
    this.port = port;
    this.closeSocket();
    const socket = new Socket();
    socket.on('open', this, this.webSocketOpen);
    socket.on('message', this, this.webSocketMessage);
    socket.on('close', this, this.webSocketClose);
    socket.on('error', this, this.webSocketError);
    this.webSocket = socket;
    loadSchemas().then(
      () => this.webSocket === socket && socket.connect(ip, port),
      (error) => this.webSocket === socket && this.drop(error),
    );
  }

  closeSocket(): void {
    this.webSocket?.offOwner(this);
    this.webSocket?.close();
    this.webSocket = undefined;
  }

  /** Does nothing without a connection; such frames do not advance the sequence number. */
  sendMsg(cmd: number, data?: Uint8Array): void {
    if (!this.webSocket?.connected) return;
    consoleLog('websocket req...', cmd);
    const frame = new PackageOut();
    frame.pack(cmd, data, WebSocketManager.codeCount++);
    this.webSocket.send(frame.copy());
    if (cmd === Protocol.REQ_SERV_HERT) pendingRequests.addHeartbeat();
  }

  /** Calls back immediately if connected, otherwise once the connection opens. Only the latest callback is kept. */
  whenConnected(call: () => void): void {
    if (this.connected) call();
    else this.whenOpen = call;
  }

  registerHandler(cmd: number, handler: SocketHandler): void {
    const list = this.socketHanlderDic.get(cmd);
    if (list) list.push(handler);
    else this.socketHanlderDic.set(cmd, [handler]);
  }

  unregisterHandler(cmd: number, caller: object): void {
    const kept = this.socketHanlderDic.get(cmd)?.filter((handler) => handler.caller !== caller);
    if (kept?.length) this.socketHanlderDic.set(cmd, kept);
    else this.socketHanlderDic.delete(cmd);
  }

  /** Number of registered handlers. Tests use it to find leaks. */
  get handlerCount(): number {
    let count = 0;
    for (const handlers of this.socketHanlderDic.values()) count += handlers.length;
    return count;
  }

  /** Sends a heartbeat now and then every ten seconds. Every call starts its own timer. */
  addHertReq(): void {
    this.registerHandler(Protocol.RESP_SERV_HERT, new ServerHeartHandler(this));
    this.heartBeat();
    timers.every(HEART_BEAT_MS, this, this.heartBeat, [], { apart: true });
  }

  removeHeartReq(): void {
    this.unregisterHandler(Protocol.RESP_SERV_HERT, this);
    timers.stopOwner(this);
  }

  /** Called when the player has confirmed the message about the lost connection. */
  returnLoginView(): void {
    const { reconnects } = this;
    notices.leaveGame();
    this.removeHeartReq();
    if (reconnects && !this.connected) this.connect(this.ip, this.port);
  }

  private heartBeat(): void {
    this.sendMsg(Protocol.REQ_SERV_HERT);
  }

  private webSocketOpen(): void {
    consoleLog('websocket open...');
    this.byteBuffData.clear();
    WebSocketManager.codeCount = 1;
    pendingRequests.clear();
    fire(EventManager.SERVER_CONNECTED);
    this.whenOpen?.();
    this.whenOpen = undefined;
  }

  private webSocketMessage(data: Uint8Array): void {
    this.byteBuffData.append(data);
    try {
      this.paresePackData();
    } catch (error) {
      this.drop(error);
    }
    LoopManager.ins.addLoop(DISPATCH_MS, this, this.packHandlerThread);
  }

  /** Extracts complete frames from the buffer and queues them for the handlers of their ids. */
  private paresePackData(): void {
    while (this.packageIn.read(this.byteBuffData)) {
      const { cmd, body } = this.packageIn;
      pendingRequests.settle(cmd);
      const handlers = this.socketHanlderDic.get(cmd) ?? [];
      // The handler registered last is called first, except for messages without a body.
      const order = body ? [...handlers].reverse() : handlers;
      for (const handler of order) this.resPackHandlers.push({ handler, cmd, body });
    }
  }

  /** Runs one handler per tick, so that many answers at once do not delay a frame. */
  private packHandlerThread(): void {
    const job = this.resPackHandlers.shift();
    if (this.resPackHandlers.length === 0) LoopManager.ins.removeLoop(this);
    if (!job) return;
    if (job.body) job.handler.explain(job.body, job.cmd);
    else job.handler.explain();
  }

  private webSocketClose(): void {
    consoleLog('websocket close...');
    fire(SERVER_LOST);
    notices.connectionLost(CONNECTION_LOST, () => this.returnLoginView());
    notices.closed();
  }

  private webSocketError(): void {
    consoleLog('websocket error...');
  }

  /** Closes a connection after an unrecoverable error. The player gets the same message as for a lost connection. */
  private drop(error: unknown): void {
    consoleLog('websocket drop', error, true);
    this.byteBuffData.clear();
    this.closeSocket();
    this.webSocketClose();
  }
}
