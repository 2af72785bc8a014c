import type { EggInfo, PetInfo } from '../../src/net/messages.ts';
import type { Player } from '../Player.ts';
import { createDragon } from './dragons.ts';

/** Eggs and species have the same last three digits. */
export const eggOf = (configId: number): number => 431111000 + (configId % 1000);
const kindOf = (eggConfigId: number): number => 110000000 + (eggConfigId % 1000);

/** Creates an egg with a random dragon. */
export function createEgg(player: Player, configId: number): EggInfo {
  return layEgg(player, configId, createDragon(player, { configId: kindOf(configId) }));
}

/** Creates an egg that contains `child`. Eggs from breeding also describe the other parent. */
export function layEgg(player: Player, configId: number, child: PetInfo, mother?: PetInfo, father?: PetInfo): EggInfo {
  const eggId = player.newId();
  player.state.unborn[String(eggId)] = child;
  return {
    eggId,
    configId,
    petId: mother?.petId ?? 0n,
    isExist: father !== undefined,
    toGender: father?.gender ?? 0,
    toMating: father?.mating ?? 0,
    toMatingLimit: father?.matingLimit ?? 0,
    toAtk: father?.atkQuality ?? 0,
    toDef: father?.defQuality ?? 0,
    toHp: father?.hpQuality ?? 0,
    toSpd: father?.spdQuality ?? 0,
    toImage: father?.image ?? 0,
    toSourceType: father?.attInfo?.sourceType ?? 0,
    toQualityId: father?.qualityId ?? 0,
    toFeatureList: father?.featureList ?? [],
    toSkillList: father?.skillList.map(({ skillId }) => skillId) ?? [],
  };
}
