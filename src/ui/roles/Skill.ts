import type { Sprite } from '../../engine';
import { ObjectPoolUtil } from '../ObjectPoolUtil';
import { FrameAnimation } from './FrameAnimation';

const SKILLS = 30;

/** One played skill or hit effect; it gives itself back to its pool. */
export class Skill {
  static fillPool(): void {
    ObjectPoolUtil.fill(ObjectPoolUtil.SKILL, SKILLS, () => new Skill(), true);
  }

  private skillAni: FrameAnimation | undefined;
  private caller: object | undefined;
  private callBack: (() => unknown) | undefined;

  /** Plays an effect once; the callback follows its end, not its removal with the fight. */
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
    skillAni.disposed = () => this.giveBack(skillAni);
    skillAni.playAni(skillModelId, false, this, this.playSkillComplete);
  }

  private playSkillComplete(): void {
    const { caller, callBack } = this;
    if (this.skillAni) this.giveBack(this.skillAni);
    callBack?.call(caller);
  }

  /** Once for each effect: after its end this object may already play another. */
  private giveBack(played: FrameAnimation): void {
    if (this.skillAni !== played) return;
    this.skillAni = undefined;
    ObjectPoolUtil.stillObject(ObjectPoolUtil.SKILL, this);
  }
}
