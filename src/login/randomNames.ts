/*
 * Reads name lists from the table's text and joins a random surname and given name.
 */
import { random } from '../engine/clock';

export interface NameLists {
  surnames: string[];
  manNames: string[];
  womanNames: string[];
}

/**
 * The match stays within one row, and the space before the key keeps `manname` from matching
 * inside `womanname`.
 */
const column = (text: string, key: string): string[] =>
  Array.from(text.matchAll(new RegExp(`<element[^\\r]*? ${key}='([^']*)'`, 'g')), ([, name]) => name ?? '');

export const readNames = (text = ''): NameLists => ({
  surnames: column(text, 'surname'),
  manNames: column(text, 'manname'),
  womanNames: column(text, 'womanname'),
});

/**
 * For 408 names the index runs from 0 to 407. An empty list gives ''.
 */
const pick = (names: readonly string[]): string => names[Math.ceil(random() * (names.length - 1))] ?? '';

export function randomName({ surnames, manNames, womanNames }: NameLists, isMan: boolean): string {
  return pick(surnames) + pick(isMan ? manNames : womanNames);
}
