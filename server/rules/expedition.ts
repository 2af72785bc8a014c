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
const MOST = 5;
/** The opponents are those whose power is nearest to this share of the player's. */
const FAIR = 0.8;

const own = section('expedition', () => ({ team: [] as bigint[] }));

/** All but the team starts anew each day. */
export const journey = dailySection('expedition', () => ({
  /** The camp to be taken next, from 1; one more than there are when all are taken. */
  camp: 1,
  /** Chosen when the player first looks at them. */
  foes: [] as bigint[],
  /** What the day's fights have left of each dragon on both sides, as a share. */
  health: {} as Record<string, number>,
  chests: [] as number[],
}));

const powerOf = (player: Player): number => player.attribute(RoleAttributeType.FORCE);

/** They come from the arena's ranking; the weakest holds the first camp. */
function chooseFoes(player: Player): bigint[] {
  const distance = (one: Player) => Math.abs(powerOf(one) - FAIR * powerOf(player));
  return rankedPlayers(player.world)
    .filter((one) => one !== player)
    .sort((a, b) => distance(a) - distance(b))
    .slice(0, CAMPS)
    .sort((a, b) => powerOf(a) - powerOf(b))
    .map(({ id }) => id);
}

/** Who holds the next camp; nobody when all are taken. */
export function foeOf(player: Player): Player | undefined {
  const today = journey(player);
  if (today.foes.length === 0) today.foes = chooseFoes(player);
  return player.world.all.find(({ id }) => id === today.foes[today.camp - 1]);
}

export const healthOf = (player: Player, { petId }: PetInfo): number => journey(player).health[String(petId)] ?? 1;

/** Hit points as the client counts them: who stands has at least one. */
export function hitPointsOf(player: Player, pet: PetInfo): { hp: number; maxHp: number } {
  const maxHp = pet.attInfo?.hp ?? 0;
  return { hp: Math.ceil(maxHp * healthOf(player, pet)), maxHp };
}

/** The player's own dragons that have fought today. */
export const veterans = (player: Player): PetInfo[] =>
  player.state.pets.filter(({ petId }) => String(petId) in journey(player).health);

/** Those who go into the next fight. */
export const teamOf = (player: Player): PetInfo[] =>
  own(player)
    .team.flatMap((id) => player.state.pets.find(({ petId }) => petId === id) ?? [])
    .filter((pet) => healthOf(player, pet) > 0);

/** Whoever was sent out cannot be set free. */
export const isOnExpedition = (player: Player, pet: PetInfo): boolean =>
  teamOf(player).includes(pet) || veterans(player).includes(pet);

export function chooseTeam(player: Player, ids: readonly bigint[]): void {
  if (new Set(ids).size < ids.length || ids.length > MOST) refuse(Reason.BAD_REQUEST);
  for (const pet of ids.map((id) => dragonOf(player, id))) {
    if (pet.lv < ClientComData.expeditionPetLv) refuse(Reason.LEVEL_TOO_LOW);
    if (healthOf(player, pet) === 0) refuse(Reason.BAD_REQUEST);
  }
  own(player).team = [...ids];
}

/** Attacks the next camp. Wounds stay on both sides, whoever wins. */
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
