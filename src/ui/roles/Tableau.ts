import { type Ease, Image, loader, Sprite, tween } from '../../engine';
import { CommonUtil } from '../CommonUtil';

/** A moment of a part. */
interface Pose {
  x: number;
  y: number;
  scaleX: number;
  scaleY: number;
  rotation: number;
  alpha: number;
}

/** One picture of a tableau, held by its middle: where it lies at the end, and how it gets there. */
export interface Part extends Partial<Pose> {
  skin: string;
  /** Dragons are held by their feet. */
  anchorY?: number;
  from: Partial<Pose>;
  /** Milliseconds until it sets out, and on its way. */
  delay?: number;
  ms: number;
  ease?: Ease;
}

const rest: Pose = { x: 0, y: 0, scaleX: 1, scaleY: 1, rotation: 0, alpha: 1 };

const ATLAS = 'res/atlas/verdict.atlas';

/** A big picture that is put together before the player's eyes: how a fight ended, or that a boss is coming. */
export class Tableau extends Sprite {
  /** Fetches the parts, so that they are there in the very moment. */
  static prepare(): void {
    loader.load({ url: ATLAS, priority: 2 });
  }

  /** `begun` hears when the parts set out. */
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
    const place = { ...rest, ...end };
    const goal = Object.fromEntries(Object.entries(place).filter(([key]) => key in from)) as unknown as Pose;
    const image = this.addChild(new Image());
    Object.assign(image, { skin, anchorX: 0.5, anchorY }, place, from);
    tween(image, { ...goal }, ms, { delay, ease, owner: this });
  }
}
