import { expect } from 'vitest';
import { frames, Label, type Sprite, stage } from '../engine';
import { tidy } from '../ui/tidy';

const labels = (node: Sprite): Label[] => [
  ...(node instanceof Label ? [node] : []),
  ...node.children.flatMap((child) => labels(child)),
];

/** A stranger's name stands on the stage as words, and nothing there is wider than its place. */
export function expectToFit(name: string): void {
  frames.step(50);
  const all = labels(stage);
  expect(all.map(({ text }) => text)).toContain(tidy(name));
  for (const label of all) expect([label.text, label.textWidth <= label.width]).toEqual([label.text, true]);
}
