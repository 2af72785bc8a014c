import type { Animation, Image } from '../../engine';
import { picture } from '../../ui/parts';

const backgrounds = [0, 1, 2].map((i) => `unpack/gacha/bg${i}.jpg`);

/** The pictures of the draw animation, loaded while the draw screen is open. */
export const scenery: readonly string[] = [
  ...backgrounds,
  ...['img_tree', 'img_fog', 'img_dragon', 'img_link2'].map((name) => `unpack/gacha/${name}.png`),
  ...[0, 1, 2].flatMap((i) => [`unpack/gacha/img_cage${i}.png`, `unpack/gacha/img_cagebg${i}.png`]),
  ...['unpack/gacha/band.png', 'unpack/gacha/confetti.png', 'unpack/gacha/ten.jpg'],
];

export const backgroundAt = (share: number): string =>
  backgrounds[Math.floor(share * backgrounds.length)] ?? 'unpack/gacha/bg0.jpg';

const film = <const V extends string>(name: V, file: string, x: number, y: number) =>
  ({ type: 'Animation', var: name, props: { x, y, source: `res/ani/${file}.ani`, mouseEnabled: false } }) as const;

/** The widths of the three cages. */
const sizes = [420, 300, 210] as const;
const HEIGHT = 1.16;
/** The bottom edge of the first cage. */
const FLOOR = 1187;

/** A cage that rotates about its bottom, with the silhouette of a dragon. Its eyes are hidden until the reveal. */
const cageParts = <const I extends 0 | 1 | 2>(i: I) => {
  const width = sizes[i];
  const size = width / sizes[0];
  const foot = { x: width / 2, y: width * HEIGHT, anchorX: 0.5, anchorY: 1 };
  return [
    { type: 'Image', var: `imgCageBg${i}`, props: { ...foot, skin: `unpack/gacha/img_cagebg${i}.png` } },
    {
      type: 'Image',
      var: `imgLight${i}`,
      props: { y: 20 * size, width, height: width, alpha: 0, skin: 'common/img_xzgx.png' },
    },
    {
      type: 'Image',
      var: `imgDragon${i}`,
      props: {
        ...{ x: 40 * size, y: 104 * size, skin: 'unpack/gacha/img_dragon.png' },
        ...{ scaleX: 1.15 * size, scaleY: 1.15 * size },
      },
    },
    {
      type: 'Animation',
      var: `aniEye${i}`,
      props: { x: 270 * size, y: 236 * size, scaleX: 0.58 * size, scaleY: 0.58 * size, visible: false },
    },
    { type: 'Image', var: `imgCage${i}`, props: { ...foot, skin: `unpack/gacha/img_cage${i}.png` } },
  ] as const;
};

/** The front cage on its chain, centred at x. */
export const hangingCage = (x: number) =>
  ({
    type: 'Box',
    var: 'boxCage0',
    props: { x: x - sizes[0] / 2, y: FLOOR - sizes[0] * HEIGHT },
    child: [
      ...cageParts(0),
      {
        type: 'Image',
        var: 'imgCageChain0',
        props: { x: sizes[0] / 2, y: -580, anchorX: 0.5, skin: 'unpack/gacha/img_link2.png' },
        child: [film('aniChain', 'gacha_chain', 20, 440)],
      },
    ],
  }) as const;

/** A background cage, centred at x with its bottom at y. */
export const farCage = <const I extends 1 | 2>(i: I, x: number, y: number) =>
  ({
    type: 'Box',
    var: `boxCage${i}`,
    props: { x: x - sizes[i] / 2, y: y - sizes[i] * HEIGHT },
    child: cageParts(i),
  }) as const;

export const forest = {
  type: 'Image',
  var: 'imgBg',
  props: { skin: 'unpack/gacha/bg0.jpg' },
} as const;

export const trees = [
  picture('unpack/gacha/img_tree.png', {}),
  { type: 'Image', var: 'imgFog', props: { y: 930, alpha: 0.8, skin: 'unpack/gacha/img_fog.png' } },
] as const;

/** The animations in front of the cage at x. */
export const weather = (x: number) =>
  [
    film('aniSmoke', 'gacha_smoke', x, FLOOR - 10),
    film('aniGrass', 'gacha_grass', 375, 1250),
    film('aniLeaf', 'gacha_leaf', 375, 420),
  ] as const;

/** The parts inside a cage: the dragon's eyes, its silhouette and the light. */
export type CageParts = readonly [eye: Animation, dragon: Image, light: Image];
