import type { WebSocket } from 'ws';
import type { Given } from '../src/net/MessageType.ts';
import { type Faults, spoil } from './faults.ts';
import type { Player } from './Player.ts';
import { frameOf, type Message, type MessageId } from './wire.ts';

/** One client's line, to the gate or to the game server. */
export class Connection {
  /** Known once a session code was shown. */
  userId = 0n;
  serverId = 0;
  player: Player | undefined;

  constructor(
    private readonly socket: WebSocket,
    /** Where the client has found this server. */
    readonly host: string,
    private readonly faults: Faults,
  ) {}

  send(frames: readonly Uint8Array[]): void {
    for (const bytes of spoil(frames, this.faults)) {
      if (this.faults.delay > 0) setTimeout(() => this.socket.send(bytes), this.faults.delay);
      else this.socket.send(bytes);
    }
  }

  answer<Id extends MessageId>(id: Id, fields: Given<Message<Id>>): void {
    this.send([frameOf(id, fields)]);
  }

  close(): void {
    this.socket.close();
  }
}
