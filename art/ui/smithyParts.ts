// The smithy: the slot for the piece of equipment, the entrance to the blueprints, captions.
import {
  at,
  centred,
  circle,
  type Drawing,
  drawn,
  face,
  glow,
  glyph,
  group,
  inked,
  line,
  outline,
  path,
  thin,
  tones,
  zoom,
} from '../kit/index.ts';
import { range } from '../scenery/shapes.ts';
import { act } from './furniture.ts';
import { rays } from './marks.ts';
import { type Draw, sized } from './parts.ts';

/** A round golden slot with eight rivets, 190 wide. */
const place = (...inside: Drawing[]): Draw =>
  sized(
    196,
    200,
    circle(98, 104, 90, { fill: tones.gold.edge, ...inked, strokeWidth: line.frame }),
    circle(98, 98, 90, { fill: face('gold'), ...inked, strokeWidth: line.frame }),
    circle(98, 98, 85, outline(tones.gold.light, 3)),
    range(8, (i) => {
      // The half step keeps the rivets off the axes: i = 0 gives 22.5°, near (171, 128), and the
      // others follow at 45° each. With a distance of 79 and a radius of 5 they span 74 to 84,
      // between the dark recess of 69 and the light ring at 85.
      const a = ((i + 0.5) * Math.PI) / 4;
      return circle(98 + Math.cos(a) * 79, 98 + Math.sin(a) * 79, 5, { fill: face('slate'), ...thin });
    }),
    circle(98, 98, 69, { fill: '#43141c', ...inked }),
    circle(98, 98, 66, { fill: glow('fire'), opacity: 0.65 }),
    inside,
  );

/**
 * Crosses at (98, 98), the centre of the slot. The same path is stroked twice, 24 wide and then
 * 13, so a dark edge of 5.5 remains on either side; in reverse order the light stroke would
 * vanish.
 */
const plus = [
  group({ opacity: 0.3, fill: tones.gold.light }, centred(98, 98, 96, zoom(96 / 512, glyph('scroll-unfurled')))),
  path('M98 66V130M66 98H130', outline(tones.gold.edge, 24)),
  path('M98 66V130M66 98H130', outline(tones.gold.light, 13)),
];

/** Frames of the atlas of blueprints. */
export const smithyParts = {
  'place.png': place(),
  'btn_place.png': place(plus),
  'shine.png': sized(420, 420, at(210, 210, rays(420, 16, 'lamp'))),
  'btn_shop.png': act('图纸商店', 'teal', (px) => drawn('scroll', px), 78),
} satisfies Record<string, Draw>;
