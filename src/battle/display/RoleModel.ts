import { GameButtomTabIndex, GameConfig, SoundsManager } from '../../core';
import { Box, loader, type Skeleton, SkeletonFile, timers } from '../../engine';
import { type BaseRoleVo, GameDataManager } from '../../state';
import { loadModel, RoleSpineAinName, roleModels } from '../../ui/roles';

/** Called at the end of an animation with the figure and its target. */
export type RoleMethod = (figures: [role: RoleModel, defRole: RoleModel | undefined]) => unknown;

/** Used if a value has no model. */
const DEFAULT_MODEL = 'jialong011';
/** The figures of a fight load one after another. */
const LOAD_INTERVAL = 10;

const { ATTACK, ATTACK1, DEATH, MOVE, STAND } = RoleSpineAinName;
/** Animations that don't return to the standing pose. */
const persistent: readonly string[] = [STAND, MOVE, DEATH];

/** The animated model of a fighter. It loads with the first animation. */
export abstract class RoleModel extends Box {
  baseRoleVo: BaseRoleVo | undefined;
  isLoaded = false;
  /** The player's own figure, or the opponent's in a duel. */
  isPlayer = false;
  /** Whether it is part of a log playback, which has its own speed. */
  isTrueFight = true;
  protected skeleton: Skeleton | undefined;
  /** The direction: -1 mirrors the model. */
  protected aniScale = 1;
  protected showPriority = 0;

  private file: SkeletonFile | undefined;
  private aniName = '';
  /** Requested before the model had loaded. */
  private loadaniName = '';
  private loop: boolean | undefined;
  private caller: object | undefined;
  private method: RoleMethod | undefined;
  private defRole: RoleModel | undefined;

  /** Plays an animation, or queues it until the model has loaded. Without a callback the previous one stays set. */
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
    const frames = this.showPriority * LOAD_INTERVAL;
    timers.onceFrames(frames, this, this.skeletonAniLoad, [], { apart: true });
  }

  /** Removes the callback for the end of the animation. */
  setAniCall(): void {
    this.caller = undefined;
    this.method = undefined;
  }

  /** The model has loaded, or failed to. */
  protected abstract onModelReady(): void;

  /** Releases the model and drops queued animations. */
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
    baseRoleVo.modelId ||= DEFAULT_MODEL;
    if (this.file) {
      // A fight doesn't wait for a model that is still loading.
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
    this.onModelReady();
  }

  private playNow(skeleton: Skeleton, requested: string): void {
    this.aniName = this.motionFor(requested);
    if (this.method) skeleton.on('pass', this, this.onPlayCompleted);
    skeleton.rate = this.isTrueFight ? GameConfig.BATTLE_ADDSPEED_TIMES : GameConfig.BATTLE_LOOP_ADDSPEED_TIMES;
    skeleton.play(this.aniName, this.loop ?? true);
  }

  /** Dragons and monsters play their attack if an animation is missing. */
  private motionFor(requested: string): string {
    if (this.isPlayer) return requested === ATTACK ? ATTACK1 : requested;
    return this.file?.has(requested) ? requested : ATTACK;
  }

  private onPlayCompleted(): void {
    const completed = this.aniName;
    this.skeleton?.offOwner(this);
    if (!persistent.includes(completed)) {
      this.aniName = STAND;
      this.skeleton?.play(STAND, true);
    }
    if (completed === ATTACK) this.playHitSound();
    this.complete();
  }

  /** Each callback is called once. */
  private complete(): void {
    const { caller, method, defRole } = this;
    this.setAniCall();
    this.defRole = undefined;
    method?.call(caller, [this, defRole]);
  }

  /** The idle fight is silent while it is hidden. */
  private playHitSound(): void {
    const isSeen = GameDataManager.showModuleViewInd === GameButtomTabIndex.BATTLE;
    if (isSeen && !GameDataManager.ins.isChallengeBoss) SoundsManager.ins.playEffect('fit');
  }
}
