// Below the old tree: the background of the talents, with all roots unlit. The screen draws lit roots over them.
import {
  at,
  centred,
  circle,
  ellipse,
  face,
  glow,
  group,
  icon,
  inked,
  lit,
  mirrored,
  outline,
  path,
  rect,
  scene,
  tag,
  tones,
  zoom,
} from '../kit/index.ts';
import { mushroom } from '../lands/strips/growth.ts';
import { picture } from '../pipeline/pictures.ts';
import * as land from '../scenery/index.ts';
import { placeOf, root } from '../ui/talentTree.ts';
import { crystals, sparks } from './light.ts';

/** Slots with a root that runs down or level to the left. The right half is mirrored. */
const down = [31, 33, 35, 37, 42, 44, 46];
const level = [22, 24, 26, 28];

/**
 * The places come from the same module as the roots themselves, so a slot that moves there also
 * moves here. The function is called twice, once as it is and once mirrored, where x becomes 750 -
 * x: a root at 200 appears again at 550.
 */
const half = () => [
  down.map((from) => at(...placeOf(from), root('down', false))),
  level.map((from) => at(...placeOf(from), root('level', false))),
];

/**
 * The gradient runs straight down, as both x values are equal. Its offsets are fractions of the
 * filled box, so the third colour is reached at about y = 734 of 1334. The fill finds it by its
 * id, which has to be unique in the picture.
 */
const soil = () => [
  tag(
    'linearGradient',
    { id: 'soil', x1: 0, y1: 0, x2: 0, y2: 1 },
    (
      [
        [0, '#a0663c'],
        [0.2, '#7b4538'],
        [0.55, '#4b2c46'],
        [1, '#2c1c40'],
      ] as const
    ).map(([offset, stopColor]) => tag('stop', { offset, stopColor })),
  ),
  rect(0, 0, 750, 1334, 0, { fill: 'url(#soil)' }),
];

const pebbles = () => {
  // The fixed number keeps the pebbles independent of everything else in the scene.
  const random = land.chance(21);
  return land.range(46, () => {
    // Pebbles have a radius from 6 to 23 and stay between y = 150 and 1200. The fourth random
    // value of each pebble is its shade, so the order of these calls is part of the pattern.
    const [x, y, r] = [random() * 750, 150 + random() * 1050, 6 + random() * 17];
    return at(
      x,
      y,
      ellipse(0, 0, r * 1.2, r, { fill: lit('wood', 0.75 + random() * 0.25), opacity: 0.42 }),
      path(
        `M${-r * 0.7} ${-r * 0.3}Q${-r * 0.3} ${-r * 0.8} ${r * 0.3} ${-r * 0.7}`,
        outline('#ffe3b8', 2.5, { opacity: 0.22 }),
      ),
    );
  });
};

/** Thick decorative roots that come down from the tree. */
const wild = (side: number) => {
  // Two strands, relative to the point (375, 60) that also serves as the mirror axis. The same
  // path is stroked three times, from wide to narrow: a dark edge of 34, the wood of 22 and a
  // light line of 6, moved up and left. In another order the wide strokes would cover the narrow
  // ones.
  const way = 'M40 60C-60 150 -150 110 -230 190C-300 250 -330 330 -420 380M-120 128C-150 200 -240 240 -250 300';
  return mirrored(
    375,
    60,
    side,
    path(way, outline('#2f1a2c', 34, { opacity: 0.55 })),
    path(way, outline(tones.wood.deep, 22, { opacity: 0.75 })),
    path(way, outline(tones.wood.base, 6, { opacity: 0.5, transform: 'translate(-3 -5)' })),
  );
};

/**
 * The fossils are faint and lie under the glows. The trunk comes after the wild roots and hides
 * where they begin, and the talent roots follow it, so that no decoration below covers them except
 * the crystals, mushrooms and sparks at the end. Sparks keep to y = 140 to 1000.
 */
const roots = () =>
  scene(
    750,
    1334,
    300,
    soil(),
    pebbles(),
    group(
      { opacity: 0.16 },
      centred(92, 800, 150, icon('dinosaur-bones', 150, 'cream')),
      centred(660, 560, 130, icon('ammonite-fossil', 130, 'cream')),
    ),
    circle(375, 60, 420, { fill: glow('lamp'), opacity: 0.75 }),
    circle(375, 640, 420, { fill: glow('coral'), opacity: 0.16 }),
    wild(1),
    wild(-1),
    path('M300 60C330 160 340 220 352 344H398C410 220 420 160 450 60Z', { fill: face('wood'), ...inked }),
    path(
      'M352 80C362 180 360 240 366 320M392 80C388 170 392 230 386 310',
      outline(tones.wood.edge, 4, { opacity: 0.5 }),
    ),
    half(),
    mirrored(750, 0, -1, half()),
    at(36, 1000, zoom(0.8, crystals('water'))),
    at(716, 1000, zoom(0.9, crystals('dark'))),
    at(726, 300, zoom(0.54, crystals('coral'))),
    at(160, 1004, zoom(0.8, mushroom('water'))),
    at(600, 1004, zoom(0.7, mushroom('coral'))),
    sparks(40, 'lamp', (random) => [random() * 750, 140 + random() * 860]),
  );

export default [picture('unpack/roleskill/roots.jpg', roots)];
