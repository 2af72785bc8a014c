/*
 * Two desert regions are written out as data: each holds three drawing functions and a block of
 * ground settings. Nothing in far, back or near is built until those functions are called, while
 * the colours and the ripple callback are fixed when the module loads. SVG paints in document
 * order, so the lists run from sky to foreground and their order is part of the picture.
 */
import { outline } from '../../kit/fills.ts';
import { type Drawing, path } from '../../kit/svg.ts';
import { oasis, pyramid } from '../landmarks/desert.ts';
import { sandhill, tableland } from '../strips/distance.ts';
import { band, clouds, haze, ridge, sun } from '../strips/ground.ts';
import { stand, strew, waves } from '../strips/joining.ts';
import { bones, boulder, datePalm, ropeBridge, saguaro } from '../strips/props.ts';
import { flyer, grass, type Land, sized } from './land.ts';

/**
 * The first call fixes the colour, the second draws. The inner function takes no random number, so
 * the two wavy strokes have the same shape at each use.
 */
const ripples = (color: string) => (): Drawing =>
  path('M-80 0q20 -9 40 0t40 0t40 0t40 0M-50 12q20 -9 40 0t40 0t40 0', outline(color, 4, { opacity: 0.6 }));

const red = ['#eeb08c', '#d98f80', '#f6c8a0'] as const;
const pale = ['#f0b994', '#df9c86', '#f8d0a8'] as const;

/** 回音峡谷: red rock, bridges of rope, and a river that one only hears. */
export const echoCanyon: Land = {
  // The wide tablelands state a reach 10 to 20 above their first argument (190 gives 200), so
  // change both together.
  far: () => [
    band(0, 560, '#4fb6c4', '#bfe6d2', '#ffe9bc', '#ffcf98'),
    sun(1080, 150, 44, 'light'),
    flyer(420, 150, 'sand'),
    stand(
      480,
      { x: 180, draw: tableland(190, 230, red), reach: 200 },
      { x: 470, dy: 4, draw: tableland(110, 140, pale) },
      { x: 820, draw: tableland(170, 280, red), reach: 180 },
      { x: 1120, dy: 4, draw: tableland(120, 170, pale) },
      { x: 1370, draw: tableland(130, 220, red), reach: 150 },
    ),
    ridge(waves(470, [10, 3], [5, 7, 1]), 100, '#eaa070', '#f6bc88'),
  ],
  ground: {
    colors: ['#f8c48c', '#e69a62', '#b86840'],
    lane: ['#ffeccc', '#fbd6a8', '#e8ae7c'],
    tufts: 'earth',
    seed: 23,
    details: 40,
    detail: ripples('#dc9c6c'),
  },
  back: (y) =>
    haze(
      y,
      '#ffe2b8',
      stand(
        y,
        { x: 300, dy: 40, size: 1.1, draw: ropeBridge(), reach: 190 },
        { x: 620, dy: 30, size: 1.1, draw: saguaro() },
        { x: 820, dy: 34, size: 1.4, draw: boulder('earth', false) },
        { x: 1080, dy: 54, draw: bones(), reach: 240 },
        { x: 1400, dy: 34, size: 0.8, draw: saguaro() },
      ),
    ),
  // Grass of 62 comes out between 49.6 and 74.4 tall. The boulder is built once and only rescaled,
  // by 0.7 to 1.3.
  near: () => [
    strew(44, 5, [298, 306], grass('earth', 62), { clumps: 6, far: 0.8 }),
    strew(14, 8, [302, 312], sized(0.7, 1.3, boulder('earth', false)), { clumps: 5 }),
  ],
};

const sand = ['#fdf0c4', '#eed09a'] as const;

/** 无尽沙漠: pale dunes, pyramids and one oasis. */
export const endlessDesert: Land = {
  // The last band starts at 496, four units above the dunes' base line of 500, and is painted
  // after them, so it covers their feet.
  far: () => [
    band(0, 560, '#58b8d4', '#c6ead8', '#fff3cc', '#ffe6b4'),
    sun(320, 170, 60, 'light'),
    clouds([1080, 160, 1, 6]),
    flyer(820, 210, 'coral'),
    stand(
      500,
      { x: 90, draw: sandhill(330, 80, sand), reach: 340 },
      { x: 640, draw: sandhill(390, 120, sand), reach: 400 },
      { x: 1190, draw: sandhill(370, 92, sand), reach: 380 },
    ),
    band(496, 560, sand[0], sand[0]),
  ],
  ground: {
    colors: ['#fff0c2', '#f8dc9e', '#e2b470'],
    lane: ['#fffae6', '#fff0cc', '#f4d8a0'],
    tufts: 'sand',
    seed: 103,
    details: 44,
    detail: ripples('#ecca90'),
  },
  // Both pyramids are the same drawing. Size 0.9 with the smaller dy of 14 makes the second one
  // look farther away.
  back: (y) =>
    haze(
      y,
      '#fff4d0',
      stand(
        y,
        { x: 280, dy: 30, size: 1.7, draw: pyramid() },
        { x: 520, dy: 14, size: 0.9, draw: pyramid() },
        { x: 900, dy: 44, size: 1.7, draw: oasis(), reach: 110 },
        { x: 1130, dy: 30, size: 1.1, draw: datePalm() },
        { x: 1210, dy: 36, size: 0.8, draw: datePalm() },
        { x: 1400, dy: 34, size: 0.9, draw: saguaro() },
      ),
    ),
  near: () => [
    strew(40, 5, [298, 306], grass('sand', 66), { clumps: 6, far: 0.8 }),
    strew(10, 8, [302, 312], sized(0.6, 1.1, boulder('sand', false)), { clumps: 5 }),
  ],
};
