// The food basket that slides in on the dragon screen.
import { at, clipped, face, ink, inked, line, outline, path, rect, scene, thin, tones } from '../kit/index.ts';
import { picture } from '../pipeline/pictures.ts';
import { range } from '../scenery/shapes.ts';

/**
 * The panel is 318 × 420, and the picture is 62 higher to make room for the handle. Everything on
 * the panel is shifted down by that amount, so the cloth lies between y 82 and 374 in the picture
 * and encloses the area for the food.
 */
const [WIDTH, HEIGHT, HANDLE] = [318, 420, 62];

/** Wicker: every second strand passes behind. */
const wicker = (width: number, height: number) =>
  range(Math.ceil(height / 15), (j) =>
    range(Math.ceil(width / 30) + 1, (i) =>
      rect(i * 30 - (j % 2) * 15, j * 15, 28, 13, 6.5, {
        fill: face(j % 2 ? 'sand' : 'gold'),
        stroke: tones.gold.edge,
        strokeWidth: 1.4,
      }),
    ),
  );

/** A chequered cloth below the food. */
const cloth = (width: number, height: number) => [
  rect(0, 0, width, height, 0, { fill: tones.cream.light }),
  range(Math.ceil(width / 44), (i) => rect(i * 44, 0, 22, height, 0, { fill: tones.coral.base, opacity: 0.26 })),
  range(Math.ceil(height / 44), (j) => rect(0, j * 44, width, 22, 0, { fill: tones.coral.base, opacity: 0.26 })),
];

/** The food is placed between (23, 85) and (294, 368), with the button below. The handle extends above the panel. */
const basket = () => {
  // Twelve scallops of 23.2 make 278.4, which takes the hem from x 20 to the right end of the
  // cloth. Each one dips 6.5, half of its control point, and so reaches just below the cloth's
  // lower edge.
  const hem = range(12, () => 'q11.6 13 23.2 0').join('');
  // The handle comes first so that the basket covers its open ends. Its three strokes follow the
  // same curve and must change together: 27 of ink leaves a 3.5 outline around 20 of gold, and the
  // dashes add the binding. Its crest already touches the top of the picture.
  return scene(
    WIDTH,
    HEIGHT + HANDLE,
    300,
    path(`M70 ${HANDLE + 26}C70 -12 248 -12 248 ${HANDLE + 26}`, outline(ink, 27)),
    path(`M70 ${HANDLE + 26}C70 -12 248 -12 248 ${HANDLE + 26}`, outline(tones.gold.base, 20)),
    path(
      `M70 ${HANDLE + 26}C70 -12 248 -12 248 ${HANDLE + 26}`,
      outline(tones.gold.edge, 19, { strokeDasharray: '3 13', opacity: 0.6 }),
    ),
    at(
      0,
      HANDLE,
      rect(3, 14, WIDTH - 6, HEIGHT - 18, 34, { fill: tones.gold.edge, ...inked, strokeWidth: line.frame }),
      clipped(rect(3, 8, WIDTH - 6, HEIGHT - 18, 34), wicker(WIDTH, HEIGHT)),
      rect(3, 8, WIDTH - 6, HEIGHT - 18, 34, { fill: 'none', ...inked, strokeWidth: line.frame }),
      clipped(rect(16, 20, WIDTH - 32, HEIGHT - 128, 20), cloth(WIDTH, HEIGHT)),
      rect(16, 20, WIDTH - 32, HEIGHT - 128, 20, outline(tones.gold.edge, 3)),
      path(`M20 ${HEIGHT - 112}${hem}V${HEIGHT - 120}H20Z`, { fill: face('coral'), ...thin }),
    ),
  );
};

export default [picture('unpack/hero/basket.png', basket)];
