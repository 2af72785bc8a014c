// The thirteen regions of the world map and the village: position, outline, ground, plants and landmarks. Points are
// relative to the region; `corner` is the position of its picture.

import { atRest } from '../figures/moving.ts';
import { figure } from '../figures/stills.ts';
import { type Drawing, zoom } from '../kit/svg.ts';
import { type ToneName, tones } from '../kit/tones.ts';
import { field, hay, toadstool } from '../lands/fields.ts';
import { cactus, dune, oasis, palm, pyramid } from '../lands/landmarks/desert.ts';
import { camp, gust, lighthouse, palisade, sawmill, windmill, wingedKeep } from '../lands/landmarks/dwellings.ts';
import {
  boulders,
  deadTree,
  mesa,
  rockArch,
  skeleton,
  starCrater,
  stoneGiant,
  volcano,
} from '../lands/landmarks/rocks.ts';
import { line, way } from '../lands/strokes.ts';
import { bridge, cottage } from '../lands/works.ts';
import { ancientTree, dragonHouse } from '../scenery/buildings.ts';
import type { Way } from '../scenery/land.ts';
import { bush, pine, tree } from '../scenery/plants.ts';
import { wall } from '../scenery/shapes.ts';
import { wishStone } from '../village/buildings/valley.ts';
import type { Polygon } from './coast.ts';

/** Draws a plant or stone. The number varies it slightly. */
type Kind = (i: number) => Drawing;
/**
 * Position counts from the region's corner. land() sorts these together with the wild plants by y,
 * so the order of the list matters only where y is equal. A missing size or side counts as 1, and
 * side -1 mirrors the drawing.
 */
type Standing = readonly [drawing: Drawing, x: number, y: number, size?: number, side?: number];

/**
 * Plain data that land() turns into a picture. The sea takes corner and shore for its shallows,
 * and the trail takes corner and tower. The trail is computed as soon as land.ts loads, so it
 * needs these values by then.
 */
export interface Piece {
  /** The name of its picture. */
  skin: string;
  /**
   * Moving it also changes which dots of the trail land() draws into the picture, since it
   * subtracts the corner from the trail's map positions.
   */
  corner: readonly [x: number, y: number];
  /** The corner of its tower, from its own. */
  tower?: readonly [x: number, y: number];
  /**
   * Fills the top slab. Mixed with white it also gives the rim of the coast and the brighter
   * strokes of the texture.
   */
  light: string;
  /**
   * Shades the slope and the darker strokes, and mixed with ink it colours the slab 4 below the
   * turf.
   */
  dark: string;
  /**
   * Its base, deep and edge shades colour the slabs 9, 18 and 24 below the turf. The edge shade
   * also lines the river.
   */
  rock: ToneName;
  /**
   * Kinds take turns by index, so listing one twice doubles its share. The count also seeds the
   * sizes and the texture strokes, so changing it alters those too. Size is multiplied by 0.85 +
   * 0.3 * random: a random of 0.5 keeps it as it is.
   */
  plants: readonly [count: number, kinds: readonly Kind[], size: number];
  /** Circles "x y r" without plants. */
  free: string;
  /**
   * Grass when left out.
   */
  texture?: 'grass' | 'cracks' | 'ripples';
  /**
   * May run past the shore, because land() clips it to the coast together with the turf.
   */
  river?: readonly Way[];
  /** The touch area. */
  shore: Polygon;
  /**
   * A function, so that loading this module for the trail draws no landmarks yet.
   */
  things: () => readonly Standing[];
}

/**
 * Takes the tone first and the number later, when land() draws the plant and passes its index.
 */
const woods =
  (name: ToneName): Kind =>
  (i) =>
    tree(name, i);
const [leafy, mossy, shady] = [woods('leaf'), woods('moss'), woods('jade')];
/**
 * Ignores the number, so firs differ just by the size that land() gives them.
 */
const fir: Kind = () => pine();
const stones =
  (size: number, name?: ToneName): Kind =>
  () =>
    boulders(size, name);
/**
 * Scales a drawing before land() applies the region's own size, which evens out things of
 * different scale. Hay at 0.7 in a region of size 0.46 ends up at about 0.32.
 */
const little =
  (size: number, draw: () => Drawing): Kind =>
  () =>
    zoom(size, draw());

