// Where a new dragon is greeted: a cave of crystals and eggs, full of light.
import { drawEgg } from '../figures/eggs.ts';
import {
  at,
  circle,
  ellipse,
  face,
  glow,
  inked,
  mirrored,
  outline,
  path,
  rect,
  scene,
  type ToneName,
  tones,
  turned,
  zoom,
} from '../kit/index.ts';
import { picture } from '../pipeline/pictures.ts';
import { beams, chance, range, solid } from '../scenery/index.ts';

const rock = { far: '#43307c', near: '#2c1c58' };

/** Three crystals that grow from the ground, 140 high. */
const crystals = (tone: ToneName) =>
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

const wall = [
  path('M-10 -10H262C176 110 142 250 104 400C70 540 104 640 60 790C30 920 40 1100 -10 1344Z', { fill: rock.far }),
  path('M-10 -10H196C128 120 96 270 62 420C32 560 60 680 20 830C0 960 6 1120 -10 1344Z', { fill: rock.near }),
];

const growth: [tone: ToneName, x: number, y: number, size: number][] = [
  ['dark', 70, 700, 1.15],
  ['water', 684, 704, 1.25],
  ['coral', 118, 736, 0.72],
  ['gold', 640, 740, 0.66],
];

const motes = () => {
  const random = chance(5);
  return range(54, () =>
    at(
      Math.round(random() * 750),
      Math.round(random() * 1300),
      zoom(
        0.5 + random(),
        circle(0, 0, 13, { fill: glow('lamp'), opacity: 0.7 }),
        circle(0, 0, 3.4, { fill: '#fffbe0' }),
      ),
    ),
  );
};

/** The golden disc on which the dragon stands. */
const stand = [
  ellipse(0, 18, 226, 46, { fill: '#1d1140', opacity: 0.5 }),
  ellipse(0, 8, 212, 40, { fill: tones.gold.edge, ...inked }),
  ellipse(0, 0, 212, 40, { fill: face('gold'), ...inked }),
  ellipse(0, -3, 172, 27, { fill: tones.gold.light, opacity: 0.8 }),
];

const cave = () =>
  scene(
    750,
    1334,
    300,
    rect(0, 0, 750, 1334, 0, { fill: '#4a3590' }),
    circle(375, 460, 620, { fill: glow('dark'), opacity: 0.9 }),
    at(375, 470, beams(20, 980, 60, [tones.light.light, tones.dark.light, tones.coral.light], 0.22)),
    circle(375, 470, 420, { fill: glow('lamp'), opacity: 0.85 }),
    wall,
    mirrored(750, 0, -1, wall),
    ellipse(375, 1090, 700, 400, { fill: rock.far }),
    ellipse(375, 1160, 720, 420, { fill: rock.near }),
    growth.map(([tone, x, y, size]) => at(x, y, zoom(size, crystals(tone)))),
    at(375, 724, stand),
    at(168, 778, zoom(0.66, drawEgg('dark', 3))),
    at(582, 778, zoom(0.66, drawEgg('water', 3))),
    motes(),
  );

export default [picture('unpack/gacha/bg_new.jpg', cave)];
