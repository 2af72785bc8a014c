// A region of the world map, with its part of the trail between the towers.
import { outline } from '../kit/fills.ts';
import { at, clipped, type Drawing, ellipse, mirrored, path, stack, zoom } from '../kit/svg.ts';
import { ink, mix, type ToneName, tones } from '../kit/tones.ts';
import { way } from '../lands/strokes.ts';
import { masonry, shingles } from '../scenery/coverings.ts';
import { band, type Way } from '../scenery/land.ts';
import { chance, curve, type Point, range, wall } from '../scenery/shapes.ts';
import { lamp, pennant, small } from '../scenery/things.ts';
import { bounds, type Clearing, coast, type Polygon, places } from './coast.ts';
import { type Piece, WAY } from './pieces.ts';

// ---------------------------------------------------------------- towers

export const TOWER = { width: 52, height: 84 };

/** The marker of a region, gold when selected. */
export function tower(chosen: boolean): string {
  const [body, roof, flag] = (chosen ? ['gold', 'coral', 'gold'] : ['stone', 'teal', 'coral']) as ToneName[];
  return at(
    2,
    25,
    zoom(
      0.78,
      ellipse(30, 70, 24, 7, { fill: ink, opacity: 0.3 }),
      chosen && lamp(28, 40, 34),
      masonry(wall([14, 32], [42, 32], [46, 70], [10, 70]), 4, 3, body ?? 'stone', (u) => 0.15 + 0.6 * u),
      small('M22 70V58C22 50 34 50 34 58V70Z', tones.wood.edge),
      shingles(wall([25, 6], [31, 6], [50, 35], [6, 35]), 3, 4, roof ?? 'teal'),
      at(28, -10, zoom(0.5, pennant(flag ?? 'coral'))),
    ),
  );
}

// ---------------------------------------------------------------- the trail

/** Dots of the trail from the village past the towers of all maps. Each section bends slightly. */
const trail = ((): Point[] => {
  const feet = WAY.map(({ corner: [x, y], tower: [tx, ty] = [0, 0] }): Point => [x + tx + 25, y + ty + 80]);
  const stops: Point[] = [[510, 930], ...feet];
  return feet.flatMap(([bx, by], i) => {
    const [ax, ay] = stops[i] ?? [bx, by];
    const bend = i % 2 ? 0.16 : -0.16;
    const [cx, cy] = [(ax + bx) / 2 - (by - ay) * bend, (ay + by) / 2 + (bx - ax) * bend];
    const count = Math.round(Math.hypot(bx - ax, by - ay) / 20);
    return range(count, (k): Point => {
      const t = (k + 0.5) / count;
      const u = 1 - t;
      const on = (a: number, c: number, b: number) => Math.round(u * u * a + 2 * u * t * c + t * t * b);
      return [on(ax, cx, bx), on(ay, cy, by)];
    });
  });
})();

const dots = (spots: readonly Point[]) =>
  stack(
    spots.map(([x, y]) => ellipse(x, y + 2, 6.5, 5.5, { fill: tones.wood.edge, opacity: 0.55 })),
    spots.map(([x, y]) => ellipse(x, y, 5, 4, { fill: tones.cream.light })),
  );

/** The whole trail for the sea. Each region also draws its own part, which moves with it when it is raised. */
export const wholeTrail = () => dots(trail);

// ---------------------------------------------------------------- ground

const textures = {
  grass: 'M0 0q-2 -5 -4 -7m6 7q0 -6 1 -9m1 9q2 -4 5 -6',
  cracks: 'M0 0l8 4l4 8m-4 -8l10 -2',
  ripples: 'M-14 0q7 -5 14 0t14 0',
};

/** The canyon's river between steep banks. */
const gorge = (river: readonly Way[], rock: ToneName): Drawing => [
  path(band(river), outline(tones[rock].edge, 26)),
  at(0, 8, path(band(river), outline('#a8552f', 12))),
  path(band(river), { fill: tones.lake.base }),
  path(curve(river.map(([x, y]) => [x, y])), outline('#eafffb', 3, { strokeDasharray: '16 22', opacity: 0.8 })),
];

/** The turf with its shaded slope, cut off at the coast. */
function turf({ shore, plants: [seed], texture = 'grass', light, dark }: Piece): Drawing {
  const { left, top, right, bottom } = bounds(shore);
  const [width, height] = [right - left, bottom - top];
  const random = chance(seed + 3);
  const slope = (share: number, opacity: number) =>
    ellipse(left + width / 2 + 50, bottom + 15, width * share, height * share, { fill: dark, opacity });
  const stroke = () => outline(random() < 0.5 ? dark : mix(light, '#ffffff', 0.4), 2, { opacity: 0.8 });
  return [
    slope(0.62, 0.3),
    slope(0.45, 0.4),
    places(shore, [], Math.round((width * height) / 1500), 5, 8).map(([x, y]) =>
      at(x, y, path(textures[texture], stroke())),
    ),
  ];
}

/** Nothing may extend past the left or top edge of the picture. */
const within = (shore: Polygon): Polygon => shore.map(([x, y]) => [Math.max(10, x), Math.max(10, y)]);

/** The picture of a region without its tower, relative to the corner where the game places it. */
export function land(piece: Piece): string {
  const { corner, light, dark, rock, free, river } = piece;
  const shore = within(piece.shore);
  const [count, kinds, size] = piece.plants;
  const shape = coast(shore);
  const slab = (dy: number, fill: string) => at(0, dy, path(shape, { fill }));
  const { left, top, right, bottom } = bounds(shore);
  const road = trail
    .map(([x, y]): Point => [x - corner[0], y - corner[1]])
    .filter(([x, y]) => x > left && x < right && y > top && y < bottom);
  const clearings = [...way(free), ...road.map(([x, y]): Clearing => [x, y - 6, 17])];
  const random = chance(count + 3);
  const wild = places(shore, clearings, count, 9).map(([x, y], i) => {
    const draw = kinds[i % kinds.length];
    return [draw?.(i), x, y, Number((size * (0.85 + 0.3 * random())).toFixed(2)), 1] as const;
  });
  const things = [...wild, ...piece.things()].sort((a, b) => a[2] - b[2]);
  return stack(
    slab(24, tones[rock].edge),
    slab(18, tones[rock].deep),
    slab(9, tones[rock].base),
    slab(4, mix(dark, ink, 0.25)),
    slab(0, light),
    path(shape, outline(mix(light, '#ffffff', 0.5), 4, { opacity: 0.9 })),
    clipped(path(shape), turf({ ...piece, shore }), river && gorge(river, rock), dots(road)),
    things.map(([drawing, x, y, scale = 1, side = 1]) => mirrored(x, y, side, zoom(scale, drawing))),
  );
}
