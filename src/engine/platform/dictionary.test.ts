/*
 * Exercises `Dictionary` through its public members: key identity, insertion order and removal.
 */
import { expect, test } from 'vitest';
import { Dictionary } from './dictionary';

test('keys are compared by their decimal text, and keep their insertion order', () => {
  const all = new Dictionary<string>();
  // This is 2^53 + 1, which a number cannot hold: converted to one, it would become
  // 9007199254740992 and collide with the next key.
  all.set(9007199254740993n, 'a');
  all.set('9007199254740992', 'b');
  all.set(5, 'c');
  all.set('5', 'd');
  expect(all.values).toEqual(['a', 'b', 'd']);
  expect(all.keys).toEqual([9007199254740993n, '9007199254740992', 5]);
  expect(all.get(5n)).toBe('d');
});

test('entries can be removed during a backward iteration', () => {
  const all = new Dictionary<number>();
  for (let i = 0; i < 5; i++) all.set(i, i);
  // Removal shifts only later entries, which were already visited.
  for (let i = all.length - 1; i >= 0; i--) if (i % 2 === 0) all.remove(all.keys[i] ?? '');
  expect(all.values).toEqual([1, 3]);
  expect(all.get(3)).toBe(3);
  all.set(2, 20);
  expect(all.values).toEqual([1, 3, 20]);
});
