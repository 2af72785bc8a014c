/** Writes all game tables and the language file. Run it after a change in `scripts/tables`. */
import { mkdirSync, readdirSync, writeFileSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { files } from './files.ts';

const folder = resolve(import.meta.dirname, '../../res/config');

mkdirSync(folder, { recursive: true });
for (const { file, text } of files) writeFileSync(join(folder, file), text);

const unknown = readdirSync(folder).filter((name) => !files.some(({ file }) => file === name));
console.log(`${files.length} files written${unknown.length ? `; not generated: ${unknown.join(', ')}` : ''}`);
