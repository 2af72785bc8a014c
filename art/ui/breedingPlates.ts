// Parts of the breeding screens above the hall: plates for the two dragons, value ranges and locks.

import { drawEgg } from '../figures/eggs.ts';
import { statue } from '../figures/stills.ts';
import {
  at,
  button,
  caption,
  centred,
  circle,
  column,
  document,
  face,
  fonts,
  glow,
  glyph,
  group,
  icon,
  ink,
  inked,
  line,
  mirrored,
  mix,
  outline,
  path,
  plate,
  rect,
  type ToneName,
  tab,
  thin,
  tones,
  well,
  zoom,
} from '../kit/index.ts';
import { padlock, rays } from './marks.ts';
import { type Draw, medal, round, sized } from './parts.ts';

/**
 * A page that slides in from the side and ends 33 px before its picture, which leaves a narrow gap between two of them.
 * Its margins match the layout: 29 at the top, 70 at the bottom, 20 outside and 357 inside.
 */
const half = (trim: ToneName): string => {
  const sheet = (inset: number, r: number) =>
    `M-30 ${4 + inset}H${345 - inset - r}q${r} 0 ${r} ${r}V${106 - inset - r}q0 ${r} ${-r} ${r}H-30`;
  return [
    path(sheet(0, 24), { fill: tones.gold.edge, ...inked, strokeWidth: line.frame, transform: 'translate(0 4)' }),
    path(sheet(0, 24), { fill: tones.gold.base, ...inked, strokeWidth: line.frame }),
    path(sheet(3, 21), outline(tones.gold.light, 2)),
    path(sheet(7, 18), { fill: tones[trim].base, ...thin }),
    path(sheet(13, 14), { fill: '#fdf0d0', ...thin }),
    path(sheet(17, 11), outline(tones.parchment.edge, 5, { strokeOpacity: 0.2 })),
  ].join('');
};

/** The player's dragon is marked in teal, the partner in wood, on all breeding screens. */
const leftHalf = sized(380, 116, half('teal'));
const rightHalf = sized(380, 116, mirrored(380, 0, -1, half('wood')));

/** Marks values that come from one of the two parents. */
const parent = (tone: ToneName, side: number): Draw =>
  sized(
    64,
    66,
    at(1, 1, plate(62, 58, { tone, r: 16 })),
    mirrored(32, 30, side, centred(0, 0, 46, icon('dragon-head', 46, tone === 'teal' ? 'jade' : 'gold'))),
  );

/**
 * The button for the possible offspring: an egg in a ring of light, with its caption on the gold. It rotates about (70,
 * 70).
 */
const preview: Draw = () =>
  document(
    140,
    140,
    at(70, 62, rays(140, 12, 'light')),
    at(
      70,
      56,
      medal(106, 'coral', (px) => icon('hearts', px, 'coral')),
    ),
    circle(70, 54, 43, { fill: glow('light'), opacity: 0.9 }),
    at(70, 86, zoom(0.56, drawEgg('light', 0))),
    at(8, 90, button('', { width: 124, height: 40, studs: false })),
  );

const tabs = column(146, 100, at(2, 2, tab('', { chosen: true, width: 142 })), at(2, 2, tab('', { width: 142 })));

/**
 * The range below (points left) or above (points right) a value. Dark, since the game writes on it in bright red and
 * green.
 */
const wedge = (tone: ToneName, side: number): Draw => {
  const shape = 'M3 25L16 6H126Q135 6 135 15V35Q135 44 126 44H16Z';
  return sized(
    138,
    52,
    mirrored(
      side > 0 ? 0 : 138,
      0,
      side,
      path(shape, { fill: tones[tone].edge, ...inked, transform: 'translate(0 4)' }),
      path(shape, { fill: face(tone), ...inked }),
      path('M12 25L21 12H124Q129 12 129 17V33Q129 38 124 38H21Z', {
        fill: mix(tones[tone].edge, '#000000', 0.55),
        ...thin,
      }),
    ),
  );
};

/** Shown below the left wedge if the value can't fall. */
const kept = sized(
  138,
  50,
  at(4, 8, well(130, 34, 10)),
  group({ fill: tones.sand.edge, opacity: 0.35 }, at(56, 12, zoom(26 / 512, glyph('edged-shield')))),
);

const arrow = (tone: ToneName, up: boolean): Draw =>
  sized(
    40,
    40,
    group(
      up ? {} : { transform: 'translate(0 40) scale(1 -1)' },
      path('M20 4L36 21H26V35H14V21H4Z', { fill: face(tone), ...inked }),
    ),
  );

/** An open lock lets the value change, a closed one keeps it. */
const lock = (open: boolean): Draw =>
  sized(
    56,
    60,
    rect(2, 5, 52, 50, 15, { fill: tones[open ? 'stone' : 'gold'].edge, ...inked }),
    rect(2, 2, 52, 48, 15, { fill: face(open ? 'cream' : 'gold'), ...inked }),
    at(12, 9, padlock(32, open)),
  );

/** An unknown value. */
const unknown = sized(
  60,
  62,
  at(1, 1, well(58, 58, 14)),
  caption('?', { x: 30, y: 30, px: 34, font: fonts.number, tone: 'stone', edge: ink }),
);

/** The placeholder for a missing partner: a stone dragon, with its feet at (180, 380). */
const partner: Draw = () =>
  document(
    380,
    400,
    group({ opacity: 0.85 }, mirrored(180, 380, -1, zoom(0.96, statue('gustbeak')))),
    caption('?', { x: 180, y: 256, px: 120, font: fonts.number, tone: 'gold' }),
  );

/** The name of the house on a hanging sign, written vertically. */
const sign = sized(
  70,
  128,
  path('M20 0V20M50 0V20', outline(ink, 6)),
  path('M20 0V20M50 0V20', outline(tones.gold.base, 2.5)),
  rect(3, 20, 64, 102, 14, { fill: tones.wood.edge, ...inked }),
  rect(3, 16, 64, 100, 14, { fill: face('wood'), ...inked }),
  rect(8, 21, 54, 90, 10, outline(tones.gold.base, 2.5)),
  caption('龙', { x: 35, y: 45, px: 38, tone: 'light' }),
  caption('舍', { x: 35, y: 86, px: 38, tone: 'light' }),
);

/** Frames of the breeding atlas. */
export const breedingPlates = {
  'img_dk_l.png': leftHalf,
  'img_dk_r.png': rightHalf,
  'icon_yulan.png': preview,
  'btn_xx.png': round('close', 'teal', 44),
  'parent_l.png': parent('teal', -1),
  'parent_r.png': parent('wood', 1),
  'tab.png': () => tabs,
  'range_fall.png': wedge('coral', 1),
  'range_rise.png': wedge('jade', -1),
  'range_kept.png': kept,
  'arrow_fall.png': arrow('coral', false),
  'arrow_rise.png': arrow('jade', true),
  'icon_sd_1.png': lock(true),
  'icon_yisuo.png': lock(false),
  'icon_bz.png': unknown,
  'sign.png': sign,
  'partner.png': partner,
  'count.png': sized(
    55,
    48,
    rect(5, 6, 45, 38, 19, { fill: tones.coral.edge, ...inked }),
    rect(5, 3, 45, 38, 19, { fill: face('coral'), ...inked }),
    rect(8, 6, 39, 32, 16, outline(tones.cream.light, 2.5)),
  ),
} satisfies Record<string, Draw>;
