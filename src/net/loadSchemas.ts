/*
 * Fetches the schema files through the loader and hands their texts to readSchemas().
 */
import { loader } from '../engine/loader';
import { hasSchemas, readSchemas, schemaFiles } from './schemas';

let pending: Promise<void> | undefined;

/** Loads the message schemas. Concurrent calls share one request; after a failure, the next call retries. */
export function loadSchemas(): Promise<void> {
  if (hasSchemas()) return Promise.resolve();
  // Cleared on success as well as on failure, since a kept rejected promise would fail every later
  // call.
  pending ??= load().finally(() => {
    pending = undefined;
  });
  return pending;
}

async function load(): Promise<void> {
  const files = schemaFiles.map((url) => ({ url, kind: 'text' as const }));
  await new Promise<void>((done) => loader.load(files, { done }));
  const texts = schemaFiles.map((url) => loader.cached<string>(url));
  // The texts are already held in the array, and dropping them makes a retry fetch them again.
  for (const url of schemaFiles) loader.drop(url);
  const missing = schemaFiles.filter((_, index) => texts[index] === undefined);
  if (missing.length > 0) throw new Error(`these schemas are missing: ${missing.join(', ')}`);
  readSchemas(texts as string[]);
}
