/*
 * Checks the texts of `attributeChanges`: 0.05 to 0.065 reads +1.5%, a loss keeps its minus sign,
 * and `force` is left out because it has no title.
 */
import { expect, test } from 'vitest';
import { AttAllInfo } from '../../state/values/AttAllInfo';
import { attributeChanges } from './attributeChanges';

test('changes are shown with one decimal, shares in per cent', () => {
  const before = Object.assign(new AttAllInfo(), { atk: 100, hp: 900, crit_Bfb: 0.05, force: 10 });
  const now = Object.assign(new AttAllInfo(), { atk: 125, hp: 880, crit_Bfb: 0.065, force: 99 });
  expect(attributeChanges(before, now).map(([text]) => text)).toEqual(['攻击力+25.0', '血量-20.0', '暴击百分比+1.5%']);
});
