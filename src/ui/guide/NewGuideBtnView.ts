import { GameConfig } from '../../core';
import {
  type Area,
  type HitShape,
  hit,
  outline,
  type Point,
  type PointerNews,
  Sprite,
  stage,
  timers,
} from '../../engine';
import type { NewGuideConfig } from '../../tables';
import { LayerManager } from '../LayerManager';
import { FrameAnimation } from '../roles';
import { Bubble } from './Bubble';
import { GuideView } from './GuideView';

/** How often the view looks whether its control can still be tapped. */
const WATCH = 100;
/** So long after a tap nothing stands in the way of what it may bring. */
const PATIENCE = 1000;
/** How far the finger reaches to the right of what it points at. */
const FINGER = 130;

/** Points at a control: all else on the stage is dimmed and takes no taps. It never stays where the control can't be used. */
export class NewGuideBtnView extends GuideView {
  private readonly clickSpr = new Sprite();
  /** The finger and the bubble. */
  private readonly signs = new Sprite();
  /** Where the control was when it was last pointed at. */
  private place: Point | undefined;
  /** Told when the control has gone before it was tapped. */
  onLost: (() => unknown) | undefined;

  constructor(
    curGuideConfig: NewGuideConfig,
    private readonly componet: Sprite,
    private readonly isCircle = false,
  ) {
    super(curGuideConfig);
    this.maskSpr.cacheAs = 'bitmap';
    this.clickSpr.blendMode = 'destination-out';
    this.maskSpr.addChild(this.clickSpr);
    this.addChild(this.signs);
  }

  override show(): void {
    super.show();
    // Questions and notices on the same layer stay in reach.
    const layer = LayerManager.ins.tipLayer;
    if (rootOf(this.componet).parent !== layer) layer.setChildIndex(this, 0);
    timers.every(WATCH, this, this.watch);
  }

  override dispose(): void {
    this.componet.off('click', this, this.followed);
    super.dispose();
  }

  protected delayShow(): void {
    const { componet } = this;
    if (!componet.isStaged) {
      this.lose();
      return;
    }
    this.maskSpr.alpha = 0.4;
    if (componet.visible) componet.on('click', this, this.followed);
    else stage.on('click', this, this.onClick);
    this.aim(placeOf(componet));
  }

  /** A tap on what only marks a place reaches what lies there. */
  private onClick({ target }: PointerNews): void {
    if (target !== this.maskSpr) timers.once(PATIENCE, this, this.dispose);
  }

  private aim(place: Point): void {
    const { componet, signs } = this;
    const { x, y } = place;
    const width = componet.width * Math.abs(componet.scaleX);
    const height = componet.height * Math.abs(componet.scaleY);
    this.place = place;
    for (const sign of [...signs.children]) sign.destroy();
    this.cut(this.holeAt(x, y, width, height));
    this.say({ x, y, width, height });
    this.point(x + componet.width / 2, y + componet.height / 2);
  }

  /** The finger comes from the left where the stage ends on the right. */
  private point(x: number, y: number): void {
    const side = x + FINGER > GameConfig.STAGE_WIDTH ? -1 : 1;
    new FrameAnimation(this.signs, x, y, false, 1, side).playAni('guide_effect', true);
  }

  private holeAt(x: number, y: number, width: number, height: number): HitShape {
    const own = this.componet.hitArea?.hit;
    if (this.isCircle) return { kind: 'circle', x: x + width / 2, y: y + height / 2, radius: width / 2 };
    if (own) return { kind: 'polygon', points: outline(own).map((point) => ({ x: x + point.x, y: y + point.y })) };
    return { kind: 'rect', area: { x, y, width, height } };
  }

  private cut(hole: HitShape): void {
    this.maskSpr.hitArea = { ...this.maskSpr.hitArea, unhit: hole };
    this.clickSpr.draw.clear().polygon(
      outline(hole).flatMap(({ x, y }) => [x, y]),
      '#000000',
    );
  }

  /** The bubble stands off the control's middle, always within the stage and never over the control. */
  private say(control: Area): void {
    const { desc, textPos } = this.curGuideConfig;
    const offset = textPos.split(',').map(Number);
    if (desc === '0' || offset.length !== 2) return;
    const [across = 0, down = 0] = offset;
    const bubble = this.signs.addChild(new Bubble());
    const { width, height } = bubble;
    bubble.lbl.text = desc;
    bubble.x = within(control.x + (control.width - width) / 2 + across, GameConfig.STAGE_WIDTH - width);
    bubble.y = within(control.y + (control.height - height) / 2 + down, GameConfig.STAGE_HEIGHT - height);
    if (!overlap(bubble, control)) return;
    const below = control.y + control.height;
    const isRoomBelow = below + height <= GameConfig.STAGE_HEIGHT;
    bubble.y = isRoomBelow && (down > 0 || control.y < height) ? below : control.y - height;
  }

  /** Follows the control, steps aside while it can't be tapped, and gives up when it has gone. */
  private watch(): void {
    const { componet, place } = this;
    if (!componet.isStaged) {
      this.lose();
      return;
    }
    this.visible = false;
    this.visible = componet.alpha > 0 && !componet.disabled && isInReach(componet);
    const now = placeOf(componet);
    if (place && (now.x !== place.x || now.y !== place.y)) this.aim(now);
  }

  private lose(): void {
    const { onLost } = this;
    this.dispose();
    onLost?.();
  }
}

const within = (value: number, end: number): number => Math.max(0, Math.min(end, value));

const overlap = (a: Area, b: Area): boolean =>
  a.x < b.x + b.width && b.x < a.x + a.width && a.y < b.y + b.height && b.y < a.y + a.height;

/** Where the control's corner is on the stage. */
const placeOf = ({ x, y, parent }: Sprite): Point => parent?.toStage(x, y) ?? { x, y };

/** Whether its middle is on the stage, and no other view above it. */
function isInReach(control: Sprite): boolean {
  const middle = control.toStage(control.width / 2, control.height / 2);
  const { STAGE_WIDTH, STAGE_HEIGHT } = GameConfig;
  if (middle.x < 0 || middle.y < 0 || middle.x > STAGE_WIDTH || middle.y > STAGE_HEIGHT) return false;
  const above = rootOf(hit(stage, middle) ?? stage);
  return above === stage || above === rootOf(control);
}

/** The view on a layer to which a control belongs. */
function rootOf(control: Sprite): Sprite {
  let node = control;
  while (node.parent && node.parent.parent !== stage) node = node.parent;
  return node;
}
