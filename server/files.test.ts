/*
 * Checks that stored data survives both conversion to text and a crash. The last test starts a
 * child process that saves without end, kills it at several moments and compares the file with
 * what the child had reported. All files lie in a temporary folder that is removed at the end.
 */
import { spawn } from 'node:child_process';
import { mkdtempSync, readdirSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { afterAll, expect, test } from 'vitest';
import { fromText, loadFile, saveFile, toText } from './files.ts';

const folder = mkdtempSync(join(tmpdir(), 'files-'));
afterAll(() => rmSync(folder, { recursive: true }));

test('64-bit numbers stay whole', () => {
  // The id is beyond 2^53, where a plain number would be rounded. The text `3n` must stay a text.
  const state = { id: 2n ** 62n + 1n, list: [{ of: 0n }], text: '3n', nothing: undefined };
  expect(fromText(toText(state))).toEqual(state);
});

test('a file that is missing is no text', () => {
  expect(loadFile(join(folder, 'nobody.json'))).toBeUndefined();
});

/** Writes a long text again and again, each with its number, and tells each number that is safe. */
const writer = (file: string) => `
  import { saveFile } from ${JSON.stringify(resolve(import.meta.dirname, 'files.ts'))};
  for (let number = 1; ; number++) {
    saveFile(${JSON.stringify(file)}, number + ' ' + 'x'.repeat(400_000) + ' ' + number);
    process.stdout.write(number + '\\n');
  }`;

test('a crash in the middle of writing loses nothing that was told to be safe', async () => {
  for (const pause of [3, 8, 14, 21, 30]) {
    const file = join(folder, `state${pause}.json`);
    saveFile(file, '0 0');
    const child = spawn(process.execPath, ['--import', 'tsx', '--input-type=module', '-e', writer(file)]);
    let told = '';
    child.stdout.on('data', (data) => {
      told += data;
    });
    // Waits for the first report, so the pause does not include the start of the process.
    await new Promise((go) => child.stdout.once('data', go));
    await new Promise((go) => setTimeout(go, pause));
    child.kill('SIGKILL');
    await new Promise((go) => child.once('close', go));
    const safe = Number(told.trimEnd().split('\n').at(-1));
    const words = loadFile(file)?.split(' ') ?? [];
    expect(words[0]).toBe(words.at(-1));
    // The file may be newer than the last report, as the kill can fall between saving and telling.
    expect(Number(words[0])).toBeGreaterThanOrEqual(safe);
    expect(safe).toBeGreaterThan(0);
  }
  expect(readdirSync(folder).filter((name) => name.endsWith('.json'))).toHaveLength(5);
}, 30_000);
