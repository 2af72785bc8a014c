/*
 * Turns entries of the battle report into rich text. `BattleReportVo.getReportDataHtml` picks a
 * function from `lines` by the kind of the entry, and that function joins coloured pieces made by
 * `inked`. All text passes through `inked` and is escaped there exactly once; a finished piece
 * must not be passed in again, or its tags would show as text.
 */
import { GameConfig, BattleReportDataType as Kind, LG, SkillEffect } from '../../core';
import { escapeHtml } from '../../engine';
import { ChatDataManager } from '../../social/chat/ChatDataManager';
import type { BattleReportVo } from './BattleReportVo';

type Line = (entry: BattleReportVo) => string;

const { MSG_FONT, MSG_FONT_SIZE } = ChatDataManager;
const { TYPE18: BLEED, TYPE19: POISON, TYPE66: DODGE, TYPE67: RESIST } = SkillEffect;

const WHITE = '#F7F6E9';
const inked = (colour: string) => (text: string | number) =>
  `<font style='font:${MSG_FONT_SIZE}px ${MSG_FONT};color:${colour}'>${escapeHtml(String(text))}</font>`;
const green = inked('#4FD65E');
const white = inked(WHITE);
const red = inked('#FF7466');
const yellow = inked('#DED909');

const attacker: Line = ({ atkName }) => green(`[${atkName}]`);
/**
 * Both this and `friend` show `defName`; the colour tells an enemy from an ally.
 */
const victim: Line = ({ defName }) => red(`[${defName}]`);
const friend: Line = ({ defName }) => green(`[${defName}]`);

/**
 * The damage is left out when it is 0, and the list of effects when there are no buffs.
 */
const skill: Line = (entry) => {
  const { hurt, skillName = '', buffInfos } = entry;
  // Types 19 and 24 look up `skill.effect19` and `skill.effect24` and are joined by a comma.
  const effects = buffInfos.map(({ type }) => `[${LG.getTXT(`skill.effect${type}`)}]`).join(',');
  const damage = hurt > 0 ? white(' 造成了 ') + red(hurt) + white(' 伤害 ') : '';
  const buffs = effects ? white(`，并造成${effects}效果 `) : '';
  return (
    attacker(entry) + white(' 对 ') + victim(entry) + white(' 发动 ') + yellow(` [${skillName}] `) + damage + buffs
  );
};

const buffLines: Partial<Record<number, Line>> = {
  // Damage over time has no opponent: the sufferer stands in `atkName`.
  [BLEED]: (entry) => attacker(entry) + white(' 流血 ') + red(` [${entry.hurt}]`),
  [POISON]: (entry) => attacker(entry) + white(' 中毒 ') + red(` [${entry.hurt}]`),
  [DODGE]: (entry) => {
    const { defName } = entry;
    return (
      attacker(entry) + white(' 攻击 ') + yellow(` [${defName}]，`) + yellow(` [${defName}]`) + white(' 闪避了攻击')
    );
  },
  [RESIST]: (entry) => {
    const { skillName } = entry;
    // Without a skill name only the fighter in `atkName` is mentioned.
    const against = skillName ? white(' 发动 ') + yellow(` [${skillName}]，`) + friend(entry) : '';
    return attacker(entry) + against + white(' 触发了免疫控制');
  },
};

const rewards: Line = ({ rewardDatas }) =>
  rewardDatas
    .map(({ name, num, qualityInd }, index) => {
      // A quality without a colour is shown in white.
      const coloured = inked(GameConfig.QUALITY_COLORS[qualityInd] ?? WHITE);
      // A semicolon follows each reward but the last, as in "[A]x2;[B]x1".
      return coloured(`[${name}]`) + white(`x${num}${index < rewardDatas.length - 1 ? ';' : ''}`);
    })
    .join('');

/** The rich text of each kind of entry. Only the first buff is listed. */
export const lines: Record<Kind, Line> = {
  [Kind.HURT]: (entry) =>
    attacker(entry) + white(' 攻击 ') + victim(entry) + white(' 造成了 ') + red(entry.hurt) + white(' 伤害 '),
  [Kind.SELF_HURT]: (entry) => attacker(entry) + white(' 对自己造成了 ') + red(entry.hurt) + white(' 伤害 '),
  [Kind.CURE]: (entry) =>
    attacker(entry) +
    white(' 发动 ') +
    yellow('[治疗]') +
    friend(entry) +
    white(' 恢复了 ') +
    green(entry.hurt) +
    white(' 生命 '),
  [Kind.SKILL]: skill,
  // An entry without buffs, or whose first buff has no text in `buffLines`, gives an empty line.
  [Kind.BUFF]: (entry) => buffLines[entry.buffInfos[0]?.type ?? 0]?.(entry) ?? '',
  [Kind.BATTLE_DIE]: (entry) =>
    attacker(entry) +
    white(' 攻击 ') +
    victim(entry) +
    white(' ，造成 ') +
    red(entry.hurt) +
    white(' 伤害，') +
    victim(entry) +
    white(' 死亡'),
  [Kind.RELIFE]: (entry) =>
    attacker(entry) +
    white(' 发动 ') +
    yellow(' [复活]，') +
    friend(entry) +
    white(' 重新加入了战斗，获得了 ') +
    green(entry.hurt) +
    white(' 治疗 '),
  [Kind.REWARD]: (entry) => white(' 获得奖励 ') + rewards(entry),
  [Kind.SUCCESS]: ({ sceneName }) => white(`挑战成功 ${sceneName}`),
  [Kind.FAIL]: ({ sceneName }) => white(`挑战失败 ${sceneName}`),
};
