import type { Given } from '../src/net/MessageType.ts';
import { Protocol } from '../src/net/Protocol.ts';
import type { Connection } from './Connection.ts';
import { fromText, saveFile, toText } from './files.ts';
import type { PlayerState } from './PlayerState.ts';
import type { World } from './World.ts';
import { frameOf, type Message, type MessageId } from './wire.ts';

/** A player in the world, online or not. What happens in a request is saved as a whole or undone as a whole. */
export class Player {
  connection: Connection | undefined;
  private frames: Uint8Array[] = [];
  private readonly changed = new Set<number>();

  constructor(
    readonly world: World,
    readonly file: string,
    public state: PlayerState,
    /** What the file holds; nothing for a new player. */
    private saved = '',
  ) {}

  get id(): bigint {
    return this.state.id;
  }

  /** Goes out when the request has succeeded and is saved. */
  send<Id extends MessageId>(id: Id, fields: Given<Message<Id>> = {} as Given<Message<Id>>): void {
    if (this.connection) this.frames.push(frameOf(id, fields));
  }

  attribute(type: number): number {
    return this.state.attributes[type] ?? 0;
  }

  /** The client hears of all changed attributes before it hears the answer. */
  setAttribute(type: number, value: number): void {
    this.state.attributes[type] = value;
    this.changed.add(type);
  }

  /** Ids lie beyond the whole numbers that a floating-point number can hold. */
  newId(): bigint {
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

  save(): void {
    const text = toText(this.state);
    if (text === this.saved) return;
    saveFile(this.file, text);
    this.saved = text;
  }

  /** Back to what is on disk; false for a player who has never got that far. */
  undo(): boolean {
    if (this.saved) this.state = fromText(this.saved);
    this.frames = [];
    this.changed.clear();
    return this.saved !== '';
  }

  flush(): void {
    const frames = this.frames;
    this.frames = [];
    if (this.changed.size > 0) {
      const playerAttributeList = this.attributeList.filter(({ attType }) => this.changed.has(attType));
      frames.unshift(frameOf(Protocol.RESP_PLAYER_ATTRIBUTE_EQUAL, { playerAttributeList }));
      this.changed.clear();
    }
    if (frames.length > 0) this.connection?.send(frames);
  }
}
