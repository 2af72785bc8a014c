import { consoleLog, GameConfig } from '../../core';
import { Image, type Point, type Sprite, stopTweens, timers, tween } from '../../engine';
import type { BaseRoleVo, BuffInfo } from '../../state';
import { ClientComData } from '../../tables';
import { LayerManager, TipsManager } from '../../ui';
import { BubbleView } from './BubbleView';
import { BuffView } from './BuffView';
import { EnergyView } from './EnergyView';
import { BAR_WIDTH, RoleBloodBar } from './RoleBloodBar';
import { RoleModel } from './RoleModel';

/** Fighters of a fight log also tell their element and kind. */
export type RoleValue = BaseRoleVo & { readonly sourceType?: number; readonly configId?: number };

const SHADOW_HEIGHT = 30;
const BLOOD_BAR_Y = -180;
/** Minimum distance between a bar and the edge of the stage. */
const STAGE_MARGIN = 20;
/** For player figures, which are smaller than dragons. */
const ENERGY_Y = -135;
/** The bubble is in front of the face, so that it doesn't cover hit points or buffs. */
const BUBBLE_OFFSET = 95;
/** The same for giant beasts, at a scale of 1. */
const BEAST_BUBBLE_OFFSET = 125;
/** The horizontal range of floating numbers. */
const NUMBER_RANGE = 185;
const HEAD = 1;
const BODY = 5;
const ENTRANCE_MS = 220;
/** Milliseconds until a dead figure of the idle fight is removed. It fades out at the end. */
const REMOVAL_DELAY = 1000;
const FADE_MS = 300;

const isBoss = ({ configId }: RoleValue): boolean => String(configId).startsWith('500');

/** A fighter on the battlefield with its overlays. Instances are pooled and reused for other fighters. */
export class BaseRole extends RoleModel {
  roleBloodBar: RoleBloodBar | undefined;
  buffView: BuffView | undefined;
  bubbleView: BubbleView | undefined;
  energyView: EnergyView | undefined;
  private showBloodBar = false;
  private bloodY = BLOOD_BAR_Y;
  private readonly shadow = this.addChild(new Image());

  constructor() {
    super();
    const { shadow } = this;
    shadow.skin = 'common/img_shadow.png';
    shadow.height = SHADOW_HEIGHT;
    shadow.anchorX = 0.5;
    shadow.anchorY = 0.5;
    shadow.alpha = 0.2;
  }

  /**
   * Sets up the figure for a fighter. Does nothing if it already shows that fighter. `scale` is the direction, 1 or -1.
   * Without a container the figure is added to the role layer. The model loads with the first `aniPlay`.
   */
  initRole(
    baseRoleVo: RoleValue,
    showPriority: number,
    scale?: number,
    parentDis?: Sprite,
    showBloodBar = false,
    isPlayer = false,
    isTrueFight = true,
  ): void {
    if (this.baseRoleVo?.roleId === baseRoleVo.roleId) return;
    this.releaseModel();
    this.baseRoleVo = baseRoleVo;
    this.isPlayer = isPlayer;
    this.isTrueFight = isTrueFight;
    if (isPlayer) baseRoleVo.scale = ClientComData.roleSpineScale / 10000;
    this.showPriority = showPriority;
    this.showBloodBar = showBloodBar;
    this.aniScale = scale || this.aniScale;
    if (parentDis) parentDis.addChild(this);
    else LayerManager.ins.addToLayer(this, LayerManager.ROLE_LAYER, false, true, false);
    this.visible = true;
    this.shadow.visible = false;
  }

  /** Shows a floating damage or healing number. */
  showFloatFont(
    tipString = '',
    isTrueFight = false,
    isCrit = false,
    fontSkin?: string,
    bgSkin?: string,
    sheet?: string,
  ): void {
    if (!this.baseRoleVo) {
      consoleLog('showFloatFont', `${tipString} on a figure without a value`, true);
      return;
    }
    const { x, y } = this.getBonePoint(BODY);
    const angle = this.numbersFlyRight() ? 70 : 110;
    const style = isTrueFight ? { speed: isCrit ? 60 : 50, bgSkin, sheet } : { speed: 50 };
    TipsManager.ins.showParabolaFontClip(tipString, this, x, y, { ...style, angle, fontSkin });
  }

  /** The current position of a bone point: head 1, claw 2, tail 3, foot 4 or body 5. */
  getBonePoint(posType: number): Point {
    const bone = this.skeleton?.bones().find(({ name }) => name === `effectPos${posType}`);
    if (!bone) return { x: 0, y: 0 };
    const { scale = 1, rootScale = 1 } = this.baseRoleVo ?? {};
    return { x: Math.floor(bone.x * scale * rootScale * this.aniScale), y: -Math.floor(bone.y * scale * rootScale) };
  }

  /** The lost share of the hit points, from 0 to 1. */
  setBlood(value: number): void {
    if (!this.roleBloodBar) return;
    this.roleBloodBar.visible = true;
    this.roleBloodBar.setProgress(value);
  }

