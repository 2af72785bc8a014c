import type { Type } from 'protobufjs';
import { BigintReader } from './BigintReader';

/** The fields that a sender sets; what is left out travels as its default. */
export type MessageFields<T> = T extends readonly (infer E)[]
  ? readonly MessageFields<E>[]
  : T extends object
    ? { readonly [K in keyof T]?: MessageFields<T[K]> }
    : T;

/** The library writes a 64-bit integer from its two halves, and none that is 0. */
function toLibraryValue(value: unknown): unknown {
  if (typeof value === 'bigint')
    return { low: Number(BigInt.asUintN(32, value)), high: Number(BigInt.asUintN(32, value >> 32n)) };
  if (Array.isArray(value)) return value.map(toLibraryValue);
  if (!(value instanceof Object)) return value;
  return Object.fromEntries(Object.entries(value).map(([name, field]) => [name, toLibraryValue(field)]));
}

/**
 * One message of the schemas. In a decoded message every field reads as its default when it was not sent: 0, 0n, '',
 * false or an empty list; only a record is undefined then. What was sent are the message's own properties.
 */
export class MessageType<M> {
  constructor(private readonly type: Type) {}

  encode(fields: MessageFields<M>): Uint8Array {
    return this.type.encode(toLibraryValue(fields) as object).finish();
  }

  /** Without a body the message has every field at its default. Throws on bytes that are no such message. */
  decode(body?: Uint8Array): M {
    const message = body ? this.type.decode(new BigintReader(body) as never) : this.type.create();
    return message as unknown as M;
  }
}
