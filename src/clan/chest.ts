import { layout, timers, tween } from '../engine';
import { image, label, picture, titleStyle } from '../ui/parts';
import { digits } from './parts';

const HOP_INTERVAL = 2000;
const HOP = { height: 4, length: 180, count: 4 };
const REST_Y = 16;

export enum ChestState {
  CLOSED = 0,
  DUE = 1,
  OPENED = 2,
}

/** A chest on its base above a progress bar. While it can be opened, it glows and hops. */
class Chest extends layout({
  type: 'View',
  props: { width: 136, height: 168 },
  child: [
    picture('clan/img_bg_ghgx.png', {}),
    image('img_light', { skin: 'clan/img_bg_ghgx2.png', visible: false }),
    { type: 'Clip', var: 'img_box', props: { x: 22, y: REST_Y, index: 1 } },
    label('rate', { x: 18, y: 130, width: 100, align: 'center', ...titleStyle(27, '#ffe27a'), ...digits }),
  ],
}) {
  private isDue = false;

  constructor() {
    super();
    timers.every(HOP_INTERVAL, this, this.hop);
  }

  show(state: ChestState, goal: number): void {
    this.isDue = state === ChestState.DUE;
    this.img_light.visible = state !== ChestState.CLOSED;
    this.img_box.index = state === ChestState.OPENED ? 0 : 1;
    this.rate.text = goal;
  }

  private hop(made = 0): void {
    if (!this.isDue || made === HOP.count) return;
    const y = made % 2 ? REST_Y : REST_Y - HOP.height;
    tween(this.img_box, { y }, HOP.length, { owner: this, done: () => this.hop(made + 1) });
  }
}

/** `y` is the top of the chest's base. */
export const chest = <const V extends string>(name: V, y: number, size = 1) =>
  ({ type: 'View', runtime: Chest, var: name, props: { y, scaleX: size, scaleY: size } }) as const;

/** Places each chest above the point of the bar that stands for its goal. The bar is full at the last goal. */
export function placeChests(
  chests: readonly Chest[],
  goals: readonly number[],
  bar: { x: number; width: number },
): void {
  const max = goals.at(-1) || 1;
  for (const [i, one] of chests.entries()) {
    one.img_box.skin = `clan/clip_bx${i + 1}.png`;
    one.x = bar.x + ((goals[i] ?? max) / max) * bar.width - (one.width / 2) * one.scaleX;
  }
}
