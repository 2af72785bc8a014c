/*
 * Generates the table of dragon features, with one row for each feature at each of four levels.
 * `featureRow` multiplies the level 1 bonuses by the level and derives the id, the description and
 * the inheritance chances from the same values, so the text can't differ from the effect.
 */
import type { HeroFeatureConfig } from '../../../src/tables/rows';
import { table } from '../format.ts';
import { FEATURES, type FeatureKey } from '../names.ts';

/** Attribute types of dragons. 1 to 13 are percentages in ten-thousandths, 14 to 17 absolute values. */
const ATTRIBUTES: Record<number, string> = {
  1: '攻击',
  2: '暴击',
  3: '暴伤',
  4: '生命',
  5: '治疗加成',
  6: '异常抵抗',
  7: '防御',
  8: '免伤',
  9: '韧性',
  10: '速度',
  11: '异常命中',
  12: '闪避',
  13: '本源加成',
  14: '攻击',
  15: '防御',
  16: '速度',
  17: '生命',
};

/** Bonuses of each feature at level 1. They grow linearly up to level 4. */
const BONUSES: Record<FeatureKey, readonly (readonly [attribute: number, value: number])[]> = {
  hotheaded: [[14, 25]],
  thickhide: [[15, 70]],
  lightfoot: [[16, 45]],
  bigeater: [[17, 140]],
  sharpeye: [[2, 150]],
  sharptooth: [[3, 400]],
  stubborn: [[9, 200]],
  slippery: [[12, 100]],
  stonebone: [[8, 100]],
  clearmind: [[6, 300]],
  hypnotic: [[11, 300]],
  kindheart: [[5, 300]],
  ancient: [[13, 250]],
  moonborn: [
    [1, 150],
    [12, 50],
  ],
  sunborn: [
    [4, 150],
    [8, 50],
  ],
  lucky: [
    [2, 80],
    [12, 80],
  ],
};

const LEVELS = [1, 2, 3, 4];

function featureRow(key: FeatureKey, group: number, level: number) {
  const effects = BONUSES[key].map(([attribute, value]) => [attribute, value * level] as const);
  // Percentages are divided by 100 for display: `sharpeye` has 150 × 2 = 300 at level 2, shown as
  // 3%.
  const texts = effects.map(([attribute, value]) =>
    attribute <= 13 ? `${ATTRIBUTES[attribute]}+${value / 100}%` : `${ATTRIBUTES[attribute]}+${value}`,
  );
  // Each group reserves ten ids and uses four: group 1 has 100001 to 100004, group 2 starts at
  // 100011.
  const sid = 100000 + group * 10 - 10 + level;
  return {
    sid,
    name: FEATURES[key].name + ['', '·贰', '·叁', '·肆'][level - 1],
    icon: FEATURES[key].icon,
    desc: texts.join('，'),
    group,
    lv: level,
    /** Offspring inherit the feature at the same or the next level. */
    evo: level < LEVELS.length ? `${sid},7000;${sid + 1},3000` : `${sid},10000`,
    type: 1,
    effect: effects.map((pair) => pair.join(',')).join(';'),
  };
}

/**
 * The group is the position of the key in `FEATURES`. Inserting a feature before others changes
 * their ids, so new ones belong at the end.
 */
export const petFeature = table<HeroFeatureConfig>(
  'pet_feature',
  (Object.keys(FEATURES) as FeatureKey[]).flatMap((key, index) =>
    LEVELS.map((level) => featureRow(key, index + 1, level)),
  ),
);
