/*
 * Makes repeatable fights from a seed and puts their figures on a field. One random source feeds
 * every choice, from skills to the simulation, so the order of draws is part of the result. The
 * log of anyFight is the server's message, while castOf takes the client's parsed form and borrows
 * figures from the pools. Figures from castOf go back through dismiss.
 */
import {
  dragonAttributes,
  dragonCombatant,
  enemyCombatants,
  exerciseFight,
  type Random,
  type Side,
  simulateFight,
  talents,
} from '../../server/fight';
import { BattleType } from '../core';
import { Box } from '../engine';
import type { FightLogInfo as LogMessage, PetInfo } from '../net/messages';
import { BaseRoleVo } from '../state';
import { ConfigManager } from '../tables';
import { ObjectPoolUtil } from '../ui';
import { RoleSpineAinName } from '../ui/roles';
import type { BaseRole, Enemy, Hero } from './display';
import type { FighterPlayerInfo } from './log/FighterPlayerInfo';
import type { FightLogInfo } from './log/FightLogInfo';

/**
 * A linear congruential generator with 32 bits of state. Each call advances the state, so two
 * fights need a generator each to stay independent.
 */
export function seeded(seed: number): Random {
  let state = seed * 2654435761 + 1;
  return () => {
    state = (Math.imul(state, 1664525) + 1013904223) | 0;
    // The unsigned shift turns a negative state positive, which keeps the result from 0 up to but
    // not including 1. Seed 0 starts at state 1 and first gives about 0.236.
    return (state >>> 0) / 2 ** 32;
  };
}

const keeper = (playerId: bigint, gender: number) => ({
  playerId,
  playerName: `驯龙师${playerId}`,
  fashionBody: 0,
  fashionHand: 0,
  maxMp: 6,
  gender,
});

/** A dragon of any kind, with any three skills. */
function anyDragon(petId: bigint, lv: number, random: Random): PetInfo {
  // The list must not be empty: the cast would hide an undefined entry.
  const any = <T>(list: readonly T[]): T => list[Math.floor(random() * list.length)] as T;
  const { heroTypeDic, heroSkillDic } = ConfigManager.ins;
  const kind = any(heroTypeDic.values);
  // The first skill belongs to the kind itself; the other two are drawn freely and may repeat.
  const skills = [kind.skillKey, any(heroSkillDic.values).sid, any(heroSkillDic.values).sid];
  const grown = { atkGrow: 30, defGrow: 70, hpGrow: 150, spdGrow: 50, featureList: [], equipList: [] };
  const grades = { atkQuality: 3, defQuality: 3, hpQuality: 3, spdQuality: 3 };
  const pet = { petId, configId: kind.sid, lv, image: 11, ...grades, ...grown };
  const skillList = skills.map((skillId) => ({ skillId, exp: 0, type: 1, upCount: 0 }));
  return { ...pet, skillList, attInfo: dragonAttributes(pet) } as unknown as PetInfo;
}

/**
 * Draws the learnt skills first and then the dragons, so swapping these steps changes the team of
 * a seed. An id gives up to 100 distinct dragon ids: team 1 uses 100, 101 and so on, team 2 starts
 * at 200.
 */
export function anyTeam(id: bigint, count: number, random: Random): Side {
  const actives = ConfigManager.ins.roleSkillWaterDic.values.filter(({ skillType }) => skillType < 3);
  // The three draws are independent and may repeat; an empty list gives 0.
  const learnt = [1, 2, 3].map(() => actives[Math.floor(random() * actives.length)]?.sid ?? 0);
  const fighters = Array.from({ length: count }, (_, place) =>
    dragonCombatant(anyDragon(id * 100n + BigInt(place), 20, random)),
  );
  return { player: keeper(id, Number(id % 2n)), talents: talents(learnt), fighters };
}

