/*
 * Checks the parsing of the real name table and both ends of the draw, with a fixed random number.
 */
import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { provideHost } from '../engine/clock';
import { randomName, readNames } from './randomNames';

/**
 * Relative to the working directory, so the tests have to run from the project root.
 */
const text = readFileSync('res/config/player_random_name.xml', 'utf8');
const names = readNames(text);

test('names are drawn from all rows; the first one only by a draw of exactly 0', () => {
  const { surnames, manNames, womanNames } = names;
  expect([surnames, manNames, womanNames].map((list) => list.length)).toEqual([408, 408, 408]);
  const draw = (chance: number, isMan: boolean) => {
    provideHost({ random: () => chance });
    return randomName(names, isMan);
  };
  expect(draw(0, true)).toBe('赵之玉');
  expect(draw(0, false)).toBe('赵紫萱');
  // 1e-9 × 407 is rounded up to 1, the second row.
  expect(draw(1e-9, true)).toBe(`${surnames[1]}${manNames[1]}`);
  // Just under 407 is rounded up to 407, the last row.
  expect(draw(1 - 1e-9, false)).toBe(`${surnames[407]}${womanNames[407]}`);
  provideHost();
});

test('a missing table gives an empty name', () => {
  // Both lists are empty, so each half falls back to ''.
  expect(randomName(readNames(), true)).toBe('');
});
