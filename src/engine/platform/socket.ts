import type { Owner } from '../sprite';

/** A binary WebSocket. Events open, message, close and error; a failed connect ends in close. */
export declare class Socket {
  readonly connected: boolean;
  connect(host: string, port: number): void;
  on(type: 'message', owner: Owner, fn: (bytes: Uint8Array) => unknown): void;
  on(type: 'open' | 'close' | 'error', owner: Owner, fn: () => unknown): void;
  /** Detached listeners hear nothing more, not even of the close. */
  offOwner(owner: Owner): void;
  send(bytes: Uint8Array): void;
  close(): void;
}
