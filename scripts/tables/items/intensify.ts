import type { EquipIntensifyConfig } from '../../../src/tables/rows';
import { items, roundSignificant, table } from '../format.ts';

const STONE = 401031001;
const LEGEND_FRAGMENT = 409991105;

/**
 * Coefficients of the bonus in ten-thousandths of the base value: quadratic, linear and constant. The first ten levels
 * must be equal for all qualities, because a mutated piece uses the rows of the next lower quality.
 */
const FIRST_STEPS = { add1: 710, add2: 1860, add3: 400 };
const FURTHER_STEPS = { add1: 0, add2: 6100, add3: 19700 };
const TOP = { add1: 0, add2: 0, add3: 0 };

const isMyth = (quality: number): boolean => quality === 5;
const limitOf = (quality: number): number => (isMyth(quality) ? 20 : 10);

/** The first levels always succeed. Then the chance drops linearly to 40 %. */
function chance(quality: number, level: number): number {
  const { certain, loss } = isMyth(quality) ? { certain: 7, loss: 500 } : { certain: 3, loss: 1000 };
  return 10000 - loss * Math.max(0, level - certain);
}

function materials(quality: number, level: number): string {
  const stones = isMyth(quality)
    ? Math.round(30 + 1120 * (level / 19) ** 2)
    : 2 + Math.round(level ** 1.6 * (1 + quality * 0.8));
  const fragments = isMyth(quality) && level >= 10 ? Math.round(10 + (60 * (level - 10)) / 9) : 0;
  return items([STONE, stones], ...(fragments ? [[LEGEND_FRAGMENT, fragments] as const] : []));
}

/** Attributes that every third level may add: an `EquipAttType`, and its value per quality step. */
const EXTRAS = [
  [2, 120],
  [3, 240],
  [5, 180],
  [8, 70],
  [9, 120],
  [12, 90],
] as const;

const hasExtra = (level: number): boolean => level % 3 === 2;
const extras = (quality: number): string =>
  items(...EXTRAS.map(([type, value]) => [type, value * (1 + quality)] as const));

function row(quality: number, lv: number) {
  const limit = limitOf(quality);
  const isTop = lv === limit;
  return {
    sid: (quality + 1) * 1000 + lv,
    quality,
    lv,
    lvLimit: limit,
    cost: isTop ? 0 : roundSignificant(500 * (quality + 1) * (lv + 1) ** 1.5),
    prop: isTop ? '0' : materials(quality, lv),
    prob: isTop ? 0 : chance(quality, lv),
    ...(isTop ? TOP : lv < 10 ? FIRST_STEPS : FURTHER_STEPS),
    extraProb: !isTop && hasExtra(lv) ? 3000 : 0,
    extraPool: !isTop && hasExtra(lv) ? extras(quality) : '0',
    restore: isTop ? '0' : items([STONE, 1 + lv]),
  };
}

export const equipIntensify = table<EquipIntensifyConfig>(
  'equip_intensify',
  [0, 1, 2, 3, 4, 5].flatMap((quality) => Array.from({ length: limitOf(quality) + 1 }, (_, lv) => row(quality, lv))),
);
