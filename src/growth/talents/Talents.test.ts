/*
 * Checks when a raise is refused and which step is requested, using config rows read from disk.
 * Each case builds its own `Talents`, so no learned state passes between cases.
 */
import { expect, test } from 'vitest';
import { tablesFromDisk } from '../../tables/fromDisk';
import { Talents } from './Talents';

const tables = tablesFromDisk();
/**
 * Throws on an unknown id, so a wrong case fails with that id in the message.
 */
const row = (sid: number) => {
  const found = tables.getRoleSkillConfig(sid);
  if (!found) throw new Error(`no talent ${sid}`);
  return found;
};
/** The root, one of the two fighting talents below it, and the attribute talent between the next two. */
const [root, spark, next] = [150010911, 150010111, 150011011];
/**
 * `learn` skips ids without a row, so a wrong id here raises no error.
 */
const having = (...sids: number[]) => {
  const talents = new Talents();
  for (const sid of sids) talents.learn(sid);
  return talents;
};

test.each([
  ['missing points are reported first', having(root + 3), root + 3, 0, '技能点不足'],
  ['the root is unlocked', having(), root, 1, undefined],
  ['the preceding talent is below its top level', having(root + 2), spark, 1, '该技能前置技能未满级'],
  ['the preceding talent is at its top level', having(root + 3), spark, 1, undefined],
  [
    'one of two preceding talents is enough, also after it has advanced',
    having(root + 3, spark + 10),
    next,
    1,
    undefined,
  ],
  ['the top level', having(root + 3), root + 3, 1, '该技能已经满级啦'],
])('%s', (_, talents, sid, points, refusal) => {
  expect(talents.refusal(row(sid), points)).toBe(refusal);
});

test.each([
  ['a new talent', having(), spark, { skillId: 0, toSkillId: spark }],
  ['the next level', having(spark + 1), spark + 1, { skillId: spark + 1, toSkillId: spark + 2 }],
  ['one of its two paths', having(spark + 4), spark + 10, { skillId: spark + 4, toSkillId: spark + 10 }],
])('a talent is raised by one step: %s', (_, talents, sid, step) => {
  expect(talents.stepTo(row(sid))).toEqual(step);
});
