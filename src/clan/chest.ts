import { layout, timers, tween } from '../engine';
import { image, label, picture, titleStyle } from '../ui/parts';
import { digits } from './parts';

const PAUSE = 2000;
const HOP = { height: 4, length: 180, count: 4 };
const REST = 16;

export enum ChestState {
  CLOSED = 0,
  DUE = 1,
  OPENED = 2,
}

/** A chest on its stand along a bar. While it can be opened, the sun rises behind it and it hops now and then. */
class Chest extends layout({
  type: 'View',
  props: { width: 136, height: 168 },
  child: [
    picture('clan/img_bg_ghgx.png', {}),
    image('img_light', { skin: 'clan/img_bg_ghgx2.png', visible: false }),
    { type: 'Clip', var: 'img_box', props: { x: 22, y: REST, index: 1 } },
    label('rate', { x: 18, y: 130, width: 100, align: 'center', ...titleStyle(27, '#ffe27a'), ...digits }),
  ],
}) {
  private isDue = false;

  constructor() {
    super();
    timers.every(PAUSE, this, this.hop);
  }

  show(state: ChestState, goal: number): void {
    this.isDue = state === ChestState.DUE;
    this.img_light.visible = state !== ChestState.CLOSED;
    this.img_box.index = state === ChestState.OPENED ? 0 : 1;
    this.rate.text = goal;
  }

  private hop(made = 0): void {
    if (!this.isDue || made === HOP.count) return;
    const y = made % 2 ? REST : REST - HOP.height;
    tween(this.img_box, { y }, HOP.length, { owner: this, done: () => this.hop(made + 1) });
  }
}

/** A chest by its name; `y` is where its stand begins. */
export const chest = <const V extends string>(name: V, y: number, size = 1) =>
  ({ type: 'View', runtime: Chest, var: name, props: { y, scaleX: size, scaleY: size } }) as const;

/** Puts chests where a bar that is full at the last goal reaches theirs. */
export function spread(chests: readonly Chest[], goals: readonly number[], bar: { x: number; width: number }): void {
  const most = goals.at(-1) || 1;
  for (const [i, one] of chests.entries()) {
    one.img_box.skin = `clan/clip_bx${i + 1}.png`;
    one.x = bar.x + ((goals[i] ?? most) / most) * bar.width - (one.width / 2) * one.scaleX;
  }
}
