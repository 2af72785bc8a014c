import type { Type } from 'protobufjs';
import { BigintReader } from './BigintReader';

/** The fields of a message to send, all optional. The receiver reads omitted fields as their defaults. */
export type MessageFields<T> = T extends readonly (infer E)[]
  ? readonly MessageFields<E>[]
  : T extends object
    ? { readonly [K in keyof T]?: MessageFields<T[K]> }
    : T;

/** Converts bigint values to the two 32-bit halves that the library encodes. */
function toLibraryValue(value: unknown): unknown {
  if (typeof value === 'bigint')
    return { low: Number(BigInt.asUintN(32, value)), high: Number(BigInt.asUintN(32, value >> 32n)) };
  if (Array.isArray(value)) return value.map(toLibraryValue);
  if (!(value instanceof Object)) return value;
  return Object.fromEntries(Object.entries(value).map(([name, field]) => [name, toLibraryValue(field)]));
}

/**
 * A message type of the schemas. In a decoded message, fields that were not sent read as their default: 0, 0n, '',
 * false or an empty list, and undefined for records. Only fields that were sent are own properties.
 */
export class MessageType<M> {
  constructor(private readonly type: Type) {}

  encode(fields: MessageFields<M>): Uint8Array {
    return this.type.encode(toLibraryValue(fields) as object).finish();
  }

  /** Without a body, all fields have their defaults. Throws if the bytes are not a valid message. */
  decode(body?: Uint8Array): M {
    const message = body ? this.type.decode(new BigintReader(body) as never) : this.type.create();
    return message as unknown as M;
  }
}