/**
 * The constant assertion keeps 'sand' a literal, which the rock of a Piece requires.
 */
const meadow = { light: tones.meadow.base, dark: tones.moss.base, rock: 'sand' } as const;
/**
 * Recolours the dawnstag of the endless desert.
 */
const sandstone = {
  skin: '#f0cf8e',
  belly: '#fbe6b4',
  accent: '#dca95c',
  mark: '#dca95c',
  horn: '#f2c14e',
  iris: '#b9803c',
  blush: '#f0cf8e',
};

/**
 * Has no tower and isn't part of WAY. The trail starts at the fixed point 510 930 instead, which
 * is 102 73 from this corner and inside the free circle. Whoever moves the village must move that
 * point as well.
 */
const village: Piece = {
  skin: 'p2',
  corner: [408, 857],
  ...meadow,
  plants: [8, [leafy], 0.3],
  free: '110 60 50',
  shore: line('100 104, 78 76, 84 24, 150 10, 190 24, 184 70, 142 102'),
  things: () => [
    [ancientTree(), 158, 62, 0.14],
    [dragonHouse(), 118, 80, 0.26],
  ],
};

/**
 * First stop of the trail. Its tower's foot is at 447 + 138 + 25 = 610 and 857 + 50 + 80 = 987,
 * about 115 from the start at 510 930, which gives round(115 / 20) = 6 dots.
 */
const borderland: Piece = {
  skin: 'p1',
  corner: [447, 857],
  tower: [138, 50],
  ...meadow,
  plants: [46, [leafy, fir, mossy], 0.46],
  free: '330 190 110, 200 250 60',
  shore: line('117 407, 108 266, 11 141, 115 30, 206 9, 476 98, 483 180'),
  // Field and hay share y 262. The sort is stable, so the hay, listed later, is drawn over the
  // field.
  things: () => [
    [palisade(), 330, 196, 0.92],
    [field(wall([0, -34], [60, -34], [72, 0], [-8, 0]), 'gold', 5), 176, 262],
    [cottage(), 222, 228, 0.5],
    [hay(), 262, 262, 0.5],
    [cottage('slate'), 160, 212, 0.46],
  ],
};

/**
 * Shady is listed twice among four kinds, so it makes up half of the wood. The tower's negative y
 * puts it above the region's picture, which doesn't contain the tower.
 */
const whisperWood: Piece = {
  skin: 'p3',
  corner: [231, 622],
  tower: [257, -18],
  light: tones.moss.base,
  dark: tones.moss.deep,
  rock: 'sand',
  plants: [110, [shady, mossy, fir, shady], 0.5],
  free: '372 176 78',
  shore: line('361 235, 149 254, 111 193, 177 109, 326 15, 433 80, 696 303'),
  // All five stand within the free circle. The farthest, at 440 196, is 71 from its centre, and
  // the radius is 78.
  things: () => [
    [figure('leafling', 'wait', 0.5), 376, 190, 0.5],
    [atRest(wishStone()), 318, 190, 0.42],
    [atRest(wishStone()), 440, 196, 0.36],
    [toadstool(), 340, 214, 0.5],
    [toadstool('dark'), 410, 220, 0.5],
  ],
};

/**
 * The shore's -5 is raised to 10 by within() before land() draws, since nothing may cross the
 * picture's top edge.
 */
const autumnWood: Piece = {
  skin: 'p4',
  corner: [515, 501],
  tower: [353, 142],
  light: '#f0c772',
  dark: '#c98a4a',
  rock: 'sand',
  plants: [100, [woods('ginkgo'), woods('coral'), woods('fire'), woods('ginkgo')], 0.5],
  free: '230 138 86',
  shore: line('187 216, 58 113, 41 -5, 344 20, 519 60, 582 157, 501 287, 335 353'),
  things: () => [
    [sawmill(), 232, 150, 0.9],
    [figure('mossox'), 300, 196, 0.28],
  ],
};

const greyHills: Piece = {
  skin: 'p5',
  corner: [260, 155],
  tower: [125, 33],
  light: '#c9cfae',
  dark: '#8d9a84',
  rock: 'stone',
  plants: [40, [stones(0.55), stones(0.8), fir, stones(0.5)], 0.5],
  free: '320 200 110',
  shore: line('283 332, 135 185, 38 52, 273 31, 449 105, 506 249, 498 343'),
  things: () => [[stoneGiant(), 322, 226, 0.95]],
};

