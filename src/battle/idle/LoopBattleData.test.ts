/*
 * Plays whole waves by the rules alone, without figures, and compares the number of turns and hits
 * and the order of deaths.
 */
import { expect, test } from 'vitest';
import { BaseRoleVo, HeroVo } from '../../state';
import { LoopBattleData } from './LoopBattleData';

const fighter = (Vo: new () => BaseRoleVo, slot: number, dieAttTimes: number) => {
  // The hit limit also tells the sides apart: enemies fall after 3 hits, while dragons with 1000
  // outlast the wave.
  const baseRoleVo = Object.assign(new Vo(), { lineupGrid: slot, isEnemy: dieAttTimes < 1000, dieAttTimes });
  baseRoleVo.initRowColPos();
  return { baseRoleVo };
};

// Three dragons need three turns of their own with two enemy turns between: 5 * 3 = 15 hits. A
// single dragon needs nine, with eight enemy turns between, in which 3, 3, 2, 2, 2, 1, 1 and 1
// enemies still live: 15 hits. An empty side ends the wave at once.
test.each([
  { who: 'three dragons in front', slots: [0, 1, 2], turns: 5, hits: 15 },
  { who: 'one dragon behind, without a foe in its row,', slots: [3], turns: 17, hits: 9 + 15 },
  { who: 'nobody', slots: [], turns: 0, hits: 0 },
])('$who: $turns turns, $hits hits', ({ slots, turns, hits }) => {
  const enemies = [0, 1, 2].map((slot) => fighter(BaseRoleVo, slot, 3));
  const wave = new LoopBattleData(
    slots.map((slot) => fighter(HeroVo, slot, 1000)),
    enemies,
  );
  const seen = { turns: 0, hits: 0 };
  const fallen: unknown[] = [];
  for (; !wave.isEnd; seen.turns++)
    for (const { target } of wave.nextTurns()) {
      seen.hits++;
      if (wave.hit(target)) fallen.push(target);
    }
  expect(seen).toEqual({ turns, hits });
  if (slots.length > 0) expect(fallen).toEqual(enemies);
});
