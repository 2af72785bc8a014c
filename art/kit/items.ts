/*
 * Draws item frames, a small badge and currency pictures as SVG text from the shared shapes, fills
 * and tones. A quality number picks a frame's tone and its number of jewels, and the strip lays
 * the frames side by side. Currencies are drawn in a fixed 48 unit square and scaled on request.
 */
import { face, hollow, inked, outline, thin } from './fills.ts';
import { diamond, plate } from './surfaces.ts';
import { at, circle, path, rect, stack, strip, zoom } from './svg.ts';
import { inks, qualityColors, qualityTone, radius, tones } from './tones.ts';
import { text } from './words.ts';

/** The frame of a quality from 0 to 6, with a light background. Higher qualities have more jewels. */
export function qualityFrame(quality: number, px = 104): string {
  // A quality outside the list of tones falls back to q0.
  const tone = qualityTone(quality);
  const jewel = (x: number, y: number) => diamond(x, y, 7, { fill: tones[tone].light, ...inked, strokeWidth: 1.8 });
  // The jewels come last to lie over the borders: quality 4 has two, 5 and 6 have four, and 6 also
  // swaps its tone for the rainbow fill. The lowest rect sits 4 px down, so the frame needs px + 4
  // of height, which the strip allows for with field - 8.
  return stack(
    rect(0, 4, px, px, radius.m, { fill: tones[tone].edge, ...inked }),
    rect(0, 0, px, px, radius.m, { fill: quality === 6 ? 'url(#rainbow)' : face(tone), ...inked }),
    rect(3, 3, px - 6, px - 6, radius.m - 3, outline('url(#sheen)', 2.5)),
    rect(9, 9, px - 18, px - 18, radius.s, { fill: hollow(tone), ...thin }),
    quality > 3 && [jewel(px / 2, 6), jewel(px / 2, px - 3)],
    quality > 4 && [jewel(5, px / 2), jewel(px - 5, px / 2)],
  );
}

/** The seven frames in a row, each filling its cell. */
export const qualityStrip = (field: number) =>
  strip(field, field, ...qualityColors.map((_, quality) => at(3, 2, qualityFrame(quality, field - 8))));

export const newMark = () =>
  stack(plate(36, 22, { tone: 'coral', r: 8, lip: 2 }), text('新', { x: 18, y: 11, px: 17, fill: inks.light }));

/** Currency pictures, 48 by 48. */
const currencies = {
  gold: () => [
    circle(24, 25, 21, { fill: tones.gold.edge, ...inked }),
    circle(24, 23, 21, { fill: face('gold'), ...inked }),
    path('M24 36C12 34 9 22 13 14C16 10 20 9 24 9C28 9 32 10 35 14C39 22 36 34 24 36Z', {
      fill: tones.gold.light,
      stroke: tones.gold.edge,
      strokeWidth: 2,
    }),
    path('M24 35V11M23 35L16 14M25 35L32 14', outline(tones.gold.deep, 2)),
  ],
  gems: () => [
    path('M12 8H36L46 21L24 44L2 21Z', { fill: face('water'), ...inked }),
    path('M2 21H46L36 8L30 21L24 44L18 21L12 8Z', { fill: '#fff', opacity: 0.28 }),
    path('M12 8L18 21L24 8L30 21L36 8M2 21H46M18 21L24 44L30 21', outline(tones.water.edge, 1.6)),
    path('M11 12L7 18', outline('#fff', 3)),
  ],
  energy: () => [
    path('M29 2L8 26H21L16 46L40 20H26Z', { fill: face('wind'), ...inked }),
    path('M27 8L15 22', outline('#fff', 3, { opacity: 0.8 })),
  ],
};

/**
 * The entry is a function, so only the requested picture is built. At 24 px its 48 units are
 * halved, strokes included.
 */
export const currency = (kind: keyof typeof currencies, px = 48) => zoom(px / 48, currencies[kind]());
