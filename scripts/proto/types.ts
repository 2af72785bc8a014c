/*
 * Translates the protobuf schemas into a TypeScript module with one type per message, a map of
 * these types by name, the list of schemas and a table from ids to names. `declareMessages` parses
 * all files first and then builds the text, message by message and field by field. Importing this
 * module writes nothing; running it as a script replaces the generated file.
 */
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { basename, join, resolve } from 'node:path';
import protobuf, { type Field, type Type } from 'protobufjs';

export const protoFolder = resolve(import.meta.dirname, '../../res/outside/proto');
export const typesFile = resolve(import.meta.dirname, '../../src/net/messages.ts');

const bigints = new Set(['int64', 'fixed64']);
/**
 * A type in neither table counts as a record: its name is copied into the output and the field
 * becomes optional. A schema that starts to use another scalar type needs an entry here.
 */
const scalars: Record<string, string> = { int32: 'number', fixed32: 'number', bool: 'boolean', string: 'string' };

function typeOf(field: Field): string {
  const type = bigints.has(field.type) ? 'bigint' : (scalars[field.type] ?? field.type);
  return field.repeated ? `${type}[]` : type;
}

/** Only records can be absent. All other fields have a default. */
const isRecord = (field: Field): boolean => !field.repeated && !bigints.has(field.type) && !scalars[field.type];

/**
 * A repeated int64 `ids` becomes `ids: bigint[];`, and a single field `role` of the record `Role`
 * becomes `role?: Role;`.
 */
function fieldLines(field: Field): string[] {
  const comment = field.comment ? [`  /** ${field.comment} */`] : [];
  return [...comment, `  ${field.name}${isRecord(field) ? '?' : ''}: ${typeOf(field)};`];
}

function interfaceOf(type: Type): string {
  const comment = type.comment ? `/** ${type.comment} */\n` : '';
  if (type.fieldsArray.length === 0) return `${comment}export type ${type.name} = Record<never, never>;\n`;
  return `${comment}export interface ${type.name} {\n${type.fieldsArray.flatMap(fieldLines).join('\n')}\n}\n`;
}

/** The comment of a message starts with its id. Records have no id. */
const idOf = (type: Type): string | undefined => /^\d{6}/.exec(type.comment ?? '')?.[0];

/** Generates the type declarations of all messages in the schemas. */
export function declareMessages(): string {
  // All files share one root, so the messages of all schemas come out together.
  const root = new protobuf.Root();
  // Sorted, so that the output doesn't depend on the order in which the file system lists the
  // files.
  const files = readdirSync(protoFolder).sort();
  for (const file of files) {
    // By default the parser would turn field names into camel case and take only doc comments. The
    // ids are read from comments, so these have to be kept.
    protobuf.parse(readFileSync(join(protoFolder, file), 'utf8'), root, {
      keepCase: true,
      alternateCommentMode: true,
      preferTrailingComment: true,
    });
  }
  const types = root.nestedArray.filter((item): item is Type => item instanceof protobuf.Type);
  // Messages without an id are left out of the table. Sorting as text gives the numeric order as
  // long as all ids have six digits.
  const ids = types.flatMap((type) => (idOf(type) ? [`  ${idOf(type)}: '${type.name}',`] : [])).sort();
  return [
    '// Written by scripts/proto/types.ts from the schemas in res/outside/proto. Run it again after a change there.\n',
    ...types.map(interfaceOf),
    `export interface Messages {\n${types.map((type) => `  ${type.name}: ${type.name};`).join('\n')}\n}\n`,
    `/** The files of the schemas, without their ending. */\nexport const schemaNames = [\n${files.map((file) => `  '${basename(file, '.proto')}',`).join('\n')}\n] as const;\n`,
    `/** Which message travels under an id. */\nexport const messageNames = {\n${ids.join('\n')}\n} as const;\n`,
  ].join('\n');
}

if (process.argv[1] === import.meta.filename) writeFileSync(typesFile, declareMessages());
