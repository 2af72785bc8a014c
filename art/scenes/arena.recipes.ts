// The arena from inside: crowded seats, flags and a lit ring of sand.

import {
  at,
  circle,
  ellipse,
  face,
  glow,
  icon,
  ink,
  inked,
  mix,
  outline,
  path,
  rect,
  scene,
  stack,
  type ToneName,
  tag,
  thin,
  tones,
  zoom,
} from '../kit/index.ts';
import { picture } from '../pipeline/pictures.ts';
import { PAINTED } from '../pipeline/raster.ts';
import * as land from '../scenery/index.ts';

const HAZE = '#fbe3b4';
/**
 * Repeated draws pick from this list, so adding or removing a tone changes the hoods throughout
 * the crowd.
 */
const hoods: readonly ToneName[] = ['coral', 'jade', 'gold', 'dark', 'water', 'teal', 'wind', 'sand'];

/** A distant spectator: a face in a horned hood, softer with distance. */
const guest = (x: number, y: number, r: number, hood: ToneName, haze: number) => {
  // Every colour of the guest passes through here, so the whole figure fades evenly into the haze.
  const soft = (color: string) => mix(color, HAZE, haze);
  // Raised arms depend on x alone and use up no random draw, so changing this rule leaves hoods
  // and empty seats as they are. In the back row, x = 12.4 gives 87, which is divisible by 3, so
  // that guest cheers.
  const cheers = Math.round(x * 7) % 3 === 0;
  return at(
    x,
    y,
    zoom(
      r / 14,
      cheers && path('M-16 20L-24 -8M16 20L24 -8', outline(soft(tones[hood].deep), 7)),
      path('M-18 40C-20 18 -12 10 0 10C12 10 20 18 18 40Z', { fill: soft(tones[hood].deep) }),
      path('M-12 -6L-15 -20L-4 -13ZM12 -6L15 -20L4 -13Z', { fill: soft(tones.cream.base) }),
      circle(0, 0, 15, { fill: soft(tones[hood].base) }),
      path('M-10 4C-11 -8 11 -8 10 4C9 13 -9 13 -10 4Z', { fill: soft('#ffdcb8') }),
      circle(-4.5, 2.5, 1.7, { fill: soft(ink) }),
      circle(4.5, 2.5, 1.7, { fill: soft(ink) }),
      path('M-3.5 6.5Q0 10.5 3.5 6.5Z', { fill: soft(tones.coral.deep) }),
    ),
  );
};

/** A curved row of seats with its spectators. */
function tier(row: number): string {
  const random = land.chance(row + 3);
  // Rows go from back to front: row 0 has y = 236 and r = 12, row 3 has y = 374 and r = 18.
  const [y, r] = [236 + row * 46, 12 + row * 2];
  // A parabola that is 0 at the middle, x = 375, and lifts the row by 26 at x = 0 and x = 750.
  const bend = (x: number) => y + ((x - 375) / 375) ** 2 * -26;
  // Bigger guests need more room, so row 0 has 24 seats and row 3 has 16.
  const seats = Math.floor(800 / (r * 2.7));
  const stone = mix(tones.sand.base, HAZE, 0.45 - row * 0.1);
  // The control point at y + 42 pulls the middle of the edge to about y + 9, close to the y + 8
  // where the seats are. The stone reaches 120 down, well past the 46 between rows, so the next
  // tier covers its lower part.
  return stack(
    path(`M-40 ${bend(-40) + 8}Q375 ${y + 42} 790 ${bend(790) + 8}V${y + 120}H-40Z`, { fill: stone }),
    path(`M-40 ${bend(-40) + 8}Q375 ${y + 42} 790 ${bend(790) + 8}`, outline(mix(tones.sand.light, HAZE, 0.3), 4)),
    land.range(seats, (i) => {
      // Odd rows shift by one radius, so heads don't stand in straight columns.
      const x = -20 + i * r * 2.7 + (row % 2) * r;
      const hood = hoods[Math.floor(random() * hoods.length)] ?? 'coral';
      // About 6 in 100 seats stay empty. An empty seat skips the second draw for the height, so
      // changing the threshold reshuffles the guests after it.
      return random() > 0.06 && guest(x, bend(x) + 8 - random() * 8, r, hood, 0.4 - row * 0.1);
    }),
  );
}

