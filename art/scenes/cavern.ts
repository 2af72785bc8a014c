// Parts of the egg cave: crystals, walls, specks of light, and the disc for the dragon on display.
import {
  at,
  circle,
  clipped,
  ellipse,
  face,
  glow,
  inked,
  line,
  mirrored,
  outline,
  path,
  type ToneName,
  tones,
  turned,
  zoom,
} from '../kit/index.ts';
import { chance, range, solid } from '../scenery/index.ts';

export const rock = { far: '#43307c', near: '#2c1c58' };

/** Three crystals that grow from the ground, 140 high. */
export const crystals = (tone: ToneName) =>
  [
    [-40, 13, 90, -16],
    [34, 12, 76, 18],
    [0, 17, 140, 0],
  ].map(([x = 0, w = 0, h = 0, angle = 0]) =>
    at(
      x,
      0,
      turned(
        angle,
        solid(`M${-w} 0L${-w * 1.2} ${-h * 0.7}L0 ${-h}L${w * 1.2} ${-h * 0.7}L${w} 0Z`, face(tone)),
        path(`M0 ${-h}L${w * 0.24} 0H${w}L${w * 1.2} ${-h * 0.7}Z`, { fill: tones[tone].edge, opacity: 0.35 }),
        path(`M${-w * 0.7} ${-h * 0.66}L${-w * 0.5} ${-h * 0.2}`, outline('#fff', 3, { opacity: 0.7 })),
      ),
    ),
  );

const side = [
  path('M-10 -10H262C176 110 142 250 104 400C70 540 104 640 60 790C30 920 40 1100 -10 1344Z', { fill: rock.far }),
  path('M-10 -10H196C128 120 96 270 62 420C32 560 60 680 20 830C0 960 6 1120 -10 1344Z', { fill: rock.near }),
];

/** Rock on both sides of a stage 750 wide. */
export const walls = [side, mirrored(750, 0, -1, side)];

export const specks = (count: number, height: number, seed = 5) => {
  const random = chance(seed);
  return range(count, () =>
    at(
      Math.round(random() * 750),
      Math.round(random() * height),
      zoom(
        0.5 + random(),
        circle(0, 0, 13, { fill: glow('lamp'), opacity: 0.7 }),
        circle(0, 0, 3.4, { fill: '#fffbe0' }),
      ),
    ),
  );
};

/** The golden disc below the dragon, 452 wide. */
export const disc = [
  ellipse(0, 18, 226, 46, { fill: '#1d1140', opacity: 0.5 }),
  ellipse(0, 8, 212, 40, { fill: tones.gold.edge, ...inked }),
  ellipse(0, 0, 212, 40, { fill: face('gold'), ...inked }),
  ellipse(0, -3, 172, 27, { fill: tones.gold.light, opacity: 0.8 }),
];

const TEETH = [-118, -84, -52, -18, 20, 54, 88, 120];
const teeth = (y: number, tall: number) =>
  `L${TEETH.map((x, i) => `${x} ${y + (i % 2 ? 0.55 : -0.45) * tall}`).join('L')}L146 ${y - 6}`;

/**
 * The lower half of a broken shell, 300 wide, with its base at (0, 8) and open at the top: the part behind the dragon.
 */
export const shellBack = (tone: ToneName) =>
  path(`M-146 -96${teeth(-112, 34)}C130 -56 80 -48 0 -48C-80 -48 -130 -56 -146 -96Z`, {
    fill: tones[tone].deep,
    ...inked,
    strokeWidth: line.frame,
  });

const SPOTS = [
  [-96, -44, 22],
  [-30, -20, 16],
  [40, -50, 24],
  [104, -30, 15],
  [4, -74, 11],
  [-60, -78, 12],
];

/** The part in front of the dragon. */
export const shellFront = (tone: ToneName, spots: ToneName) => {
  const bowl = `M-146 -96${teeth(-92, 40)}C150 -30 92 8 0 8C-92 8 -150 -30 -146 -96Z`;
  return [
    path(bowl, { fill: face(tone), ...inked, strokeWidth: line.frame }),
    clipped(
      path(bowl),
      SPOTS.map(([x = 0, y = 0, r = 0]) =>
        ellipse(x, y, r, r * 0.8, { fill: tones[spots].base, stroke: tones[spots].deep, strokeWidth: 2 }),
      ),
      path('M150 -96C150 -30 92 8 0 8C-40 8 -80 0 -108 -18C20 10 100 -30 118 -110Z', {
        fill: tones[tone].edge,
        opacity: 0.28,
      }),
      path('M-130 -74C-124 -46 -104 -24 -78 -12', outline('#fff', 8, { opacity: 0.75 })),
    ),
  ];
};

/** An empty shell that has rolled aside. */
export const emptyShell = (tone: ToneName, spots: ToneName, angle = 0) =>
  turned(angle, shellBack(tone), shellFront(tone, spots));
