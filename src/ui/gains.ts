import { RoleAttributeType } from '../core';
import { goodsName, type Names } from '../tables';
import type { Gain } from './FloatLine';
import { TipsManager } from './TipsManager';

const CREAM = '#EDE8DA';

interface Wording {
  /** Text before each name. */
  before?: string;
  /** Text between name and amount. */
  times?: string;
  /** Names that replace those of the tables. */
  names?: Names;
}

/** Lines such as "钻石*50" for received items. Items without a name are left out. */
export const gainsOf = (
  goods: readonly { id: number; num: number | bigint }[],
  { before = '', times = '*', names }: Wording = {},
): Gain[] =>
  goods.flatMap(({ id, num }) => {
    const name = goodsName(id, names);
    return name ? { id, text: `${before}${name}${times}${num}` } : [];
  });

/** Shows the lines one after the other. */
export const floatGains = (gains: readonly Gain[], fontSize = 28, delay = 300): void =>
  TipsManager.ins.showCenterFloatMsgsByDelTime(gains, fontSize, CREAM, delay);

/** Shows the reward of a daily or clan task. */
export function floatTaskGains(task: { active: number; exp: number; gold: number; gems?: number }): void {
  const { EXP_HERO, GOLD, GEMS } = RoleAttributeType;
  const goods = [
    { id: EXP_HERO, num: task.exp },
    { id: GOLD, num: task.gold },
    { id: GEMS, num: task.gems ?? 0 },
  ];
  const activity = task.active > 0 ? [{ text: `活跃度*${task.active}` }] : [];
  const gains = gainsOf(
    goods.filter(({ num }) => num > 0),
    { names: { [EXP_HERO]: '经验' } },
  );
  floatGains([...activity, ...gains], 22);
}