/**
 * Hangs from the middle of its rod. The ink line under the thinner gold one leaves a rim of 2.5,
 * and the 42 wide icon is centred by starting at -21.
 */
const banner = (x: number, y: number, tone: ToneName) =>
  at(
    x,
    y,
    path('M-34 0H34', outline(ink, 9)),
    path('M-34 0H34', outline(tones.gold.base, 4)),
    land.solid('M-28 2H28V92L0 116L-28 92Z', face(tone)),
    path('M-21 6V88M21 6V88', outline(tones.gold.light, 2.5, { opacity: 0.8 })),
    at(-21, 26, icon('dragon-head', 42, 'gold')),
  );

const arch = (x: number) =>
  at(
    x,
    452,
    path('M-34 56V0C-34 -40 34 -40 34 0V56Z', { fill: tones.sand.light, ...thin }),
    path('M-24 56V2C-24 -28 24 -28 24 2V56Z', { fill: tones.wood.edge }),
  );

/**
 * Layers run from far to near: sky, flags, tiers, wall, sand, banners, light. The dusk shade comes
 * before the motes so that it doesn't dim them.
 */
const ring = () =>
  scene(
    750,
    1334,
    300,
    land.sky(750, 380),
    land.cloud(120, 130, 1.1, 3),
    land.cloud(640, 160, 0.9, 6),
    land.range(9, (i) => {
      // Nine flags at steps of 94 span 0 to 752, the full width. Their height repeats the curve of
      // the back row, and that tier, painted next, hides the feet of the poles.
      const x = i * 94;
      return at(x, 236 - ((x - 375) / 375) ** 2 * 26, zoom(0.9, land.pennant(i % 2 ? 'gold' : 'coral')));
    }),
    land.range(4, tier),
    // the wall around the ring
    path('M-20 420Q375 470 770 420V560H-20Z', { fill: face('sand'), ...inked }),
    path('M-20 432Q375 482 770 432', outline(tones.sand.light, 6)),
    [60, 690].map(arch),
    [-30, 780].map((x) => circle(x, 480, 60, { fill: glow('lamp'), opacity: 0.5 })),
    path('M-20 520Q375 566 770 520V1400H-20Z', { fill: face('sand'), ...inked }),
    ellipse(375, 800, 470, 300, { fill: tones.sand.light, opacity: 0.55 }),
    ellipse(375, 800, 420, 262, outline(tones.sand.deep, 7, { opacity: 0.35 })),
    land.range(34, (i) =>
      ellipse((i * 173) % 760, 580 + ((i * 211) % 640), 14 + (i % 4) * 5, 4 + (i % 3), {
        fill: i % 2 ? tones.sand.deep : tones.cream.light,
        opacity: 0.35,
      }),
    ),
    banner(126, 206, 'coral'),
    banner(624, 206, 'coral'),
    // Light from the upper left, shade at the edges.
    [0, 1, 2].map((i) =>
      path(`M${-120 + i * 170} 0H${10 + i * 170}L${420 + i * 190} 1000H${140 + i * 190}Z`, {
        fill: '#fff6d2',
        opacity: 0.13,
      }),
    ),
    tag(
      'linearGradient',
      { id: 'dusk', x1: 0, y1: 0, x2: 0, y2: 1 },
      [0, 0.55].map((stopOpacity, offset) => tag('stop', { offset, stopColor: tones.wood.edge, stopOpacity })),
    ),
    rect(0, 940, 750, 394, 0, { fill: 'url(#dusk)' }),
    land.motes(24, 750, 900, 5),
  );

export default [picture('unpack/arena/bg.jpg', ring, PAINTED)];
