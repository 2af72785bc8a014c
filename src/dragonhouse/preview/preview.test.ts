/*
 * Checks the value ranges and the locks against table data that is loaded once before the tests.
 * The expected prices and ranges come from that data, so a change in the tables can fail a test
 * while the code stays the same.
 */
import { beforeAll, describe, expect, test } from 'vitest';
import { ClientComData } from '../../tables/ClientComData';
import { ConfigManager } from '../../tables/ConfigManager';
import { tablesFromDisk } from '../../tables/fromDisk';
import { Locks } from './Locks';
import { ATTRIBUTES, rangeOf } from './ranges';

// The void drops the result, so a promise would not be awaited: the loading has to be done when
// the call returns.
beforeAll(() => void tablesFromDisk());

/**
 * Row numbers within ATTRIBUTES, not attribute codes.
 */
const [HP, ATK, DEF] = [0, 1, 2];

const grades = { hpQuality: 4, atkQuality: 2, defQuality: 7, spdQuality: 0 };
const dragon = (heroId: bigint, skills: readonly number[] = []) => ({
  ...grades,
  heroId,
  qualityId: 10015,
  skillList: skills.map((skillId) => ({ skillId })),
});

/** One skill for each given rank. */
const ranked = (...ranks: number[]): number[] =>
  ranks.map((rank) => ConfigManager.ins.heroSkillDic.values.find(({ rankLv }) => rankLv === rank)?.sid ?? 0);

test('the grades of parent and offspring differ by at most two, within the first and the last grade', () => {
  const kind = ConfigManager.ins.getHeroTypeConfig(110000001);
  const hp = (grade: number) => rangeOf(kind, { ...grades, hpQuality: grade }, ATTRIBUTES[HP] ?? ATTRIBUTES[0]);
  expect(hp(3)).toEqual({ now: 1014, fall: 276, rise: 306 });
  expect([hp(0).fall, hp(7).rise]).toEqual([0, 0]);
  // Two steps below grade 1 would be -1, which is clamped to 0, so the fall covers a single step.
  expect(hp(1).fall).toBe(hp(1).now - hp(0).now);
  expect(hp(6).rise).toBe(hp(7).now - hp(6).now);
});

describe('locks', () => {
  test.each([
    // VIP level, own pair: how many of three attributes can be locked
    [0, true, 0],
    [1, true, 1],
    [2, false, 1],
    [3, false, 1],
    [3, true, 2],
    [9, true, 2],
  ])('VIP %i, own pair %s: %i', (vip, isOwnPair, count) => {
    const locks = new Locks(dragon(1n), vip, isOwnPair);
    const answers = [HP, ATK, DEF].map((row) => locks.toggleAttribute(row));
    expect(locks.codes).toEqual([17, 14].slice(0, count));
    // The third lock is refused in each case, since even the highest allowance here is two.
    expect(answers.at(-1)).toBe(vip === 0 ? 'VIP才可锁定属性' : '不能锁定更多属性');
  });

  test('cost by grade, rank and quality, and removing one allows another', () => {
    const [own, partner] = [dragon(1n, ranked(1, 2, 4)), dragon(2n)];
    const locks = new Locks(own, 3, true);
    locks.toggleAttribute(HP);
    locks.toggleAttribute(ATK);
    expect(locks.price).toBe(60);
    locks.toggleSkills(own);
    expect(ConfigManager.ins.getHeroQualityConfig(10015)?.lockSkillPrice).toBe(160);
    // Each skill is rounded down on its own: at 160 percent, a base price of 1 gives 1.6 and
    // counts as 1.
    expect([locks.price, locks.skillPetId]).toEqual([60 + 1 + 16 + 160, 1n]);
    // This has no effect while the first parent's skills are locked.
    locks.toggleSkills(partner);
    expect(locks.skillPetId).toBe(1n);
    locks.toggleSkills(own);
    locks.toggleAttribute(HP);
    expect([locks.price, locks.skillPetId]).toEqual([ClientComData.petLockMePrice[2], 0n]);
    // Removing HP left one lock out of two, so defence fits again.
    expect(locks.toggleAttribute(DEF)).toBeUndefined();
  });
});
