import { type Color, mix } from '../color.ts';
import { place } from '../outline.ts';
import { type Feature, layers, lined, shape, type Tone } from './feature.ts';

/** Decorations on the skull: `back` is drawn behind it, `front` over it. (0, 0) is the centre of the skull's top. */
interface Crown {
  back?: Feature;
  front?: Feature;
}

/** A feather or flame from the skull to (x, y). */
const plume =
  (x: number, y: number, tone: Tone, tip?: Color): Feature =>
  (b, at, colors) =>
    b.solid(
      at([
        [8, 10],
        [x * 0.5 + 11, y * 0.5 - 7],
        [x, y, 0.3],
        [x * 0.5 - 11, y * 0.5 + 14],
        [-18, 14],
      ]),
      colors[tone],
      {
        depth: 5,
        inside: tip
          ? b.fill(
              at([
                [x * 0.5 + 2, y * 0.5],
                [x * 0.96, y * 0.96, 0.3],
                [x * 0.5 - 6, y * 0.5 + 8],
              ]),
              tip,
            )
          : '',
      },
    );

/** A blossom of five petals. */
const blossom =
  (x: number, y: number, r: number, tone: Tone): Feature =>
  (b, at, colors) =>
    b.solid(
      at(
        Array.from(
          { length: 10 },
          (_, i) =>
            [
              x + r * (i % 2 ? 0.62 : 1) * Math.cos((i * Math.PI) / 5),
              y + r * (i % 2 ? 0.62 : 1) * Math.sin((i * Math.PI) / 5),
            ] as const,
        ),
      ),
      colors[tone],
      { depth: 3, width: 3.6 },
    ) + b.fill(at(place(x, y, r * 0.32)('-1 0, 0 -1, 1 0, 0 1')), colors.horn);

const shield = lined(
  'skin',
  `46 10, 40 -26, 14 -40, -4 -30 0.4, -28 -48, -54 -36, -60 -18 0.4, -88 -16, -100 10,
   -92 30 0.4, -108 52, -96 80, -78 84 0.4, -76 110, -40 118, 0 60`,
  'accent',
  '40 30, 26 -22, -20 -26, -66 -10, -88 34, -82 74, -50 110, 0 90',
  8,
);

/** Locks that point away from the middle of the skull, from the brow over the nape to the throat. */
const mane =
  (tone: Tone, reach: number, shift: number): Feature =>
  (b, at, colors) => {
    const lock = (i: number) => {
      const [a, r] = [
        ((-62 - i * 15 + shift) * Math.PI) / 180,
        i % 2 ? reach * 0.74 : reach * (1 + 0.06 * Math.sin(i * 2.3)),
      ];
      return [-10 + r * Math.cos(a), 66 + r * 0.94 * Math.sin(a), i % 2 ? 0.5 : 0.15] as const;
    };
    return b.solid(at([...Array.from({ length: 15 }, (_, i) => lock(i)), [10, 100]]), colors[tone], { depth: 8 });
  };

const sun: Feature = (b, at, colors) => {
  const ray = (i: number) => {
    const [a, r] = [(i * Math.PI) / 8, i % 2 ? 19 : i % 4 ? 30 : 36];
    return [4 + r * Math.cos(a), -46 + r * Math.sin(a), 0] as const;
  };
  return (
    b.solid(at(Array.from({ length: 16 }, (_, i) => ray(i))), colors.accent, { depth: 4 }) +
    b.solid(at(place(4, -46, 16)('-1 0, 0 -1, 1 0, 0 1')), '#fff3b0', { depth: 3, width: 3.4 })
  );
};

