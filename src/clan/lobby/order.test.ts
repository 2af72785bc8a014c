/*
 * Checks the order that `getAuthorityVal` gives to clan members and to applicants, where the
 * higher weight belongs nearer the top.
 */
import { expect, test } from 'vitest';
import type { ClansApplyInfo, MemberSimpleInfo } from '../../net';
import { ClansApplyInfoVo } from './ClansApplyInfoVo';
import { MemberSimpleInfoVo } from './MemberSimpleInfoVo';

const GONE = 1_700_000_000;

test('members are sorted by presence, then job, then contribution', () => {
  const lines: [name: string, job: number, gx: number, time: number][] = [
    ['an offline leader', 4, 9000, GONE],
    ['a member', 1, 20, 0],
    ['a generous member', 1, 5000, 0],
    ['an elder', 2, 0, 0],
  ];
  const members = lines.map(
    ([playerName, job, gx, time]) => new MemberSimpleInfoVo({ playerName, job, gx, time } as MemberSimpleInfo),
  );
  // Descending by weight: the elder has 1,200,000, the generous member 1,100,000.5, the other
  // member 1,100,000.002 and the offline leader 400,000.9.
  members.sort((a, b) => b.getAuthorityVal() - a.getAuthorityVal());
  expect(members.map(({ playerName }) => playerName)).toEqual([
    'an elder',
    'a generous member',
    'a member',
    'an offline leader',
  ]);
});

test('an applicant who is online ranks above the strongest who is offline', () => {
  const weight = (force: number, time: number) =>
    new ClansApplyInfoVo({ force, time } as ClansApplyInfo).getAuthorityVal();
  // Being online must outweigh even a force of eight digits.
  expect(weight(1, 0)).toBeGreaterThan(weight(99_999_999, GONE));
  // With the same logout time, the force decides.
  expect(weight(200, GONE)).toBeGreaterThan(weight(100, GONE));
});
