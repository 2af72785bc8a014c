import { Emitter, type Owner } from '../listeners';

/** A binary WebSocket. Events open, message, close and error; a failed connect ends in close. */
export class Socket {
  private readonly listeners = new SocketListeners();
  private line: WebSocket | undefined;

  get connected(): boolean {
    return this.line?.readyState === WebSocket.OPEN;
  }

  /** Opens a new line; an earlier one ends without news. */
  connect(host: string, port: number): void {
    this.close();
    try {
      this.line = this.open(`ws://${host}:${port}`);
    } catch (error) {
      console.warn(`no connection to ${host}:${port}: ${error}`);
      queueMicrotask(() => this.listeners.emit('close'));
    }
  }

  on(type: 'message', owner: Owner, fn: (bytes: Uint8Array) => unknown): void;
  on(type: 'open' | 'close' | 'error', owner: Owner, fn: () => unknown): void;
  on(type: string, owner: Owner, fn: (...news: any[]) => unknown): void {
    this.listeners.on(type, owner, fn);
  }

  /** Detached listeners hear nothing more, not even of the close. */
  offOwner(owner: Owner): void {
    this.listeners.offOwner(owner);
  }

  send(bytes: Uint8Array): void {
    if (this.connected) this.line?.send(bytes as Uint8Array<ArrayBuffer>);
    else console.warn('the connection is not open, nothing was sent');
  }

  close(): void {
    this.line?.close();
  }

  private open(url: string): WebSocket {
    const line = new WebSocket(url);
    line.binaryType = 'arraybuffer';
    const tell = (type: string, ...news: unknown[]) => this.line === line && this.listeners.emit(type, ...news);
    line.onopen = () => tell('open');
    // A text would be taken for the length of an empty array.
    line.onmessage = ({ data }) => data instanceof ArrayBuffer && tell('message', new Uint8Array(data));
    line.onerror = () => tell('error');
    line.onclose = () => tell('close');
    return line;
  }
}

class SocketListeners extends Emitter {}
