import { parse, Root, Type } from 'protobufjs';
import { MessageType } from './MessageType';
import { type Messages, schemaNames } from './messages';

const schemaFolder = 'res/outside/proto';

export const schemaFiles: readonly string[] = schemaNames.map((name) => `${schemaFolder}/${name}.proto`);

const types = new Map<string, MessageType<unknown>>();

/** Returns the message type of that name, or undefined if the schemas are not loaded yet or do not declare it. */
export function defineProtoClass<K extends keyof Messages>(name: K): MessageType<Messages[K]> | undefined {
  return types.get(name) as MessageType<Messages[K]> | undefined;
}

export const hasSchemas = (): boolean => types.size > 0;

/** Parses the texts of all schema files. If one is invalid, throws and registers none. */
export function readSchemas(texts: readonly string[]): void {
  const root = new Root();
  for (const text of texts) parse(text, root, { keepCase: true });
  root.resolveAll();
  for (const type of root.nestedArray) {
    if (!(type instanceof Type)) continue;
    setDefaults(type);
    types.set(type.name, new MessageType(type));
  }
}

/**
 * Sets the defaults on the prototype. The library's own defaults are objects for 64-bit fields and null for records.
 */
function setDefaults(type: Type): void {
  for (const field of type.fieldsArray) {
    if (field.repeated) continue;
    const isLong = field.type === 'int64' || field.type === 'fixed64';
    if (isLong) type.ctor.prototype[field.name] = 0n;
    else if (field.resolvedType) type.ctor.prototype[field.name] = undefined;
  }
}
