import { BattleType } from '../../src/core/enums';
import type { FightLogInfo, PetInfo } from '../../src/net/messages';
import { ConfigManager } from '../../src/tables/ConfigManager';
import {
  dragonAttributes,
  dragonCombatant,
  enemyCombatants,
  exerciseFight,
  type Random,
  type Side,
  simulateFight,
  talents,
} from '.';

const tables = () => ConfigManager.ins;

/** A seeded random generator. */
export function seeded(seed: number): Random {
  let state = seed * 2654435761 + 1;
  return () => {
    state = (Math.imul(state, 1664525) + 1013904223) | 0;
    return (state >>> 0) / 2 ** 32;
  };
}

export const player = (playerId: bigint) => ({
  playerId,
  playerName: '驯龙师',
  fashionBody: 0,
  fashionHand: 0,
  maxMp: 0,
  gender: 0,
});

/** A dragon of a random species with random skills. */
export function anyDragon(petId: bigint, lv: number, random: Random): PetInfo {
  const any = <T>(list: readonly T[]): T => list[Math.floor(random() * list.length)] as T;
  const kind = any(tables().heroTypeDic.values);
  const skills = [kind.skillKey, any(tables().heroSkillDic.values).sid, any(tables().heroSkillDic.values).sid];
  const grown = { atkGrow: 30, defGrow: 70, hpGrow: 150, spdGrow: 50, featureList: [100001], equipList: [] };
  const grades = { atkQuality: 3, defQuality: 3, hpQuality: 3, spdQuality: 3 };
  const pet = { petId, configId: kind.sid, lv, image: 11, ...grades, ...grown };
  const skillList = skills.map((skillId) => ({ skillId, exp: 0, type: 1, upCount: 0 }));
  return { ...pet, skillList, attInfo: dragonAttributes(pet) } as unknown as PetInfo;
}

/** A player with up to five dragons of a random level. */
export function anyTeam(id: bigint, random: Random): Side {
  const level = 1 + Math.floor(random() * 60);
  const actives = tables()
    .roleSkillWaterDic.values.filter(({ skillType }) => skillType < 3)
    .map(({ sid }) => sid);
  const learnt = [1, 2, 3].map(() => actives[Math.floor(random() * actives.length)] ?? 0);
  const count = Math.floor(random() * 6);
  const wounded = random() < 0.2 ? Math.floor(random() * 3) / 4 : undefined;
  const fighters = Array.from({ length: count }, (_, place) =>
    dragonCombatant(anyDragon(id * 100n + BigInt(place), level, random), place === 0 ? wounded : undefined),
  );
  return { player: player(id), talents: talents(learnt), fighters };
}

/** Ids of the two players. */
const [OWN, RIVAL] = [10_000_001n, 10_000_002n] as const;
const PVP = [BattleType.PVP_FRIEND, BattleType.PVP_AREAM, BattleType.PVP_PK, BattleType.PVP_EXPEDITION];

/** A random fight, for tests and measurements. */
export function anyFight(seed: number, kind: BattleType = 1 + (seed % 9)): FightLogInfo {
  const random = seeded(seed);
  if (kind === BattleType.PVE_EXERCISE) return exerciseFight(player(OWN), random);
  const enemies = (): Side => {
    const beast = kind === BattleType.PVE_GAINT ? 500211001 : 390110001;
    const masters = tables()
      .sceneDic.values[Math.floor(random() * tables().sceneDic.length)]?.getMastersAry()
      .map(Number);
    const isBeast = kind === BattleType.PVE_GAINT || kind === BattleType.PVE_CLAN_GAINT;
    return { fighters: enemyCombatants(isBeast ? [beast] : (masters ?? []), random) };
  };
  return simulateFight([anyTeam(OWN, random), PVP.includes(kind) ? anyTeam(RIVAL, random) : enemies()], kind, random)
    .log;
}
