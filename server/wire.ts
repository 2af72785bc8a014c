import { readFileSync } from 'node:fs';
import { resolve } from 'node:path';
import { ByteBuffer } from '../src/engine/platform/bytes.ts';
import type { MessageFields } from '../src/net/MessageType.ts';
import { type Messages, messageNames } from '../src/net/messages.ts';
import { FRAME_MASK, OUT_HEADER } from '../src/net/PackageOut.ts';
import { defineProtoClass, hasSchemas, readSchemas, schemaFiles } from '../src/net/schemas.ts';

type Names = typeof messageNames;
export type MessageId = keyof Names;
/** The message sent under an id. */
export type Message<Id extends MessageId> = Messages[Names[Id]];
/** The fields of that message to send, all optional. */
export type Fields<Id extends MessageId> = MessageFields<Message<Id>>;
export type RequestId = { [Id in MessageId]: Names[Id] extends `Req${string}` ? Id : never }[MessageId];

/** Far above the longest request. */
export const MAX_REQUEST_LENGTH = 64 * 1024;

const project = resolve(import.meta.dirname, '..');

export function loadSchemas(): void {
  if (!hasSchemas()) readSchemas(schemaFiles.map((file) => readFileSync(resolve(project, file), 'utf8')));
}

/** Encodes a frame for the client: length of the rest, message id, body. */
export function frameOf<Id extends MessageId>(id: Id, fields: Fields<Id>): Uint8Array {
  const body = defineProtoClass(messageNames[id])?.encode(fields as never) ?? new Uint8Array();
  const frame = new ByteBuffer(8 + body.length);
  frame.writeInt32(4 + body.length);
  frame.writeInt32(id);
  frame.append(body);
  return frame.copy();
}

export interface Request {
  id: number;
  body: Uint8Array;
}

/** Decodes a request. Returns undefined if the id has no message; throws if the body is invalid. */
export function readRequest({ id, body }: Request): object | undefined {
  const name = messageNames[id as MessageId];
  return name && defineProtoClass(name)?.decode(body);
}

/** Parses the frames of one client. They must be complete, in order and have valid checksums. */
export class RequestReader {
  private readonly buffer = new ByteBuffer();
  private counter = 1;

  /** Returns all requests that are complete. Throws on an invalid frame. */
  read(bytes: Uint8Array): Request[] {
    this.buffer.append(bytes);
    const requests: Request[] = [];
    while (this.buffer.length >= OUT_HEADER) {
      const length = this.buffer.readInt32();
      if (length < OUT_HEADER || length > MAX_REQUEST_LENGTH) throw new RangeError(`a request of ${length} bytes`);
      if (this.buffer.length < length) break;
      this.check(length, this.buffer.readInt32(4));
      requests.push({ id: this.buffer.readInt32(8), body: this.buffer.copy(OUT_HEADER, length) });
      this.buffer.cut(length);
    }
    return requests;
  }

  private check(length: number, word: number): void {
    const counter = word ^ length ^ FRAME_MASK;
    if (counter !== this.counter) throw new Error(`request ${this.counter} came as number ${counter}`);
    this.counter++;
  }
}
