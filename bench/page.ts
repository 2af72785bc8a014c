import { frames, stage } from '../src/engine/index.ts';
import { pixelOf } from '../src/engine/testFiles.ts';
import { fastest, type Times } from './measurements.ts';

/** Starts a tiny stage: rendering costs both sides the same, so it is kept out of the times. */
export async function startSmall(): Promise<void> {
  const page = document.createElement('div');
  page.style.cssText = 'position: relative; width: 75px; height: 133px';
  document.body.append(page);
  frames.manual();
  await stage.start({ parent: page });
}

/** Compares the times of the processor. The graphics of a round end before the next begins. */
export const compare = (ours: () => void, plain: () => void, rounds = 61): Times =>
  fastest(ours, plain, rounds, () => pixelOf(stage.canvas, 0, 0));
