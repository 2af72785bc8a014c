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

/** Interval at which the view checks whether its control can still be tapped. */
const CHECK_INTERVAL = 100;
/** Delay before the view closes after a tap on a marker, so that it doesn't cover what the tap opens. */
const CLOSE_DELAY = 1000;
/** Empty height at the top of a bubble's picture. */
const BUBBLE_TOP = 40;
/** Width of the finger to the right of its tip, and the height that must be visible below. */
const FINGER = { width: 130, height: 100 } as const;

/** Points at a control, dims the rest of the stage and blocks its taps. It closes if the control can't be used. */
export class NewGuideBtnView extends GuideView {
  private readonly clickSpr = new Sprite();
  /** Loads before the step becomes visible. */
  private readonly finger = Object.assign(new Animation(), { source: 'res/ani/guide_effect.ani', autoPlay: true });
  private bubble: Bubble | undefined;
  /** Position of the control when the view was last aligned with it. */
  private position: Point | undefined;
  /** Called when the control has disappeared before it was tapped. */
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
    this.addChild(this.finger);
  }

  override show(): void {
    super.show();
    // Dialogs on the same layer stay above the guide.
    const layer = LayerManager.ins.tipLayer;
    if (rootOf(this.componet).parent !== layer) layer.setChildIndex(this, 0);
    timers.every(CHECK_INTERVAL, this, this.update);
  }

  override dispose(): void {
    this.componet.off('click', this, this.complete);
    super.dispose();
  }

  protected delayShow(): void {
    const { componet } = this;
    if (!componet.isStaged) {
      this.closeLost();
      return;
    }
    this.dim(0.4);
    if (componet.visible) componet.on('click', this, this.complete);
    else stage.on('click', this, this.onClick);
    this.pointAt(positionOf(componet));
  }

  /** Taps on a marker reach the control beneath it. */
  private onClick({ target }: StagePointerEvent): void {
    if (target !== this.maskSpr) timers.once(CLOSE_DELAY, this, this.dispose);
  }

  private pointAt(position: Point): void {
    const { componet } = this;
    const { x, y } = position;
    const width = componet.width * Math.abs(componet.scaleX);
    const height = componet.height * Math.abs(componet.scaleY);
    this.position = position;
    this.cut(this.holeAt(x, y, width, height));
    this.showBubble({ x, y, width, height });
    this.point(x + componet.width / 2, y + componet.height / 2);
  }

  /** The finger is mirrored where it would leave the stage. */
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

  /** The bubble is placed beside the control: within the stage, and never over the control. */
  private showBubble(control: Area): void {
    const { desc, textPos } = this.curGuideConfig;
    const offset = textPos.split(',').map(Number);
    if (desc === '0' || offset.length !== 2) return;
    const [across = 0, down = 0] = offset;
    this.bubble ??= this.addChildAt(new Bubble(desc), 1);
    const { bubble } = this;
    const { width, height } = bubble;
    bubble.x = clamp(control.x + (control.width - width) / 2 + across, GameConfig.STAGE_WIDTH - width);
    bubble.y = clamp(control.y + (control.height - height) / 2 + down, GameConfig.STAGE_HEIGHT - height);
    const seen = { x: bubble.x, y: bubble.y + BUBBLE_TOP, width, height: height - BUBBLE_TOP };
    if (overlap(seen, control)) bubble.y = this.besideY(control, height, down);
    TipsManager.ins.avoidArea(bubble);
  }

  /** y of a bubble right below the control, or above it if there is no room. */
  private besideY({ y, height }: Area, bubble: number, down: number): number {
    const below = y + height - BUBBLE_TOP;
    const isRoomBelow = below + bubble <= GameConfig.STAGE_HEIGHT;
    return isRoomBelow && (down > 0 || y < bubble) ? below : y - bubble;
  }

  /** Follows the control, hides while it can't be tapped, and closes when it has disappeared. */
  private update(): void {
    const { componet, position } = this;
    if (!componet.isStaged) {
      this.closeLost();
      return;
    }
    this.visible = false;
    this.visible = componet.alpha > 0 && !componet.disabled && isInReach(componet);
    const now = positionOf(componet);
    if (position && (now.x !== position.x || now.y !== position.y)) this.pointAt(now);
  }

  private closeLost(): void {
    const { onLost } = this;
    this.dispose();
    onLost?.();
  }
}

const clamp = (value: number, end: number): number => Math.max(0, Math.min(end, value));

const overlap = (a: Area, b: Area): boolean =>
  a.x < b.x + b.width && b.x < a.x + a.width && a.y < b.y + b.height && b.y < a.y + a.height;

/** Stage position of the control's origin. */
const positionOf = ({ x, y, parent }: Sprite): Point => parent?.toStage(x, y) ?? { x, y };

/** Whether the control's middle is on the stage and not covered by another view. */
function isInReach(control: Sprite): boolean {
  const middle = control.toStage(control.width / 2, control.height / 2);
  const { STAGE_WIDTH, STAGE_HEIGHT } = GameConfig;
  if (middle.x < 0 || middle.y < 0 || middle.x > STAGE_WIDTH || middle.y > STAGE_HEIGHT) return false;
  const above = rootOf(hit(stage, middle) ?? stage);
  return above === stage || above === rootOf(control);
}

/** The ancestor of a control that is a direct child of a layer. */
function rootOf(control: Sprite): Sprite {
  let node = control;
  while (node.parent && node.parent.parent !== stage) node = node.parent;
  return node;
}
