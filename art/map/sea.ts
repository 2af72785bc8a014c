// The sea around the regions with ships and animals, clouds and haze.

import { atRest } from '../figures/moving.ts';
import { figure } from '../figures/stills.ts';
import { face, glow, inked, outline, thin } from '../kit/fills.ts';
import { at, circle, clipped, type Drawing, ellipse, group, path, rect, stack, turned, zoom } from '../kit/svg.ts';
import { tones } from '../kit/tones.ts';
import { cloudBank, palm } from '../lands/landmarks/desert.ts';
import { chance, range } from '../scenery/shapes.ts';
import { skyShip } from '../village/buildings/uplands.ts';
import { coast } from './coast.ts';
import { wholeTrail } from './land.ts';
import { PIECES } from './pieces.ts';

/**
 * Also the right edge of the last strip that the recipes cut from the sea: 2600 - 2253 = 347 wide.
 */
export const WIDTH = 2600;
export const HEIGHT = 1334;

/** A swimming figure. Everything less than `depth` above its feet is under water. */
const swimmer = (who: string, depth: number) =>
  stack(
    clipped(rect(-200, -400, 400, 400 - depth, 0), figure(who)),
    ellipse(-20, -depth, 130, 10, { fill: '#9fe6e0', opacity: 0.6 }),
    path(`M-146 ${-depth + 1}${'q15 -8 30 0t30 0'.repeat(4)}`, outline('#f2fffc', 4)),
  );

function compass(): string {
  // Two triangles share the line from tip to centre, one gold and one cream, which makes the ray
  // look folded.
  const ray = (i: number) => {
    // Even rays are long and odd ones short: ray 2 points to 90 degrees with length 104, ray 3 to
    // 135 degrees with 56.
    const tip = i % 2 ? -56 : -104;
    return turned(
      i * 45,
      path(`M0 ${tip}L13 -13L0 0Z`, { fill: face('gold'), ...thin }),
      path(`M0 ${tip}L-13 -13L0 0Z`, { fill: face('cream'), ...thin }),
    );
  };
  return stack(
    circle(0, 0, 92, { fill: tones.teal.edge, opacity: 0.35 }),
    circle(0, 0, 80, outline(tones.cream.base, 4, { opacity: 0.8 })),
    range(8, ray),
    circle(0, 0, 12, { fill: face('coral'), ...inked }),
  );
}

const isle = (...palms: [x: number, size: number][]) =>
  stack(
    ellipse(0, 8, 92, 26, { fill: '#b4efe4', opacity: 0.7 }),
    ellipse(0, 4, 66, 17, { fill: tones.sand.deep }),
    ellipse(0, 0, 66, 16, { fill: tones.sand.light }),
    palms.map(([x, size]) => at(x, 3, zoom(size, palm()))),
  );

/** A sailing ship without the pier of the village's one. */
function vessel(): string {
  // Takes the pier out and leaves the other parts for atRest.
  const { pier: _, ...ship } = skyShip();
  return stack(ellipse(0, 18, 110, 12, { fill: '#9fe6e0', opacity: 0.6 }), atRest(ship));
}

const seafarers = (): Drawing => {
  // Drawn once and placed several times below.
  const [sailing, twoPalms, onePalm] = [vessel(), isle([-18, 0.8], [14, 1]), isle([4, 0.8])];
  const list: [string, number, number, number][] = [
    [sailing, 150, 420, 0.6],
    [sailing, 1500, 1090, 0.8],
    [sailing, 2400, 470, 0.62],
    [compass(), 1790, 1100, 1],
    [twoPalms, 2380, 190, 0.9],
    [twoPalms, 2470, 1080, 1],
    [onePalm, 190, 1120, 0.9],
    [onePalm, 1130, 1270, 0.8],
    [swimmer('tidefin', 40), 200, 770, 0.7],
    [swimmer('reefray', 46), 2190, 1170, 0.7],
    [swimmer('puddlepip', 36), 890, 1180, 0.46],
  ];
  return list.map(([drawing, x, y, size]) => at(x, y, zoom(size, drawing)));
};

/** The background below the regions. */
export function sea(): Drawing {
  // One generator serves the whole sea, so the order of calls matters: another patch of light in
  // the first range would shift all the swell after it.
  const random = chance(12);
  const anywhere = () => [Math.round(random() * WIDTH), Math.round(random() * HEIGHT)] as const;
  // Lowered by 14, so that the shallows surround the cliffs under the turf as well.
  const shores = PIECES.map(({ corner: [x, y], shore }) => at(x, y + 14, path(coast(shore))));
  // Half of a stroke lies outside the coast, so width 120 reaches 60 into the sea. Opacity belongs
  // to the group, so the shallows of neighbouring regions merge without darker overlaps.
  const shallows = (strokeWidth: number, color: string) =>
    group({ fill: color, stroke: color, strokeWidth, strokeLinejoin: 'round', opacity: 0.7 }, shores);
  const swell = path('M0 0q8 -7 16 0t16 0t16 0', outline('#d9fbf4', 3, { opacity: 0.5 }));
  // Later entries cover earlier ones. The shallows must go from wide to narrow, or the widest
  // would hide the others.
  return [
    rect(0, 0, WIDTH, HEIGHT, 0, { fill: '#2f9bb0' }),
    range(26, (i) =>
      ellipse(...anywhere(), 160 + 200 * random(), 50 + 60 * random(), {
        fill: glow(i % 2 ? 'lake' : 'teal'),
        opacity: 0.35,
      }),
    ),
    shallows(120, '#45b4c0'),
    shallows(74, '#6fd0cf'),
    shallows(38, '#b4efe4'),
    range(170, () => at(...anywhere(), zoom(Number((0.7 + 0.6 * random()).toFixed(2)), swell))),
    wholeTrail(),
    seafarers(),
  ];
}

/** A great cloud that fills a picture. */
export function weather(width: number, height: number, seed: number): Drawing {
  // Bank i uses seed + i. The recipes space their seeds by 50: the first cloud has 37 banks and
  // uses 7 to 43, and the next starts at 57.
  const random = chance(seed);
  const size = height / 260;
  const banks = range(Math.round((width * height) / 42000), () => {
    // The square root spreads the banks evenly over the oval. Without it they would crowd in the
    // middle.
    const [angle, far] = [random() * 2 * Math.PI, Math.sqrt(random())];
    // The margins grow with the banks' size, to keep them off the edges. At height 959, size is
    // 3.69 and the side margin about 406.
    return [
      width / 2 + far * Math.cos(angle) * (width / 2 - 110 * size),
      height / 2 + far * Math.sin(angle) * (height / 2 - 60 * size),
    ] as const;
  });
  // Lower banks are drawn last and overlap the higher ones. The random sizes are drawn after
  // sorting, so they follow this order.
  return banks
    .sort((a, b) => a[1] - b[1])
    .map(([x, y], i) => at(Math.round(x), Math.round(y), zoom(size * (0.8 + 0.3 * random()), cloudBank(seed + i))));
}

/** A thin haze over everything. */
export function haze(width: number, height: number): Drawing {
  const random = chance(4);
  return range(30, () => {
    const rx = width * (0.14 + 0.12 * random());
    const ry = height * (0.14 + 0.1 * random());
    // Keeps whole ellipses inside the picture: with width 308 and rx 50, x runs from 50 to 258.
    const [x, y] = [rx + random() * (width - 2 * rx), ry + random() * (height - 2 * ry)];
    return ellipse(x, y, rx, ry, { fill: glow('cream'), opacity: 0.55 });
  });
}