const hunterPlain: Piece = {
  skin: 'p6',
  corner: [563, 88],
  tower: [416, 172],
  light: '#e8dc7c',
  dark: '#c0ad55',
  rock: 'sand',
  plants: [26, [little(0.7, hay), woods('ginkgo'), (i) => bush('ginkgo', i), leafy], 0.46],
  free: '330 310 130',
  shore: line('212 429, 159 240, -4 95, 124 30, 579 232, 562 435, 477 489'),
  things: () => [
    [camp(), 330, 318, 0.95],
    [figure('bramblehog', 'move', 0.2), 240, 190, 0.3, -1],
    [figure('scorchjaw', 'move', 0.1), 316, 196, 0.3, -1],
  ],
};

const windPath: Piece = {
  skin: 'p7',
  corner: [981, 90],
  tower: [273, 27],
  light: '#c9efc0',
  dark: '#7cc3a0',
  rock: 'sand',
  plants: [14, [fir, mossy], 0.36],
  free: '170 130 100',
  shore: line('296 193, 179 209, 16 163, 155 12, 241 19, 335 63, 369 127'),
  // The windmills grow with y, from 0.66 at 118 to 0.78 at 172, so that those in front look
  // nearer. Keep this when moving one.
  things: () => [
    [windmill(), 178, 118, 0.66],
    [windmill(), 110, 164, 0.72],
    [windmill(), 240, 172, 0.78],
    [gust(), 60, 70, 0.6],
    [gust(), 300, 150, 0.6],
  ],
};

/**
 * The river's third number grows from 24 to 70 on the way down. Its last point, 20 880, lies below
 * the shore's lowest at 836, so the water reaches the coast without a gap.
 */
const echoCanyon: Piece = {
  skin: 'p8',
  corner: [872, 91],
  tower: [339, 421],
  light: '#f2b77a',
  dark: '#cf7c48',
  rock: 'earth',
  plants: [26, [little(0.8, cactus), stones(0.5, 'earth'), (i) => bush('moss', i)], 0.6],
  free: '380 250 80',
  river: way('520 150 24, 470 260 34, 420 350 40, 430 480 46, 340 600 52, 230 690 60, 110 790 66, 20 880 70'),
  shore: line('244 760, 93 836, 22 782, 134 699, 287 229, 513 101, 584 132, 610 383, 527 661, 371 766'),
  // The bridge at 330 590 belongs to the river's point 340 600, so the two must move together.
  // Sorting by y puts it behind the mesa at 620 and in front of the one at 520.
  things: () => [
    [mesa(0.6, 0.4, 0.5), 400, 240],
    [mesa(0.9, 0.5, 0.7), 560, 300, 0.9],
    [rockArch(), 440, 400, 0.95],
    [mesa(0.8, 0.7, 0.5), 300, 360, 0.9],
    [mesa(1, 0.6, 0.5), 556, 470, 0.95],
    [mesa(0.7, 0.4, 0.6), 258, 520, 0.9],
    [mesa(1, 0.5, 0.7), 466, 620, 0.95],
    [mesa(0.5, 0.6, 0.4), 200, 640, 0.9],
    [bridge(120), 330, 590, 0.8],
    [mesa(0.6, 0.4, 0.5), 330, 730, 0.8],
  ],
};

/**
 * One free circle keeps the ground around the lighthouse clear, the other that around the three
 * cottages.
 */
const watchCoast: Piece = {
  skin: 'p9',
  corner: [938, 839],
  tower: [110, 38],
  light: '#a9dc9a',
  dark: '#4fa58a',
  rock: 'stone',
  plants: [40, [fir, mossy, leafy], 0.46],
  free: '330 160 80, 200 200 70',
  shore: line('241 301, 88 270, 33 172, 14 93, 232 12, 422 76, 477 205'),
  things: () => [
    [lighthouse(), 346, 200, 0.9],
    [cottage('teal'), 190, 170, 0.62],
    [cottage(), 246, 196, 0.66],
    [cottage('slate'), 166, 220, 0.7],
  ],
};

