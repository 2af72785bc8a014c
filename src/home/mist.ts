import { type ColorMatrix, Image, type Sprite } from '../engine';

/** Opacity of a closed building or land, and the colour of the mist over it. */
const OPACITY = 0.6;
const MIST = [0.74, 0.91, 0.97];
const GREY = [0.3086, 0.6094, 0.082];

const misty: ColorMatrix = [
  ...MIST.flatMap((light) => [...GREY.map((part) => part * OPACITY), 0, light * (1 - OPACITY)]),
  ...[0, 0, 0, 1, 0],
];

/** Shows a closed building or land in grey, covered by mist. */
export function coverWithMist(thing: Sprite): void {
  thing.gray = false;
  thing.filters = [misty];
}

const CLOUD_WIDTH = 216;

/** A cloud over a closed building or land; x and y are its centre. */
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
