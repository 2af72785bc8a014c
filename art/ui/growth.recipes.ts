// Features that make the keeper and the dragons stronger: altar, talents, learning skills.

import { circle, diamond, face, ink, inked, outline, path, type ToneName, thin, tones } from '../kit/index.ts';
import { atlas } from '../pipeline/pictures.ts';
import { type Draw, fill, round, signs, sized } from './parts.ts';
import { talentTree } from './talentTree.ts';

/**
 * The tone circle is drawn twice, 4 lower in the edge colour first, so that a dark lip shows under
 * the coloured disc. The teal disc of radius 44 on one of 56 leaves a coloured ring 12 wide.
 */
const slot = (tone: ToneName): Draw =>
  sized(
    130,
    134,
    circle(65, 69, 56, { fill: tones[tone].edge, ...inked }),
    circle(65, 65, 56, { fill: face(tone), ...inked }),
    circle(65, 65, 44, { fill: face('teal'), ...thin }),
  );

/**
 * The wider ink stroke must come first: 34 against 22 leaves a dark border of 6 on both sides of
 * the bars. The highlight is shifted by 5 and stops before the crossing, so it lights the upper
 * and left arms alone.
 */
const plus = (tone: ToneName): Draw =>
  sized(
    120,
    120,
    path('M60 18V102M18 60H102', outline(ink, 34)),
    path('M60 18V102M18 60H102', outline(tones[tone].base, 22)),
    path('M55 20V54M20 55H54', outline(tones[tone].light, 6, { opacity: 0.8 })),
  );

/**
 * The spread comes first, so a frame named below it replaces one of the same name from talentTree.
 */
export default [
  atlas('res/atlas/altar.atlas', {
    'clip_jtleve.png': signs('0123456789', 30, 44, 'gold'),
  }),
  atlas('res/atlas/roleskill.atlas', {
    ...talentTree,
    'img_bg_tfkt6.png': slot('coral'),
    'img_bg_tfkt7.png': slot('wind'),
    'btn_tfmore.png': plus('coral'),
    'btn_tfmore2.png': plus('jade'),
    'btn_tfclose.png': round('minus', 'coral', 44),
  }),
  atlas('res/atlas/hero/skill.atlas', {
    'img_bg_skillt.png': fill('jade', 82, 12),
    'img_bg_jndson.png': fill('gold', 82, 12),
    'rank.png': sized(
      18,
      20,
      diamond(9, 10, 7.5, { fill: face('coral'), ...thin }),
      circle(7, 7, 1.8, { fill: '#fff' }),
    ),
  }),
];