export const CROWNS = {
  feathers: { back: layers(plume(-74, -18, 'accent'), plume(-62, -50, 'accent'), plume(-30, -70, 'accent')) },
  /** Tongues of fire, yellow at their hearts. */
  flames: {
    back: layers(
      plume(-88, -6, 'accent', '#ffe27a'),
      plume(-70, -48, 'accent', '#ffe27a'),
      plume(-34, -82, 'accent', '#ffe27a'),
      plume(6, -62, 'accent', '#ffe27a'),
    ),
  },
  sprout: {
    back: layers(
      shape('accent', '0 8, -10 -16, -40 -26, -58 -14 0.1, -38 -2, -12 0', { depth: 4, lines: ['-14 -10, -44 -14'] }),
      shape('accent', '-4 8, -6 -20, 12 -48, 36 -54 0.1, 30 -24, 6 4', { depth: 4, lines: ['0 -2, 22 -40'] }),
    ),
  },
  /** The sprout, grown up. */
  flower: {
    back: layers(
      shape('accent', '0 8, -10 -16, -44 -30, -66 -16 0.1, -42 0, -12 2', { depth: 4, lines: ['-14 -10, -48 -16'] }),
      shape('accent', '10 10, 24 -10, 56 -16, 66 0 0.1, 46 8, 20 14', { depth: 4 }),
      shape('accent', '-6 10, -4 -30, 4 -30, 6 10', { depth: 2 }),
      blossom(0, -44, 30, 'mark'),
    ),
  },
  fin: {
    back: shape(
      'accent',
      '34 14, 38 -16, 20 -46 0.1, 4 -40, -16 -56 0.1, -28 -36, -56 -38 0.1, -52 -12, -74 2 0.1, -54 30',
      { depth: 6, lines: ['10 0, 16 -34', '-10 0, -15 -42', '-28 6, -48 -28'] },
    ),
  },
  shield: { back: shield },
  /** The shield with a wreath of flowers. */
  garden: {
    back: layers(
      shield,
      blossom(-4, -40, 15, 'horn'),
      blossom(-56, -34, 17, 'mark'),
      blossom(-98, 12, 15, 'horn'),
      blossom(-104, 60, 17, 'mark'),
    ),
  },
  /** A shield of fire and iron: points all around. */
  spikes: {
    back: layers(
      shape(
        'horn',
        '36 0, 24 -54 0.1, 8 -20, -22 -66 0.1, -30 -18, -72 -44 0.1, -66 0, -114 0 0.1, -88 36, -120 58 0.1, -84 74, -100 112 0.1, -40 110, 0 60',
        { depth: 6 },
      ),
      shield,
    ),
  },
  unicorn: {
    front: shape('horn', '16 14, 25 -24, 46 -62 0.1, 47 -18, 38 12, 28 19', {
      lines: ['21 -4, 32 0, 42 -4', '27 -24, 37 -21, 46 -25'],
    }),
  },
  /** A long hollow crest that leans back. */
  comb: {
    back: lined(
      'skin',
      '34 20, 20 -16, -30 -44, -90 -72, -122 -74 0.5, -118 -50, -84 -22, -60 20, -30 50',
      'accent',
      '18 4, -26 -30, -88 -60, -112 -64, -92 -42, -56 -16, -30 14',
    ),
  },
  /** The comb with a flash of lightning on it. */
  thunder: {
    back: layers(
      shape('horn', '-20 -20 0, -52 -78 0, -66 -60 0, -104 -116 0, -92 -68 0, -78 -74 0, -62 -30 0', { depth: 4 }),
      lined(
        'skin',
        '34 20, 20 -16, -30 -44, -90 -72, -122 -74 0.5, -118 -50, -84 -22, -60 20, -30 50',
        'accent',
        '18 4, -26 -30, -88 -60, -112 -64, -92 -42, -56 -16, -30 14',
      ),
    ),
  },
  /** One thin blade of bone over the whole skull. */
  blade: {
    back: lined(
      'accent',
      '44 14, 30 -14, -20 -34, -92 -62 0.1, -74 -16, -70 30, -30 40',
      'mark',
      '20 0, -20 -18, -72 -44 0.1, -60 -8, -40 14',
    ),
  },
  /** Two thin crests of bone, side by side along the skull. */
  moons: {
    back: shape('mark', '-10 10, -20 -20, -36 -44 0.1, 8 -52, 44 -38, 62 -4, 60 24', { depth: 6 }),
    front: lined(
      'accent',
      '48 34, 44 8, 22 -26, -16 -46, -62 -40 0.1, -48 -16, -40 6, -10 10, 22 20',
      'mark',
      '30 14, 14 -16, -16 -32, -44 -32 0.1, -32 -12, -28 -2, 4 2',
      7,
    ),
  },
  mane: { back: mane('accent', 116, 0) },
  /** Two rows of locks. */
  greatMane: { back: layers(mane('mark', 136, 8), mane('accent', 112, 0)) },
  ice: {
    back: shape(
      'accent',
      '30 10, 26 -34 0, 8 -18 0, -14 -56 0, -28 -18 0, -62 -42 0, -62 -2 0, -100 -4 0, -78 28 0, -112 52 0, -74 62 0, -90 100 0, -40 96 0, 0 60',
      { depth: 6, lines: ['-14 -50, -16 -10', '-58 -36, -42 0', '-92 0, -60 20'], width: 2.2 },
    ),
  },
  sun: { front: sun },
  /** The skull of an ancestor, worn low over the brow; its empty eyes look up. */
  skull: {
    front: (b, at, colors) =>
      b.solid(
        at(
          '-74 52, -72 14, -48 -14, -8 -20, 34 -14, 62 12, 74 34, 62 32 0, 54 42 0, 46 28 0, 36 38 0, 28 24 0, 16 34 0, 8 22 0, -6 32 0, -16 24, -42 36',
        ),
        colors.horn,
        { depth: 8 },
      ) +
      b.fill(at('-14 2, -2 -8, 8 0, 2 12, -10 12'), '#4a3548') +
      b.fill(at('34 2, 44 -4, 50 6, 44 14, 34 12'), '#4a3548') +
      b.ink(at('-50 0, -40 8, -44 18'), 2.4),
  },
  /** A lantern on a stalk, as anglers in the deep have it. */
  lure: {
    front: (b, at, colors) =>
      b.ink(at('16 6, 14 -34, 44 -62, 78 -50, 84 -30'), 10.5) +
      b.ink(at('16 6, 14 -34, 44 -62, 78 -50, 84 -30'), 4.5, colors.accent) +
      b.solid(at('66 -14, 84 -36, 102 -14, 84 6'), '#fff0a0', { depth: 4, width: 4 }) +
      b.fill(at('76 -16, 84 -26, 90 -16, 84 -8'), '#ffffff'),
  },
  /** The neck spreads like a cobra's. */
  hood: {
    back: lined(
      'accent',
      '10 10, -40 0, -92 30, -104 84, -84 130, -40 160, 10 150, 40 110',
      'mark',
      '-30 26, -74 48, -84 88, -66 124, -34 140, -6 110',
    ),
  },
  /** The barbels of a carp. */
  whiskers: {
    front: (b, at, colors) =>
      ['80 92, 102 96, 112 112, 104 128', '68 100, 78 118, 74 136, 60 142']
        .map((line) => b.ink(at(line), 9.5) + b.ink(at(line), 4, colors.accent))
        .join(''),
  },
  /** One horn on the nose. */
  nose: { front: shape('horn', '66 62, 74 40, 96 14 0.1, 98 42, 92 66', { depth: 4 }) },
  /** Rings of dark fur around the eyes. */
  goggles: {
    front: (b, at, colors) =>
      b.fill(
        at('-30 62, -20 32, 8 22, 32 34, 50 30, 72 40, 76 66, 62 92, 40 92, 30 84, 12 100, -16 92'),
        mix(colors.mark, '#3a2020', 0.15),
      ) + b.fill(at('-44 60, -28 48, -24 66, -40 72'), mix(colors.mark, '#3a2020', 0.15)),
  },
} satisfies Record<string, Crown>;

export type CrownName = keyof typeof CROWNS;
export const crownOf = (name: CrownName): Crown => CROWNS[name];
