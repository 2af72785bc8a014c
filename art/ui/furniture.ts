// Other common parts of screens: short pages, trays for rows of pictures, name plaques, medals.
import {
  at,
  caption,
  type Drawing,
  document,
  dusk,
  face,
  glint,
  ink,
  inked,
  line,
  outline,
  path,
  rect,
  type ToneName,
  thin,
  tones,
} from '../kit/index.ts';
import { type Draw, medal, sized, widthOf } from './parts.ts';

/** A framed page without ornaments, for content that reaches into the corners. Margins of 40. */
const sheet = (): string => {
  const ring = (inset: number, style: Record<string, string | number>) =>
    rect(4 + inset, 4 + inset, 112 - 2 * inset, 112 - 2 * inset, 26 - inset * 0.75, style);
  return document(
    120,
    122,
    at(0, 3, ring(0, { fill: ink, opacity: 0.25 })),
    ring(0, { fill: tones.gold.base, ...inked, strokeWidth: line.frame }),
    ring(3, outline(tones.gold.light, 2)),
    ring(7, { fill: tones.teal.base, ...thin }),
    ring(13, { fill: 'url(#paper-slice)', ...thin }),
    ring(17, outline(tones.parchment.edge, 5, { strokeOpacity: 0.2 })),
  );
};

/** A golden frame around a scene, open in the middle. Margins of 40. */
const frame = (): string => {
  const ring = (inset: number, style: Record<string, string | number>) =>
    rect(inset, inset, 120 - 2 * inset, 120 - 2 * inset, 28 - inset * 0.8, { fill: 'none', ...style });
  return document(
    120,
    120,
    ring(8, { stroke: ink, strokeWidth: 16 }),
    ring(8, { stroke: tones.gold.base, strokeWidth: 10 }),
    ring(5, { stroke: tones.gold.light, strokeWidth: 2 }),
    ring(17, { stroke: dusk, strokeWidth: 5, strokeOpacity: 0.25 }),
  );
};

/** A wooden tray with a dark bottom, for pictures in coloured frames. Margins of 40. */
const tray = (): string =>
  document(
    120,
    124,
    rect(4, 10, 112, 110, 26, { fill: tones.wood.edge, ...inked, strokeWidth: line.frame }),
    rect(4, 4, 112, 110, 26, { fill: face('wood'), ...inked, strokeWidth: line.frame }),
    rect(8, 8, 104, 102, 22, outline(tones.wood.light, 2.5, { opacity: 0.7 })),
    rect(16, 16, 88, 86, 16, { fill: tones.teal.edge, ...thin }),
    rect(19, 19, 82, 80, 14, outline(tones.gold.base, 2, { opacity: 0.8 })),
    path('M20 34V32Q20 20 32 20H88', outline('#000', 5, { opacity: 0.25 })),
  );

/** A small tray behind a name over a scene. Margins of 24. */
const plaque = (): string =>
  document(
    80,
    66,
    rect(3, 8, 74, 54, 18, { fill: tones.wood.edge, ...inked }),
    rect(3, 3, 74, 54, 18, { fill: face('gold'), ...inked }),
    rect(6, 6, 68, 48, 15, outline(tones.gold.light, 2)),
    rect(10, 10, 60, 40, 11, { fill: tones.teal.edge, ...thin }),
  );

/** A secondary action: its icon on a medal, its name below. */
export const act = (name: string, tone: ToneName, draw: (px: number) => Drawing, px = 66): Draw => {
  const width = Math.max(px + 8, widthOf(name, 22) + 10);
  return sized(
    width,
    px + 22,
    at(width / 2, px / 2 + 3, medal(px, tone, draw)),
    caption(name, { x: width / 2, y: px + 5, px: 22, tone: 'cream' }),
  );
};

/** A card for a future improvement. Margins of 22. */
const gain = sized(
  60,
  66,
  rect(2, 8, 56, 54, 18, { fill: tones.jade.edge, opacity: 0.5 }),
  rect(2, 2, 56, 56, 18, { fill: '#dcf6d2', stroke: tones.jade.deep, strokeWidth: 3 }),
  rect(6, 6, 48, 48, 14, outline('#fff', 2, { strokeOpacity: 0.9 })),
);

/** An arrow from the current to the new value. */
const onward = sized(
  76,
  72,
  path('M8 26H34V8L68 35L34 62V44H8Z', { fill: tones.jade.edge, ...inked, transform: 'translate(0 4)' }),
  path('M8 26H34V8L68 35L34 62V44H8Z', { fill: face('jade'), ...inked }),
  path('M13 31H39V19', outline('#fff', 3.5, { opacity: 0.6 })),
);

/** The handle that opens and closes a tray. */
const handle = sized(
  112,
  52,
  path('M10 48V26Q10 6 30 6H82Q102 6 102 26V48Z', { fill: face('wood'), ...inked, strokeWidth: line.frame }),
  rect(22, 13, 68, 32, 14, { fill: face('gold'), ...thin }),
  glint(28, 18, 8),
);

/** The arrow on it, pointing up. */
const arrow = sized(
  40,
  24,
  path('M9 17L20 7L31 17', outline(tones.gold.edge, 10)),
  path('M9 17L20 7L31 17', outline(tones.cream.light, 5)),
);

/** A translucent dark background for light text over a scene. Margins of 20. */
const shade = sized(
  56,
  56,
  rect(2, 2, 52, 52, 16, { fill: '#0b2230', opacity: 0.62 }),
  rect(3, 3, 50, 50, 15, outline(tones.gold.base, 2, { opacity: 0.7 })),
);

/** Frames of the common atlas. */
export const furniture = {
  'sheet.png': sheet,
  'frame.png': frame,
  'tray.png': tray,
  'plaque.png': plaque,
  'shade.png': shade,
  'card_gain.png': gain,
  'onward.png': onward,
  'handle.png': handle,
  'handle_arrow.png': arrow,
} satisfies Record<string, Draw>;
