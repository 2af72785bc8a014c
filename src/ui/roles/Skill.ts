import type { Sprite } from '../../engine';
import { ObjectPoolUtil } from '../ObjectPoolUtil';
import { FrameAnimation } from './FrameAnimation';

const SKILLS = 30;

/** A skill or hit effect from a pool. */
export class Skill {
  static fillPool(): void {
    ObjectPoolUtil.fill(ObjectPoolUtil.SKILL, SKILLS, () => new Skill(), true);
  }

  /** Plays an effect once. At its end, or when its container is removed, this object returns to its pool. */
  playSkill(skillModelId: string, parentDis: Sprite, tx: number, ty: number, scale = 1, dicScaleX = 1): void {
    const skillAni = new FrameAnimation(parentDis, tx, ty, true, scale, dicScaleX);
    skillAni.disposed = () => ObjectPoolUtil.stillObject(ObjectPoolUtil.SKILL, this);
    skillAni.playAni(skillModelId);
  }
}
