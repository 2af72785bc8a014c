/*
 * Checks which message limitReached returns for different orders of dragons, with the limits taken
 * from the real tables. Each row runs three calls: registrations, both kinds together, and
 * applications.
 */
import { beforeEach, expect, test } from 'vitest';
import { GameDataManager } from '../../state/GameDataManager';
import { HeroVo } from '../../state/values/HeroVo';
import { tablesFromDisk } from '../../tables/fromDisk';
import { limitReached } from './limits';

const MARKET = '您登记的龙数量已达上限';
const APPLICATIONS = '您申请的龙数量已达上限';
/**
 * A minute ahead, so these dragons still count as waiting while the tests run; expired ones get
 * 1n.
 */
const later = BigInt(Date.now()) + 60_000n;

// `void` discards the result, because vitest would run a function returned from beforeEach as
// cleanup.
beforeEach(() => void tablesFromDisk());

/** The player's dragons in order: registered (m), applying (a), expired (o) or free (f). */
test.each([
  ['mmmmmmmmm aa', undefined, undefined, undefined],
  ['mmmmmmmmmm', MARKET, MARKET, undefined],
  ['ooooooooooo aa', undefined, undefined, undefined],
  ['faaa', undefined, APPLICATIONS, APPLICATIONS],
  ['aaammmmmmmmmm', MARKET, APPLICATIONS, APPLICATIONS],
  ['aammmmmmmmmma', MARKET, MARKET, APPLICATIONS],
])('%s', (dragons, forMarket, forMatch, forSearch) => {
  const { heroVoDic } = GameDataManager.ins.selfPlayerData;
  heroVoDic.clear();
  for (const [i, kind] of [...dragons.replace(' ', '')].entries()) {
    const times = { m: { nextRegisterTime: later }, a: { nextReqTime: later }, o: { nextRegisterTime: 1n } }[kind];
    heroVoDic.set(i, Object.assign(new HeroVo(), times));
  }
  expect([limitReached('registered'), limitReached('registered', 'applied'), limitReached('applied')]).toEqual([
    forMarket,
    forMatch,
    forSearch,
  ]);
});
