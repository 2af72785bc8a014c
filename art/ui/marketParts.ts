/*
 * Draws the larger pieces of the dragon house's market and breeding screens and gathers them in
 * one record of frame names, which the recipes of the house spread into their atlas. Simple pieces
 * are built by sized while the module loads. Those that need local helpers are functions that
 * prepare their shapes when called and return the finished picture, which is why some end by
 * calling the result of sized at once. Parts are mostly drawn around their own origin and then
 * placed, and what comes later covers what came before.
 */
import { statue } from '../figures/stills.ts';
import {
  at,
  caption,
  card,
  circle,
  clipped,
  document,
  dusk,
  ellipse,
  face,
  fonts,
  glow,
  glyph,
  group,
  inked,
  line,
  outline,
  path,
  rect,
  thin,
  tones,
  turned,
  well,
  zoom,
} from '../kit/index.ts';
import * as land from '../scenery/index.ts';
import { straw } from '../scenes/rooms.ts';
import { type Draw, sized } from './parts.ts';

/** A striped awning that overlaps the upper edge of a stall's page, 718 wide. */
const awning: Draw = () => {
  // Eleven stripes of 64 make 704, which leaves a margin of 7 at both sides of 718.
  const [stripes, width] = [11, 64];
  const lap = (i: number, top: number, bottom: number) => {
    // Neighbours share an edge, so there are no gaps. Stripe 5 runs from 327 to 391, around the
    // middle at 359.
    const [x0, x1] = [7 + i * width, 7 + (i + 1) * width];
    // Pulls the upper corners 7% towards the middle, so the cloth widens downwards: an outer
    // corner at 7 starts at 31.64, still behind the rod, which begins at 26.
    const inner = (x: number) => 359 + (x - 359) * 0.93;
    // Two curves form the hanging lobe, which reaches 30 below the given bottom: with 72, its
    // lowest point is at 102.
    return `M${inner(x0)} ${top}H${inner(x1)}L${x1} ${bottom}Q${x1} ${bottom + 30} ${(x0 + x1) / 2} ${bottom + 30}Q${x0} ${bottom + 30} ${x0} ${bottom}Z`;
  };
  // The shadows are drawn in a pass of their own, so none falls on a neighbouring stripe. An odd
  // number of stripes makes both ends coral. The rod comes last to hide the upper edges.
  return sized(
    718,
    112,
    land.range(stripes, (i) => path(lap(i, 14, 76), { fill: dusk, opacity: 0.3, transform: 'translate(0 8)' })),
    land.range(stripes, (i) => path(lap(i, 12, 72), { fill: face(i % 2 ? 'cream' : 'coral'), ...inked })),
    path('M10 70H708', outline(dusk, 5, { opacity: 0.16 })),
    rect(26, 3, 666, 16, 8, { fill: face('gold'), ...inked }),
  )();
};

/** A dragon on offer: picture and owner at the left, grades and traits in the recess. */
const row: Draw = sized(
  620,
  136,
  at(3, 2, card(614, 126, 20)),
  rect(10, 9, 108, 112, 16, { fill: tones.sand.base, opacity: 0.45 }),
  at(126, 48, well(444, 74, 14)),
);

/** The broken shell behind and in front of the offspring, whose feet are at (150, 66). */
const shells: Draw = () => {
  // A jagged upper edge over a round bowl, set around the origin so that it can be turned and
  // scaled in place.
  const shell = 'M-62 -34L-44 -16L-26 -38L-6 -14L16 -40L34 -16L54 -32C58 4 34 30 -4 30C-42 30 -64 4 -62 -34Z';
  // The group is opened and closed by separate strings among the parts, so they must stay a pair
  // with the shapes between them. The shell is scaled first, then turned, then moved.
  const half = (x: number, y: number, turn: number, size: number) =>
    at(
      x,
      y,
      `<g transform="rotate(${turn}) scale(${size})">`,
      path(shell, { fill: face('gold'), ...inked, strokeWidth: line.frame }),
      circle(-26, 4, 9, { fill: tones.coral.base, opacity: 0.85 }),
      circle(14, 8, 12, { fill: tones.coral.base, opacity: 0.85 }),
      path('M-50 -10Q-46 12 -30 20', outline('#fff', 5, { opacity: 0.6 })),
      '</g>',
    );
  // The turns of -16 and 20 degrees lean the halves outwards, and the space between them stays
  // free for the offspring.
  return sized(
    340,
    120,
    ellipse(170, 96, 160, 18, { fill: dusk, opacity: 0.35 }),
    half(52, 74, -16, 0.72),
    half(286, 76, 20, 0.66),
  )();
};

