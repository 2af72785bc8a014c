import { finite } from '../numbers';

/** The share of its speed that gliding content loses each 1/60 s; past an elastic end it is braked. */
const FRICTION = 0.05;
const BRAKE = 0.3;
const BEAT = 1000 / 60;
/** Content slower than this stands, in pixels a millisecond. */
const SLOWEST = 0.02;
/** How far elastic content can be pulled past its end, and how long it takes to come back. */
const STRETCH = 50;
const RETURN = 200;

/** What scrolls, along one axis. */
export interface Content {
  length(): number;
  /** How much of it shows at once. */
  window(): number;
  /** It stands elsewhere now. */
  moved(): void;
}

/** Where content stands behind its window along one axis: it follows the finger, glides on and ends at its ends. */
export class Scroller {
  elastic = false;
  /** Where it was put; it may have become shorter since, or be pulled past its end. */
  #place = 0;
  #speed = 0;
  #isHeld = false;
  /** A range set by code holds until the length changes. */
  #given: { readonly max: number; readonly length: number } | undefined;

  constructor(readonly content: Content) {}

  /** How far the content can go, worked out at every read. */
  get max(): number {
    const length = this.content.length();
    if (this.#given?.length === length) return this.#given.max;
    return Math.max(0, length - this.content.window());
  }

  get value(): number {
    return Math.min(this.max, Math.max(0, this.#place));
  }
  set value(value: number) {
    this.#speed = 0;
    this.#place = finite(value);
    this.#place = this.value;
    this.content.moved();
  }

  /** The length of the window. */
  get track(): number {
    return this.content.window();
  }

  setRange(max: number, value: number): void {
    this.#given = { max: Math.max(0, finite(max)), length: this.content.length() };
    this.value = value;
  }

  /** The shift to draw: that of the value, and half of what the finger pulls elastic content past its end. */
  get shift(): number {
    const { value } = this;
    return this.elastic ? (value + this.#place) / 2 : value;
  }

  /** A finger stops the content. */
  hold(): void {
    this.#speed = 0;
    this.#isHeld = true;
  }

  drag(way: number): void {
    this.#place -= way;
    const { value } = this;
    const pull = this.elastic ? 2 * STRETCH : 0;
    this.#place = Math.min(value + pull, Math.max(value - pull, this.#place));
    this.content.moved();
  }

  /** The content keeps the finger's speed, in pixels a millisecond. */
  release(speed: number): void {
    this.#isHeld = false;
    this.#speed = speed;
  }

  step(ms: number): void {
    if (this.#speed) this.#glide(ms);
    else if (!this.#isHeld && this.#place !== this.value) this.#return(ms);
  }

  #glide(ms: number): void {
    const before = this.#place;
    this.drag(this.#speed * ms);
    const isPast = this.#place !== this.value;
    this.#speed *= (1 - (isPast ? BRAKE : FRICTION)) ** (ms / BEAT);
    if (this.#place === before || Math.abs(this.#speed) < SLOWEST) this.#speed = 0;
  }

  /** Back to the end, where the content was pulled past it or has become shorter. */
  #return(ms: number): void {
    const { value } = this;
    const past = (this.#place - value) * 0.004 ** (ms / RETURN);
    this.#place = this.elastic && Math.abs(past) > 0.5 ? value + past : value;
    this.content.moved();
  }
}
