/*
 * Compares two sets of attributes and turns the differences into colored texts.
 */
import { GameConfig } from '../../core/GameConfig';
import type { AttAllInfo } from '../../state/values/AttAllInfo';

const SHARE = '百分比';

/**
 * Only the attributes listed here are compared, and the texts come in this order. A title that
 * ends in `SHARE` also makes its value a fraction that is shown times 100 with a per cent sign.
 */
const titles = {
  atk: '攻击力',
  defense: '防御力',
  speed: '速度',
  hp: '血量',
  atkBfb: '攻击百分比',
  defenseBfb: '防御百分比',
  speedBfb: '速度百分比',
  hpBfb: '血量百分比',
  dodgeBfb: '闪避百分比',
  hitBuffBfb: '异常命中百分比',
  dodgeBuffBfb: '异常闪避百分比',
  tenacity_Bfb: '韧性百分比',
  crit_Bfb: '暴击百分比',
  critDamage_Bfb: '暴击伤害百分比',
  reduceDamage_Bfb: '免伤百分比',
  hpAdd_Bfb: '治疗量加成百分比',
  sourceDamage_Bfb: '本源伤害加成百分比',
} as const;

export const colorOf = (change: number): string => (change > 0 ? '#00ff00' : GameConfig.DISABLE_COLOR);

/** A text for each changed attribute, such as "攻击力+25.0", and its color. */
export const attributeChanges = (before: AttAllInfo, now: AttAllInfo): [text: string, color: string][] =>
  (Object.entries(titles) as [keyof typeof titles, string][]).flatMap(([key, title]) => {
    const [times, unit] = title.endsWith(SHARE) ? [100, '%'] : [1, ''];
    const change = (now[key] - before[key]) * times;
    // No change is 0 and gives no text. A negative number brings its own sign, so only the plus is
    // added.
    return change ? [[`${title}${change > 0 ? '+' : ''}${change.toFixed(1)}${unit}`, colorOf(change)]] : [];
  });
