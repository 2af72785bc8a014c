import { type Browser, chromium, type Page } from 'playwright';
import { browserFlags, ensureBrowser } from '../scripts/browser.ts';
import { type House, openHouse, visit } from './house.ts';
import type { Row } from './start.ts';
import { traced, worksBetween } from './trace.ts';

const PATIENCE = 1_200_000;
/** Visits after the first one. */
const MORE_VISITS = 2;
/** Screens per trace. A trace takes a second to write, and all screens in one would not fit. */
const TRACED = 20;
/** Maximum milliseconds from the tap to the first picture, at the first and at later visits. */
const FIRST = 200;
const LATER = 100;
/** CPU slowdown that corresponds to a cheap phone. */
const SLOW = 4;

interface Opening {
  readonly name: string;
  /** Milliseconds from the tap to the first picture: CPU time of the page, and elapsed time. */
  readonly work: number;
  readonly time: number;
}

/** Passed as text, since the bench's own build would transform a function. */
const ask = <T>(page: Page, what: string): Promise<T> => page.evaluate(`loadTour().then((tour) => tour.${what})`);

/** Visits each screen several times. Visits in which it did not open are left out. */
async function visits(browser: Browser, page: Page, names: readonly string[]): Promise<Opening[]> {
  const times: [name: string, time: number | undefined][] = [];
  await browser.startTracing(page, traced);
  for (const name of names)
    for (let i = 0; i <= MORE_VISITS; i++) times.push([name, await ask(page, `visit('${name}')`)]);
  const works = worksBetween(await browser.stopTracing(), 'tap', 'picture');
  return times.flatMap(([name, time], i) =>
    time === undefined ? [] : { name, time, work: works[i] ?? Number.POSITIVE_INFINITY },
  );
}

/** The slowest screen counts. The row also names the next two. */
function rowOf(what: string, openings: readonly Opening[], bound: number): Row {
  const slowest = [...openings].sort((a, b) => b.work - a.work).slice(0, 3);
  const names = slowest.map(({ name, work, time }) => `${name} ${work.toFixed()} (${time.toFixed()} by the clock)`);
  return { name: `${what}: ${names.join(', ')}`, times: { ours: slowest[0]?.work ?? Number.NaN, plain: bound } };
}

async function openAll(house: House, slower: number): Promise<Row[]> {
  const browser = await chromium.launch({ executablePath: ensureBrowser(), args: browserFlags });
  const first: Opening[] = [];
  const later: Opening[] = [];
  const missed: string[] = [];
  try {
    const page = await browser.newPage({ viewport: { width: 375, height: 667 } });
    const session = await page.context().newCDPSession(page);
    const tour = async () => {
      await session.send('Emulation.setCPUThrottlingRate', { rate: slower });
      const names = await ask<string[]>(page, 'names()');
      const all: Opening[] = [];
      for (let i = 0; i < names.length; i += TRACED)
        all.push(...(await visits(browser, page, names.slice(i, i + TRACED))));
      for (const name of names) {
        const [opening, ...others] = all.filter((one) => one.name === name);
        if (opening) first.push(opening);
        else missed.push(name);
        // The minimum, since other work of the page only adds to it.
        later.push(...others.sort((a, b) => a.work - b.work).slice(0, 1));
      }
      await session.send('Emulation.setCPUThrottlingRate', { rate: 1 });
    };
    await visit(
      house,
      () => page.goto(house.address(0)),
      ({ place }) => place === 'rest' && tour(),
      PATIENCE,
    );
  } finally {
    await browser.close();
  }
  const on = slower > 1 ? ` on a processor ${slower} times as slow` : '';
  return [
    rowOf(`the page's work from the tap to the first picture of a screen${on}`, first, FIRST * slower),
    rowOf(`the same at a later visit${on}`, later, LATER * slower),
    ...(missed.length > 0 ? [{ name: 'screens that did not open', times: missed.join(', ') }] : []),
  ];
}

/** Time from the tap to the first picture, for every screen of the game. */
export async function openings(): Promise<Row[]> {
  const house = await openHouse({ hasTour: true });
  try {
    return [...(await openAll(house, 1)), ...(await openAll(house, SLOW))];
  } finally {
    await house.close();
  }
}
