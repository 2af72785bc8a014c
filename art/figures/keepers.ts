// The player's two avatars: young keepers with a crook.
import type { SkeletonMotion } from '../../src/engine/formats.ts';
import { assemble } from './assemble.ts';
import { type Brush, brush } from './brush.ts';
import { type Color, distant } from './color.ts';
import { drawEyes, openMouth } from './face.ts';
import { type Line, place } from './outline.ts';
import type { Figure } from './rig.ts';

/**
 * What differs between the two avatars in colour and hair; their bodies, boots and crook share one
 * set of outlines.
 */
interface Keeper {
  hair: Color;
  iris: Color;
  tunic: Color;
  cape: Color;
  trim: Color;
  gem: Color;
  /** The hair around the middle of the face, and the lines in it. */
  front: Line;
  /**
   * Open lines, inked over the front hair in the same coordinates around the face.
   */
  strands: Line[];
}

/**
 * `satisfies` checks the entries against Keeper but keeps their literal keys, from which
 * KeeperName is derived.
 */
const KEEPERS = {
  boy: {
    hair: '#8a4b2c',
    iris: '#3f8f5a',
    tunic: '#4f9a72',
    cape: '#e0673f',
    trim: '#f6e2b0',
    gem: '#ffb03a',
    front: `-38 16 0.2, -48 2, -62 8 0.1, -61 -14, -76 -16 0.1, -66 -40, -72 -62 0.1, -48 -66, -34 -86 0.1, -12 -78,
      14 -92 0.1, 26 -76, 50 -70, 66 -48, 64 -24, 56 -4 0.1, 47 -24, 38 -8 0.1, 26 -28, 10 -6 0.1, 0 -26, -16 -4 0.1,
      -24 -18, -32 0, -31 16 0.2`,
    strands: ['28 -58, 22 -44, 26 -30', '-4 -60, -10 -44, -4 -28', '-40 -48, -44 -32'],
  },
  girl: {
    hair: '#e5823a',
    iris: '#3f7fc8',
    tunic: '#5a86c8',
    cape: '#b255a0',
    trim: '#fdeecb',
    gem: '#7fe0d0',
    front: `-48 30 0.2, -62 -6, -54 -46, -14 -70, 30 -66, 58 -38, 61 4 0.1, 48 -14, 34 -38, 12 -22, -18 -12, -34 2,
      -36 28 0.2`,
    strands: ['32 -44, 8 -56, -22 -54', '-44 -14, -40 -34'],
  },
} satisfies Record<string, Keeper>;

export type KeeperName = keyof typeof KEEPERS;

const SKIN = '#f9cfa4';
const LEATHER = '#8a5a3c';
const WOOD = '#b57a45';
const GOLD = '#f2c14e';

/**
 * Moves outlines from the middle of the face to the figure: 10 30 becomes 18 -138. The glows on
 * the cheeks and the eyes bypass it and are given in figure coordinates, so moving the face means
 * changing those as well.
 */
const face = place(8, -168);

/**
 * A boot whose sole rests near y 0, with x as the place of the foot. The leather starts about 28
 * above the ground and reaches past the outline on both sides, so it colours the full width of the
 * lower part; the ink line marks its upper edge.
 */
const boot = (b: Brush, x: number, color: Color) => {
  const at = place(x, 0);
  const shaft = b.fill(at('-30 -28, 0 -25, 30 -29, 40 10, -30 10'), LEATHER);
  return (
    b.solid(at('-13 -58, 12 -58, 13 -24, 17 -14, 27 -9, 27 1, -13 2, -16 -6, -14 -26'), color, {
      depth: 7,
      inside: shaft,
    }) + b.ink(at('-14 -27, 0 -24, 13 -27'), 3.4)
  );
};

const hand = (b: Brush, x: number, y: number) =>
  b.solid(place(x, y)('-9 -2, -2 -10, 8 -7, 10 3, 3 10, -7 8'), SKIN, { depth: 4 });

/**
 * Drawn straight in figure coordinates. The staff stands between x 60 and 69, which is where
 * drawKeeper puts the far hand (64 -77) and the upright build has effectPos2. Move one of them and
 * the others must follow.
 */
