import { type Ease, Image, loader, Sprite, tween } from '../../engine';
import { CommonUtil } from '../CommonUtil';

/** Animated properties of a part. */
interface Pose {
  x: number;
  y: number;
  scaleX: number;
  scaleY: number;
  rotation: number;
  alpha: number;
}

/** A picture of a tableau: its final position, relative to its centre, and the animation that leads there. */
export interface Part extends Partial<Pose> {
  skin: string;
  /** Dragons are positioned by their feet. */
  anchorY?: number;
  from: Partial<Pose>;
  /** Delay and duration of the animation in milliseconds. */
  delay?: number;
  ms: number;
  ease?: Ease;
}

const DEFAULT_POSE: Pose = { x: 0, y: 0, scaleX: 1, scaleY: 1, rotation: 0, alpha: 1 };

const ATLAS = 'res/atlas/verdict.atlas';

/** A large picture whose parts are animated into place: a fight's result, or the announcement of a boss. */
export class Tableau extends Sprite {
  /** Preloads the pictures, so that the tableau can start without delay. */
  static prepare(): void {
    loader.load({ url: ATLAS, priority: 2 });
  }

  /** `begun` is called when the animation starts. */
  constructor(parts: readonly Part[], begun = () => {}) {
    super();
    const play = () => {
      for (const part of parts) this.add(part);
      begun();
    };
    loader.load(ATLAS, { done: () => this.destroyed || play() });
  }

  protected override onDestroy(): void {
    super.onDestroy();
    CommonUtil.disposeTexture(ATLAS);
  }

  private add({ skin, anchorY = 0.5, from, delay = 0, ms, ease = 'linear', ...end }: Part): void {
    const pose = { ...DEFAULT_POSE, ...end };
    const target = Object.fromEntries(Object.entries(pose).filter(([key]) => key in from)) as unknown as Pose;
    const image = this.addChild(new Image());
    Object.assign(image, { skin, anchorX: 0.5, anchorY }, pose, from);
    tween(image, { ...target }, ms, { delay, ease, owner: this });
  }
}
