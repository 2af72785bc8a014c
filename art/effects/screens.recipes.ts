/*
 * Lists the animations of the screens, each binding a name to a play, its length in seconds and
 * the measures of its picture. The plays come from the screens folder and from the spells, and
 * they know nothing of names or sizes. The default export is one flat list, in which the seven
 * pairs of eyes and the retired atlases are spread among the single entries.
 */
import { zoom } from '../kit/svg.ts';
import { qualityTone } from '../kit/tones.ts';
import { file } from '../pipeline/recipe.ts';
import { range } from '../scenery/shapes.ts';
import { animation } from './animation.ts';
import type { Play } from './effect.ts';
import { roll } from './screens/dice.ts';
import { chain, dust, eyes, grass, leaves } from './screens/hunt.ts';
import { failed, portraits, strengthened } from './screens/results.ts';
import {
  click,
  duel,
  energy,
  gathering,
  pointer,
  rays,
  revelation,
  reward,
  streak,
  success,
} from './screens/rewards.ts';
import { ember, melt, release, whirl } from './screens/study.ts';
import { rain } from './screens/weather.ts';
import { levelUp } from './spells.ts';

/**
 * For plays that run through a single time. They may end in a different state than they began.
 */
const once = (seconds: number, draw: Play) => ({ seconds, draw });
/**
 * For plays that repeat, so the drawing at t 1 has to match the one at t 0 or each round shows a
 * jump. The rays with count 12 turn by 60 degrees, from one long ray to the next long one, and the
 * spark in `energy` turns by 90, which maps its four points onto themselves.
 */
const loop = (seconds: number, draw: Play) => ({ seconds, draw, loop: true });
/**
 * Scales the drawing only and leaves its timing alone. A share above 1 enlarges: levelUp serves
 * three animations at 1.2, 0.7 and 0.5.
 */
const shrunk =
  (share: number, draw: Play): Play =>
  (t) =>
    zoom(share, draw(t));

/** Atlases that are still loaded at the start but whose pictures have moved to others. */
const retired = [
  'click_skip',
  'eggHouse',
  'dragonHouse',
  'clan',
  'oldTree',
  'arena',
  'wishStone',
  'plant',
  'blackmarket',
  'smithy',
  'fire',
  'ronglian',
];

/**
 * The names are keys, so renaming one changes what is produced. An entry gives `middle` where the
 * drawing does not lie evenly around its origin: the grass is rooted at y 96, and with its middle
 * at 104 the roots meet the lower edge of the 200 high picture. The eyes are numbered from 1 while
 * qualityTone counts from 0, so `gacha_eyeq1` has the tone of quality 0. Each retired name yields
 * an atlas with no pictures and no frames; none of these names may also be used for an animation,
 * and `ronglian` is a different entry from `ronglian1`.
 */
export default [
  animation('click', once(0.35, click), { width: 110, height: 110 }),
  animation('guide_effect', loop(1.2, pointer), { width: 200, height: 200, middle: [70, 70], rate: 15 }),

  // new dragons and rewards
  animation('gachaFirst', once(0.8, revelation), { width: 700, height: 700, rate: 15, scale: 0.42 }),
  animation('gachaSecend', loop(1.6, rays(12, 340)), { width: 700, height: 700, rate: 10, scale: 0.24 }),
  animation('forceReward', loop(1.2, reward), { width: 124, height: 124, rate: 12 }),
  animation('task_main', loop(1.2, shrunk(0.8, reward)), { width: 104, height: 104, rate: 12 }),
  animation('bg_lineEffect', loop(1.4, streak), { width: 260, height: 40, rate: 12 }),

  // growth
  animation('heroLvUp', once(1.2, shrunk(1.2, levelUp)), {
    width: 400,
    height: 430,
    middle: [200, 280],
    rate: 14,
    scale: 0.6,
  }),
  animation('battle_level_up', once(1.2, shrunk(0.7, levelUp)), {
    width: 230,
    height: 250,
    middle: [115, 165],
    rate: 14,
    scale: 0.8,
  }),
  animation('hero_level_up', once(1.2, shrunk(0.5, levelUp)), { width: 170, height: 190, middle: [85, 125], rate: 14 }),
  animation('skill_study', loop(1.2, whirl), { width: 230, height: 230, rate: 12, scale: 0.8 }),
  animation('skill_study1', once(0.7, release), { width: 180, height: 180, rate: 15 }),

  // the smithy
  animation('craftSucceedPre', once(0.9, gathering), { width: 520, height: 520, rate: 14, scale: 0.42 }),
  animation('craftSucceed', once(0.9, success), { width: 560, height: 560, rate: 14, scale: 0.42 }),
  animation('IntensifySuc', once(1.1, strengthened), { width: 540, height: 420, rate: 12, scale: 0.62 }),
  animation('IntensifyDef', once(1.1, failed), { width: 540, height: 420, rate: 12, scale: 0.62 }),
  animation('fuse', loop(0.6, ember), { width: 70, height: 90, middle: [35, 55], rate: 15 }),
  animation('ronglian1', once(1, melt), { width: 320, height: 300, middle: [160, 170], rate: 15, scale: 0.66 }),

  // fights
  animation('rain_01', loop(0.6, rain), { width: 750, height: 1334, rate: 15, scale: 0.5 }),
  animation('role_nlq', loop(1, energy), { width: 30, height: 30, origin: [0, 0], rate: 8, scale: 1.5 }),
  animation('pk_btnAni', loop(1, duel), { width: 120, height: 112, rate: 12 }),
  animation('battleblood_fuhuo', once(0.7, portraits.revived), { width: 84, height: 76, rate: 15 }),
  animation('battleblood_jizhong', once(0.4, portraits.struck), { width: 80, height: 80, rate: 15 }),
  animation('battleblood_huixue', once(0.8, portraits.healed), { width: 70, height: 80, rate: 15 }),

  // the hunt for eggs, and the die that finds a name
  ...range(7, (i) =>
    animation(`gacha_eyeq${i + 1}`, once(1, eyes(qualityTone(i))), { width: 270, height: 110, rate: 10, scale: 0.8 }),
  ),
  animation('gacha_smoke', once(0.8, dust), { width: 600, height: 180, middle: [300, 110], rate: 12, scale: 0.6 }),
  animation('gacha_grass', loop(2, grass), { width: 750, height: 200, middle: [375, 104], rate: 8, scale: 0.7 }),
  animation('gacha_leaf', once(1.4, leaves), { width: 750, height: 560, rate: 12, scale: 0.5 }),
  animation('gacha_chain', once(0.6, chain), { width: 130, height: 360, rate: 12, scale: 0.7 }),
  animation('dice', once(0.9, roll), { width: 240, height: 320, middle: [120, 200], rate: 16 }),

  ...retired.map((name) => file(`res/atlas/ani/${name}.atlas`, () => JSON.stringify({ pictures: [], frames: {} }))),
];