  /** The bar is added once the model has loaded. */
  setBloodY(posY: number): void {
    this.bloodY = posY;
    if (this.roleBloodBar) this.roleBloodBar.y = posY;
  }

  updateBuffView(buffs: readonly BuffInfo[]): void {
    this.buffView ??= this.addChild(new BuffView());
    this.buffView.updateBuff(buffs, true);
    if (this.roleBloodBar) {
      this.buffView.x = this.roleBloodBar.x;
      this.buffView.y = this.roleBloodBar.y - 31;
    }
    this.bubbleView ??= this.makeBubble();
    this.bubbleView.showEffect(buffs, this.isEnemy);
  }

  /** Only the players' own figures have energy. */
  updateEnergyView(mp: number): void {
    if (!this.isPlayer) return;
    this.energyView ??= this.makeEnergy();
    this.energyView.updateEnegy(mp);
  }

  setEnergyViewVisible(bool: boolean): void {
    if (this.energyView) this.energyView.visible = bool;
  }

  /** Removes overlays that only log playback shows. */
  disposeBattleEndView(): void {
    this.buffView?.destroy();
    this.bubbleView?.destroy();
    this.energyView?.destroy();
    this.buffView = undefined;
    this.bubbleView = undefined;
    this.energyView = undefined;
  }

  setShowIndex(ind: number): void {
    if (ind >= 0) this.parent?.setChildIndex(this, ind);
  }

  /** Killed during log playback: moves behind living figures. */
  setTrueFightDeath(): void {
    // If the fight was skipped, the model may still be loading. It must not add a bar.
    this.showBloodBar = false;
    if (this.buffView) this.buffView.visible = false;
    if (this.bubbleView) this.bubbleView.visible = false;
    if (this.roleBloodBar) {
      this.roleBloodBar.setProgress(1);
      this.roleBloodBar.visible = false;
    }
    this.setShowIndex(0);
  }

  /** Takes effect after a second, unless the figure is returned to its pool before. */
  setVisible(bool: boolean): void {
    timers.once(REMOVAL_DELAY, this, this.vanish, [bool]);
    if (!bool) tween(this, { alpha: 0 }, FADE_MS, { delay: REMOVAL_DELAY - FADE_MS });
  }

  /** Scrolls with the map; only enemies do. */
  moveByMap(_way: number): void {}

  /** Resets the figure for its pool. */
  dispose(): void {
    timers.stopOwner(this);
    stopTweens(this);
    this.alpha = 1;
    this.removeSelf();
    this.disposeBattleEndView();
    this.releaseModel();
    this.roleBloodBar?.destroy();
    this.roleBloodBar = undefined;
    this.bloodY = BLOOD_BAR_Y;
    this.baseRoleVo = undefined;
    this.isPlayer = false;
  }

  protected get isEnemy(): boolean {
    return this.baseRoleVo?.isEnemy ?? false;
  }

  protected moveTo({ x, y }: Readonly<Point>): void {
    this.x = x;
    this.y = y;
  }

  protected override onModelReady(): void {
    this.shadow.visible = true;
    this.playEntrance();
    this.setEnergyViewVisible(true);
    const value: RoleValue | undefined = this.baseRoleVo;
    if (!this.showBloodBar || !value) return;
    const { sourceType } = value;
    const bar = new RoleBloodBar();
    bar.visible = !this.isPlayer;
    const x = this.barX - (sourceType !== undefined && isBoss(value) ? 100 : 0);
    // Giant beasts are close to the edge.
    bar.x = Math.min(x, GameConfig.STAGE_WIDTH - STAGE_MARGIN - BAR_WIDTH - value.posPoint.x);
    bar.y = this.bloodY;
    bar.init(sourceType);
    this.roleBloodBar = this.addChild(bar);
  }

  /** The model scales up from the ground. */
  private playEntrance(): void {
    const { skeleton } = this;
    if (!skeleton) return;
    const { scaleY } = skeleton;
    skeleton.scaleY = 0;
    tween(skeleton, { scaleY }, ENTRANCE_MS, { ease: 'backOut' });
  }

  private get barX(): number {
    return this.isEnemy ? -30 : -60;
  }

  /** Numbers fly outwards, unless they would leave the stage. */
  private numbersFlyRight(): boolean {
    if (this.isEnemy) return this.x + NUMBER_RANGE <= GameConfig.STAGE_WIDTH;
    return this.x < NUMBER_RANGE;
  }

  private makeEnergy(): EnergyView {
    const energy = this.addChild(new EnergyView());
    return Object.assign(energy, { x: this.barX, y: ENERGY_Y, visible: this.isLoaded });
  }

  private makeBubble(): BubbleView {
    const head = this.getBonePoint(HEAD);
    const bubble = this.addChild(new BubbleView());
    const offset = Math.max(BUBBLE_OFFSET, BEAST_BUBBLE_OFFSET * (this.baseRoleVo?.scale ?? 0));
    bubble.x = head.x + (this.isEnemy ? -offset : offset);
    bubble.y = head.y - 30;
    return bubble;
  }

  private vanish(bool: boolean): void {
    this.visible = bool;
    this.dispose();
  }
}
