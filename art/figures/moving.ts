// Pictures with animated layers: buildings, signs, the opening story.
import type { SkeletonKey } from '../../src/engine/formats.ts';
import { definitionsFor } from '../kit/fills.ts';
import { type Drawing, joined, stack, tag } from '../kit/svg.ts';
import type { Figure } from './rig.ts';

export type Bend = SkeletonKey['bones'][string];
/** Transformation of a layer at a time from 0 to 1. */
export type Move = (time: number) => Bend;

export interface Layer {
  /** A layer without a drawing can still carry others. */
  drawing?: Drawing;
  /** Pivot for rotation and scale, by default the origin. */
  about?: readonly [x: number, y: number];
  move?: Move;
  /** Name of the parent layer, which must come first. */
  on?: string;
}

export type Layers = Record<string, Layer>;

/** All layers at rest, as a single drawing. */
export const atRest = (layers: Layers): string => stack(Object.values(layers).map(({ drawing }) => drawing));

/** A figure with one motion named "animation". The first layer is at the bottom. */
export function moving(seconds: number, layers: Layers, { steps = 16, loop = true } = {}): Figure {
  const entries = Object.entries(layers);
  const bends = (time: number) =>
    Object.fromEntries(entries.flatMap(([name, { move }]) => (move ? [[name, move(time)]] : [])));
  const keys = Array.from({ length: steps + 1 }, (_, i) => ({ time: (seconds * i) / steps, bones: bends(i / steps) }));
  return {
    rig: {
      bones: entries.map(([name, { about: [x, y] = [0, 0], on = null }]) => ({ name, parent: on, x, y })),
      slots: entries.map(([name]) => ({ name, bone: name, part: name })),
      motions: { animation: { duration: seconds, loop, keys } },
    },
    parts: entries.flatMap(([name, { drawing }]) => {
      const svg = joined(drawing);
      return svg ? [{ name, svg: tag('defs', {}, definitionsFor(svg)) + svg }] : [];
    }),
  };
}

/** From −1 to 1 and back, `turns` times; `phase` is a share of a turn. */
const wave = (time: number, turns: number, phase = 0) => Math.sin(2 * Math.PI * (time * turns + phase));

export const swing =
  (degrees: number, turns = 1, phase = 0): Move =>
  (time) => ({ turn: degrees * wave(time, turns, phase) });

export const bob =
  (height: number, turns = 1): Move =>
  (time) => ({ y: height * wave(time, turns) });

/** Grows taller and slimmer in turn. */
export const breathe =
  (share: number, turns = 1, phase = 0): Move =>
  (time) => {
    const by = share * wave(time, turns, phase);
    return { sx: 1 - by * 0.6, sy: 1 + by };
  };

export const flicker =
  (turns = 6): Move =>
  (time) => ({
    sx: 1 + 0.05 * wave(time, turns),
    sy: 1 + 0.1 * wave(time, turns, 0.3),
    turn: 3 * wave(time, turns / 2),
  });

export const glimmer =
  (least: number, turns = 1): Move =>
  (time) => ({ alpha: least + (1 - least) * (0.5 + 0.5 * wave(time, turns)) });

/** Appears, floats away by (x, y) while it grows, and is gone. */
export const waft =
  (x: number, y: number, turns = 1, phase = 0): Move =>
  (time) => {
    const t = (time * turns + phase) % 1;
    return { x: x * t, y: y * t, sx: 0.5 + t, sy: 0.5 + t, alpha: Math.min(1, 4 * t, 2 * (1 - t)) };
  };

export const together =
  (...moves: Move[]): Move =>
  (time) =>
    Object.assign({}, ...moves.map((move) => move(time)));
