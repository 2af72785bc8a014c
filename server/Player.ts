import type { MessageFields } from '../src/net/MessageType.ts';
import { Protocol } from '../src/net/Protocol.ts';
import type { Connection } from './Connection.ts';
import type { PlayerState } from './PlayerState.ts';
import type { World } from './World.ts';
import { frameOf, type Message, type MessageId } from './wire.ts';

/** A player in the world, online or not. */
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

  /** Goes out when the request has succeeded and is saved. */
  send<Id extends MessageId>(id: Id, fields: MessageFields<Message<Id>> = {} as MessageFields<Message<Id>>): void {
    if (this.connection) this.sendFrame(frameOf(id, fields));
  }

  /** For a message that many players get: it is encoded once. */
  sendFrame(frame: Uint8Array): void {
    if (!this.connection) return;
    this.frames.push(frame);
    this.world.tell(this);
  }

  attribute(type: number): number {
    return this.state.attributes[type] ?? 0;
  }

  /** The client hears of all changed attributes before it hears the answer. */
  setAttribute(type: number, value: number): void {
    this.world.edit(this.id);
    this.world.tell(this);
    this.state.attributes[type] = value;
    this.changed.add(type);
  }

  /** Ids lie beyond the whole numbers that a floating-point number can hold. */
  newId(): bigint {
    this.world.edit(this.id);
    this.state.lastId++;
    return (this.id << 40n) + BigInt(this.state.lastId);
  }

  get attributeList(): { attType: number; attValue: bigint }[] {
    const types = Object.keys(this.state.attributes).map(Number);
    return types.map((attType) => ({ attType, attValue: BigInt(this.attribute(attType)) }));
  }

  /** The record that a login sends holds every attribute already. */
  forgetChanges(): void {
    this.changed.clear();
  }

  /** Drops what the request would have sent. */
  discard(): void {
    this.frames = [];
    this.changed.clear();
  }

  /** Hands the messages of a saved request to the connection. */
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
