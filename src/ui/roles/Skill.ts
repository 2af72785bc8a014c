import type { Sprite } from '../../engine';
import { ObjectPoolUtil } from '../ObjectPoolUtil';
import { FrameAnimation } from './FrameAnimation';

const SKILLS = 30;

/** A skill or hit effect from a pool, to which it returns at its end. */
export class Skill {
  static fillPool(): void {
    ObjectPoolUtil.fill(ObjectPoolUtil.SKILL, SKILLS, () => new Skill(), true);
  }

  private skillAni: FrameAnimation | undefined;
  private caller: object | undefined;
  private callBack: (() => unknown) | undefined;

  /** Plays an effect once. The callback runs at its end, but not if the effect is removed with the fight. */
  playSkill(
    skillModelId: string,
    parentDis: Sprite,
    tx: number,
    ty: number,
    scale = 1,
    dicScaleX = 1,
    caller?: object,
    callBack?: () => unknown,
  ): void {
    this.caller = caller;
    this.callBack = callBack;
    const skillAni = new FrameAnimation(parentDis, tx, ty, true, scale, dicScaleX);
    this.skillAni = skillAni;
    skillAni.disposed = () => this.returnToPool(skillAni);
    skillAni.playAni(skillModelId, false, this, this.playSkillComplete);
  }

  private playSkillComplete(): void {
    const { caller, callBack } = this;
    if (this.skillAni) this.returnToPool(this.skillAni);
    callBack?.call(caller);
  }

  /** Returns to the pool once per effect. Afterwards this object may already play another one. */
  private returnToPool(played: FrameAnimation): void {
    if (this.skillAni !== played) return;
    this.skillAni = undefined;
    ObjectPoolUtil.stillObject(ObjectPoolUtil.SKILL, this);
  }
}
