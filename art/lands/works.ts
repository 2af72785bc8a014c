// Bridges, fences and cottages. Each has its base at (0, 0), centred.
import { face, inked, outline, thin } from '../kit/fills.ts';
import { at, ellipse, path, stack, zoom } from '../kit/svg.ts';
import { lit, type ToneName, tones } from '../kit/tones.ts';
import { masonry, shingles, strips } from '../scenery/coverings.ts';
import type { Way } from '../scenery/land.ts';
import { border, chance, curve, type Point, point, range, type Surface, wall } from '../scenery/shapes.ts';
import { small } from '../scenery/things.ts';
import { rod, shade, walk } from './strokes.ts';

/** A wooden bridge across a stream that runs down the picture. */
export function bridge(length: number): string {
  // Maps u along the bridge and v across it to the picture. The sine raises the middle by 14, and
  // v = 1 is the near edge, 30 lower and 8 further right. For length 100, (0.5, 0) gives (-4, -14)
  // and (0, 1) gives (-46, 30).
  const deck: Surface = (u, v) => [(u - 0.5) * length + (v - 0.5) * 8, -14 * Math.sin(Math.PI * u) + v * 30];
  const post = ([x, y]: Point) => small(`M${x - 3.5} ${y + 4}V${y - 22}H${x + 3.5}V${y + 4}Z`, face('wood'));
  // Posts and handrail take their places from `deck`, so they follow its arch; the handrail is
  // lifted by 17.
  const rail = (v: number) => [
    range(5, (i) => post(deck(0.04 + i * 0.23, v))),
    at(0, -17, rod(curve(range(9, (i) => deck(0.02 + i * 0.12, v))), tones.wood.light, 3, tones.wood.edge)),
  ];
  // The order gives the depth: far rail, front face of the deck, planks, near rail. The face
  // continues the surface past v = 1 to 1.3, which makes it 9 high.
  return stack(
    shade(length * 0.42, 0),
    rail(0),
    path(
      border((u, v) => deck(u, 1 + v * 0.3)),
      { fill: tones.wood.edge, ...thin },
    ),
    strips(deck, Math.round(length / 11), ['wood'], { light: (u) => 0.1 + 0.5 * u }),
    rail(1),
  );
}

/** Posts and two rails along a line of points. */
export function fence(line: readonly Point[], tall = 24): string {
  const posts = walk(line, tall * 1.15);
  const w = tall * 0.12;
  // `y` is a share of the height, not a coordinate.
  const rail = (y: number) =>
    at(0, -tall * y, rod(`M${posts.map(point).join('L')}`, tones.wood.light, tall * 0.12, tones.wood.edge));
  const post = ([x, y]: Point) =>
    small(`M${x - w} ${y + 2}V${y - tall * 0.9}L${x} ${y - tall}L${x + w} ${y - tall * 0.9}V${y + 2}Z`, face('wood'));
  // The posts come last and cover the rails.
  return stack(rail(0.72), rail(0.36), posts.map(post));
}

/** Flat stones on a road or square. */
export function paving(way: readonly Way[], seed = 1): string {
  const random = chance(seed);
  const stone = (x: number, y: number) =>
    `<ellipse cx="${x.toFixed(1)}" cy="${y.toFixed(1)}" rx="${(6 + 3 * random()).toFixed(1)}" ry="${(4 + 1.5 * random()).toFixed(1)}" fill="${lit('sand', 0.1 + 0.42 * random())}" stroke="${tones.sand.deep}" stroke-width="1.2" stroke-opacity="0.7"/>`;
  const row = (x: number, y: number, w: number) => {
    // About one stone per 17 of width, but at least two: a row 85 wide gets 5.
    const count = Math.max(2, Math.round(w / 17));
    return range(count, (i) => stone(x + ((i + 0.5) / count - 0.5 + (random() - 0.5) * 0.06) * w, y + random() * 4));
  };
  return stack(
    way.slice(1).map(([bx, by, bw], i) => {
      // `slice(1)` shifts the index, so `way[i]` is the point before the current one. A way with a
      // single point gives no stones.
      const [ax, ay, aw] = way[i] ?? [bx, by, bw];
      // Vertical distance counts 1.6 times, which sets rows closer together on a road that runs
      // down the picture: 85 straight down gives 8 rows, 85 across gives 5.
      const rows = Math.round(Math.hypot(bx - ax, (by - ay) * 1.6) / 17);
      return range(rows, (k) => {
        // Stays below 1, so the row at the end of a section is left to the next section and is not
        // laid twice.
        const share = k / rows;
        return row(ax + (bx - ax) * share, ay + (by - ay) * share, 0.8 * (aw + (bw - aw) * share));
      });
    }),
  );
}

