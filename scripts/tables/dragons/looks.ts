import type { HeroSkinConfig } from '../../../src/tables/rows';
import { items, table } from '../format.ts';
import { LOOKS, SPECIES } from '../names.ts';

type Look = (typeof LOOKS)[number];

/** For each skin: the color of its frame, the reward for collecting it, and its sources. */
const SKINS: Record<Look, { boxColor: number; award: readonly [number, number]; sources: readonly string[] }> = {
  11: { boxColor: 1, award: [999, 10], sources: ['龙蛋市场', '碎片合成', '龙舍繁衍'] },
  21: { boxColor: 2, award: [999, 20], sources: ['龙蛋市场', '龙舍繁衍'] },
  31: { boxColor: 3, award: [999, 30], sources: ['精英狩猎', '龙舍繁衍'] },
  12: { boxColor: 4, award: [409991003, 1], sources: ['龙舍繁衍：父母都是S品质以上'] },
  22: { boxColor: 5, award: [409991003, 2], sources: ['龙舍繁衍：父母都是SS品质以上'] },
  32: { boxColor: 6, award: [409991003, 3], sources: ['龙舍繁衍：父母都是SSS品质以上', '节日活动'] },
};

/** Two digits for the species, two for the skin. */
const skinSid = (species: number, look: Look): number => species * 100 + look;

/** The skins of a species, by its row id. */
export const skinsOf = (kindSid: number): number[] => LOOKS.map((look) => skinSid(kindSid % 1000, look));

export const skin = table<HeroSkinConfig>(
  'skin',
  SPECIES.flatMap(({ number }) =>
    LOOKS.map((look) => ({
      sid: skinSid(number, look),
      petConfigId: 110000000 + number,
      image: look,
      boxColor: SKINS[look].boxColor,
      award: items(SKINS[look].award),
      accessWay: SKINS[look].sources.join('\\n'),
    })),
  ),
);