const betweenPlayers = [BattleType.PVP_FRIEND, BattleType.PVP_AREAM, BattleType.PVP_PK, BattleType.PVP_EXPEDITION];
const GIANT_BEAST = 500211001;

/** A fight of any kind; the same seed gives the same. */
export function anyFight(seed: number, kind: BattleType = 1 + (seed % 9)): LogMessage {
  const random = seeded(seed);
  if (kind === BattleType.PVE_EXERCISE) return exerciseFight(keeper(1n, 0), random);
  const gates = ConfigManager.ins.sceneDic.values;
  // This draw happens even when the foes turn out to be a team, so leaving it out there would
  // change those fights.
  const masters = gates[Math.floor(random() * gates.length)]?.getMastersAry().map(Number) ?? [];
  const isBeast = kind === BattleType.PVE_GAINT || kind === BattleType.PVE_CLAN_GAINT;
  const foes = betweenPlayers.includes(kind)
    ? anyTeam(2n, 1 + Math.floor(random() * 5), random)
    : { fighters: enemyCombatants(isBeast ? [GIANT_BEAST] : masters, random) };
  // The foes are already drawn here, before the own team. Each team has one to five dragons.
  return simulateFight([anyTeam(1n, 1 + Math.floor(random() * 5), random), foes], kind, random).log;
}

/** Borrows and places the figures of a log as the fight screens do. */
export function castOf(log: FightLogInfo): { heroes: Hero[]; enemies: Enemy[] } {
  const field = new Box();
  const isOnTab = log.fightType === BattleType.PVE_BOSS || log.fightType === BattleType.PVE_EXERCISE;
  const figure = <T extends BaseRole>(
    kind: string,
    value: BaseRoleVo,
    rank: number,
    scale: number,
    isPlayer = false,
  ) => {
    // The pool is named by kind; the type parameter only tells the compiler which figure comes
    // out.
    const role = ObjectPoolUtil.borrowObjcet<T>(kind) as T;
    role.initRole(value, rank, scale, field, !isOnTab, isPlayer);
    role.aniPlay(RoleSpineAinName.STAND);
    return role;
  };
  // Returns a list of one or none, so that a missing player simply adds no figure.
  const player = (info: FighterPlayerInfo | undefined, isEnemy: boolean) => {
    if (!info) return [];
    const value = Object.assign(new BaseRoleVo(), { roleId: info.roleId, name: info.playerName, isEnemy });
    value.modelId = ['nvzhujue', 'nanzhujue'][info.gender] ?? '';
    value.lineupGrid = 5;
    // The grid place must be set first, since the position is worked out after it for this type of
    // fight.
    value.initRowColPos(log.fightType);
    return [value];
  };
  const { HERO_ROLE, ENEMY_ROLE } = ObjectPoolUtil;
  // Players stand at the front of each list. Their scale is opposite to that of their own dragons,
  // and the two sides mirror each other.
  return {
    heroes: [
      ...player(log.challenge, false).map((value) => figure<Hero>(HERO_ROLE, value, 1, 1, true)),
      ...log.challengePetList.map((pet, i) => figure<Hero>(HERO_ROLE, pet, i, -1)),
    ],
    enemies: [
      ...player(log.toChallenge, true).map((value) => figure<Enemy>(ENEMY_ROLE, value, 1, -1, true)),
      ...log.toChallengePetList.map((pet, i) => figure<Enemy>(ENEMY_ROLE, pet, i, 1)),
    ],
  };
}

/** Gives the figures back, as a closing fight screen does. */
export function dismiss({ heroes, enemies }: ReturnType<typeof castOf>): void {
  for (const role of [...heroes, ...enemies]) {
    // Membership in the heroes decides the pool, so a figure returns to the one it was borrowed
    // from.
    ObjectPoolUtil.stillObject(heroes.includes(role) ? ObjectPoolUtil.HERO_ROLE : ObjectPoolUtil.ENEMY_ROLE, role);
    role.dispose();
  }
}
