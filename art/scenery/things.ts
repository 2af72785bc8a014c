// Small objects. Each has its base at (0, 0), centred.
import { face, glow, inked, outline, thin } from '../kit/fills.ts';
import { at, circle, ellipse, path, type Style, stack, zoom } from '../kit/svg.ts';
import { ink, type ToneName, tones } from '../kit/tones.ts';
import { border, chance, lobes, point, type Surface } from './shapes.ts';

/**
 * Lies slightly right of the object, as the light comes from the upper left. It belongs first in a
 * stack so that the object covers it, and the drawing around it must supply the "blur-m" filter.
 */
export const footShadow = (rx: number, ry = rx * 0.28) =>
  ellipse(rx * 0.12, 4, rx, ry, { fill: '#1d4a3c', opacity: 0.42, filter: 'url(#blur-m)' });
/**
 * Screen blending can only brighten what is already painted beneath, so the glow needs its
 * background drawn earlier.
 */
export const lamp = (x: number, y: number, r: number) =>
  circle(x, y, r, { fill: glow('lamp'), opacity: 0.8, style: 'mix-blend-mode:screen' });

/** A shape with the standard outline. `fill` is a colour or a fill of the kit. */
export const solid = (d: string, fill: string, style?: Style) => path(d, { fill, ...inked, ...style });
export const small = (d: string, fill: string) => path(d, { fill, ...thin });

const eggShape = 'M0 -30C13 -30 21 -10 21 4C21 18 12 26 0 26C-12 26 -21 18 -21 4C-21 -10 -13 -30 0 -30Z';
/**
 * Centre and radius for each spot, in the coordinates of the egg shape. Spots are stretched to
 * 1.15 times their radius in height, to suit the tall egg.
 */
const eggSpots = [
  [6, -14, 4.5],
  [-8, -2, 5.5],
  [9, 6, 5],
  [-3, 15, 4],
  [-14, 11, 2.6],
  [15, -6, 2.4],
] as const;

/** A spotted dragon egg, 42 × 56, with its base at (0, 26). */
export function spottedEgg(name: ToneName, spots: ToneName = 'light'): string {
  // The rim of a spot uses the deep tone of the shell, not of the spot, which ties both colours
  // together.
  const mark = { fill: tones[spots].base, stroke: tones[name].deep, strokeWidth: 1.2, strokeOpacity: 0.5 };
  return stack(
    solid(eggShape, face(name)),
    eggSpots.map(([x, y, r]) => ellipse(x, y, r, r * 1.15, mark)),
    path('M-13 -8C-11 -17 -7 -23 -3 -25', outline('#fff', 3.2, { opacity: 0.75 })),
  );
}

/**
 * Here (x, y) is the origin inside the egg, not its base. The base lies 26 * size lower: at size
 * 0.7 and y = -26 it is at about -7.8.
 */
const spottedEggs = (size: number, ...list: [x: number, y: number, name: ToneName, spots: ToneName][]) =>
  list.map(([x, y, name, spots]) => at(x, y, zoom(size, spottedEgg(name, spots))));

export const flame = (x: number, y: number, size: number) =>
  at(
    x,
    y,
    zoom(
      size,
      small(
        'M-20 0C-28 -18 -16 -26 -14 -44C-6 -38 -4 -32 -2 -26C4 -34 6 -46 2 -58C22 -42 30 -16 18 0C10 8 -12 8 -20 0Z',
        face('fire'),
      ),
      path('M-9 0C-14 -12 -4 -18 -2 -28C10 -18 14 -6 8 0C4 4 -5 4 -9 0Z', { fill: tones.light.base }),
    ),
  );

/**
 * Offset and radius of each puff, from the source upwards; they grow as they rise.
 */
const puffs = [
  [0, 0, 12],
  [10, -20, 16],
  [4, -46, 21],
] as const;

/**
 * Opacity falls from 0.75 through 0.55 to 0.35 with height. The seeds are fixed, so two columns of
 * smoke have the same outline wherever they stand.
 */
export const smoke = (x: number, y: number) =>
  puffs.map(([dx, dy, r], i) =>
    path(lobes(x + dx, y + dy, r, r * 0.85, 7, chance(i + 2)), { fill: '#fffaf0', opacity: 0.75 - i * 0.2 }),
  );

/**
 * The origin is on the pole, 40 above its foot and 34 below its top, so callers must allow for the
 * part that hangs below y.
 */
