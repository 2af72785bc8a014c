import type { HeroSkinConfig } from '../../../src/tables/rows';
import { items, table } from '../format.ts';
import { LOOKS, SPECIES } from '../names.ts';

type Look = (typeof LOOKS)[number];

/** For each skin: the color of its frame, the reward for collecting it, and the quality of parents that it requires. */
const SKINS: Record<Look, { boxColor: number; award: readonly [number, number]; parents?: string }> = {
  11: { boxColor: 1, award: [999, 10] },
  21: { boxColor: 2, award: [999, 20] },
  31: { boxColor: 3, award: [999, 30] },
  12: { boxColor: 4, award: [409991003, 1], parents: 'S' },
  22: { boxColor: 5, award: [409991003, 2], parents: 'SS' },
  32: { boxColor: 6, award: [409991003, 3], parents: 'SSS' },
};

/** The egg market never draws the rarest species. */
const MAX_DRAWN_RARITY = 4;

function sourcesOf(look: Look, rarity: number): string[] {
  const { parents } = SKINS[look];
  if (parents) return [`龙舍繁衍：父母都是${parents}品质以上`];
  return [...(rarity <= MAX_DRAWN_RARITY ? ['龙蛋市场'] : []), '碎片合成', '龙舍繁衍'];
}

/** Two digits for the species, two for the skin. */
const skinSid = (species: number, look: Look): number => species * 100 + look;

/** The skins of a species, by its row id. */
export const skinsOf = (kindSid: number): number[] => LOOKS.map((look) => skinSid(kindSid % 1000, look));

export const skin = table<HeroSkinConfig>(
  'skin',
  SPECIES.flatMap(({ number, rarity }) =>
    LOOKS.map((look) => ({
      sid: skinSid(number, look),
      petConfigId: 110000000 + number,
      image: look,
      boxColor: SKINS[look].boxColor,
      award: items(SKINS[look].award),
      accessWay: sourcesOf(look, rarity).join('\\n'),
    })),
  ),
);
