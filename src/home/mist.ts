import { type ColorMatrix, Image, type Sprite } from '../engine';

/** How much of a closed thing still shows, and the colour of the mist over it. */
const SHARE = 0.6;
const MIST = [0.74, 0.91, 0.97];
const GREY = [0.3086, 0.6094, 0.082];

const veiled: ColorMatrix = [
  ...MIST.flatMap((light) => [...GREY.map((part) => part * SHARE), 0, light * (1 - SHARE)]),
  ...[0, 0, 0, 1, 0],
];

/** What the player has not reached yet is grey, and lies in mist. */
export function veil(thing: Sprite): void {
  thing.gray = false;
  thing.filters = [veiled];
}

const CLOUD_WIDTH = 216;

/** A cloud over closed things, placed by its middle. */
export function cloud(x: number, y: number, width: number, kind: 1 | 2 = 1): Image {
  const scale = width / CLOUD_WIDTH;
  const skin = `worldmap/cloud_${kind}.png`;
  return Object.assign(new Image(), {
    skin,
    x,
    y,
    anchorX: 0.5,
    anchorY: 0.5,
    scaleX: scale,
    scaleY: scale,
    alpha: 0.9,
  });
}
