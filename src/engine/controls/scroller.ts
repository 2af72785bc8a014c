import { finite } from '../numbers';

/** The share of speed lost per 1/60 s: normally, and beyond an elastic end. */
const FRICTION = 0.05;
const BRAKE = 0.3;
const FRAME_MS = 1000 / 60;
/** Content stops below this speed, in pixels per millisecond. */
const MIN_SPEED = 0.02;
/** Maximum distance that elastic content can be pulled past its end, and the duration of its return in milliseconds. */
const MAX_OVERSCROLL = 50;
const RETURN_MS = 200;

/** Scrollable content along one axis. */
export interface Content {
  length(): number;
  /** The visible length. */
  window(): number;
  /** Called when the scroll position has changed. */
  onMove(): void;
}

/** The scroll position along one axis, with dragging, inertia and elastic ends. */
export class Scroller {
  elastic = false;
  /** Can be out of range while content is pulled past its end or after it became shorter. */
  #position = 0;
  #speed = 0;
  #isHeld = false;

  constructor(readonly content: Content) {}

  /** The maximum scroll position, calculated on every read. */
  get max(): number {
    return Math.max(0, this.content.length() - this.content.window());
  }

  get value(): number {
    return Math.min(this.max, Math.max(0, this.#position));
  }
  set value(value: number) {
    this.#speed = 0;
    this.#position = finite(value);
    this.#position = this.value;
    this.content.onMove();
  }

  /** The visible length. */
  get windowLength(): number {
    return this.content.window();
  }

  /** The offset to draw. Beyond an elastic end the content moves half as far as the finger. */
  get offset(): number {
    const { value } = this;
    return this.elastic ? (value + this.#position) / 2 : value;
  }

  /** Stops the content while it is pressed. */
  hold(): void {
    this.#speed = 0;
    this.#isHeld = true;
  }

  drag(distance: number): void {
    this.#position -= distance;
    const { value } = this;
    const pull = this.elastic ? 2 * MAX_OVERSCROLL : 0;
    this.#position = Math.min(value + pull, Math.max(value - pull, this.#position));
    this.content.onMove();
  }

  /** The content continues at this speed, in pixels per millisecond. */
  release(speed: number): void {
    this.#isHeld = false;
    this.#speed = speed;
  }

  step(ms: number): void {
    if (this.#speed) this.#glide(ms);
    else if (!this.#isHeld && this.#position !== this.value) this.#return(ms);
  }

  #glide(ms: number): void {
    const before = this.#position;
    this.drag(this.#speed * ms);
    const isPast = this.#position !== this.value;
    this.#speed *= (1 - (isPast ? BRAKE : FRICTION)) ** (ms / FRAME_MS);
    if (this.#position === before || Math.abs(this.#speed) < MIN_SPEED) this.#speed = 0;
  }

  /** Returns to the range after the content was pulled past its end or became shorter. */
  #return(ms: number): void {
    const { value } = this;
    const past = (this.#position - value) * 0.004 ** (ms / RETURN_MS);
    this.#position = this.elastic && Math.abs(past) > 0.5 ? value + past : value;
    this.content.onMove();
  }
}
