import { Emitter, type Owner } from '../listeners';
import { schemeFor } from './page';

/**
 * A binary WebSocket with the events `open`, `message`, `close` and `error`. A failed connection attempt ends with
 * `close`.
 */
export class Socket {
  private readonly listeners = new SocketListeners();
  private socket: WebSocket | undefined;

  get connected(): boolean {
    return this.socket?.readyState === WebSocket.OPEN;
  }

  /** Closes the previous connection without sending `close` for it. */
  connect(host: string, port: number): void {
    this.close();
    try {
      this.socket = this.open(`${schemeFor('ws')}://${host}:${port}`);
    } catch (error) {
      console.warn(`no connection to ${host}:${port}: ${error}`);
      queueMicrotask(() => this.listeners.emit('close'));
    }
  }

  on(type: 'message', owner: Owner, fn: (bytes: Uint8Array) => unknown): void;
  on(type: 'open' | 'close' | 'error', owner: Owner, fn: () => unknown): void;
  on(type: string, owner: Owner, fn: (...args: any[]) => unknown): void {
    this.listeners.on(type, owner, fn);
  }

  /** Removed listeners don't get `close` either. */
  offOwner(owner: Owner): void {
    this.listeners.offOwner(owner);
  }

  send(bytes: Uint8Array): void {
    if (this.connected) this.socket?.send(bytes as Uint8Array<ArrayBuffer>);
    else console.warn('the connection is not open, nothing was sent');
  }

  close(): void {
    this.socket?.close();
  }

  private open(url: string): WebSocket {
    const socket = new WebSocket(url);
    socket.binaryType = 'arraybuffer';
    const emit = (type: string, ...args: unknown[]) => this.socket === socket && this.listeners.emit(type, ...args);
    socket.onopen = () => emit('open');
    // Text messages are ignored.
    socket.onmessage = ({ data }) => data instanceof ArrayBuffer && emit('message', new Uint8Array(data));
    socket.onerror = () => emit('error');
    socket.onclose = () => emit('close');
    return socket;
  }
}

class SocketListeners extends Emitter {}
