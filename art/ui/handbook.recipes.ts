// The dragon handbook: headings by role, the cover of unknown dragons, the collection's chest.
import {
  at,
  barFill,
  caption,
  circle,
  column,
  type Drawing,
  face,
  glow,
  glyphTile,
  inked,
  outline,
  path,
  rect,
  stack,
  tones,
  zoom,
} from '../kit/index.ts';
import { atlas } from '../pipeline/pictures.ts';
import { attributes, chosenFrame } from './marks.ts';
import { type Draw, groove, sized } from './parts.ts';
import { chest } from './prizes.ts';

const roles = [
  ['attack', '攻击'],
  ['defence', '防御'],
  ['speed', '速度'],
  ['life', '生命'],
] as const;

/** A heading above the dragons of a role, 690 × 50. */
const heading = ([name, words]: (typeof roles)[number]): Drawing => [
  rect(8, 7, 674, 38, 12, { fill: '#ffffff', opacity: 0.07 }),
  at(14, 3, glyphTile(attributes[name][0], 40, attributes[name][1])),
  caption(words, { x: 104, y: 25, px: 28, tone: 'light' }),
  path('M146 26H672', outline(tones.gold.base, 3, { opacity: 0.55 })),
];

/** The cover of an unknown dragon: dark with a question mark. */
const unknown = sized(
  100,
  100,
  rect(3, 3, 94, 94, 20, { fill: '#101c2c', opacity: 0.72 }),
  caption('?', { x: 50, y: 50, px: 46, tone: 'stone', font: 'Baloo 2' }),
);

/** Closed, claimable with a glow, and empty. */
const chests: Draw = () =>
  column(
    110,
    104,
    at(55, 96, zoom(0.86, chest('wood', false))),
    stack(circle(55, 52, 54, { fill: glow('lamp') }), at(55, 96, zoom(0.92, chest('gold', false)))),
    at(55, 96, zoom(0.82, chest('wood', true))),
  );

/** A ring around an innate skill. */
const born = sized(
  76,
  78,
  rect(3, 7, 70, 68, 18, { fill: tones.gold.edge, ...inked }),
  rect(3, 3, 70, 68, 18, { fill: face('gold'), ...inked }),
);

export default [
  atlas('res/atlas/handbook.atlas', {
    'clip_img_type.png': () => column(690, 50, ...roles.map((role) => stack(heading(role)))),
    'unknown.png': unknown,
    'chosen.png': chosenFrame(112),
    'clip_box.png': chests,
    'born.png': born,
    'progress.png': groove(120, 36),
    'progress_bar.png': sized(120, 36, at(8, 8, barFill(104, 20, 'jade'))),
  }),
];