const crook = (b: Brush, gem: Color) =>
  b.solid(
    `60 2 0.1, 60 -60, 63 -140, 60 -172, 73 -196, 98 -193, 106 -170, 93 -157, 87 -165 0.4, 91 -175, 80 -181, 72 -168,
     72 -140, 69 -60, 69 2 0.1`,
    WOOD,
    { depth: 4 },
  ) + b.solid('78 -170 0, 87 -184 0, 97 -170 0, 88 -148 0', gem, { depth: 4, width: 3.6 });

/**
 * The whole plait hangs on tail1, whose parent is the head, so it swings with both. The ink lines
 * cross it at the two narrow places of the outline, and the band in the colour of the cape comes
 * last to lie over the hair.
 */
const plait = (b: Brush, { hair, cape }: Keeper) =>
  b.solid(
    `-46 -158, -28 -158, -28 -140 0.5, -24 -126, -30 -112 0.5, -26 -100, -34 -88, -36 -72 0.2, -50 -86, -54 -100,
     -48 -113 0.5, -56 -126, -50 -141 0.5`,
    hair,
    { depth: 6 },
  ) +
  b.ink('-50 -140, -40 -134, -29 -140', 3) +
  b.ink('-48 -113, -40 -107, -30 -112', 3) +
  b.solid('-50 -92, -31 -94, -32 -84, -47 -82', cape, { depth: 2, width: 3.6 });

/** A hair band with two little horns. */
const hornBand = (b: Brush, { cape }: Keeper) =>
  b.solid(face('-58 -28, -26 -66, 26 -72, 58 -42, 56 -32, 24 -60, -24 -54, -54 -16'), cape, { depth: 3, width: 4 }) +
  [place(-28, -226, 1, -28), place(44, -236, 1, 18)]
    .map((at) => b.solid(at('-9 6, -8 -10, 2 -26 0.2, 10 -8, 9 6'), '#ffe9c4', { depth: 4, width: 4 }))
    .join('');

/**
 * From back to front: the tunic with a strip of trim down its middle, the belt, then the buckle on
 * the belt.
 */
const trunk = (b: Brush, { tunic, trim }: Keeper) =>
  b.solid('-18 -120, 20 -120, 30 -96, 29 -66, 38 -40, 16 -34, -12 -33, -36 -40, -28 -66, -28 -96', tunic, {
    inside: b.fill('6 -124, 10 -90, 8 -60, 12 -28, 26 -28, 26 -60, 26 -90, 22 -124', trim),
  }) +
  b.solid('-30 -70 0.4, 0 -64, 31 -71 0.4, 32 -59 0.4, 0 -52, -31 -58 0.4', LEATHER, { depth: 3, width: 4 }) +
  b.solid(place(14, -60)('-8 -7 0.4, 8 -8 0.4, 8 6 0.4, -8 7 0.4'), GOLD, { depth: 2, width: 3.4 });

/**
 * The order hides seams: the ear covers the edge of the face, the hair falls over the top of both,
 * and the strands and the girl's band lie on the hair.
 */
const head = (b: Brush, keeper: Keeper, isGirl: boolean) =>
  b.solid(face('-48 -6, -38 -44, 4 -58, 42 -44, 53 -8, 51 14, 44 32, 22 47, -4 46, -32 33'), SKIN, {
    depth: 8,
    inside: b.glow(2, -143, 16, 10, '#ff6a5a', 0.7) + b.glow(58, -144, 9, 8, '#ff6a5a', 0.6),
  }) +
  b.solid(face('-34 0, -46 -4, -54 8, -46 22, -34 20'), SKIN, { depth: 4 }) +
  b.ink(face('34 17, 37 21, 33 23'), 3) +
  b.solid(face(keeper.front), keeper.hair, { depth: 9 }) +
  keeper.strands.map((line) => b.ink(face(line), 3)).join('') +
  (isGirl ? hornBand(b, keeper) : '');

/**
 * Used by the key at 0.44 in `call`. The value must match the name of a drawing that drawKeeper
 * hands to assemble.
 */
const cheer = { mouth: 'mouthOpen' };

