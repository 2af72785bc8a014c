// Items and equipment: bag, smithy, smelting.

import { at, caption, face, icon, inked, newMark, outline, path, plate, tones, zoom } from '../kit/index.ts';
import { atlas } from '../pipeline/pictures.ts';
import { equipCard } from './equipCard.ts';
import { coinPicture } from './marks.ts';
import { signs, sized } from './parts.ts';
import { smithyParts } from './smithyParts.ts';

/** The paper of a blueprint. */
const paper = sized(
  92,
  92,
  path('M12 10C34 4 58 16 80 8C76 32 86 58 80 82C58 88 34 76 12 84C16 60 6 34 12 10Z', {
    fill: face('parchment'),
    ...inked,
  }),
  path('M18 28H74M18 46H76M20 64H74M32 14V80M52 14V82', outline(tones.water.base, 1.6, { opacity: 0.5 })),
);

/** A puzzle piece marks fragments. */
const fragment = sized(38, 38, at(2, 2, icon('jigsaw-piece', 34, 'gold')));

/**
 * The plate is centred by its margin of 5 (5 + 190 + 5 = 200), and the caption shares its middle
 * at x 100. The caption's y of 40 is close to the middle of the plate's 76, at 3 + 38 = 41.
 */
const smeltButton = sized(
  200,
  96,
  at(5, 3, plate(190, 76, { tone: 'fire', r: 28, lip: 9, raised: true })),
  caption('熔炼', { x: 100, y: 40, px: 44, tone: 'cream' }),
);

/**
 * Arguments of sized are built while this module loads, so newMark is called right here, before
 * its drawing is enlarged by 1.1. The spreads of equipCard and smithyParts stand first, so an
 * entry after them replaces one with the same name.
 */
export default [
  atlas('res/atlas/bag.atlas', {
    'bag_imagenew.png': sized(44, 30, at(2, 1, zoom(1.1, newMark()))),
    'debris.png': fragment,
    'equip_paper.png': paper,
  }),
  atlas('res/atlas/equip/detail.atlas', {
    ...equipCard,
    'clip_addNum.png': signs('0123456789+', 17, 26, 'jade'),
  }),
  atlas('res/atlas/equip/papers.atlas', {
    ...smithyParts,
    'img_dajlz.png': coinPicture(40, 'fire', 'anvil'),
  }),
  atlas('res/atlas/unpack/equip.atlas', {}),
  atlas('res/atlas/smelt.atlas', { 'smeltbth.png': smeltButton }),
];
