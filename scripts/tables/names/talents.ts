import type { Tone } from './glyph.ts';

/**
 * Talents of the player. Icons are in `icons/skills/`, each also as `<icon>_gray`. `active` lists the eight skills of
 * an element from the top of the tree, left before right. The other slots show the icon of the attribute they raise.
 */
export const TALENT_ELEMENTS = {
  fire: {
    tone: 'fire',
    active: [
      'flame',
      'flaming-claw',
      'fire-breath',
      'burning-embers',
      'fire-ring',
      'burning-passion',
      'fire-wave',
      'burning-meteor',
    ],
  },
  land: {
    tone: 'earth',
    active: [
      'stone-block',
      'vine-whip',
      'rock',
      'plant-roots',
      'stone-wall',
      'ground-sprout',
      'earth-crack',
      'mountains',
    ],
  },
  wind: {
    tone: 'wind',
    active: [
      'windy-stripes',
      'feather',
      'whirlwind',
      'dodge',
      'tornado',
      'paper-windmill',
      'lightning-arc',
      'wind-hole',
    ],
  },
  water: {
    tone: 'water',
    active: [
      'water-drop',
      'ice-bolt',
      'water-bolt',
      'healing-shield',
      'big-wave',
      'frozen-orb',
      'waterfall',
      'wave-strike',
    ],
  },
} as const satisfies Record<string, { tone: Tone; active: readonly string[] }>;

export type TalentElement = keyof typeof TALENT_ELEMENTS;

/** Icon names such as `talent_fire_1`, numbered from the top of the tree. */
export const talentIcon = (element: TalentElement, place: number) => `talent_${element}_${place}`;

/** Icons of talents that raise an attribute, by attribute type. */
export const TALENT_ATTRIBUTES = {
  1: { icon: 'talent_attack', glyph: 'broadsword', tone: 'gold' },
  2: { icon: 'talent_critical', glyph: 'bullseye', tone: 'gold' },
  3: { icon: 'talent_ferocity', glyph: 'bright-explosion', tone: 'gold' },
  4: { icon: 'talent_health', glyph: 'hearts', tone: 'jade' },
  5: { icon: 'talent_healing', glyph: 'health-potion', tone: 'jade' },
  6: { icon: 'talent_resistance', glyph: 'holy-symbol', tone: 'teal' },
  7: { icon: 'talent_defence', glyph: 'checked-shield', tone: 'teal' },
  8: { icon: 'talent_armor', glyph: 'armor-vest', tone: 'teal' },
  9: { icon: 'talent_tenacity', glyph: 'turtle-shell', tone: 'teal' },
  10: { icon: 'talent_speed', glyph: 'fluffy-wing', tone: 'jade' },
  11: { icon: 'talent_accuracy', glyph: 'eye-target', tone: 'gold' },
  12: { icon: 'talent_dodge', glyph: 'dodging', tone: 'jade' },
} as const satisfies Record<number, { icon: string; glyph: string; tone: Tone }>;
