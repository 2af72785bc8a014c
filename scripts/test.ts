import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { ensureBrowser } from './browser.ts';
import { type Outcome, tool } from './run.ts';

/** `npm test` runs all checks, `npm test -- altar` the test files with that word in their path. */
const words = process.argv.slice(2);

interface Count {
  passed: number;
  failed: number;
  skipped: number;
}

const count: Count = { passed: 0, failed: 0, skipped: 0 };

function check(name: string, { ok, output, seconds }: Outcome): void {
  console.log(`${ok ? '✓' : '✗'} ${name} (${seconds.toFixed(1)} s)`);
  if (!ok) console.log(output);
  count[ok ? 'passed' : 'failed']++;
}

async function tests(...args: string[]): Promise<void> {
  const folder = mkdtempSync(join(tmpdir(), 'tests-'));
  const file = join(folder, 'result.json');
  const { ok } = await tool('vitest/vitest.mjs', [
    'run',
    ...args,
    '--reporter=default',
    '--reporter=json',
    `--outputFile=${file}`,
  ]);
  const seen = readCount(file);
  rmSync(folder, { recursive: true });
  count.passed += seen.passed;
  count.skipped += seen.skipped;
  // A run can also fail without a failing test, because of an error outside of tests or because no test was found.
  count.failed += ok ? 0 : Math.max(1, seen.failed);
}

function readCount(file: string): Count {
  try {
    const result = JSON.parse(readFileSync(file, 'utf8'));
    const skipped = result.numPendingTests + result.numTodoTests;
    return { passed: result.numPassedTests, failed: result.numFailedTests, skipped };
  } catch {
    return { passed: 0, failed: 0, skipped: 0 };
  }
}

process.env.CHROMIUM = ensureBrowser();

const art = tool('tsx/dist/cli.mjs', ['art/build.ts'], true);
if (words.length === 0) {
  const [types, style] = await Promise.all([
    tool('typescript/bin/tsc', ['-p', '.'], false),
    tool('@biomejs/biome/bin/biome', ['ci', '--colors=off', '.'], false),
  ]);
  check('types', types);
  check('format, lint and import cycles', style);
}
check('pictures, figures and sounds', await art);
// Whole-client tests mostly wait for the game, so other tests run in parallel.
await (words.length > 0 ? tests(...words) : Promise.all([tests('--project=client'), tests('--project=!client')]));

console.log(`${count.passed} passed, ${count.failed} failed${count.skipped ? `, ${count.skipped} skipped` : ''}`);
process.exit(count.failed > 0 ? 1 : 0);
