import { GameButtomTabIndex, GameConfig, SoundsManager } from '../../core';
import { Box, loader, type Skeleton, SkeletonFile, timers } from '../../engine';
import { type BaseRoleVo, GameDataManager } from '../../state';
import { loadModel, RoleSpineAinName, roleModels } from '../../ui/roles';

/** Told at the end of a motion with the figure and the one it was about. */
export type RoleMethod = (figures: [role: RoleModel, defRole: RoleModel | undefined]) => unknown;

/** Stands in where a value names no model. */
const NAMELESS_MODEL = 'jialong011';
/** The figures of a fight load one after another. */
const FRAMES_APART = 10;

const { ATTACK, ATTACK1, DEATH, MOVE, STAND } = RoleSpineAinName;
/** After these a figure does not go back to standing by itself. */
const lasting: readonly string[] = [STAND, MOVE, DEATH];

/** The moving part of a fighter: its model, which loads with the first motion, and the motions that it plays. */
export abstract class RoleModel extends Box {
  baseRoleVo: BaseRoleVo | undefined;
  isLoaded = false;
  /** The player's own figure, or the opponent's in a duel. */
  isPlayer = false;
  /** It plays a fight log, at the speed of this; otherwise the idle fight. */
  isTrueFight = true;
  protected skeleton: Skeleton | undefined;
  /** The direction: -1 mirrors the model. */
  protected aniScale = 1;
  protected showPriority = 0;

  private file: SkeletonFile | undefined;
  private aniName = '';
  /** Asked for before the model was there. */
  private loadaniName = '';
  private loop: boolean | undefined;
  private caller: object | undefined;
  private method: RoleMethod | undefined;
  private defRole: RoleModel | undefined;

  /** Plays a motion, or keeps it until the model is there. Without a callback the earlier one stays. */
  aniPlay(aniName: string, loop?: boolean, caller?: object, method?: RoleMethod, defRole?: RoleModel): void {
    if (aniName === this.aniName) return;
    this.loop = loop;
    this.caller = caller ?? this.caller;
    this.method = method ?? this.method;
    this.defRole = defRole ?? this.defRole;
    if (this.skeleton) {
      this.playNow(this.skeleton, aniName);
      return;
    }
    this.loadaniName = aniName;
    const frames = this.showPriority * FRAMES_APART;
    timers.onceFrames(frames, this, this.skeletonAniLoad, [], { apart: true });
  }

  aniStop(): void {
    this.skeleton?.stop();
  }

  /** Sets who hears the end of the motion; without arguments nobody does. */
  setAniCall(caller?: object, method?: RoleMethod): void {
    this.caller = caller;
    this.method = method;
  }

  run(): void {
    this.aniPlay(MOVE);
  }

  /** The model stands on its place, or nothing does where none could be loaded. */
  protected abstract modelArrived(): void;

  /** Forgets the model and all that was asked of it. */
  protected releaseModel(): void {
    if (this.file) loader.drop(this.file.url);
    timers.stop(this, this.skeletonAniLoad);
    this.skeleton?.destroy();
    this.skeleton = undefined;
    this.file = undefined;
    this.isLoaded = false;
    this.aniName = '';
    this.loadaniName = '';
    this.setAniCall();
    this.defRole = undefined;
  }

  private skeletonAniLoad(): void {
    const { baseRoleVo } = this;
    if (!baseRoleVo) return;
    baseRoleVo.modelId ||= NAMELESS_MODEL;
    if (this.file) {
      // A fight does not wait for a model that is still on its way.
      if (!this.isLoaded) this.complete();
      return;
    }
    const file = new SkeletonFile();
    this.file = file;
    loadModel(file, roleModels(baseRoleVo.modelId), () => {
      if (this.file === file) this.loadCompleted(file);
    });
  }

  private loadCompleted(file: SkeletonFile): void {
    const scale = this.baseRoleVo?.scale ?? 1;
    const skeleton = this.addChild(file.create());
    skeleton.scaleX = this.aniScale * scale;
    skeleton.scaleY = scale;
    this.skeleton = skeleton;
    this.isLoaded = true;
    this.playNow(skeleton, this.loadaniName);
    this.modelArrived();
  }

  private playNow(skeleton: Skeleton, asked: string): void {
    this.aniName = this.motionFor(asked);
    if (this.method) skeleton.on('pass', this, this.onPlayCompleted);
    skeleton.rate = this.isTrueFight ? GameConfig.BATTLE_ADDSPEED_TIMES : GameConfig.BATTLE_LOOP_ADDSPEED_TIMES;
    skeleton.play(this.aniName, this.loop ?? true);
  }

  /** Dragons and monsters attack in place of a motion that their file lacks. */
  private motionFor(asked: string): string {
    if (this.isPlayer) return asked === ATTACK ? ATTACK1 : asked;
    return this.file?.has(asked) ? asked : ATTACK;
  }

  private onPlayCompleted(): void {
    const completed = this.aniName;
    this.skeleton?.offOwner(this);
    if (!lasting.includes(completed)) {
      this.aniName = STAND;
      this.skeleton?.play(STAND, true);
    }
    if (completed === ATTACK) this.soundHit();
    this.complete();
  }

  /** Each callback is called once. */
  private complete(): void {
    const { caller, method, defRole } = this;
    this.setAniCall();
    this.defRole = undefined;
    method?.call(caller, [this, defRole]);
  }

  /** Only the idle fight that is looked at is heard. */
  private soundHit(): void {
    const isSeen = GameDataManager.showModuleViewInd === GameButtomTabIndex.BATTLE;
    if (isSeen && !GameDataManager.ins.isChallengeBoss) SoundsManager.ins.playEffect('fit');
  }
}
