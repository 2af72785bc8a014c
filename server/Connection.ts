import type { Socket } from 'node:net';
import type { WebSocket } from 'ws';
import { applyFaults, type Faults } from './faults.ts';
import type { Player } from './Player.ts';
import { type Fields, frameOf, type MessageId } from './wire.ts';

/** A client that leaves more bytes unread is disconnected. Far above what waits on a slow line. */
const MAX_UNREAD = 16 * 1024 * 1024;

/** The connection of a client to the gate or the game server. */
export class Connection {
  /** Set by the login to the game server. */
  userId = 0n;
  serverId = 0;
  player: Player | undefined;
  private frames: Uint8Array[] = [];

  constructor(
    private readonly socket: WebSocket,
    private readonly tcpSocket: Socket,
    /** The host name under which the client has reached this server. */
    readonly host: string,
    readonly faults: Faults,
  ) {}

  /** Queues frames until `flush`. */
  queue(frames: readonly Uint8Array[]): void {
    this.frames.push(...frames);
  }

  flush(): void {
    const { frames, faults } = this;
    this.frames = [];
    this.tcpSocket.cork();
    for (const bytes of applyFaults(frames, faults)) {
      const send = () => this.socket.send(bytes);
      if (faults.until) faults.until.then(send, send);
      else if (faults.delay > 0) setTimeout(send, faults.delay);
      else send();
    }
    this.tcpSocket.uncork();
    if (this.socket.bufferedAmount > MAX_UNREAD) this.socket.terminate();
  }

  answer<Id extends MessageId>(id: Id, fields: Fields<Id>): void {
    this.queue([frameOf(id, fields)]);
    this.flush();
  }

  close(): void {
    this.socket.close();
  }
}
