import { GameConfig } from '../../core';
import {
  Animation,
  type Area,
  type HitShape,
  hit,
  outline,
  type Point,
  Sprite,
  type StagePointerEvent,
  stage,
  timers,
} from '../../engine';
import type { NewGuideConfig } from '../../tables';
import { LayerManager } from '../LayerManager';
import { TipsManager } from '../TipsManager';
import { Bubble } from './Bubble';
import { GuideView } from './GuideView';

/** How often the view looks whether its control can still be tapped. */
const WATCH = 100;
/** So long after a tap nothing stands in the way of what it may bring. */
const PATIENCE = 1000;
/** Above the speech there is nothing to see of a bubble. */
const AIR = 40;
/** How far the finger reaches to the right of what it points at, and what must be seen of it below. */
const FINGER = { width: 130, height: 100 } as const;

/** Points at a control: all else on the stage is dimmed and takes no taps. It never stays where the control can't be used. */
export class NewGuideBtnView extends GuideView {
  private readonly clickSpr = new Sprite();
  /** It loads before the step shows itself. */
  private readonly finger = Object.assign(new Animation(), { source: 'res/ani/guide_effect.ani', autoPlay: true });
  private bubble: Bubble | undefined;
  /** Where the control was when it was last pointed at. */
  private place: Point | undefined;
  /** Called when the control has gone before it was tapped. */
  onLost: (() => unknown) | undefined;
  /** Called when the player has tapped the control, or finds it disabled. */
  onTried: (() => unknown) | undefined;

  constructor(
    curGuideConfig: NewGuideConfig,
    private readonly componet: Sprite,
    private readonly isCircle = false,
  ) {
    super(curGuideConfig);
    this.maskSpr.cacheAs = 'bitmap';
    this.clickSpr.blendMode = 'destination-out';
    this.maskSpr.addChild(this.clickSpr);
    this.addChild(this.finger);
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

  protected override followed(): void {
    this.onTried?.();
    super.followed();
  }

  protected delayShow(): void {
    const { componet } = this;
    if (!componet.isStaged) {
      this.lose();
      return;
    }
    this.dim(0.4);
    if (componet.visible) componet.on('click', this, this.followed);
    else stage.on('click', this, this.onClick);
    this.aim(placeOf(componet));
  }

  /** A tap on what only marks a place reaches what lies there. */
  private onClick({ target }: StagePointerEvent): void {
    if (target === this.maskSpr) return;
    this.onTried?.();
    timers.once(PATIENCE, this, this.dispose);
  }

  private aim(place: Point): void {
    const { componet } = this;
    const { x, y } = place;
    const width = componet.width * Math.abs(componet.scaleX);
    const height = componet.height * Math.abs(componet.scaleY);
    this.place = place;
    this.cut(this.holeAt(x, y, width, height));
    this.say({ x, y, width, height });
    this.point(x + componet.width / 2, y + componet.height / 2);
  }

  /** The finger comes from the left where the stage ends on the right, and from above where it ends below. */
  private point(x: number, y: number): void {
    const { STAGE_WIDTH, STAGE_HEIGHT } = GameConfig;
    const scaleX = x + FINGER.width > STAGE_WIDTH ? -1 : 1;
    const scaleY = y + FINGER.height > STAGE_HEIGHT ? -1 : 1;
    Object.assign(this.finger, { x, y, scaleX, scaleY });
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
    this.bubble ??= this.addChildAt(new Bubble(desc), 1);
    const { bubble } = this;
    const { width, height } = bubble;
    bubble.x = within(control.x + (control.width - width) / 2 + across, GameConfig.STAGE_WIDTH - width);
    bubble.y = within(control.y + (control.height - height) / 2 + down, GameConfig.STAGE_HEIGHT - height);
    const seen = { x: bubble.x, y: bubble.y + AIR, width, height: height - AIR };
    if (overlap(seen, control)) bubble.y = this.beside(control, height, down);
    TipsManager.ins.keepOff(bubble);
  }

  /** Where a bubble of that height stands right below the control, or above it. */
  private beside({ y, height }: Area, bubble: number, down: number): number {
    const below = y + height - AIR;
    const isRoomBelow = below + bubble <= GameConfig.STAGE_HEIGHT;
    return isRoomBelow && (down > 0 || y < bubble) ? below : y - bubble;
  }

  /** Follows the control, steps aside while it can't be tapped, and gives up when it has gone. */
  private watch(): void {
    const { componet, place } = this;
    if (!componet.isStaged) {
      this.lose();
      return;
    }
    if (componet.disabled) this.onTried?.();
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
