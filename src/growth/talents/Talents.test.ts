import { expect, test } from 'vitest';
import { tablesFromDisk } from '../../tables/fromDisk';
import { Talents } from './Talents';

const tables = tablesFromDisk();
const row = (sid: number) => {
  const found = tables.getRoleSkillConfig(sid);
  if (!found) throw new Error(`no talent ${sid}`);
  return found;
};
/** The root, one of the two fighting talents below it, and the strengthening between the next two. */
const [root, spark, next] = [150010911, 150010111, 150011011];
const having = (...sids: number[]) => {
  const talents = new Talents();
  for (const sid of sids) talents.learn(sid);
  return talents;
};

test.each([
  ['no points come first', having(root + 3), root + 3, 0, '技能点不足'],
  ['the root is open', having(), root, 1, undefined],
  ['a talent before it that is not full', having(root + 2), spark, 1, '该技能前置技能未满级'],
  ['a full one', having(root + 3), spark, 1, undefined],
  ['one of two is enough, also when it has gone further', having(root + 3, spark + 10), next, 1, undefined],
  ['the top', having(root + 3), root + 3, 1, '该技能已经满级啦'],
])('%s', (_, talents, sid, points, obstacle) => {
  expect(talents.obstacle(row(sid), points)).toBe(obstacle);
});

test.each([
  ['first', having(), spark, { skillId: 0, toSkillId: spark }],
  ['next level', having(spark + 1), spark + 1, { skillId: spark + 1, toSkillId: spark + 2 }],
  ['one of its two ways', having(spark + 4), spark + 10, { skillId: spark + 4, toSkillId: spark + 10 }],
])('a talent is raised by the step that it is at: %s', (_, talents, sid, step) => {
  expect(talents.stepTo(row(sid))).toEqual(step);
});
