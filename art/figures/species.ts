/*
 * Describes dragons as plain data: a build, an element, a named variant for each feature, and
 * colours. A kind adds the differences of its looks, namely two rare palettes and the features
 * that change on awakening. `inLook` lays these differences over the basic species for a given
 * image number and returns an ordinary species, so the code that draws needs to know nothing about
 * looks. The palettes are checked against one common shape but keep their literal names, so a
 * misspelt element or palette name is a type error.
 */
import type { EyesName } from './face.ts';
import type { CrestName, MarkingName } from './features/back.ts';
import type { CrownName } from './features/crowns.ts';
import type { EarName } from './features/ears.ts';
import type { Palette } from './features/feature.ts';
import type { HornName } from './features/horns.ts';
import type { TipName } from './features/tails.ts';
import type { EmblemName, ShellName } from './features/trunk.ts';
import type { WingName } from './features/wings.ts';
import type { Build } from './joints.ts';
import type { Proportions } from './rig.ts';
import type { SkullName } from './skulls.ts';

/** A dragon: one name for each feature. Colours are only given where they differ from those of the element. */
export interface Species {
  /**
   * Without the upright build, `makeRig` gives every species the slots for animals.
   */
  build: Exclude<Build, 'upright'>;
  /**
   * `inLook` passes this on without mixing in the palette. A species without colours of its own
   * therefore leaves it with empty `colors` in look 11.
   */
  element: keyof typeof ELEMENTS;
  head: SkullName;
  eyes: EyesName;
  mouth?: 'smile' | 'grin';
  horns: HornName;
  ears: EarName;
  /**
   * Several crowns can be worn at once. An awakened look replaces the whole list, so it must
   * repeat those that stay.
   */
  crown?: CrownName[];
  crest: CrestName;
  wings: WingName;
  tail: TipName;
  pattern: MarkingName;
  shell?: ShellName;
  emblem?: EmblemName;
  /** Its hands are spades. */
  digs?: boolean;
  /**
   * Unlike the other features, colours are merged one by one, so an awakened look may change just
   * the horns and keep the rest.
   */
  colors?: Partial<Palette>;
  /** 1 is standard, 0.8 to 1.4 looks natural; a neck may be 3. */
  proportions?: Proportions;
}

/** Differences between the looks of a species. The body is always the same, so all looks share their joints. */
export interface Looks {
  /** The two rare colourings. */
  rare: [PaletteName, PaletteName];
  /** Features that change when it has awakened. */
  awakened: Partial<Omit<Species, 'build' | 'proportions' | 'element'>>;
}

/**
 * One flat object. `inLook` takes `rare` and `awakened` out again, so neither ends up in the
 * species that is drawn.
 */
export type Kind = Species & Looks;

/** Colours of the six elements. */
export const ELEMENTS = {
  fire: {
    skin: '#ee6a45',
    belly: '#ffe2ad',
    accent: '#ffb03a',
    mark: '#c23f3a',
    horn: '#ffe9c4',
    iris: '#2f9f86',
    blush: '#ff4a4a',
  },
  land: {
    skin: '#c99a62',
    belly: '#f8e8c0',
    accent: '#8fbb55',
    mark: '#9c6a42',
    horn: '#f3e0bb',
    iris: '#5c9a3a',
    blush: '#f0704a',
  },
  wind: {
    skin: '#8fd6b4',
    belly: '#fbfbe4',
    accent: '#f7d26a',
    mark: '#55b09a',
    horn: '#fff0cf',
    iris: '#8a5ad0',
    blush: '#ff9a80',
  },
  water: {
    skin: '#56a8dd',
    belly: '#e6f7f2',
    accent: '#7fe0d0',
    mark: '#2f7dbd',
    horn: '#fff0cf',
    iris: '#e08a2a',
    blush: '#ff8a90',
  },
  dark: {
    skin: '#7f6bbb',
    belly: '#e2d2f2',
    accent: '#e56fae',
    mark: '#574691',
    horn: '#5a4566',
    iris: '#f0b83a',
    blush: '#e8569c',
  },
  light: {
    skin: '#fde6ae',
    belly: '#fffaf0',
    accent: '#ffc04d',
    mark: '#f3b765',
    horn: '#ffb84a',
    iris: '#3a8fd8',
    blush: '#ff9a7a',
  },
} satisfies Record<string, Palette>;

