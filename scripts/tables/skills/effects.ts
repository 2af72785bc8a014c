/**
 * An effect of a skill. It is written as a column of up to seven numbers: type, value, share, rounds, chance, target,
 * extra. `value` is an amount or an attribute percentage, `share` a fraction of another attribute. Shares, percentages
 * and chances are in ten-thousandths. In `target`, the first digit is the group and the second the number of targets.
 */
export interface Effect {
  readonly type: number;
  readonly value?: number;
  readonly share?: number;
  readonly rounds?: number;
  readonly chance?: number;
  readonly target: number;
  readonly extra?: number;
  /**
   * Template of the description. `{v}`, `{s}`, `{r}`, `{c}` and `{x}` are replaced by the numbers, `{t}` by the target,
   * and `{w}` by the target, or "it" if the previous effect has the same one.
   */
  readonly words: string;
}

export const TARGET = {
  self: 11,
  friend: 21,
  ownSide: 35,
  enemy: 41,
  twoEnemies: 42,
  threeEnemies: 43,
  enemies: 55,
  weakestFriend: 71,
  weakestEnemy: 81,
} as const;

type Target = (typeof TARGET)[keyof typeof TARGET];

const TARGET_WORDS: Record<Target, string> = {
  11: '自身',
  21: '一名队友',
  35: '己方全体',
  41: '一个敌人',
  42: '随机两个敌人',
  43: '随机三个敌人',
  55: '全体敌人',
  71: '生命最少的队友',
  81: '生命最少的敌人',
};

const ATTRIBUTES: Record<number, string> = {
  1: '攻击',
  2: '暴击',
  3: '暴伤',
  4: '生命上限',
  5: '治疗加成',
  6: '异常抵抗',
  7: '防御',
  8: '免伤',
  9: '韧性',
  10: '速度',
  11: '异常命中',
  12: '闪避',
  13: '本源加成',
};

const STATS = {
  attack: [14, '攻击力'],
  defence: [15, '防御力'],
  speed: [16, '速度'],
  health: [17, '生命上限'],
} as const;

// ---- damage

export const hit = (target: Target, share: number, value: number, stat: keyof typeof STATS = 'attack'): Effect => ({
  type: STATS[stat][0],
  value,
  share,
  target,
  words: `对{t}造成${STATS[stat][1]}{s}+{v}的伤害`,
});
export const bleed = (target: Target, share: number, value: number, rounds: number, chance = 10000): Effect => ({
  type: 18,
  value,
  share,
  rounds,
  chance,
  target,
  words: '{c}使{w}流血，每回合损失攻击力{s}+{v}的生命，持续{r}回合',
});
export const poison = (target: Target, share: number, rounds: number, chance = 10000): Effect => ({
  type: 19,
  share,
  rounds,
  chance,
  target,
  words: '{c}使{w}中毒，每回合损失当前生命的{s}，持续{r}回合',
});
export const pierce = (share: number): Effect => ({
  type: 34,
  share,
  target: TARGET.self,
  words: '此次攻击无视{s}的防御',
});
export const extraTurn = (chance: number): Effect => ({
  type: 35,
  value: 1,
  chance,
  target: TARGET.self,
  words: '{c}再次行动',
});

// ---- buffs and debuffs

/** Control effects: 23 prevents skills, 24 confuses, 25 stuns. */
export const control = (type: 23 | 24 | 25, target: Target, rounds: number, chance: number): Effect => ({
  type,
  rounds,
  chance,
  target,
  words: `{c}使{w}${{ 23: '遗忘技能', 24: '陷入混乱', 25: '晕眩' }[type]}{r}回合`,
});
export const raise = (attribute: number, target: Target, value: number, rounds: number): Effect => ({
  type: attribute,
  value,
  rounds,
  target,
  words: `{t}的${ATTRIBUTES[attribute]}提升{p}，持续{r}回合`,
});
export const lower = (attribute: number, target: Target, value: number, rounds: number, chance = 10000): Effect => ({
  type: attribute + 50,
  value,
  rounds,
  chance,
  target,
  words: `{c}使{w}${ATTRIBUTES[attribute]}降低{p}，持续{r}回合`,
});
export const taunt = (rounds: number): Effect => ({
  type: 26,
  rounds,
  target: TARGET.self,
  words: '嘲讽敌人攻击自己，持续{r}回合',
});
export const shield = (target: Target, value: number, rounds: number): Effect => ({
  type: 29,
  value,
  rounds,
  target,
  words: '为{t}张开可承受{v}点伤害的护盾，持续{r}回合',
});
export const reflect = (target: Target, share: number, rounds: number): Effect => ({
  type: 31,
  share,
  rounds,
  target,
  words: '{t}反弹所受技能伤害的{s}，持续{r}回合',
});
export const immunity = (target: Target, rounds: number): Effect => ({
  type: 33,
  rounds,
  target,
  words: '{t}免疫控制，持续{r}回合',
});
export const lifesteal = (share: number, rounds: number): Effect => ({
  type: 20,
  share,
  rounds,
  target: TARGET.self,
  words: '将所造成伤害的{s}化为自身生命，持续{r}回合',
});

