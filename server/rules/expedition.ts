import { BattleType } from '../../src/core/enums/BattleType.ts';
import { RoleAttributeType } from '../../src/core/enums/RoleAttributeType.ts';
import type { PetInfo } from '../../src/net/messages.ts';
import { ClientComData } from '../../src/tables/ClientComData.ts';
import type { Player } from '../Player.ts';
import { need, Reason, refuse } from '../Refusal.ts';
import { dailySection, section } from '../sections.ts';
import { rankedPlayers } from './arena.ts';
import { dragonOf, lineupDragons } from './dragons.ts';
import { decide, show, sideOf } from './fights.ts';
import { count, Goal } from './goals.ts';
import { give, goodsOf } from './rewards.ts';
import { TalentSet } from './talents.ts';

const CAMPS = 15;
const MAX_TEAM_SIZE = 5;
/** Opponents are selected by how close their power is to this share of the player's. */
const OPPONENT_STRENGTH = 0.8;

const own = section('expedition', () => ({ team: [] as bigint[] }));

/** Everything except the team is reset daily. */
export const journey = dailySection('expedition', () => ({
  /** The next stage, starting at 1. One above the number of stages if all are cleared. */
  camp: 1,
  /** Selected on the first request of the day. */
  foes: [] as bigint[],
  /** Remaining share of hit points of the dragons on both sides. */
  health: {} as Record<string, number>,
  chests: [] as number[],
}));

const powerOf = (player: Player): number => player.attribute(RoleAttributeType.FORCE);

/** Selects the opponents from the arena ranking, ordered by power. */
function chooseFoes(player: Player): bigint[] {
  const distance = (one: Player) => Math.abs(powerOf(one) - OPPONENT_STRENGTH * powerOf(player));
  return rankedPlayers(player.world)
    .filter((one) => one !== player)
    .sort((a, b) => distance(a) - distance(b))
    .slice(0, CAMPS)
    .sort((a, b) => powerOf(a) - powerOf(b))
    .map(({ id }) => id);
}

/** The opponent of the next stage, or undefined if all are cleared. */
export function foeOf(player: Player): Player | undefined {
  const today = journey(player);
  if (today.foes.length === 0) today.foes = chooseFoes(player);
  return player.world.all.find(({ id }) => id === today.foes[today.camp - 1]);
}

const healthOf = (player: Player, { petId }: PetInfo): number => journey(player).health[String(petId)] ?? 1;

/** Rounds up like the client, so that living dragons have at least one hit point. */
export function hitPointsOf(player: Player, pet: PetInfo): { hp: number; maxHp: number } {
  const maxHp = pet.attInfo?.hp ?? 0;
  return { hp: Math.ceil(maxHp * healthOf(player, pet)), maxHp };
}

/** The player's dragons that have fought today. */
export const foughtToday = (player: Player): PetInfo[] =>
  player.state.pets.filter(({ petId }) => String(petId) in journey(player).health);

/** The living dragons of the team. */
export const teamOf = (player: Player): PetInfo[] =>
  own(player)
    .team.flatMap((id) => player.state.pets.find(({ petId }) => petId === id) ?? [])
    .filter((pet) => healthOf(player, pet) > 0);

/** Dragons of the expedition cannot be released. */
export const isOnExpedition = (player: Player, pet: PetInfo): boolean =>
  teamOf(player).includes(pet) || foughtToday(player).includes(pet);

export function chooseTeam(player: Player, ids: readonly bigint[]): void {
  if (new Set(ids).size < ids.length || ids.length > MAX_TEAM_SIZE) refuse(Reason.BAD_REQUEST);
  for (const pet of ids.map((id) => dragonOf(player, id))) {
    if (pet.lv < ClientComData.expeditionPetLv) refuse(Reason.LEVEL_TOO_LOW);
    if (healthOf(player, pet) === 0) refuse(Reason.BAD_REQUEST);
  }
  own(player).team = [...ids];
}

/** Fights at the next stage. Damage on both sides persists, whoever wins. */
export function attackCamp(player: Player, foeId: bigint): void {
  const today = journey(player);
  const foe = need(foeOf(player), Reason.NO_PLAYER);
  const team = teamOf(player);
  if (foe.id !== foeId || team.length === 0) refuse(Reason.BAD_REQUEST);
  const sides = [
    sideOf(player, TalentSet.PVP, team, today.health),
    sideOf(foe, TalentSet.PVP, lineupDragons(foe), today.health),
  ] as const;
  const result = decide(player.world, BattleType.PVP_EXPEDITION, sides);
  Object.assign(today.health, result.health);
  if (result.log.isWin) {
    today.camp++;
    count(player, Goal.EXPEDITION);
  }
  show(player, result);
}

export function openChest(player: Player, boxId: number): void {
  const today = journey(player);
  const { money, item } = need(player.world.tables.getExpeditionConfig(boxId), Reason.NO_REWARD);
  if (boxId >= today.camp) refuse(Reason.CAMP_NOT_TAKEN);
  if (today.chests.includes(boxId)) refuse(Reason.ALREADY_CLAIMED);
  today.chests.push(boxId);
  give(player, goodsOf(`${RoleAttributeType.EXPEDITION_COIN},${money};${item}`));
}
