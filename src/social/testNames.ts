import { expect } from 'vitest';
import { frames, Label, type Sprite, stage } from '../engine';
import { tidy } from '../ui/tidy';

const labels = (node: Sprite): Label[] => [
  ...(node instanceof Label ? [node] : []),
  ...node.children.flatMap((child) => labels(child)),
];

/** Asserts that a player's name is on the stage as plain text, and that no text is wider than its label. */
export function expectToFit(name: string): void {
  frames.step(50);
  const all = labels(stage);
  expect(all.map(({ text }) => text)).toContain(tidy(name));
  for (const label of all) expect([label.text, label.textWidth <= label.width]).toEqual([label.text, true]);
}