/** Lifts the crook high and calls: the gesture of every talent. */
const call: SkeletonMotion = {
  duration: 1,
  keys: [
    { time: 0, bones: {} },
    {
      time: 0.26,
      ease: 'soft',
      bones: {
        body: { sx: 1.05, sy: 0.94 },
        head: { turn: 8, y: 6 },
        armNear: { turn: 14 },
        armFar: { turn: 10, y: 8 },
        wingFar: { turn: -6 },
      },
    },
    {
      time: 0.44,
      ease: 'out',
      show: cheer,
      bones: {
        root: { y: -14 },
        body: { sx: 0.97, sy: 1.05 },
        head: { turn: -12 },
        armNear: { turn: 60 },
        armFar: { turn: -12, x: 4, y: -46 },
        wingFar: { turn: 22 },
        tail1: { turn: 18 },
      },
    },
    {
      time: 0.78,
      ease: 'soft',
      bones: {
        body: { sx: 0.99, sy: 1.02 },
        head: { turn: -10 },
        armNear: { turn: 52 },
        armFar: { turn: -10, x: 4, y: -42 },
        wingFar: { turn: 10 },
        tail1: { turn: 8 },
      },
    },
    { time: 1, ease: 'soft', show: {}, bones: {} },
  ],
};

/**
 * Draws one avatar on the upright build and then replaces the motions that assemble made with a
 * fixed choice. The parts are keyed by the names of the joints, so the cape goes under wingFar and
 * the plait under tail1.
 */
export function drawKeeper(name: KeeperName): Figure {
  const keeper: Keeper = KEEPERS[name];
  const { iris, tunic, cape, gem } = keeper;
  // Decides three things below: the plait, the band with horns and the shape of the eyes.
  const isGirl = name === 'girl';
  const b = brush(`keeper-${name}`);
  // Far parts get their colours through `distant` to set them back from the near ones. The three
  // mouths are separate drawings, so that a motion can exchange them.
  const drawn = assemble(
    { build: 'upright' },
    {
      wingFar:
        b.solid('-20 -116, 18 -116, 16 -70, -6 -34, -34 -24, -62 -30, -52 -56, -38 -90', distant(cape), { depth: 9 }) +
        b.ink('-14 -100, -26 -62, -38 -36', 3),
      armFar:
        crook(b, gem) +
        b.solid('12 -110, 28 -112, 48 -96, 62 -86, 58 -71, 40 -73, 20 -88', distant(tunic), { depth: 6 }) +
        hand(b, 64, -77),
      legFar: boot(b, 16, distant('#7a6a58')),
      legNear: boot(b, -12, '#8d7c66'),
      body: trunk(b, keeper),
      armNear:
        hand(b, -38, -57) +
        b.solid('-28 -112, -12 -108, -12 -90, -20 -70, -34 -62, -44 -70, -40 -92', tunic, { depth: 7 }) +
        b.solid('-47 -76 0.3, -23 -69 0.3, -25 -59 0.3, -48 -65 0.3', LEATHER, { depth: 3, width: 4 }),
      // The collar is made of scales that dragons have shed.
      neck: b.solid(
        '-32 -104, -18 -124, 20 -124, 36 -105, 28 -92 0.3, 17 -99, 7 -88 0.3, -4 -98, -15 -88 0.3, -23 -98, -36 -90 0.3',
        cape,
        { depth: 5 },
      ),
      tail1: isGirl ? plait(b, keeper) : '',
      head: head(b, keeper, isGirl),
      mouthShut: b.ink(face('10 30, 22 36, 37 29'), 3.8),
      mouthOpen: openMouth(b, face('12 27, 24 30, 37 27, 33 37, 23 40, 15 36')),
      mouthHurt: openMouth(b, face('14 36, 22 28, 33 35, 24 37')),
      ...drawEyes(b, { nearEye: [18, -162, 13.5, 18], farEye: [48, -164, 8, 15.5] }, isGirl ? 'gentle' : 'round', iris),
    },
  );
  // Other motions from assemble are dropped here.
  const { wait, move, attack, damage, die } = drawn.rig.motions;
  // Several names may point to one motion: `attack` also serves "z_ji neng1", and `call` serves
  // two names. They are looked up as exact strings, including the space, and the test of the
  // figures expects PLAYER_ACTION to be among the motions of an avatar.
  const motions = { wait, move, attack, damage, die, 'z_ji neng1': attack, 'z_ji neng2': call, z_jineng1: call };
  // Copies the figure and its rig instead of changing what assemble returned.
  return { ...drawn, rig: { ...drawn.rig, motions: motions as Record<string, SkeletonMotion> } };
}
