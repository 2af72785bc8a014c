/*
 * Draws a head as named pieces of markup: the head itself plus exchangeable eyes and mouths. The
 * species picks skull, horns, ears and crowns from tables, and the skull supplies the points where
 * these are rooted. The pieces share one brush and are joined from back to front.
 */
import { brush, LINE } from './brush.ts';
import { distant } from './color.ts';
import { drawEyes, drawMouths } from './face.ts';
import { crownOf } from './features/crowns.ts';
import { EARS } from './features/ears.ts';
import type { Palette } from './features/feature.ts';
import { HORNS } from './features/horns.ts';
import { item, type Line, type Placing, place, points } from './outline.ts';
import { SKULLS, type Skull } from './skulls.ts';
import type { Species } from './species.ts';

/** Puts a feature at one of two roots: 0 is the near one, 1 the far one. */
const rooted = (roots: Line, side: 0 | 1, scale = 1, turn = 0): Placing => {
  const [x, y] = item(points(roots), side);
  return place(x, y, scale, turn);
};

/** The parts of the head around the middle of the skull; they will be enlarged by `size`. */
export function drawHead(
  name: string,
  size: number,
  species: Species,
  colors: Palette,
  marks: (b: ReturnType<typeof brush>, line: Line) => string,
): Record<string, string> {
  const b = brush(name, size);
  const skull: Skull = SKULLS[species.head];
  const [horn, ear] = [HORNS[species.horns], EARS[species.ears]];
  const crowns = (species.crown ?? []).map(crownOf);
  const far = { ...colors, skin: distant(colors.skin), accent: distant(colors.accent), horn: distant(colors.horn) };
  // Crowns sit on the third point of the skull's top line, moved 6 to the right.
  const [topX, topY] = item(points(skull.top), 2);
  const onTop = place(topX + 6, topY);
  const cheek = b.glow(...skull.cheek, 22, 14, colors.blush, 0.75);
  const face = marks(b, skull.top) + (skull.mask ? b.fill(skull.mask, colors.belly) : '') + cheek;
  // Order is depth: the skull covers the roots of both ears and the far horn, while the near horn
  // and crown fronts lie over it. A far ear is left out if the ears are long. Crowns may lack a
  // back or front; join turns that undefined into nothing.
  const head = [
    ...crowns.map(({ back }) => back?.(b, onTop, colors)),
    species.ears === 'long' ? '' : ear(b, rooted(skull.ears, 1, 0.7, 62), far),
    horn(b, rooted(skull.horns, 1, 0.84, 24), far),
    ear(b, rooted(skull.ears, 0), colors),
    b.solid(skull.outline, colors.skin, { depth: 12, inside: face }),
    skull.beak ? b.solid(skull.beak, colors.horn, { depth: 8 }) : '',
    ...crowns.map(({ front }) => front?.(b, onTop, colors)),
    horn(b, rooted(skull.horns, 0), colors),
    ...points(skull.nose).map(([x, y]) => b.fill(place(x, y)('-3.4 0.6, 0 -3, 3 0, 0 3.2'), LINE)),
  ];
  return {
    head: head.join(''),
    ...drawEyes(b, skull, species.eyes, colors.iris),
    ...drawMouths(b, skull, species.mouth === 'grin', skull.beak ? colors.horn : colors.belly),
  };
}
