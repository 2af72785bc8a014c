/*
 * Draws one fighter's row and animates the changes that the playback reports. The constructor
 * fixes the side and the pictures; after that `act` enlarges the head for a moment and `update`
 * applies buffs and hit points. A loss is drawn as two short-lived pieces over the end of the bar,
 * which are placed from the old bar width before the bar takes its new one. Durations follow the
 * global battle speed, read at the moment an effect starts.
 */
import { GameConfig } from '../../core';
import { Image, layout, type Sprite, timers, tween } from '../../engine';
import type { BuffInfo } from '../../state';
import { ConfigManager } from '../../tables';
import { image, picture } from '../../ui/parts';
import { FrameAnimation, TankUtil } from '../../ui/roles';
import { BuffView } from '../display';
import type { BloodUpdate } from '../index';
import type { FighterPetInfo } from '../log/FighterPetInfo';

const WIDTH = 208;
/**
 * Width of the bar at full hit points. Percentages are fractions of it, so 0.5 gives 57 pixels.
 */
const FULL = 114;
const BAR_X = 6;
const HEAD_SCALE = 0.8;
/** Pixels that the info box moves while the fighter acts and its head is larger. */
const PUSH = 9;
const ROUND = '2,5,2,5';
/** Milliseconds at the lowest speed. */
const HIGHLIGHT = 600;
const FLASH = 500;
const SHRINK = 1000;

/** A duration at the chosen speed, from 1 to 3. */
const atSpeed = (ms: number): number => (ms * 1.5) / GameConfig.BATTLE_ADDSPEED_TIMES;

/** A fighter in the HP panel: head, element, hit points and buffs. Enemy rows are mirrored. */
export class BloodRow extends layout({
  type: 'View',
  props: { width: WIDTH, height: 41 },
  child: [
    picture('battle/row.png', { x: 18, y: 4 }),
    {
      type: 'Box',
      var: 'boxInfo',
      props: { x: 46, width: 162, height: 41 },
      child: [
        picture('battle/xuetiao_2.png', { y: 21, width: 126, height: 15, sizeGrid: '7,8,7,8' }),
        image('imgBlood', { x: BAR_X, y: 24, width: FULL, height: 9, skin: 'battle/xuetiao_1.png', sizeGrid: ROUND }),
        image('originIcon', { x: 134, y: 28, anchorX: 0.5, anchorY: 0.5 }),
        { type: 'View', var: 'buffView', runtime: BuffView, props: { x: 6, y: 2, scaleX: 0.56, scaleY: 0.56 } },
      ],
    },
    {
      type: 'Box',
      var: 'headIcon',
      props: { x: 22, y: 21, width: 50, height: 52, pivotX: 25, pivotY: 26, scaleX: HEAD_SCALE, scaleY: HEAD_SCALE },
      child: [
        { type: 'Clip', var: 'clipHead', props: { skin: 'battle/clip_head.png' } },
        image('imgHead', { x: 5, y: 3, width: 40, height: 40 }),
      ],
    },
    image('imgDeath', { x: 22, y: 20, anchorX: 0.5, anchorY: 0.5, skin: 'battle/img_zdsw.png', visible: false }),
  ],
}) {
  private readonly isLeft: boolean;

  constructor({ configId, sourceType, isEnemy }: FighterPetInfo) {
    super();
    this.isLeft = !isEnemy;
    const tables = ConfigManager.ins;
    // Heroes are looked up first, then enemies. An id that is in neither table leaves the head
    // picture empty.
    const row = tables.getHeroTypeConfig(configId) ?? tables.getEnemyPropertyConfig(configId);
    if (row) this.imgHead.skin = `res/outside/icons/herosbattle/${row.icon}11.png`;
    // Clip frames count from 0: source type 1 shows frame 0, while the file name below uses the
    // type unchanged.
    this.clipHead.index = sourceType - 1;
    this.originIcon.skin = `battle/origin_${sourceType}.png`;
    if (isEnemy) this.mirror();
  }

  /** Enlarges the head of the acting fighter for a moment. */
  act(): void {
    this.highlight(1, PUSH);
    // At speed 1 the head stays large for 600 * 1.5 / 1 = 900 ms, at speed 3 for 300 ms.
    timers.once(atSpeed(HIGHLIGHT), this, this.highlight, [HEAD_SCALE, 0]);
  }

  update({ onlyUpdateBuff, isRelife, hurt = 0, percent = 1, hurtPercent = 0, buffList }: BloodUpdate): void {
    if (buffList) this.updateBuff(buffList);
    // Without `hurt` the row takes new buffs only. A `percent` that comes with a `hurt` of 0 is
    // ignored too, so the bar keeps its width.
    if (onlyUpdateBuff || hurt === 0) return;
    // Must run before the bar gets its new width, because the lost piece is measured from the old
    // one.
    if (hurt < 0) this.showLoss(Math.abs(hurtPercent) * FULL);
    this.play(isRelife ? 'fuhuo' : hurt < 0 ? 'jizhong' : 'huixue');
    this.imgBlood.width = percent * FULL;
    this.imgDeath.visible = percent <= 0;
    this.headIcon.gray = percent <= 0;
  }

  private updateBuff(buffs: readonly BuffInfo[]): void {
    this.buffView.updateBuff(buffs, this.isLeft);
  }

  private highlight(headScale: number, push: number): void {
    this.headIcon.scaleX = headScale;
    this.headIcon.scaleY = headScale;
    this.boxInfo.x = 46 + push;
  }

  /** The lost piece of the bar flashes and shrinks away. */
  private showLoss(width: number): void {
    TankUtil.stageShake(this, 2, 5, 5, 4);
    // A hit can be larger than what is left, so the piece is cut to the remaining bar.
    const lost = Math.min(width, this.imgBlood.width);
    // The piece covers the right end of the bar. A loss of 0.3 from a full bar is 34.2 wide and
    // starts at 6 + 114 - 34.2 = 85.8, just where the shortened bar will end.
    const x = BAR_X + this.imgBlood.width - lost;
    const red = this.piece('battle/img_blood_red.png', x, lost);
    const light = this.piece('battle/img_blood_light.png', x, lost);
    light.alpha = 0.5;
    tween(light, { alpha: 0 }, atSpeed(FLASH), { owner: this, done: () => light.destroy() });
    // Only the width changes, so the right edge runs left towards the remaining bar. This takes
    // twice as long as the fading of the light piece.
    tween(red, { width: 0 }, atSpeed(SHRINK), { owner: this, done: () => red.destroy() });
  }

  private piece(skin: string, x: number, width: number): Image {
    const piece = this.boxInfo.addChild(new Image());
    return Object.assign(piece, { skin, x, y: 24, width, height: 9, sizeGrid: ROUND });
  }

  private play(effect: string): void {
    new FrameAnimation(this.headIcon, 25, 26, false, HEAD_SCALE).playAni(`battleblood_${effect}`);
  }

  /** Mirrors the row, but not its text and symbols. */
  private mirror(): void {
    this.pivotX = WIDTH;
    this.scaleX = -1;
    const { buffView, originIcon } = this;
    // The view flips around its left edge, so it first moves right by its scaled width to cover
    // the same place afterwards. This has to precede the change of sign below. `originIcon` is
    // anchored in its centre and needs no move.
    buffView.x += buffView.width * buffView.scaleX;
    for (const sign of [buffView, originIcon] as Sprite[]) sign.scaleX *= -1;
  }
}