/** The egg in its nest, the centrepiece of the screen. Light shines through a crack. */
const egg: Draw = () => {
  // The shell spans 122 to both sides and from -168 to 146 in height. It serves as filling and as
  // clipping path, so both follow one change.
  const shape =
    'M0 -168C72 -168 122 -58 122 26C122 104 70 146 0 146C-70 146 -122 104 -122 26C-122 -58 -72 -168 0 -168Z';
  // An open line, drawn three times: a broad glow, a dark edge of 8 and a bright core of 4.
  const crack = 'M-58 -92L-34 -64L-12 -88L8 -56L34 -84L52 -58L74 -78';
  const spots = [
    [-66, -22, 25],
    [22, -8, 33],
    [84, 34, 22],
    [-30, 52, 29],
    [48, 84, 23],
    [-88, 64, 17],
    [-4, -128, 17],
  ];
  // The highlight is offset to the upper left in proportion to the radius: a spot of 25 at (-66,
  // -22) gets one at (-71.5, -28.5).
  const spot = ([x = 0, y = 0, r = 0]: number[]) => [
    ellipse(x, y, r, r * 1.08, { fill: tones.coral.base, stroke: tones.coral.deep, strokeWidth: 3 }),
    ellipse(x - r * 0.22, y - r * 0.26, r * 0.5, r * 0.46, { fill: tones.coral.light, opacity: 0.7 }),
  ];
  // Scaled by 1.22 and raised by 148, the egg ends about 30 below the point where the straw is
  // placed, so it sits in the nest and not on top of it. Clipping keeps the shade at the right,
  // which starts outside the shell, from spilling over.
  return document(
    560,
    590,
    circle(280, 270, 268, { fill: glow('lamp'), opacity: 0.85 }),
    at(
      280,
      490,
      straw(
        206,
        at(
          0,
          -148,
          '<g transform="scale(1.22)">',
          path(shape, { fill: face('gold'), ...inked, strokeWidth: 5 }),
          clipped(
            path(shape),
            spots.map(spot),
            path('M122 -20C128 96 60 150 -40 142C60 120 96 60 92 -60Z', { fill: tones.gold.edge, opacity: 0.28 }),
            path(crack, outline(tones.lamp.light, 20, { opacity: 0.6 })),
          ),
          path(crack, outline(tones.gold.edge, 8)),
          path(crack, outline('#fffdf0', 4)),
          path('M-84 -18C-80 -74 -56 -122 -26 -138', outline('#fff', 11, { opacity: 0.7 })),
          '</g>',
        ),
      ),
    ),
  );
};

/** Two captions, one of them lit. */
const track: Draw = sized(
  156,
  56,
  rect(2, 5, 152, 48, 22, { fill: tones.parchment.edge, opacity: 0.8 }),
  rect(2, 2, 152, 46, 22, { fill: tones.teal.edge, ...thin }),
  rect(5, 5, 146, 40, 19, outline(tones.gold.base, 2)),
);
/**
 * The width of 76 is half of the track's 152, so the knob covers one caption at a time.
 */
const knob: Draw = sized(
  76,
  48,
  rect(3, 5, 70, 38, 18, { fill: tones.gold.edge, ...thin }),
  rect(3, 2, 70, 38, 18, { fill: face('gold'), ...thin }),
  path('M12 12Q14 7 22 7H40', outline('#fff', 3, { opacity: 0.7 })),
);

/** The placeholder for the player's own dragon at the left, with its feet at (200, 380). */
const own: Draw = () =>
  document(
    380,
    400,
    group({ opacity: 0.85 }, at(200, 380, zoom(0.96, statue('gustbeak')))),
    caption('?', { x: 200, y: 256, px: 120, font: fonts.number, tone: 'gold' }),
  );

/** The status of a dragon in the warehouse. Its picture covers the left end. */
const status: Draw = sized(
  174,
  72,
  rect(2, 6, 170, 62, 16, { fill: tones.wood.edge, ...inked }),
  rect(2, 2, 170, 60, 16, { fill: face('wood'), ...inked }),
  rect(34, 10, 130, 44, 11, { fill: '#051318', ...thin }),
);

/** Applications for a dragon: letters on a post with a heart. */
const letters: Draw = () => {
  // The sheet is centred on the origin, so it turns around its own middle. The heart is scaled
  // from 512 units to 22 and moved back by 11 to centre it under the flap's tip.
  const letter = (x: number, y: number, turn: number) =>
    at(
      x,
      y,
      turned(
        turn,
        rect(-46, -31, 92, 62, 7, { fill: dusk, opacity: 0.3, transform: 'translate(3 6)' }),
        rect(-46, -31, 92, 62, 7, { fill: face('cream'), ...inked }),
        path('M-43 -27L0 6L43 -27', outline(tones.parchment.edge, 4)),
        at(-11, -6, zoom(22 / 512, `<g fill="${tones.coral.base}">${glyph('hearts')}</g>`)),
      ),
    );
  // The post comes before the board, which hides its upper part. Later letters overlap earlier
  // ones, and the medallion sits on the board's top edge, centred at x 125 like the post.
  return sized(
    250,
    300,
    ellipse(125, 288, 66, 10, { fill: dusk, opacity: 0.35 }),
    rect(113, 150, 24, 138, 5, { fill: face('wood'), ...inked }),
    rect(12, 38, 226, 158, 18, { fill: tones.wood.edge, ...inked, strokeWidth: line.frame }),
    rect(12, 32, 226, 156, 18, { fill: face('wood'), ...inked, strokeWidth: line.frame }),
    rect(26, 46, 198, 128, 10, { fill: tones.sand.base, ...thin }),
    letter(88, 92, -9),
    letter(166, 104, 8),
    letter(118, 142, 2),
    circle(125, 32, 26, { fill: tones.gold.edge, ...inked }),
    circle(125, 29, 26, { fill: face('gold'), ...inked }),
    at(108, 11, zoom(34 / 512, `<g fill="${tones.coral.base}">${glyph('hearts')}</g>`)),
  )();
};

/** Frames of the atlas of the dragon house. */
export const marketParts = {
  'awning.png': awning,
  'row.png': row,
  'shells.png': shells,
  'egg_2.png': egg,
  'letters.png': letters,
  'own.png': own,
  'status.png': status,
  'switch.png': track,
  'knob.png': knob,
} satisfies Record<string, Draw>;
