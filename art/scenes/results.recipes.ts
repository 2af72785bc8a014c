// Backgrounds for the results of draws: a band for a single result, and a bright hall for ten.
import {
  at,
  circle,
  clipped,
  document,
  ellipse,
  face,
  glow,
  ink,
  inked,
  outline,
  path,
  rect,
  scene,
  type ToneName,
  thin,
  tones,
  turned,
  zoom,
} from '../kit/index.ts';
import { picture } from '../pipeline/pictures.ts';
import * as land from '../scenery/index.ts';
import { crystals, emptyShell, specks } from './cavern.ts';

/** Two golden rails with a jewel in the middle of each hold a field of dark light; 754 by 631. */
const band = () => {
  const [width, height] = [754, 631];
  const rail = (y: number) => [
    rect(-10, y - 9, width + 20, 18, 0, { fill: face('gold'), ...inked }),
    path(`M0 ${y - 4}H${width}`, outline(tones.gold.light, 2.5)),
    path(
      `M${width / 2 - 92} ${y}L${width / 2 - 40} ${y - 21}H${width / 2 + 40}L${width / 2 + 92} ${y}L${width / 2 + 40} ${y + 21}H${width / 2 - 40}Z`,
      { fill: face('gold'), ...inked },
    ),
    path(`M${width / 2} ${y - 15}L${width / 2 + 22} ${y}L${width / 2} ${y + 15}L${width / 2 - 22} ${y}Z`, {
      fill: face('jade'),
      ...thin,
    }),
  ];
  return scene(
    width,
    height,
    200,
    clipped(
      rect(0, 22, width, height - 44),
      rect(0, 0, width, height, 0, { fill: '#1d1140', opacity: 0.93 }),
      circle(width / 2, 270, 470, { fill: glow('dark'), opacity: 0.75 }),
      at(width / 2, 270, land.beams(18, 620, 52, [tones.light.light, tones.dark.light], 0.13)),
      circle(width / 2, 270, 230, { fill: glow('lamp'), opacity: 0.6 }),
    ),
    rail(22),
    rail(height - 22),
  );
};

/** Light from above, with ten cards in front of it and crystals at the bottom. */
const hall = () =>
  scene(
    750,
    1334,
    400,
    rect(0, 0, 750, 1334, 0, { fill: '#24134f' }),
    circle(375, 560, 700, { fill: glow('dark'), opacity: 0.85 }),
    at(375, 210, land.beams(22, 1100, 70, [tones.light.light, tones.dark.light, tones.coral.light], 0.15)),
    circle(375, 200, 330, { fill: glow('lamp'), opacity: 0.85 }),
    ellipse(375, 1330, 620, 300, { fill: '#180c38', opacity: 0.8 }),
    [444, 706].map((y) => ellipse(375, y, 420, 120, { fill: glow('dark'), opacity: 0.5 })),
    at(40, 1330, zoom(1.9, crystals('dark'))),
    at(712, 1334, zoom(2, crystals('water'))),
    at(132, 1340, zoom(1.1, crystals('coral'))),
    at(618, 1342, zoom(1, crystals('gold'))),
    // The empty shells of hatched dragons.
    at(262, 1236, zoom(0.42, emptyShell('coral', 'gold', -14))),
    at(374, 1222, zoom(0.4, emptyShell('cream', 'jade', 4))),
    at(486, 1238, zoom(0.42, emptyShell('water', 'cream', 12))),
    at(204, 1310, zoom(0.52, emptyShell('jade', 'cream', -8))),
    at(330, 1306, zoom(0.56, emptyShell('gold', 'coral', 6))),
    at(462, 1314, zoom(0.52, emptyShell('dark', 'gold', -4))),
    specks(46, 1200, 8),
  );

/** Confetti around new items that leaves the centre free, 750 × 620. */
const confetti = () => {
  const random = land.chance(21);
  const colors: ToneName[] = ['gold', 'coral', 'jade', 'water', 'dark', 'light'];
  return document(
    750,
    620,
    land.range(60, (i) => {
      // from the left over the top to the right
      const angle = Math.PI * (0.94 + random() * 1.12);
      const far = 230 + random() * 260;
      const [x, y] = [375 + Math.cos(angle) * far, 470 + Math.sin(angle) * far * 0.92];
      const tone = colors[i % colors.length] ?? 'gold';
      const size = 0.7 + random() * 0.7;
      const shape = [
        'M-9 -5L9 -7L8 6L-10 7Z',
        'M-12 2Q-6 -8 0 0T12 -2L12 4Q6 12 0 5T-12 8Z',
        'M0 -9L3 -3L9 0L3 3L0 9L-3 3L-9 0L-3 -3Z',
      ][i % 3];
      return at(
        Math.round(x),
        Math.round(y),
        turned(
          Math.round(random() * 360),
          zoom(size, path(shape ?? '', { fill: face(tone), stroke: ink, strokeWidth: 1.6 })),
        ),
      );
    }),
  );
};

export default [
  picture('unpack/gacha/band.png', band),
  picture('unpack/gacha/ten.jpg', hall),
  picture('unpack/gacha/confetti.png', confetti),
];
