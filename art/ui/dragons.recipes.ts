// The dragon screens: list, slots, lineup, handbook, catalogue.

import {
  at,
  centred,
  document,
  glyphTile,
  group,
  heading,
  icon,
  newMark,
  outline,
  panel,
  path,
  plate,
  rect,
  stack,
  strip,
  tones,
  well,
  zoom,
} from '../kit/index.ts';
import { atlas, picture } from '../pipeline/pictures.ts';
import { spottedEgg } from '../scenery/things.ts';
import { dragonPage } from './dragonPage.ts';
import { chosenFrame, elementBadge } from './marks.ts';
import { sized, words } from './parts.ts';

/**
 * Draws the frames of the dragon screens and exports them as recipes that tie each drawing to a
 * file name. Small shared parts come from the kit and from marks, while the element chart is put
 * together here from its own ring of badges and arrows. The frames go into atlases, and the chart
 * becomes a picture of its own.
 */
const eggPair = () =>
  strip(
    36,
    42,
    at(18, 23, zoom(0.66, spottedEgg('gold', 'coral'))),
    group({ opacity: 0.35 }, at(18, 23, zoom(0.66, spottedEgg('slate', 'cream')))),
  );

const cardBack = sized(
  90,
  90,
  at(2, 1, plate(86, 82, { tone: 'dark', r: 16 })),
  rect(11, 10, 68, 64, 10, outline(tones.gold.base, 2.5)),
  centred(45, 42, 48, icon('dragon-spiral', 48, 'gold')),
);

/** Fire beats wind, wind beats earth, earth beats water, water beats fire. */
const circleOfElements = (px: number): string => {
  // Going clockwise, each element beats the next one: 1 beats 3, 3 beats 2, 2 beats 4, and 4 beats
  // 1 again. Any other order would make the arrows wrong.
  const round = [1, 3, 2, 4];
  // Index 0 is at the top and the others follow clockwise in quarter turns. At px = 400 the radius
  // is 120, so spot 0 is (0, -120) and spot 1 is (120, 0).
  const spot = (i: number, r = px * 0.3): [number, number] => [
    Math.cos((i * Math.PI) / 2 - Math.PI / 2) * r,
    Math.sin((i * Math.PI) / 2 - Math.PI / 2) * r,
  ];
  const arrow = (i: number) => {
    // The arrow is drawn at the top, pointing right, then turned to 45, 135, 225 or 315 degrees,
    // midway between two badges.
    const a = i * 90 + 45;
    return group(
      { transform: `rotate(${a})` },
      path(
        `M${-px * 0.1} ${-px * 0.31}Q0 ${-px * 0.345} ${px * 0.1} ${-px * 0.31}`,
        outline(tones.coral.base, px * 0.035),
      ),
      path(`M${px * 0.07} ${-px * 0.37}L${px * 0.13} ${-px * 0.295}L${px * 0.045} ${-px * 0.265}Z`, {
        fill: tones.coral.base,
        stroke: tones.coral.base,
        strokeWidth: px * 0.01,
        strokeLinejoin: 'round',
      }),
    );
  };
  return stack(
    [0, 1, 2, 3].map(arrow),
    round.map((element, i) => at(...spot(i), elementBadge(element, px * 0.24))),
  );
};

/** A chart of which element is strong against which. Light beats darkness, darkness the other four. */
const elementChart = () => {
  // The shaft starts at x and the tip is 38 further right: 184 gives a tip at 222, before the
  // badge placed at 274.
  const arrow = (x: number) =>
    path(`M${x} 520H${x + 34}M${x + 24} 508L${x + 38} 520L${x + 24} 532`, outline(tones.coral.base, 8));
  // Two rows of two, at x 420 and 466 and y 498 and 544, so the block is level with the row at
  // 520.
  const four = [1, 2, 3, 4].map((element, i) =>
    at(420 + (i % 2) * 46, 498 + Math.floor(i / 2) * 46, elementBadge(element, 42)),
  );
  return document(
    560,
    620,
    at(6, 5, panel(548, 600)),
    at(20, 70, heading('属性克制', 520)),
    at(280, 284, circleOfElements(400)),
    at(130, 520, elementBadge(6, 84)),
    arrow(184),
    at(274, 520, elementBadge(5, 84)),
    arrow(330),
    four,
  );
};

/**
 * dragonPage is spread first, so a frame of the same name listed after it replaces its drawing.
 */
export default [
  atlas('res/atlas/hero.atlas', {
    ...dragonPage,
    'clip_dandan.png': eggPair,
    'image_exp.png': sized(92, 30, at(1, 1, plate(90, 22, { tone: 'jade', r: 8, lip: 3 }))),
    'image_exp1.png': words('经验', { px: 18 }),
    'img_bg_cwjn2.png': cardBack,
    'img_bg_kuangxz.png': chosenFrame(122),
    'img_bg_zbk.png': sized(76, 78, at(1, 1, well(74, 74, 16))),
    'img_petnew.png': sized(44, 30, at(2, 1, zoom(1.1, newMark()))),
  }),
  atlas('res/atlas/lineup.atlas', {}),
  atlas('res/atlas/graphtag.atlas', {
    'atk.png': sized(70, 74, at(1, 1, glyphTile('crossed-swords', 66, 'coral'))),
    'checkDef.png': sized(70, 74, at(1, 1, glyphTile('edged-shield', 66, 'water'))),
  }),
  picture('unpack/hero/bysxkz.png', elementChart),
];
