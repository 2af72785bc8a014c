import { frames, stage } from '../src/engine/index.ts';
import { pixelOf } from '../src/engine/testFiles.ts';
import type { Times } from './measurements.ts';

/** Starts a tiny stage: rendering costs both sides the same, so it is kept out of the times. */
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
  pixelOf(stage.canvas, 0, 0); // Waits for the GPU.
  return time;
}

/** Alternates both and takes the fastest round of each, since other load on the machine only adds time. */
export function compare(ours: () => void, plain: () => void, rounds = 61): Times {
  const times: { ours: number[]; plain: number[] } = { ours: [], plain: [] };
  for (let round = 0; round < rounds; round++) {
    times.ours.push(timeOf(ours));
    times.plain.push(timeOf(plain));
  }
  return { ours: Math.min(...times.ours), plain: Math.min(...times.plain) };
}