const wingedOutpost: Piece = {
  skin: 'p10',
  corner: [1277, 643],
  tower: [230, 102],
  light: '#b9cf9a',
  dark: '#6f9a78',
  rock: 'stone',
  plants: [30, [fir, stones(0.6), shady], 0.42],
  free: '160 210 90',
  shore: line('106 280, 14 205, 189 120, 105 56, 167 1, 345 104, 368 247'),
  things: () => [[wingedKeep(), 156, 250, 0.86]],
};

/**
 * deadTree fits Kind as it is and receives the number. Listed twice among three, it makes up two
 * thirds of the plants.
 */
const barrens: Piece = {
  skin: 'p12',
  corner: [1415, 450],
  tower: [95, 8],
  light: '#c9a184',
  dark: '#8b6352',
  rock: 'wood',
  plants: [26, [deadTree, stones(0.45, 'wood'), deadTree], 0.72],
  free: '318 290 90',
  texture: 'cracks',
  shore: line('257 408, 203 275, 32 173, 12 106, 79 10, 216 48, 255 162, 401 254, 415 334, 432 456'),
  things: () => [[volcano(), 318, 346, 0.78]],
};

/**
 * The number in the skin isn't the place along the way: p14 comes twelfth in WAY.
 */
const starfall: Piece = {
  skin: 'p14',
  corner: [1633, 376],
  tower: [138, 38],
  light: '#8b93cf',
  dark: '#4b4f92',
  rock: 'slate',
  plants: [20, [stones(0.5, 'slate'), woods('slate')], 0.5],
  free: '200 200 130',
  shore: line('201 312, 79 266, 31 155, 56 58, 209 10, 341 79, 333 247'),
  things: () => [[starCrater(), 200, 216, 0.9]],
};

/**
 * The toadstool is wrapped in a function because its argument is a tone, not the plant's number.
 */
const boneyard: Piece = {
  skin: 'p13',
  corner: [1821, 559],
  tower: [141, 84],
  light: '#cdbcd0',
  dark: '#8a7a9c',
  rock: 'stone',
  plants: [28, [deadTree, stones(0.45), () => toadstool('dark')], 0.66],
  free: '250 220 150',
  shore: line('180 354, 49 331, 12 148, 137 107, 179 20, 529 197, 682 319, 526 369, 381 373, 274 289'),
  things: () => [[skeleton(), 246, 262, 0.84]],
};

/**
 * Scales multiply here too: a cactus gets 0.9 * 0.7 = 0.63 and a dune 0.56 * 0.7 = 0.39, before
 * the random variation.
 */
const endlessDesert: Piece = {
  skin: 'p11',
  corner: [1281, 36],
  tower: [674, 178],
  light: '#fbe3a4',
  dark: '#e3b468',
  rock: 'sand',
  texture: 'ripples',
  plants: [40, [little(0.9, cactus), little(0.56, dune), little(0.7, palm)], 0.7],
  free: '350 190 130, 520 170 80, 900 470 70',
  shore: line('691 392, 545 343, 288 444, 170 323, 31 35, 586 24, 1189 683, 1131 747, 889 647, 714 513'),
  // Sorted by y, the largest pyramid, at 238, covers parts of the smaller ones at 170 and 180
  // where they overlap.
  things: () => [
    [pyramid(), 500, 170, 0.66],
    [pyramid(), 350, 238, 1.05],
    [pyramid(), 222, 180, 0.5],
    [oasis(), 610, 310],
    [figure('dawnstag', 'wait', 0, { colors: sandstone }), 826, 500, 0.62],
    [figure('mossox'), 690, 360, 0.26, -1],
    [figure('mossox'), 740, 372, 0.3, -1],
    [dune(), 560, 96, 0.8],
    [dune(), 200, 90, 0.7],
    [dune(), 960, 640, 0.8],
    [dune(), 1070, 690, 0.6],
    [dune(), 240, 300, 0.7],
  ],
};

/** In the order in which players reach them. */
export const WAY = [
  borderland,
  whisperWood,
  autumnWood,
  greyHills,
  hunterPlain,
  windPath,
  echoCanyon,
  watchCoast,
  wingedOutpost,
  barrens,
  boneyard,
  starfall,
  endlessDesert,
];

/** In drawing order. */
export const PIECES = [
  autumnWood,
  windPath,
  greyHills,
  hunterPlain,
  whisperWood,
  borderland,
  village,
  echoCanyon,
  watchCoast,
  wingedOutpost,
  starfall,
  barrens,
  boneyard,
  endlessDesert,
];
