import type { Icon } from '../../scripts/tables/names.ts';

/** Glyphs that fit better than those in the lists of names. */
const better: Record<string, string> = {
  qiyuanshi: 'floating-crystal',
  purse_2: 'swap-bag',
  equip_flame_back: 'layered-armor',
  skill_coal_armor: 'fire-shield',
  skill_earth_milk: 'cow',
  skill_pounce: 'paw-print',
  skill_quake: 'earth-crack',
  feature_bigeater: 'knife-fork',
};

export const glyphOf = ({ icon, glyph }: Pick<Icon, 'icon' | 'glyph'>): string => better[icon] ?? glyph;
