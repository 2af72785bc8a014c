import { GameConfig } from '../../core';
import { type Area, type HitShape, hit, outline, type Point, Sprite, stage, timers } from '../../engine';
import type { NewGuideConfig } from '../../tables';
import { LayerManager } from '../LayerManager';
import { FrameAnimation } from '../roles';
import { Bubble } from './Bubble';
import { GuideView } from './GuideView';

/** How often the view looks whether its control can still be tapped. */
const WATCH = 100;
/** How far the finger reaches to the right of what it points at. */
const FINGER = 130;

/** Points at a control: all else on the stage is dimmed and takes no taps. It never stays where the control can't be used. */
export class NewGuideBtnView extends GuideView {
  private readonly clickSpr = new Sprite();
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
    componet.on('click', this, this.followed);
    const { x, y } = placeOf(componet);
    const width = componet.width * Math.abs(componet.scaleX);
    const height = componet.height * Math.abs(componet.scaleY);
    this.cut(this.holeAt(x, y, width, height));
    this.say({ x, y, width, height });
    this.point(x + componet.width / 2, y + componet.height / 2);
  }

  /** The finger comes from the left where the stage ends on the right. */
  private point(x: number, y: number): void {
    const side = x + FINGER > GameConfig.STAGE_WIDTH ? -1 : 1;
    new FrameAnimation(this, x, y, false, 1, side).playAni('guide_effect', true);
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
    const bubble = this.addChild(new Bubble());
    const { width, height } = bubble;
    bubble.lbl.text = desc;
    bubble.x = within(control.x + (control.width - width) / 2 + across, GameConfig.STAGE_WIDTH - width);
    bubble.y = within(control.y + (control.height - height) / 2 + down, GameConfig.STAGE_HEIGHT - height);
    if (!overlap(bubble, control)) return;
    const below = control.y + control.height;
    const isRoomBelow = below + height <= GameConfig.STAGE_HEIGHT;
    bubble.y = isRoomBelow && (down > 0 || control.y < height) ? below : control.y - height;
  }

  /** Steps aside while something covers the control, and gives up when it has gone. */
  private watch(): void {
    const { componet } = this;
    if (!componet.isStaged) {
      this.lose();
      return;
    }
    this.visible = false;
    const { x, y } = componet.toStage(componet.width / 2, componet.height / 2);
    const above = rootOf(hit(stage, { x, y }) ?? stage);
    const isFree = above === stage || above === rootOf(componet);
    // A tap on what only marks a place reaches what lies there, which is not heard here.
    if (!isFree && !componet.visible) this.dispose();
    else this.visible = isFree && !componet.disabled;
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

/** The view on a layer to which a control belongs. */
function rootOf(control: Sprite): Sprite {
  let node = control;
  while (node.parent && node.parent.parent !== stage) node = node.parent;
  return node;
}
