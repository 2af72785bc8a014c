// Clans: coins, activity chests, captions.

import {
  at,
  card,
  circle,
  ellipse,
  face,
  icon,
  inked,
  path,
  rect,
  type ToneName,
  thin,
  tones,
  well,
} from '../kit/index.ts';
import { atlas } from '../pipeline/pictures.ts';
import { clanWorks } from './clanWorks.ts';
import { coin, coinPicture, inFrame } from './marks.ts';
import { type Draw, medal, sized, stamp } from './parts.ts';
import { chestFrames } from './prizes.ts';

const burst = (r: number): string => {
  const tip = (i: number) => {
    const [a, d] = [(i * Math.PI) / 12, i % 2 ? r * 0.8 : r];
    return `${(Math.cos(a) * d).toFixed(1)} ${(Math.sin(a) * d).toFixed(1)}`;
  };
  return `M${Array.from({ length: 24 }, (_, i) => tip(i)).join('L')}Z`;
};

/**
 * The base of a chest of 92, with its foot 24 above the lower edge. Claimable chests have a rising sun. The three
 * pictures are layered.
 */
const ring = (shine: boolean): Draw => {
  const tone = shine ? 'gold' : 'stone';
  return sized(
    136,
    132,
    shine &&
      at(
        68,
        64,
        path(burst(58), { fill: tones.gold.base, stroke: tones.gold.deep, strokeWidth: 2, strokeLinejoin: 'round' }),
        path(burst(47), { fill: tones.lamp.light }),
      ),
    ellipse(68, 114, 46, 16, { fill: tones[tone].edge, ...inked }),
    ellipse(68, 108, 46, 16, { fill: face(tone), ...inked }),
    ellipse(68, 107, 35, 10, { fill: 'none', stroke: tones[tone].light, strokeWidth: 3 }),
  );
};

/** A member's row, dimmed for offline members. The recess below the name is for job and gifts. */
const member = (isHere: boolean): Draw =>
  sized(
    624,
    112,
    at(4, 3, card(616, 100, 20)),
    !isHere && rect(5, 4, 614, 98, 19, { fill: tones.sand.deep, opacity: 0.34 }),
    at(112, 54, well(372, 38, 12)),
    // A flat status badge with a lamp, which must not look like a button.
    rect(502, 32, 104, 40, 20, {
      fill: isHere ? tones.jade.light : tones.sand.deep,
      opacity: isHere ? 0.55 : 0.3,
    }),
    circle(524, 52, 8, { fill: face(isHere ? 'jade' : 'stone'), ...thin }),
  );

/** Crests by job number. */
const crests: Record<number, readonly [tone: ToneName, glyph: string, metal: ToneName]> = {
  1: ['wind', 'tribal-mask', 'cream'],
  2: ['water', 'feather', 'cream'],
  3: ['dark', 'dragon-shield', 'gold'],
  4: ['coral', 'queen-crown', 'gold'],
};

const jobs = Object.fromEntries(
  Object.entries(crests).map(([job, [tone, glyph, metal]]): [string, Draw] => [
    `job_${job}.png`,
    sized(
      92,
      96,
      at(
        46,
        45,
        medal(86, tone, (px) => icon(glyph, px, metal)),
      ),
    ),
  ]),
);

export default [
  atlas('res/atlas/clan.atlas', {
    ...jobs,
    ...clanWorks,
    'member.png': member(true),
    'member_off.png': member(false),
    'img_ghb.png': coinPicture(40, 'coral', 'tribal-mask'),
    'img_dablb.png': inFrame((px) => coin(px, 'coral', 'tribal-mask')),
    'img_ghgx.png': coinPicture(40, 'water', 'shaking-hands'),
    'clip_bx1.png': chestFrames('wood', 92),
    'clip_bx2.png': chestFrames('jade', 92),
    'clip_bx3.png': chestFrames('water', 92),
    'clip_bx4.png': chestFrames('dark', 92),
    'img_bg_ghgx.png': ring(false),
    'img_bg_ghgx2.png': ring(true),
    'img_bg_ghgx3.png': ring(true),
    'img_txt_over.png': stamp('已完成', 'jade', 26),
  }),
];
