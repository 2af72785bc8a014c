import type { BuffEffectConfig } from '../../../src/tables/rows';
import { table } from '../format.ts';
import { BUFFS, type SkillEffectName } from '../names.ts';

/** Debuffs that are also shown as a bubble above the fighter. */
const BUBBLES: Partial<Record<number, SkillEffectName>> = {
  18: 'buff_liuxue',
  19: 'buff_zhongdu',
  23: 'buff_yiwang',
  24: 'buff_hunluan',
  25: 'buff_xuanyun',
  26: 'buff_fennu',
};

/** Poison comes first, as it is the first debuff players meet. */
const order = [...BUFFS].sort(([a], [b]) => Number(b === 19) - Number(a === 19) || a - b);

export const buffEffect = table<BuffEffectConfig>(
  'buff_effect',
  order.map(([type, { name, icon }], index) => ({
    sid: index + 1,
    type,
    name,
    icon,
    modelId: BUBBLES[type] ?? '0',
    isBubble: BUBBLES[type] ? 1 : 0,
    modelTime: 10000,
    isLoop: BUBBLES[type] ? 1 : 0,
  })),
);
