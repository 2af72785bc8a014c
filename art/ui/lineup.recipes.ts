// The lineup: slots on the ground, and buttons beside them.
import {
  at,
  button,
  caption,
  column,
  type Drawing,
  drawn,
  ellipse,
  glow,
  icon,
  outline,
  type ToneName,
  tones,
} from '../kit/index.ts';
import { atlas } from '../pipeline/pictures.ts';
import { act } from './furniture.ts';
import { padlock, spark } from './marks.ts';
import { sized } from './parts.ts';

/** A slot on the ground: unselected and selected, each 180 × 90. */
const places = () => {
  // The extra lights go between the disc and the dashed line, so a glow tints the disc but leaves
  // the dashes crisp. Without extras the list is empty and adds nothing.
  const ring = (tone: ToneName, ...light: Drawing[]): Drawing => [
    ellipse(90, 48, 84, 36, { fill: '#1d3a2c', opacity: 0.28 }),
    ellipse(90, 45, 80, 33, { fill: tones[tone].base, opacity: 0.5, stroke: tones[tone].edge, strokeWidth: 3 }),
    light,
    ellipse(90, 44, 66, 25, outline('#fffdf0', 4, { opacity: 0.9, strokeDasharray: '26 9' })),
  ];
  // The order is the frame order: 0 is jade, 1 is gold. Coordinates are those of a single cell of
  // 180 × 90, and the three sparks sit around the rim of the disc centred at (90, 45).
  return column(
    180,
    90,
    ring('jade'),
    ring(
      'gold',
      ellipse(90, 44, 80, 33, { fill: glow('lamp') }),
      ellipse(90, 45, 80, 33, outline(tones.gold.light, 5)),
      [
        [16, 30],
        [164, 34],
        [90, 80],
      ].map(([x = 0, y = 0]) => at(x, y, spark(9))),
    ),
  );
};

/** The main button of this view. */
const auto = sized(
  196,
  100,
  at(10, 20, button('', { width: 178, height: 66, studs: false })),
  at(0, 2, drawn('swords', 70)),
  caption('一键上阵', { x: 122, y: 51, px: 28, tone: 'cream', edge: tones.gold.edge }),
);

/** Shown above a slot that is still locked. */
const locked = sized(60, 64, at(6, 4, padlock(48)));

/**
 * With a size of 60, act makes pictures 82 high and at least 68 wide. A longer name widens the
 * picture: one measuring 88 gives 98. Changing a caption can therefore change the size of its
 * frame.
 */
export default [
  atlas('res/atlas/hero/lineup.atlas', {
    'clip_lineuppos.png': places,
    'btn_auto.png': auto,
    'btn_recommend.png': act('推荐阵容', 'coral', (px) => icon('light-bulb', px, 'gold'), 60),
    'btn_info.png': act('装备', 'teal', (px) => icon('breastplate', px, 'gold'), 60),
    'btn_property.png': act('属性', 'jade', (px) => icon('flame', px, 'fire'), 60),
    'locked.png': locked,
  }),
];
