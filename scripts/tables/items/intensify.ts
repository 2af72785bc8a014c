import type { EquipIntensifyConfig } from '../../../src/tables/rows';
import { items, table, tidy } from '../format.ts';

const STONE = 401031001;
const LEGEND_FRAGMENT = 409991105;

/**
 * The bonus in ten-thousandths of the piece's own amount, by the square of the level, the level, and always. The first
 * ten steps are equal for all qualities: a mutated piece is intensified by the rows of the quality below its own.
 */
const FIRST_STEPS = { add1: 710, add2: 1860, add3: 400 };
const FURTHER_STEPS = { add1: 0, add2: 6100, add3: 19700 };
const TOP = { add1: 0, add2: 0, add3: 0 };

const isMyth = (quality: number): boolean => quality === 5;
const limitOf = (quality: number): number => (isMyth(quality) ? 20 : 10);

/** The first steps never fail; then the chance falls evenly to 40 % at the last one. */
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

/** Every third step may bring one of these as well: an `EquipAttType`, and how much of it, the more the better the piece. */
const EXTRAS = [
  [2, 120],
  [3, 240],
  [5, 180],
  [8, 70],
  [9, 120],
  [12, 90],
] as const;

const brings = (level: number): boolean => level % 3 === 2;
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
    cost: isTop ? 0 : tidy(500 * (quality + 1) * (lv + 1) ** 1.5),
    prop: isTop ? '0' : materials(quality, lv),
    prob: isTop ? 0 : chance(quality, lv),
    ...(isTop ? TOP : lv < 10 ? FIRST_STEPS : FURTHER_STEPS),
    extraProb: !isTop && brings(lv) ? 3000 : 0,
    extraPool: !isTop && brings(lv) ? extras(quality) : '0',
    restore: isTop ? '0' : items([STONE, 1 + lv]),
  };
}

export const equipIntensify = table<EquipIntensifyConfig>(
  'equip_intensify',
  [0, 1, 2, 3, 4, 5].flatMap((quality) => Array.from({ length: limitOf(quality) + 1 }, (_, lv) => row(quality, lv))),
);
