/*
 * Builds random but repeatable fights from the game's tables. anyFight() makes one Chance from the
 * seed and hands it to the team builders and then to the simulation, so the order of the draws is
 * part of the result. An additional draw anywhere shifts all later ones and changes the fight for
 * a given seed.
 */
import { BattleType } from '../../src/core/enums';
import type { FightLogInfo, PetInfo } from '../../src/net/messages';
import { ConfigManager } from '../../src/tables/ConfigManager';
import { Chance } from '../Chance';
import {
  dragonAttributes,
  dragonCombatant,
  enemyCombatants,
  exerciseFight,
  type Side,
  simulateFight,
  talents,
} from '.';

const tables = () => ConfigManager.ins;

export const player = (playerId: bigint) => ({
  playerId,
  playerName: '驯龙师',
  fashionBody: 0,
  fashionHand: 0,
  maxMp: 0,
  gender: 0,
});

/** A dragon of a random species with random skills. */
export function anyDragon(petId: bigint, lv: number, chance: Chance): PetInfo {
  const any = <T>(list: readonly T[]): T => chance.pick(list) as T;
  const kind = any(tables().heroTypeDic.values);
  // The species' own skill comes first. The other two are drawn independently and can repeat it or
  // each other.
  const skills = [kind.skillKey, any(tables().heroSkillDic.values).sid, any(tables().heroSkillDic.values).sid];
  const grown = { atkGrow: 30, defGrow: 70, hpGrow: 150, spdGrow: 50, featureList: [100001], equipList: [] };
  const grades = { atkQuality: 3, defQuality: 3, hpQuality: 3, spdQuality: 3 };
  const pet = { petId, configId: kind.sid, lv, image: 11, ...grades, ...grown };
  const skillList = skills.map((skillId) => ({ skillId, exp: 0, type: 1, upCount: 0 }));
  return { ...pet, skillList, attInfo: dragonAttributes(pet) } as unknown as PetInfo;
}

/** A player with up to five dragons of a random level. */
export function anyTeam(id: bigint, chance: Chance): Side {
  const level = chance.between(1, 60);
  const actives = tables()
    .roleSkillWaterDic.values.filter(({ skillType }) => skillType < 3)
    .map(({ sid }) => sid);
  // The same talent can be drawn more than once; 0 stands in if the table has no match.
  const learnt = [1, 2, 3].map(() => chance.pick(actives) ?? 0);
  const count = chance.between(0, 5);
  // A draw of 1 gives 1 / 4 = 0.25. Only the dragon in place 0 receives this value.
  const wounded = chance.happens(2000) ? chance.between(0, 2) / 4 : undefined;
  const fighters = Array.from({ length: count }, (_, place) =>
    dragonCombatant(anyDragon(id * 100n + BigInt(place), level, chance), place === 0 ? wounded : undefined),
  );
  return { player: player(id), talents: talents(learnt), fighters };
}

/** Ids of the two players. */
const [OWN, RIVAL] = [10_000_001n, 10_000_002n] as const;
const PVP = [BattleType.PVP_FRIEND, BattleType.PVP_AREAM, BattleType.PVP_PK, BattleType.PVP_EXPEDITION];

/** A random fight, for tests and measurements. */
export function anyFight(seed: number, kind: BattleType = 1 + (seed % 9)): FightLogInfo {
  // Without a given kind, the seed picks one from 1 to 9: seed 11 gives 1 + 2 = 3.
  const chance = Chance.seeded(seed);
  if (kind === BattleType.PVE_EXERCISE) return exerciseFight(player(OWN), chance);
  // A function, so that fights between two players draw nothing for enemies.
  const enemies = (): Side => {
    const beast = kind === BattleType.PVE_GAINT ? 500211001 : 390110001;
    // The scene is drawn even when a beast replaces its masters, so these kinds use up the same
    // draws here.
    const masters = chance.pick(tables().sceneDic.values)?.getMastersAry().map(Number);
    const isBeast = kind === BattleType.PVE_GAINT || kind === BattleType.PVE_CLAN_GAINT;
    return { fighters: enemyCombatants(isBeast ? [beast] : (masters ?? []), chance) };
  };
  return simulateFight([anyTeam(OWN, chance), PVP.includes(kind) ? anyTeam(RIVAL, chance) : enemies()], kind, chance)
    .log;
}