/** A villager's cottage, 90 wide. */
export function cottage(name: ToneName = 'coral'): string {
  const front = wall([-38, -40], [20, -40], [20, 0], [-38, 0]);
  const side = wall([20, -40], [46, -46], [46, -8], [20, 0]);
  // Reaches past the walls on both sides, from -48 to 54, and is drawn after them to hide their
  // upper edges. The chimney follows last.
  const roof = wall([-26, -76], [30, -80], [54, -42], [-48, -36], 3);
  return stack(
    shade(52),
    masonry(side, 3, 2, 'stone', () => 0.85),
    masonry(front, 4, 4, 'cream', () => 0.3),
    small('M-20 0V-20C-20 -28 -6 -28 -6 -20V0Z', face('wood')),
    small('M2 -26H14V-14H2Z', face('light')),
    shingles(roof, 4, 7, name, (u, v) => 0.2 + 0.4 * u + 0.2 * v),
    small('M18 -92H28V-74H18Z', face('stone')),
  );
}

/** A round basin, 150 wide, with a statue that spouts water. */
export function fountain(statue: string): string {
  // The front half of the basin's wall: u runs from the left end to the right, v from the rim
  // down. Its upper edge equals the front of the rim ellipse below, so the radii 70 and 22 and the
  // height 24 must stay the same in both.
  const basin: Surface = (u, v) => [-70 * Math.cos(Math.PI * u), -24 * (1 - v) + 22 * Math.sin(Math.PI * u)];
  const jet = 'M28 -96C52 -98 62 -60 56 -22';
  // The statue stands on its base before the jet is drawn, and the jet ends at (56, -22), in the
  // middle of the white splash. The stones come last, in front of the basin.
  return stack(
    shade(96),
    ellipse(0, -24, 70, 22, { fill: face('stone'), ...inked }),
    ellipse(0, -23, 58, 16, { fill: face('lake'), ...thin }),
    small('M-26 -22L-20 -40H20L26 -22C14 -12 -14 -12 -26 -22Z', face('stone')),
    at(-4, -36, zoom(0.34, statue)),
    path(jet, outline('#c9f2f8', 7)),
    path(jet, outline('#ffffff', 3)),
    ellipse(56, -21, 11, 4, { fill: '#ffffff', opacity: 0.85 }),
    masonry(basin, 2, 11, 'stone', (u) => 0.15 + 0.6 * u),
  );
}

/** A landing stage that leads to the lower left. */
export const jetty = () =>
  stack(
    range(3, (i) => small(`M${-60 + i * 34} ${30 - i * 12}v-14h7v14Z`, face('wood'))),
    strips(wall([30, -16], [56, -4], [-44, 34], [-70, 22]), 2, ['wood']),
    path(
      'M40 -10L-54 27M22 -6L46 4M2 2L26 12M-18 10L6 20M-38 18L-14 28',
      outline(tones.wood.edge, 1.6, { opacity: 0.7 }),
    ),
  );

/** A signpost with two arms. */
export const signpost = () =>
  stack(
    shade(18),
    small('M-4 0V-84H4V0Z', face('wood')),
    small('M-6 -78H34L46 -68L34 -58H-6Z', face('sand')),
    small('M6 -52H-30L-42 -42L-30 -32H6Z', face('sand')),
    path('M2 -68H28M-24 -42H-2', outline(tones.wood.deep, 3)),
  );
