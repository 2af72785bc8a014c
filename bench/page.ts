import { frames, stage } from '../src/engine/index.ts';
import { pixelOf } from '../src/engine/testFiles.ts';
import type { Times } from './measurements.ts';

/** Few pixels keep the graphics side out of the figures, which is the same for both. */
export async function startSmall(): Promise<void> {
  const page = document.createElement('div');
  page.style.cssText = 'position: relative; width: 75px; height: 133px';
  document.body.append(page);
  frames.manual();
  await stage.start({ parent: page });
}

function timeOf(work: () => void): number {
  const start = performance.now();
  work();
  const time = performance.now() - start;
  pixelOf(stage.canvas, 0, 0); // waits for the graphics side
  return time;
}

/** Both works by turns; the quietest round of each counts, since whatever else the machine does only adds. */
export function compare(ours: () => void, plain: () => void, rounds = 61): Times {
  const times: { ours: number[]; plain: number[] } = { ours: [], plain: [] };
  for (let round = 0; round < rounds; round++) {
    times.ours.push(timeOf(ours));
    times.plain.push(timeOf(plain));
  }
  return { ours: Math.min(...times.ours), plain: Math.min(...times.plain) };
}