export const pennant = (name: ToneName) =>
  stack(
    small('M-3 40V-34H3V40Z', face('wood')),
    solid('M3 -32C18 -38 26 -24 46 -30L36 -16L46 -2C28 4 18 -10 3 -6Z', face(name)),
  );

/**
 * Hangs from its origin: the cord crosses y = 0 and the body reaches down to 26. The glow is
 * painted first so that the body stays crisp.
 */
export const lantern = () =>
  stack(lamp(0, 14, 26), path('M0 -4V4', outline(ink, 2)), small('M-7 4H7L10 14L7 26H-7L-10 14Z', face('light')));

/** A lamp post beside a road, 84 high. */
export const lampPost = () =>
  stack(
    footShadow(14, 5),
    small('M-4 2V-78H4V2Z', face('wood')),
    small('M-2 -78C0 -92 22 -94 26 -78L20 -76C16 -84 8 -82 4 -72Z', face('wood')),
    at(22, -74, lantern()),
    small('M-9 4C-6 -4 6 -4 9 4Z', face('stone')),
  );

/**
 * The lid comes after the body because it covers the straight top edge at y = -42 and makes the
 * barrel look round.
 */
export const barrel = () =>
  stack(
    solid('M-18 0C-23 -14 -23 -28 -18 -42H18C23 -28 23 -14 18 0C8 5 -8 5 -18 0Z', face('wood')),
    ellipse(0, -42, 18, 6, { fill: tones.wood.light, ...thin }),
    path('M-21 -28C-8 -23 8 -23 21 -28M-21 -13C-8 -8 8 -8 21 -13', outline(tones.stone.edge, 4)),
  );

/**
 * The head reaches down to -18 while the block starts at -20; this overlap of 2 prevents a gap
 * between them.
 */
export const anvil = () =>
  stack(
    solid('M-12 0L-14 -20H14L12 0C4 4 -4 4 -12 0Z', face('wood')),
    solid('M-30 -40H26L22 -30C14 -28 10 -26 10 -18H-12C-12 -26 -18 -28 -24 -32Z', face('slate')),
  );

export const warDrum = () =>
  stack(
    solid('M-24 -34L-18 2C-8 8 8 8 18 2L24 -34Z', face('coral')),
    ellipse(0, -34, 24, 9, { fill: tones.cream.light, ...inked }),
    path('M-22 -26L-12 4L-4 -24L4 5L12 -24L18 0', outline(tones.gold.base, 3)),
  );

export const campfire = () =>
  stack(
    lamp(0, -14, 52),
    small('M-26 -2L18 -12L22 -4L-22 8ZM26 -2L-18 -12L-22 -4L22 8Z', face('wood')),
    flame(0, -4, 0.9),
  );

export const nest = () =>
  stack(
    spottedEggs(0.62, [-14, -22, 'water', 'cream'], [15, -22, 'coral', 'gold'], [0, -18, 'gold', 'cream']),
    solid('M-38 -12C-20 -2 20 -2 38 -12C36 6 20 12 0 12C-20 12 -36 6 -38 -12Z', face('wood')),
    path(
      'M-30 -2L-14 6M-18 -4L0 8M2 -3L-8 10M14 -4L4 9M28 -6L14 8M-4 -3L16 4',
      outline(tones.sand.base, 2.4, { opacity: 0.8 }),
    ),
  );

/**
 * The front is painted after the eggs and hides their lower ends: its rim is at -22, while the egg
 * bases lie at about -8 and -10.
 */
export const basket = (left: ToneName, right: ToneName) =>
  stack(
    spottedEggs(0.7, [-14, -26, left, 'cream'], [13, -28, right, 'gold']),
    solid('M-36 -22H36L28 10C10 16 -10 16 -28 10Z', face('gold')),
    path('M-32 -10H32M-30 1H30M-18 -20L-14 12M0 -20V13M18 -20L14 12', outline(tones.gold.edge, 2, { opacity: 0.7 })),
  );

/**
 * The frame follows the surface in small steps, but the two bars are straight lines between the
 * midpoints of opposite sides. On a strongly curved surface the bars therefore cut across the
 * bend.
 */
export const litWindow = (surface: Surface) =>
  stack(
    path(border(surface), { fill: face('light'), ...inked }),
    path(
      `M${point(surface(0.5, 0))}L${point(surface(0.5, 1))}M${point(surface(0, 0.5))}L${point(surface(1, 0.5))}`,
      outline(ink, 2.4),
    ),
  );
