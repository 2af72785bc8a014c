import { GameConfig } from '../../core/GameConfig';
import type { AttAllInfo } from '../../state/values/AttAllInfo';

interface Float {
  text: string;
  color: string;
}

export const colorOf = (change: number): string => (change > 0 ? '#00ff00' : GameConfig.DISABLE_COLOR);

const values = { atk: '攻击力', defense: '防御力', speed: '速度', hp: '血量' } as const;
const shares = {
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

/** One line for each changed attribute, such as "攻击力+25.0". */
export function attributeChanges(before: AttAllInfo, now: AttAllInfo): Float[] {
  const line = (key: keyof AttAllInfo & (keyof typeof values | keyof typeof shares), title: string, unit = '') => {
    const change = (now[key] - before[key]) * (unit ? 100 : 1);
    const text = `${title}${change > 0 ? '+' : ''}${change.toFixed(1)}${unit}`;
    return change ? [{ text, color: colorOf(change) }] : [];
  };
  type Name<T> = [keyof T, string][];
  return [
    ...(Object.entries(values) as Name<typeof values>).flatMap(([key, title]) => line(key, title)),
    ...(Object.entries(shares) as Name<typeof shares>).flatMap(([key, title]) => line(key, title, '%')),
  ];
}