/** Colourings of rare dragons. */
const PALETTES = {
  frost: {
    skin: '#8ecbf0',
    belly: '#f4fbff',
    accent: '#5f9fe0',
    mark: '#ffffff',
    horn: '#d9f0ff',
    iris: '#5a5ad0',
    blush: '#f58ab0',
  },
  forest: {
    skin: '#9ac65a',
    belly: '#fbf3c8',
    accent: '#5a9f4a',
    mark: '#78a848',
    horn: '#b98a58',
    iris: '#b8582a',
    blush: '#f08a5a',
  },
  night: {
    skin: '#5d5687',
    belly: '#d8cdea',
    accent: '#c0508f',
    mark: '#3f3a66',
    horn: '#efdcb0',
    iris: '#ffc23a',
    blush: '#e8569c',
  },
  rose: {
    skin: '#ffc9d2',
    belly: '#fffaf5',
    accent: '#ff8fab',
    mark: '#ffa6ba',
    horn: '#ffe2a0',
    iris: '#c0508f',
    blush: '#ff6f8f',
  },
  gold: {
    skin: '#ffe6a8',
    belly: '#ffffff',
    accent: '#f2a93a',
    mark: '#f7c460',
    horn: '#f2a93a',
    iris: '#d0452f',
    blush: '#ff9a6a',
  },
  ember: {
    skin: '#d9534a',
    belly: '#ffe2ad',
    accent: '#ffb03a',
    mark: '#9c3040',
    horn: '#ffe9c4',
    iris: '#2f9f86',
    blush: '#ff4a4a',
  },
  lagoon: {
    skin: '#3fb3b0',
    belly: '#e8f8ee',
    accent: '#ff9a6a',
    mark: '#23868f',
    horn: '#fff0cf',
    iris: '#e08a2a',
    blush: '#ff8a90',
  },
  lilac: {
    skin: '#b9a4e3',
    belly: '#fff3e0',
    accent: '#ffd27a',
    mark: '#9a82cc',
    horn: '#fff0cf',
    iris: '#5a8a3a',
    blush: '#ff8aa8',
  },
  cocoa: {
    skin: '#a9745a',
    belly: '#f6e2c4',
    accent: '#e8a04a',
    mark: '#7c4f40',
    horn: '#fff0d0',
    iris: '#3f9a7a',
    blush: '#f0704a',
  },
  snow: {
    skin: '#f4f1ea',
    belly: '#ffffff',
    accent: '#7cc6e6',
    mark: '#bcd9e6',
    horn: '#ffd88a',
    iris: '#3f9fd0',
    blush: '#ff9a8a',
  },
  mint: {
    skin: '#8fe0c0',
    belly: '#fbfbe4',
    accent: '#ff8fae',
    mark: '#4fb898',
    horn: '#fff0cf',
    iris: '#8a5ad0',
    blush: '#ff8a90',
  },
  coral: {
    skin: '#ff9a80',
    belly: '#fff1e0',
    accent: '#3fa9b0',
    mark: '#e0684f',
    horn: '#fff0cf',
    iris: '#2f7dbd',
    blush: '#ff5a5a',
  },
  storm: {
    skin: '#7890b4',
    belly: '#e4ecf4',
    accent: '#ffd24a',
    mark: '#4f668c',
    horn: '#eef2fa',
    iris: '#ffb03a',
    blush: '#f58a9a',
  },
  plum: {
    skin: '#a8508f',
    belly: '#f6dcea',
    accent: '#ffc04d',
    mark: '#7a3468',
    horn: '#ffe9c4',
    iris: '#4ac0a0',
    blush: '#ff5a8f',
  },
  sand: {
    skin: '#f0cf8e',
    belly: '#fff6dc',
    accent: '#cf7440',
    mark: '#dca95c',
    horn: '#8a5a40',
    iris: '#3f8fd0',
    blush: '#f08a5a',
  },
  ink: {
    skin: '#46527c',
    belly: '#bccae6',
    accent: '#5fd0e0',
    mark: '#2f3a5c',
    horn: '#cfdaf4',
    iris: '#7fe8f0',
    blush: '#d0689c',
  },
} satisfies Record<string, Palette>;

/**
 * Taken from the table itself, so a new palette can be used in `rare` as soon as it is added
 * there.
 */
type PaletteName = keyof typeof PALETTES;

/**
 * A species in one of its looks. In the image number, the first digit is the colouring, and a second digit of 2 means
 * awakened.
 */
export function inLook({ rare, awakened, ...species }: Kind, image: number): Species {
  // The tens digit is the index: 11 and 12 give no palette, 21 and 22 the first rare one, 31 and
  // 32 the second. Digits beyond the list also give undefined, and with it the species' own
  // colours.
  const palette = [undefined, undefined, rare[0], rare[1]][Math.floor(image / 10)];
  // A rare palette replaces the species' own colours completely, since it names every colour.
  const colors = palette ? PALETTES[palette] : species.colors;
  // Only a last digit of 2 counts as awakened, as in 12, 22 or 32. Any other digit changes no
  // features.
  const features = image % 10 === 2 ? awakened : {};
  // Later entries win, so awakened features replace basic ones, and awakened colours even override
  // a rare palette: in look 22 an awakened `horn` colour covers that of the first rare palette.
  // `colors` needs its own merge, because the spread of the features would otherwise drop the rest
  // of the palette. The result and its colours are new objects, so the shared kind stays as it is.
  return { ...species, ...features, colors: { ...colors, ...features.colors } };
}
