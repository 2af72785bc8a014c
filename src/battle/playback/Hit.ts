/*
 * Shows what one action did to one fighter. apply looks up the target's record in the action, has
 * the scene's data turn it into an outcome, and passes that on to marks, number, effect, board and
 * finally the pose. The sign of hurt steers the display: negative is damage, positive is healing,
 * and zero shows a number only in special cases. Report lines go out along the way through the
 * scene's board.
 */
import { BattleReportDataType as Line, SkillEffect } from '../../core';
import type { BuffInfo } from '../../state';
import { ClientComData } from '../../tables';
import { TipsManager } from '../../ui';
import type { BaseRole } from '../display';
import type { AtkInfo, SpriteInfo } from '../log/rounds';
import type { BattleReportVo } from '../report/BattleReportVo';
import type { Outcome } from './BossBattleData';
import type { FightScene } from './FightScene';
import { damageStyle, HEALING, PLAIN } from './numbers';
import { fall, flinch, rise } from './poses';
import type { SkillShow } from './skillShow';

const { TYPE14, TYPE15, TYPE16, TYPE17, TYPE29: SHIELD, TYPE39, TYPE45 } = SkillEffect;
const { TYPE66: DODGE, TYPE67: RESISTANCE } = SkillEffect;
/**
 * Effect types that count as damage even when a hit takes off nothing; isHeld checks a skill
 * against them.
 */
const damaging: readonly number[] = [TYPE14, TYPE15, TYPE16, TYPE17, TYPE39, TYPE45];

/** The effect of an action on one fighter. */
export class Hit {
  private readonly isSelf: boolean;
  private readonly isFoe: boolean;

  constructor(
    private readonly scene: FightScene,
    private readonly action: AtkInfo,
    private readonly attacker: BaseRole,
    readonly target: BaseRole,
    /** None for a plain attack. */
    private readonly skill: SkillShow | undefined,
  ) {
    this.isSelf = attacker === target;
    // False for targets on the attacker's own side, itself included: they don't flinch and get no
    // critical number style.
    this.isFoe = attacker.baseRoleVo?.isEnemy !== target.baseRoleVo?.isEnemy;
  }

  /** Shows the hit. Call it once. */
  apply(): void {
    const { scene, target } = this;
    const entry = this.entry();
    if (!entry) return;
    const outcome = scene.data.calHurtData(entry);
    const newBuffs = target.baseRoleVo?.getNewBuffs(entry.buffList);
    // Reviving comes first, so that the figure is back in its place and upright before number and
    // effect appear on it.
    if (outcome.isRelife) this.revive(outcome);
    const isMissed = this.showMarks(entry.buffList, outcome);
    this.showNumber(entry, outcome, isMissed);
    this.showEffect(entry, outcome, newBuffs);
    scene.board.update(target, outcome);
    // Death takes precedence over the flinch and applies even if the hit was dodged. Allies and
    // dodging targets that survive keep their pose.
    if (entry.hp <= 0) this.kill(outcome);
    else if (this.isFoe && !isMissed) flinch(target);
  }

  /** The target's record in the log. Players take no hits. */
  private entry(): SpriteInfo | undefined {
    const entry = this.action.getSpriteInfo(this.target.baseRoleVo?.roleId ?? '');
    return entry && !this.scene.data.isPlayer(entry.fighterId) ? entry : undefined;
  }

  private revive(outcome: Outcome): void {
    this.scene.field.bringHome(this.target);
    rise(this.target);
    this.report(Line.RELIFE, outcome);
  }

  private kill(outcome: Outcome): void {
    fall(this.target);
    this.report(Line.BATTLE_DIE, outcome);
  }

  /** Dodged and resisted hits are buffs that last for one hit. */
  private showMarks(buffs: readonly BuffInfo[], outcome: Outcome): boolean {
    const marks = buffs.filter(({ type }) => type === DODGE || type === RESISTANCE);
    for (const mark of marks) {
      if (mark.type === DODGE) TipsManager.ins.showFloatMsg('MISS', 30, '#ee5fff', this.target, 0, 0);
      this.report(Line.BUFF, outcome, { skillName: this.skill?.hitName, buffInfos: [mark] });
    }
    // Only a dodge counts as a miss: a resisted hit still makes a surviving foe flinch and can
    // show "-0".
    return marks.some(({ type }) => type === DODGE);
  }

  private showNumber(entry: SpriteInfo, outcome: Outcome, isMissed: boolean): void {
    const { action, attacker, target } = this;
    const { hurt } = outcome;
    // A hurt of -120 is shown as "-120" and one of 80 as "+80". Only healing writes its report
    // line here; the lines for damage come from showEffect.
    if (hurt < 0) {
      const style = damageStyle(attacker.baseRoleVo, target.baseRoleVo, action.isCrit && this.isFoe);
      target.showFloatFont(String(hurt), true, action.isCrit, ...style);
    } else if (hurt > 0) {
      target.showFloatFont(`+${hurt}`, true, false, ...HEALING);
      this.report(Line.CURE, outcome);
    } else if (!isMissed && !this.isSelf && this.isHeld(entry)) {
      target.showFloatFont('-0', true, false, ...PLAIN);
    }
  }

  /** A hit without damage: always shown for plain attacks, for skills only if a shield has absorbed it. */
  private isHeld({ buffList }: SpriteInfo): boolean {
    if (!this.skill) return true;
    const isShielded = buffList.some(({ type }) => type === SHIELD);
    return isShielded && this.skill.effectTypes.some((type) => damaging.includes(type));
  }

  /** The skill's effect, or a bite for plain damage, with its line in the report. */
  private showEffect({ skillId }: SpriteInfo, outcome: Outcome, buffInfos?: readonly BuffInfo[]): void {
    const { scene, skill, target } = this;
    const isHarmed = outcome.hurt < 0;
    // The skill's effect needs a record whose own skillId is 0 or less. With a higher id, damage
    // takes the bite branch even though a skill was cast, and without damage no effect shows.
    if (skill && skillId <= 0) {
      scene.showEffect(target, skill.hit);
      if (isHarmed) this.report(Line.SKILL, outcome, { skillName: skill.hitName, buffInfos });
    } else if (isHarmed) {
      const { commonBite, commonBiteType, commonBiteModleTime } = ClientComData;
      const bite = { modelId: commonBite, bone: commonBiteType, delay: commonBiteModleTime };
      // The bite plays twice: at once at scale 0.8, then after its delay at full scale.
      scene.showEffect(target, bite, 0.8);
      scene.showEffectLater(target, bite);
      this.report(this.isSelf ? Line.SELF_HURT : Line.HURT, outcome);
    }
  }

  private report(type: Line, { hurt }: Outcome, about: Partial<BattleReportVo> = {}): void {
    const [atkName, defName] = [this.attacker.baseRoleVo?.name, this.target.baseRoleVo?.name];
    // about is spread last, so its entries replace the common ones.
    this.scene.board.report(type, { atkName, defName, hurt, ...about });
  }
}
