import type { ReportReward } from '../../battle';
import type { Spoil } from '../../battle/handlers';
import { HeroAttributeType, RoleAttributeType } from '../../core/enums';
import { LG } from '../../core/LG';
import { EquipVo } from '../../state/values/EquipVo';
import { GoodsVo } from '../../state/values/GoodsVo';
import { ConfigManager } from '../../tables/ConfigManager';
import { goodsName, type Names } from '../../tables/goodsName';

/**
 * Currencies and experience have no quality. They take the colour of the item before them, and this one at the start.
 */
const FIRST_QUALITY = 2;

/** The battle report has its own names for experience. */
const experience = (): Names => ({
  [RoleAttributeType.EXP_HERO]: LG.getTXT('player.attribute101'),
  [HeroAttributeType.SKILL_PET]: LG.getTXT('hero.attribute104'),
});

interface Named {
  name: string;
  quality?: number | undefined;
}

function nameOf(spoil: Spoil): Named | undefined {
  if (spoil instanceof EquipVo) return spoil.getEquipConfig();
  if (!(spoil instanceof GoodsVo)) return undefined;
  const row = spoil.getPropConfig() ?? ConfigManager.ins.getEquipConfig(spoil.id);
  const name = row?.name ?? goodsName(spoil.id, experience());
  return name ? { name, quality: row?.quality } : undefined;
}

export interface NamedSpoil extends ReportReward {
  /** Row id in the tables. */
  readonly id: number;
}

/** Names the rewards of an idle wave. Rewards without a name are left out. */
export function namedSpoils(spoils: readonly Spoil[]): NamedSpoil[] {
  let qualityInd = FIRST_QUALITY;
  return spoils.flatMap((spoil) => {
    const named = nameOf(spoil);
    if (!named) return [];
    qualityInd = named.quality ?? qualityInd;
    const [id, num] = spoil instanceof GoodsVo ? [spoil.id, spoil.num] : [spoil.configId, 1];
    return { id, num, name: named.name, qualityInd };
  });
}
