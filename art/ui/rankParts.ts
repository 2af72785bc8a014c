// Rankings: four tabs, and rows that highlight the first three ranks.
import {
  at,
  caption,
  card,
  column,
  drawn,
  face,
  fonts,
  inked,
  mix,
  outline,
  type PictureName,
  path,
  plate,
  rect,
  type ToneName,
  thin,
  tones,
  well,
} from '../kit/index.ts';
import { type Draw, medal, sized } from './parts.ts';

/** The selected tab is at the top: taller, golden, and overlapping the page. */
const head =
  (name: string, picture: PictureName, tone: ToneName): Draw =>
  () => {
    // Both states share a frame of 156 by 140, so the page can swap them without moving the tab.
    // The selected plate spans 20 to 126 and carries a pointer down to 137; the other spans 36 to
    // 120.
    const field = (chosen: boolean) => [
      at(
        4,
        chosen ? 20 : 36,
        plate(148, chosen ? 106 : 84, { tone: chosen ? 'gold' : 'teal', r: 20, lip: 6, raised: chosen }),
      ),
      chosen && path('M60 126H96L78 137Z', { fill: tones.gold.edge, ...thin }),
      at(
        78,
        chosen ? 42 : 52,
        medal(chosen ? 76 : 60, chosen ? tone : 'teal', (px) => drawn(picture, px)),
      ),
      caption(name, { x: 78, y: chosen ? 102 : 98, px: chosen ? 31 : 27, tone: chosen ? 'light' : 'cream' }),
    ];
    return column(156, 140, field(true), field(false));
  };

/**
 * Keyed by the place itself, so nothing is subtracted. Other places have no entry.
 */
const metals: Record<number, ToneName> = { 1: 'gold', 2: 'stone', 3: 'wood' };

/** A player or clan, 620 wide, with recesses for head, name and values. */
const row = (place: number): Draw => {
  // Undefined for place 0, which makes the highlight below drop out and leaves the plain card with
  // its recess.
  const metal = metals[place];
  return sized(
    620,
    122,
    at(3, 2, card(614, 112, 20)),
    metal && [
      rect(3, 2, 614, 112, 20, { fill: mix(tones[metal].light, '#ffffff', 0.3), ...inked, strokeWidth: 2 }),
      rect(7, 6, 606, 104, 16, outline(tones[metal].light, 3)),
      path('M3 30Q3 2 31 2H104L78 114H31Q3 114 3 86Z', { fill: face('teal') }),
      path('M104 2L78 114', outline(tones[metal].base, 6)),
    ],
    at(214, 48, well(386, 54, 13)),
  );
};

/** The player's own rank. */
const own: Draw = sized(
  620,
  64,
  at(4, 4, plate(612, 48, { tone: 'jade', r: 22, lip: 6 })),
  [40, 580].map((x) => path(`M${x - 9} 28L${x} 19L${x + 9} 28L${x} 37Z`, { fill: face('gold'), ...thin })),
);

/** Overlaps the frame: a cup between wings of laurel. */
const crest: Draw = sized(
  360,
  170,
  [-1, 1].map((side) =>
    [0, 1, 2, 3, 4, 5].map((i) => {
      // The angle in radians, measured from the bottom of the wreath: from 0.35 for the lowest
      // leaf to 2.15 for the highest.
      const a = 0.35 + i * 0.36;
      // Sine gives x and cosine y, so angle 0 is the bottom and `side` mirrors the wing. On the
      // right, leaf 0 lands at 217.0 154.0 and leaf 5 at 270.4 55.9.
      const [x, y] = [180 + side * Math.sin(a) * 108, 92 + Math.cos(a) * 66];
      // Moving before turning makes each leaf rotate around its own origin. The turn falls from 96
      // degrees to -24 in steps of 24, so low leaves lie flat and the top one leans inwards;
      // `side` flips the sign for the left wing.
      return `<g transform="translate(${x.toFixed(1)} ${y.toFixed(1)}) rotate(${(side * (96 - i * 24)).toFixed(0)})">${path('M0 15C-14 2 -11 -15 0 -24C11 -15 14 2 0 15Z', { fill: face('gold'), ...thin })}</g>`;
    }),
  ),
  at(
    180,
    80,
    medal(138, 'coral', (px) => drawn('trophy', px)),
  ),
  caption(1, { x: 180, y: 62, px: 34, font: fonts.number, tone: 'cream' }),
);

/** Frames of the rankings' atlas. */
export const rankParts = {
  'z01.png': head('战力', 'power', 'dark'),
  'z02.png': head('竞技', 'swords', 'coral'),
  'z03.png': head('部落', 'friends', 'water'),
  'z04.png': head('关卡', 'map', 'jade'),
  'row.png': row(0),
  'row_1.png': row(1),
  'row_2.png': row(2),
  'row_3.png': row(3),
  'own.png': own,
  'crest.png': crest,
} satisfies Record<string, Draw>;