// ---- healing and support

export const heal = (target: Target, share: number, value: number, stat: 'attack' | 'health' = 'attack'): Effect => ({
  type: stat === 'attack' ? 64 : 65,
  value,
  share,
  target,
  words: `为{t}恢复${STATS[stat][1]}{s}+{v}的生命`,
});
export const regenerate = (target: Target, share: number, value: number, rounds: number): Effect => ({
  type: 22,
  value,
  share,
  rounds,
  target,
  words: '{t}每次行动前恢复生命上限{s}+{v}的生命，持续{r}回合',
});
export const revive = (share: number): Effect => ({
  type: 30,
  share,
  target: TARGET.friend,
  words: '复活一名倒下的队友，并恢复其{s}的生命',
});
export const cleanse = (target: Target, extra = 0): Effect => ({
  type: 28,
  extra,
  target,
  words: `清除{t}的负面效果${extra ? '，每清除一个恢复主角{x}点能量' : ''}`,
});
export const dispel = (target: Target, extra = 0): Effect => ({
  type: 27,
  extra,
  target,
  words: `清除{t}的增益效果${extra ? '，每清除一个恢复主角{x}点能量' : ''}`,
});

// ---- passive effects

export const permanent = (attribute: number, value: number): Effect => ({
  type: attribute,
  value,
  target: TARGET.self,
  words: `${ATTRIBUTES[attribute]}提升{p}`,
});
export const passiveEffect = (
  type: number,
  words: string,
  numbers: Partial<Pick<Effect, 'value' | 'share' | 'chance'>>,
): Effect => ({
  type,
  ...numbers,
  target: TARGET.self,
  words,
});

const percent = (value: number): string => `${value / 100}%`;

/** Formats the effect as a table column. */
export const effectColumn = ({ type, value = 0, share, rounds, chance, target, extra }: Effect): string =>
  [type, value, share ?? 0, rounds ?? 0, chance ?? 10000, target, ...(extra ? [extra] : [])].join(',');

function sentence(effect: Effect, before: Effect | undefined): string {
  const { value = 0, share = 0, rounds = 0, chance = 10000, target, extra = 0 } = effect;
  return effect.words
    .replace('+{v}', value ? `+${value}` : '')
    .replace('{v}', String(value))
    .replace('{p}', percent(value))
    .replace('{s}', percent(share))
    .replace('{r}', String(rounds))
    .replace('{c}', chance < 10000 ? `有${percent(chance)}几率` : '')
    .replace('{x}', String(extra))
    .replace('{w}', before?.target === target ? '其' : TARGET_WORDS[target as Target])
    .replace('{t}', TARGET_WORDS[target as Target]);
}

/** The skill description shown to the player. */
export const describe = (effects: readonly Effect[]): string =>
  `${effects.map((effect, index) => sentence(effect, effects[index - 1])).join('；')}。`;

const rounded = (value: number, unit: number): number => Math.round(value / unit) * unit;

/** The same effect at a higher level. Amounts grow quickly, shares slowly, and the number of rounds is constant. */
export function scaled(effect: Effect, step: number): Effect {
  const { type, value, share, chance = 10000 } = effect;
  const isAttribute = type <= 13 || (type >= 51 && type <= 63);
  return {
    ...effect,
    ...(value &&
      type !== 35 && {
        value: isAttribute ? rounded(value * (1 + 0.06 * step), 10) : rounded(value * (1 + 0.5 * step), 5),
      }),
    ...(share && { share: Math.min(10000 * 6, rounded(share * (1 + 0.03 * step), 50)) }),
    ...(chance < 10000 && { chance: Math.min(9500, rounded(chance * (1 + 0.025 * step), 50)) }),
  };
}
