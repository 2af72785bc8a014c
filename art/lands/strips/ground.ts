// Ground and air of the battle strips.
import { curve as round, path as traced } from '../../figures/outline.ts';
import { glow } from '../../kit/fills.ts';
import { at, circle, type Drawing, ellipse, path, zoom } from '../../kit/svg.ts';
import { type ToneName, tones } from '../../kit/tones.ts';
import { cloud } from '../../scenery/land.ts';
import { chance, curve, type Point, range } from '../../scenery/shapes.ts';
import { tuft } from './growth.ts';
import { along, around, type Skyline, strew, WIDTH, waves } from './joining.ts';

let fills = 0;

/** Fills a shape with a vertical gradient. A colour may include its opacity: "#ffffff 0.5". */
function graded(d: string, top: number, bottom: number, ...colors: string[]): Drawing {
  const id = `land-${fills++}`;
  const stop = (text: string, i: number) => {
    const [color, opacity = '1'] = text.split(' ');
    return `<stop offset="${i / (colors.length - 1)}" stop-color="${color}" stop-opacity="${opacity}"/>`;
  };
  const place = `gradientUnits="userSpaceOnUse" x1="0" y1="${top}" x2="0" y2="${bottom}"`;
  return [
    `<linearGradient id="${id}" ${place}>${colors.map(stop).join('')}</linearGradient>`,
    path(d, { fill: `url(#${id})` }),
  ];
}

export const band = (top: number, bottom: number, ...colors: string[]) =>
  graded(`M0 ${top}H${WIDTH}V${bottom}H0Z`, top, bottom, ...colors);

export const ridge = (line: Skyline, depth: number, ...colors: string[]) =>
  graded(`${curve(along(line))}V${line(0) + depth}H-15Z`, line(0) - 20, line(0) + depth, ...colors);

/** Distant tree tops: round bumps of about `size` on a skyline. */
export function woods(line: Skyline, size: number, depth: number, seed: number, ...colors: string[]): Drawing {
  const random = chance(seed);
  const count = Math.round(WIDTH / size);
  const tops = range(count, (i): Point => [(i + 0.4 * random()) * (WIDTH / count), size * (random() - 0.5)]);
  const all = [-1, 0, 1].flatMap((turn) => tops.map(([x, y]): Point => [x + turn * WIDTH, line(x) + y]));
  const arcs = all.slice(1).map(([x, y], i) => {
    const [fx, fy] = all[i] ?? [x, y];
    const r = Math.hypot(x - fx, y - fy) * 0.55;
    return `A${r} ${r} 0 0 1 ${x} ${y}`;
  });
  const first = all[0] ?? [0, 0];
  return graded(
    `M${first}${arcs.join('')}V${line(0) + depth}H${first[0]}Z`,
    line(0) - size,
    line(0) + depth,
    ...colors,
  );
}

/** A flat patch with an uneven edge, lying on the ground. */
export const patch = (random: () => number, rx: number, ry: number) => {
  const corner = (i: number): Point => [
    rx * (0.75 + 0.4 * random()) * Math.cos(i * 0.7),
    ry * (0.75 + 0.4 * random()) * Math.sin(i * 0.7),
  ];
  return traced(round(range(9, corner)));
};

export interface Ground {
  /** Colours of the ground, and of the lane where the fighters are, from top to bottom. */
  colors: string[];
  lane: string[];
  tufts: ToneName;
  seed: number;
  /** An unobtrusive detail of the lane, and their number. */
  detail: (random: () => number) => Drawing;
  details: number;
}

/** Ground below the horizon. The lane is its lightest and calmest part and has no outlines. */
export function ground(
  horizon: number,
  bottom: number,
  { colors, lane, tufts, seed, detail, details }: Ground,
): Drawing {
  const random = chance(seed);
  const upper = waves(horizon + 68, [6, 3], [4, 8, 1]);
  const lower = waves(bottom - 84, [8, 2, 1], [5, 7]);
  const shape = (grow: number) => {
    const under = along((x) => lower(x) + grow).reverse();
    return `${curve(along((x) => upper(x) - grow))}L${curve(under).slice(1)}Z`;
  };
  const border = (line: Skyline, size: number) => {
    const x = random() * WIDTH;
    return around(x, 40, at(0, line(x) + 3, tuft(tufts, size * (0.6 + random()), random, 5)));
  };
  return [
    ridge(waves(horizon, [7, 2], [4, 5, 2]), bottom - horizon + 20, ...colors),
    strew(50, seed + 2, [horizon + 10, horizon + 60], (chances) => tuft(tufts, 14, chances, 5)),
    path(shape(8), { fill: lane[2], opacity: 0.5 }),
    graded(shape(0), horizon + 60, bottom - 70, ...lane),
    strew(details, seed, [horizon + 92, bottom - 112], detail, { reach: 160 }),
    range(54, () => border(upper, 13)),
    range(44, () => border(lower, 24)),
  ];
}

/** Fades objects on the horizon y towards the colour of the air. */
export const haze = (y: number, color: string, ...things: Drawing[]): Drawing => [
  things,
  band(y - 260, y + 70, `${color} 0`, `${color} 0.3`, `${color} 0.42`, `${color} 0`),
];

export const sun = (x: number, y: number, r: number, name: ToneName = 'cream'): Drawing => [
  around(x, r * 6, circle(0, y, r * 6, { fill: glow(name), opacity: 0.75 })),
  around(x, r, circle(0, y, r, { fill: tones[name].light })),
];

export const clouds = (...list: [x: number, y: number, size: number, seed: number][]): Drawing =>
  list.map(([x, y, size, seed]) => around(x, 95 * size, at(0, y, zoom(size, cloud(0, 0, 1, seed)))));

export const mist = (y: number, color: string, ...list: [x: number, dy: number, rx: number, ry: number][]): Drawing =>
  list.map(([x, dy, rx, ry]) =>
    around(x, rx * 1.2, ellipse(0, y + dy, rx, ry, { fill: color, opacity: 0.5, filter: 'url(#blur-m)' })),
  );
