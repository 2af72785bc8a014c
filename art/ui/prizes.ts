// Trophies, medals, ranks and chests.
import {
  at,
  caption,
  card,
  circle,
  column,
  dusk,
  ellipse,
  face,
  fonts,
  icon,
  ink,
  inked,
  lit,
  outline,
  path,
  stack,
  type ToneName,
  tones,
  zoom,
} from '../kit/index.ts';
import { solid } from '../scenery/things.ts';
import { tick } from './marks.ts';
import { type Draw, sized } from './parts.ts';

/**
 * Indexed by place - 1 and shared by `trophy` and `placeMedal`, so both show a place in the same
 * tone: 1 gold, 2 stone, 3 wood. Any other place falls back to gold but keeps its own number, so
 * `trophy(4)` would be a golden cup with a 4.
 */
const placeTones = ['gold', 'stone', 'wood'] as const;

/** A trophy for the first three places. */
export const trophy = (place: number): Draw =>
  sized(
    84,
    84,
    at(4, 2, icon('trophy', 76, placeTones[place - 1] ?? 'gold')),
    caption(place, { x: 42, y: 28, px: 30, font: fonts.number, tone: 'cream' }),
  );

/** A medal on a ribbon for the first three places. */
export const placeMedal = (place: number): Draw =>
  sized(
    60,
    68,
    path('M14 2H28L36 30L24 36ZM46 2H32L24 30L36 36Z', { fill: face('coral'), ...inked }),
    circle(30, 44, 20, { fill: tones.gold.edge, ...inked }),
    circle(30, 42, 20, { fill: face(placeTones[place - 1] ?? 'gold'), ...inked }),
    caption(place, { x: 30, y: 41, px: 26, font: fonts.number, tone: 'cream' }),
  );

/**
 * A shield without a number, already a `Draw`, so recipes use it without a call. The second path
 * repeats the shape as a gold line, 5 further in at the sides and 6 at the top and bottom. Both
 * are centred on x = 30; a change to one outline needs the same change in the other to keep the
 * border even.
 */
export const placeBadge = sized(
  60,
  62,
  path('M30 3L55 14V34C55 46 44 54 30 59C16 54 5 46 5 34V14Z', { fill: face('teal'), ...inked }),
  path('M30 9L50 18V33C50 43 41 49 30 53C19 49 10 43 10 33V18Z', outline(tones.gold.base, 2.5)),
);

/**
 * The two paths mirror each other at y = 14, half the picture's height, so an arrow keeps its
 * place when the direction changes. The tone does not follow from `down`; the caller chooses both.
 * `strokeWidth` has to come after `inked` to replace the width set there.
 */
export const arrow = (tone: ToneName, down: boolean): Draw =>
  sized(
    26,
    28,
    path(down ? 'M13 25L2 13H9V3H17V13H24Z' : 'M13 3L24 15H17V25H9V15H2Z', {
      fill: face(tone),
      ...inked,
      strokeWidth: 2.4,
    }),
  );

/** A row of a ranking. */
export const rankRow = (width: number, height: number): Draw =>
  sized(width, height, at(2, 2, card(width - 4, height - 9, 16)));

/** A treasure chest, 100 wide, with its base at (0, 0). An open one is empty and has a seal for "claimed". */
export const chest = (tone: ToneName, open: boolean): string =>
  stack(
    ellipse(0, 1, 48, 6, { fill: dusk, opacity: 0.3 }),
    open && [
      solid('M-44 -46C-48 -80 -38 -100 0 -100C38 -100 48 -80 44 -46Z', lit(tone, 0.85)),
      solid('M-35 -46C-38 -74 -30 -89 0 -89C30 -89 38 -74 35 -46Z', tones[tone].edge),
      path('M-34 -58C-34 -76 -26 -85 0 -85C26 -85 34 -76 34 -58', outline(tones[tone].deep, 5, { opacity: 0.8 })),
    ],
    solid('M-44 -48H44L40 0H-40Z', open ? lit(tone, 0.75) : face(tone)),
    !open && solid('M-46 -46C-46 -76 -34 -84 0 -84C34 -84 46 -76 46 -46Z', face(tone)),
    !open && path('M-40 -56C-38 -72 -28 -78 -8 -79', outline('#fff', 4, { opacity: 0.55 })),
    path(open ? 'M-28 -46V0M28 -46V0' : 'M-28 -80V0M28 -80V0', outline(tones.gold.edge, 11)),
    path(open ? 'M-28 -46V0M28 -46V0' : 'M-28 -80V0M28 -80V0', outline(open ? tones.gold.deep : tones.gold.base, 6)),
    path('M-46 -46H46', outline(ink, open ? 5 : 3)),
    !open && [solid('M-11 -56H11V-36L0 -28L-11 -36Z', face('gold')), circle(0, -44, 3.4, { fill: ink })],
    open && at(0, -24, tick(44)),
  );

/** Frame 0 is open, frame 1 closed. */
export const chestFrames =
  (tone: ToneName, px: number): Draw =>
  () =>
    column(px, px, ...[true, false].map((open) => at(px / 2, px * 0.91, zoom(px / 116, chest(tone, open)))));
