// The smithy's furnace hall.

import {
  at,
  circle,
  dusk,
  ellipse,
  face,
  glow,
  ink,
  outline,
  path,
  plate,
  rect,
  scene,
  thin,
  tones,
  zoom,
} from '../kit/index.ts';
import { picture } from '../pipeline/pictures.ts';
import * as land from '../scenery/index.ts';
import { sized } from '../ui/parts.ts';

// ---------------------------------------------------------------- smelting

const furnaceHall = () =>
  scene(
    750,
    1334,
    300,
    land.masonry(
      land.wall([-10, -10], [760, -10], [760, 1344], [-10, 1344]),
      24,
      9,
      'slate',
      (u, v) => 0.55 + 0.4 * Math.abs(u - 0.5) + 0.15 * v,
    ),
    circle(375, 520, 560, { fill: glow('fire'), opacity: 0.38 }),
    rect(0, 1130, 750, 204, 0, { fill: face('wood') }),
    path('M0 1130H750', outline(ink, 5)),
    [
      [110, 300],
      [640, 300],
    ].map(([x = 0, y = 0]) => at(x, y, zoom(1.5, land.lantern()))),
  );

/** The furnace between the six pieces, which fly to (318, 308) of the panel. */
const furnace = () => {
  const body = land.drum(196, 250, 0.12);
  // Drawn twice: first dark, then filled with fire, scaled to 0.86 and moved up by 10. The sides
  // of the fire are at about 79 instead of 92, which leaves a dark rim around it.
  const mouth = 'M-92 -60V-120C-92 -200 92 -200 92 -120V-60C60 -44 -60 -44 -92 -60Z';
  // The origin is moved to the ground at (320, 560), and heights are negative. The cap of the
  // chimney reaches -556, only 4 below the top edge, so nothing can be much taller. Parts go from
  // back to front: the chimney before the drum and dome, the gold band over the seam between those
  // two, the flames after the mouth, and the sill last, over the lower edge of the mouth.
  return scene(
    640,
    640,
    200,
    at(
      320,
      560,
      ellipse(0, 26, 236, 30, { fill: dusk, opacity: 0.4 }),
      land.masonry(land.wall([-46, -540], [46, -540], [56, -380], [-56, -380]), 6, 3, 'coral', (u) => 0.3 + 0.5 * u),
      land.solid('M-58 -556H58V-534H-58Z', face('stone')),
      land.masonry(body, 7, 11, 'stone', (u) => 0.15 + 0.75 * u),
      at(
        0,
        -248,
        land.shingles(land.dome(206, 170, 0.12), 7, 12, 'slate', (u, v) => 0.75 * u + 0.2 * v),
      ),
      land.solid('M-214 -250Q0 -196 214 -250V-228Q0 -172 -214 -228Z', face('gold')),
      land.solid(mouth, '#5a1420'),
      path(mouth, { fill: face('fire'), opacity: 0.85, transform: 'translate(0 -10) scale(0.86)' }),
      circle(0, -110, 130, { fill: glow('lamp'), opacity: 0.75 }),
      land.flame(0, -62, 1.6),
      land.flame(-46, -60, 1),
      land.flame(48, -60, 1.1),
      land.solid('M-118 -52H118L130 -26H-130Z', face('wood')),
    ),
  );
};

/**
 * Eight studs from x = 40 to 600 leave 40 free at both ends. Their y of 25 is the middle of the
 * plate, 3 + 44 / 2.
 */
const shelf = sized(
  640,
  60,
  at(4, 3, plate(632, 44, { tone: 'wood', r: 14, lip: 8 })),
  land.range(8, (i) => circle(40 + i * 80, 25, 4, { fill: tones.gold.light, ...thin })),
);

/**
 * The names say little about the content: slidimg.png is the studded shelf, and boximg.png is the
 * furnace.
 */
export default [
  picture('unpack/smelt/smeltbg.png', furnaceHall),
  picture('unpack/smelt/boximg.png', furnace),
  picture('unpack/smelt/slidimg.png', shelf),
];
