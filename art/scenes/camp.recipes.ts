// The background for another player and the dragons of their lineup: a glade at sunset, with five mossy stones for the
// dragons.
import { figure } from '../figures/stills.ts';
import {
  at,
  centred,
  circle,
  type Drawing,
  drawn,
  ellipse,
  face,
  glow,
  mirrored,
  outline,
  path,
  rect,
  scene,
  thin,
  tones,
  zoom,
} from '../kit/index.ts';
import { fence } from '../lands/works.ts';
import { picture } from '../pipeline/pictures.ts';
import * as land from '../scenery/index.ts';
import { sparks } from './light.ts';

/** Two, one, two: the same positions as in the card's layout. */
export const stands = [
  [222, 212],
  [448, 212],
  [336, 344],
  [222, 476],
  [448, 476],
] as const;

/** `things` are placed on the grass. */
const glade = (width: number, height: number, ...things: Drawing[]) =>
  scene(
    width,
    height,
    300,
    rect(0, 0, width, 200, 0, { fill: 'url(#sky)' }),
    circle(width * 0.2, 66, 190, { fill: glow('lamp'), opacity: 0.9 }),
    circle(width * 0.2, 66, 34, { fill: tones.lamp.light }),
    land.peak(width * 0.48, 78, 80, { color: '#a78fc4' }),
    land.peak(width * 0.86, 66, 96, { color: '#9a84bd' }),
    land.forest(
      [
        [-20, 116],
        [200, 104],
        [width + 20, 112],
      ],
      17,
      ['moss', 'jade', 'leaf'],
      5,
    ),
    land.hill(
      [
        [-20, 128],
        [width / 2, 116],
        [width + 20, 126],
      ],
      height,
      'meadow',
      7,
    ),
    at(54, 176, zoom(0.62, land.yurt(70, 110, 'coral'))),
    fence(
      [
        [130, 150],
        [width + 20, 146],
      ],
      24,
    ),
    things,
    at(0, height - 90, land.flowers(36, width, 80, 6)),
    sparks(14, 'lamp', (random) => [random() * width, 120 + random() * (height - 140)], 4),
  );

/**
 * Each stone is three flat ellipses painted from the back forward: a wide soft shadow 8 below the
 * stand, the dark rim 3 below it and the lit face 3 above it. The 6 units between rim and face
 * read as thickness, so for the stand (336, 344) they lie at 352, 347 and 341. Reversing the order
 * would bury the face. The positions come from the exported stands, so moving one there moves its
 * stone as well. The campfire at x 62 keeps clear of the nearest stone, which begins at 222 - 68 =
 * 154.
 */
const stones = () => [
  stands.map(([x, y]) => [
    ellipse(x, y + 8, 72, 21, { fill: tones.moss.edge, opacity: 0.5 }),
    ellipse(x, y + 3, 68, 19, { fill: tones.stone.edge, ...thin }),
    ellipse(x, y - 3, 68, 19, { fill: face('stone'), ...thin }),
  ]),
  at(62, 470, zoom(0.9, land.campfire())),
];

/** A chequered blanket with a basket. A friend is placed on it with the feet at (200, 268). */
const picnic = () => [
  ellipse(330, 284, 290, 62, { fill: tones.moss.edge, opacity: 0.4 }),
  land.solid('M96 238H560L636 318H24Z', face('cream')),
  land.range(7, (i) =>
    path(`M${126 + i * 66} 238H${159 + i * 66}L${118 + i * 88} 318H${74 + i * 88}Z`, {
      fill: tones.coral.base,
      opacity: 0.4,
    }),
  ),
  [258, 290].map((y) =>
    path(
      `M${96 - (y - 238) * 0.9} ${y}H${560 + (y - 238) * 0.95}`,
      outline(tones.coral.base, 15, { opacity: 0.3, strokeLinecap: 'butt' }),
    ),
  ),
  at(492, 272, zoom(1.5, land.basket('water', 'coral'))),
  centred(380, 262, 62, drawn('gift', 62)),
  at(596, 282, mirrored(0, 0, -1, zoom(0.4, figure('leafling')))),
];

/** Four possible friends. */
const meeting = () =>
  (['boy', 'leafling', 'girl', 'puddlepip'] as const).map((who, i) => at(190 + i * 104, 168, zoom(0.42, figure(who))));

/**
 * The three pictures share one glade, whose hills, forest and fence stretch with the width, while
 * the height sets how far down flowers and sparks reach. Sparks fall between 120 and height - 20,
 * so the 180 high meeting has them from 120 to 160. The picnic is lowered by 70, which puts the
 * friend's feet at (200, 338) in the finished picture instead of (200, 268).
 */
export default [
  picture('unpack/look/glade.jpg', () => glade(540, 548, stones())),
  picture('unpack/friend/meeting.jpg', () => glade(660, 180, meeting())),
  picture('unpack/friend/picnic.jpg', () => glade(660, 440, at(0, 70, picnic()))),
];
