import { Protocol } from '../src/net/Protocol.ts';
import type { Connection } from './Connection.ts';
import type { PlayerState } from './PlayerState.ts';
import type { World } from './World.ts';
import { type Fields, frameOf, type MessageId } from './wire.ts';

/** A player of the world, online or offline. */
export class Player {
  connection: Connection | undefined;
  private frames: Uint8Array[] = [];
  private readonly changed = new Set<number>();

  constructor(
    readonly world: World,
    public state: PlayerState,
  ) {}

  get id(): bigint {
    return this.state.id;
  }

  /** Whether the server plays this player, see `residents.ts`. */
  get isResident(): boolean {
    return this.state.userId === 0n;
  }

  /** Returns this player, whose changes are saved with this request. */
  edit(): this {
    this.world.edited.add(this);
    return this;
  }

  /** Queues a message. It is sent once the request has been saved. */
  send<Id extends MessageId>(id: Id, fields: Fields<Id> = {} as Fields<Id>): void {
    if (this.connection) this.sendFrame(frameOf(id, fields));
  }

  /** Queues an encoded frame, for messages that many players receive. */
  sendFrame(frame: Uint8Array): void {
    if (!this.connection) return;
    this.frames.push(frame);
    this.world.notified.add(this);
  }

  attribute(type: number): number {
    return this.state.attributes[type] ?? 0;
  }

  /** Changed attributes are sent before the other messages of the request. */
  setAttribute(type: number, value: number): void {
    this.edit();
    this.world.notified.add(this);
    this.state.attributes[type] = value;
    this.changed.add(type);
  }

  /** Ids are above 2^53 on purpose, to reveal code that treats them as numbers. */
  newId(): bigint {
    this.edit();
    this.state.lastId++;
    return (this.id << 40n) + BigInt(this.state.lastId);
  }

  get attributeList(): { attType: number; attValue: bigint }[] {
    const types = Object.keys(this.state.attributes).map(Number);
    return types.map((attType) => ({ attType, attValue: BigInt(this.attribute(attType)) }));
  }

  /** Called when the player's record is sent, as it contains all attributes. */
  forgetChanges(): void {
    this.changed.clear();
  }

  /** Discards the queued messages of a failed request. */
  discard(): void {
    this.frames = [];
    this.changed.clear();
  }

  /** Passes the queued messages to the connection. */
  release(): void {
    const frames = this.frames;
    this.frames = [];
    if (this.changed.size > 0) {
      const playerAttributeList = this.attributeList.filter(({ attType }) => this.changed.has(attType));
      frames.unshift(frameOf(Protocol.RESP_PLAYER_ATTRIBUTE_EQUAL, { playerAttributeList }));
      this.changed.clear();
    }
    if (frames.length > 0) this.connection?.queue(frames);
  }
}
