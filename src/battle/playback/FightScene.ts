import { GameConfig } from '../../core';
import { Sprite, timers } from '../../engine';
import { LayerManager, ObjectPoolUtil } from '../../ui';
import { AnimationManager, type Skill } from '../../ui/roles';
import type { BaseRole } from '../display';
import type { FightLogInfo } from '../log/FightLogInfo';
import { BossBattleData } from './BossBattleData';
import { type FightBoard, overheadBoard, panelBoard } from './FightBoard';
import { FightField } from './FightField';
import type { Effect } from './skillShow';

/** A duration at the current speed. */
export const atSpeed = (ms: number): number => ms / GameConfig.BATTLE_ADDSPEED_TIMES;

const directionOf = ({ baseRoleVo }: BaseRole): number => (baseRoleVo?.isEnemy ? 1 : -1);

/** What all actions of a playback share: hit points, figures and displays. */
export class FightScene {
  readonly data: BossBattleData;
  readonly field: FightField;
  readonly board: FightBoard;
  /** The effect layer of each figure: above the figure, below its floating numbers. */
  private readonly effectSprites = new Map<BaseRole, Sprite>();

  constructor(heroes: readonly BaseRole[], enemies: readonly BaseRole[], log: FightLogInfo) {
    this.data = new BossBattleData(log);
    const { isPveBoss } = this.data;
    this.board = isPveBoss ? panelBoard : overheadBoard;
    this.field = new FightField(heroes, enemies, isPveBoss ? LayerManager.ROLE_LAYER : LayerManager.UI_LAYER);
  }

  later(ms: number, step: () => void): void {
    timers.once(ms, this, step);
  }

  /** Cancels delayed effects. */
  cancel(): void {
    timers.stopOwner(this);
  }

  /** Removes the playback from the stage but not the figures. */
  clear(): void {
    this.cancel();
    for (const effects of this.effectSprites.values()) effects.destroy();
    this.effectSprites.clear();
    this.field.clear();
  }

  /** Effects face the same way as their figures. Nothing shows if the pool is empty. */
  showEffect(role: BaseRole, { modelId, bone }: Effect, scale = 1): void {
    if (modelId === '0') return;
    const { x, y } = role.getBonePoint(bone);
    const skill = ObjectPoolUtil.borrowObjcet<Skill>(ObjectPoolUtil.SKILL);
    skill?.playSkill(modelId, this.effectsOf(role), x, y, scale, directionOf(role));
  }

  showEffectLater(role: BaseRole, { modelId, bone, delay }: Effect, scale = 1): void {
    if (modelId === '0') return;
    const point = role.getBonePoint(bone);
    AnimationManager.ins.laterPlaySkillAni(modelId, point, this.effectsOf(role), delay, scale, directionOf(role), this);
  }

  private effectsOf(role: BaseRole): Sprite {
    const effects = this.effectSprites.get(role) ?? role.addChild(new Sprite());
    this.effectSprites.set(role, effects);
    return effects;
  }
}
