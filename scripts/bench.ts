/*
 * Times pairs of runs, prints one line with their ratio for each, and exits with 1 if a ratio is
 * above its bound. The arguments select groups. Measurements in Node come first, then those in a
 * browser page, then the groups that play a release. All figures go through `print`, which counts
 * the failures in `tooSlow` for the exit code.
 */
import { chromium, type Page } from 'playwright';
import { createServer } from 'vite';
import { type Measurement, measurements, type Times } from '../bench/measurements.ts';
import { openings } from '../bench/openings.ts';
import { type Row, wayIn } from '../bench/start.ts';
import { browserFlags, ensureBrowser } from './browser.ts';
import { drawArt } from './run.ts';

/** `npm run bench` runs all measurements, `npm run bench -- net` one group. Results are ratios within one run. */
const groups = process.argv.slice(2);
/** Groups that run a complete release. They compare seconds, milliseconds and megabytes with fixed limits. */
const played: Readonly<Record<string, () => Promise<Row[]>>> = { start: wayIn, screens: openings };
const isWanted = (group: string): boolean => groups.length === 0 || groups.includes(group);
const wanted = measurements.filter(({ group }) => isWanted(group));
const wantedPlays = Object.entries(played).filter(([group]) => isWanted(group));
// Stops only if no argument names a known group. An unknown name beside a known one has no effect.
if (wanted.length === 0 && wantedPlays.length === 0) {
  const known = [...new Set(measurements.map(({ group }) => group)), ...Object.keys(played)];
  console.error(`There is no such group; these are: ${known.join(', ')}`);
  process.exit(1);
}

// Measurements in Node load no page, so a run with only these skips the drawing.
if (wantedPlays.length > 0 || wanted.some(({ at }) => at === 'page')) await drawArt();

/**
 * `run` is the name of an exported function. It may return its times directly or as a promise,
 * since the async function resolves both.
 */
const inNode = async ({ module, run }: Measurement): Promise<Times> =>
  (await import(`../bench/${module}.ts`))[run]() as Times;

/**
 * The inner function is sent to the page as text and can't see variables of this module, so path
 * and name travel as arguments.
 */
const inPage = (page: Page, { module, run }: Measurement): Promise<Times> =>
  page.evaluate(async ([file, name]) => (await import(/* @vite-ignore */ file))[name](), [
    `/bench/${module}.ts`,
    run,
  ] as const);

async function withPage(work: (page: Page) => Promise<void>): Promise<void> {
  // Saving a file during the measurement must not reload the page.
  const server = await createServer({ server: { port: 0, hmr: false, watch: null }, logLevel: 'error' });
  await server.listen();
  // The flag gives scripts in the page a global `gc` function.
  const args = [...browserFlags, '--js-flags=--expose-gc'];
  const browser = await chromium.launch({ executablePath: ensureBrowser(), args });
  // Browser and server are closed even if a measurement throws.
  try {
    const page = await browser.newPage({ viewport: { width: 750, height: 1334 } });
    await page.goto(`${server.resolvedUrls?.local[0]}bench/index.html`);
    await work(page);
  } finally {
    await browser.close();
    await server.close();
  }
}

let tooSlow = 0;

/**
 * With 6 ms for ours, 4 ms for plain and a bound of 1.2, the ratio is 1.5 and the line counts as
 * too slow. A ratio equal to the bound passes. If both times are 0, the ratio is NaN, which fails
 * the comparison.
 */
function print({ group, name, bound }: Pick<Measurement, 'group' | 'name' | 'bound'>, { ours, plain }: Times): void {
  const ratio = ours / plain;
  const fits = ratio <= bound;
  if (!fits) tooSlow++;
  const figures = [ours.toFixed(2), plain.toFixed(2), ratio.toFixed(2), `≤ ${bound}`].map((text) => text.padStart(9));
  console.log(`${fits ? '✓' : '✗'} ${group.padEnd(8)}${figures.join('')}  ${name}`);
}

console.log(
  `  ${'group'.padEnd(8)}${['ours ms', 'plain ms', 'ratio', 'bound'].map((text) => text.padStart(9)).join('')}`,
);
for (const one of wanted.filter(({ at }) => at === 'node')) print(one, await inNode(one));
const inPages = wanted.filter(({ at }) => at === 'page');
if (inPages.length > 0) {
  await withPage(async (page) => {
    // One at a time, each after a reload, so that they neither compete nor inherit the page state
    // of the one before.
    for (const one of inPages) {
      await page.reload();
      print(one, await inPage(page, one));
    }
  });
}
for (const [group, play] of wantedPlays) {
  // A text in place of times is printed as it is and can't fail the run. For the others the bound
  // of 1 means that the first figure may not exceed the second.
  for (const { name, times } of await play()) {
    if (typeof times === 'string') console.log(`– ${group.padEnd(8)}  ${name}: ${times}`);
    else print({ group, name, bound: 1 }, times);
  }
}
process.exit(tooSlow > 0 ? 1 : 0);
