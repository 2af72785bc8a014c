import { BattleType } from '../../src/core/enums/BattleType.ts';
import { RoleAttributeType as Attribute } from '../../src/core/enums/RoleAttributeType.ts';
import type { ArenaDefLogInfo, FightLogInfo } from '../../src/net/messages.ts';
import { ClientComData } from '../../src/tables/ClientComData.ts';
import type { Player } from '../Player.ts';
import { need, Reason, refuse } from '../Refusal.ts';
import { dailySection, section, worldSection } from '../sections.ts';
import type { World } from '../World.ts';
import { pay, priceOf } from './currencies.ts';
import { decide, show, sideOf } from './fights.ts';
import { count, Goal } from './goals.ts';
import { sendMail } from './mails.ts';
import { goodsOf, summed } from './rewards.ts';
import { TalentSet } from './talents.ts';

const FREE_FIGHTS = 5;
const RIVALS = 3;
/**
 * Opponents are ahead of the player by at most this share of the player's rank, or by the second number if that is
 * more.
 */
const [REACH, NEAREST] = [0.4, 5];
const KEPT_FIGHTS = 20;
/** Per rank above the player's previous best. */
const GEMS = 6;
/** Per player level. */
const [GOLD_WON, GOLD_LOST] = [75, 25];

/** Hour of the daily rank rewards. */
const PAY_HOUR = 21;

export const ladder = worldSection('arena', (world) => ({
  /** Ids of all players in the arena, by rank. */
  ranked: world.all
    .filter((one) => one.isResident)
    .sort((a, b) => b.attribute(Attribute.FORCE) - a.attribute(Attribute.FORCE))
    .map(({ id }) => id),
  /** Time of the last payment in milliseconds. */
  paidAt: world.now(),
}));

const own = section('arena', () => ({
  /** The best rank so far; 0 before the first visit. */
  best: 0,
  /** Fights in which the player was challenged, newest first. */
  attacks: [] as ArenaDefLogInfo[],
}));

const day = dailySection('arena', () => ({ fights: 0, bought: 0, rivals: [] as bigint[] }));

interface Prize {
  rank: number;
  upRank: number;
  gems: number;
  gold: number;
}

export const rankedPlayers = (world: World): Player[] => {
  const players = new Map(world.all.map((one) => [one.id, one]));
  return ladder(world).ranked.flatMap((id) => players.get(id) ?? []);
};

/** Returns 0 if the player has never entered the arena. */
export const rankOf = ({ world, id }: Player): number => ladder(world).ranked.indexOf(id) + 1;

/** Adds new players at the last rank. Returns the player's rank. */
export function enterArena(player: Player): number {
  const { ranked } = ladder(player.world);
  if (rankOf(player) === 0) ranked.push(player.id);
  own(player).best ||= ranked.length;
  return rankOf(player);
}

export const attacksOn = (player: Player): readonly ArenaDefLogInfo[] => own(player).attacks;

export const boughtBy = (player: Player): number => day(player).bought;

export const fightsLeft = (player: Player): number => FREE_FIGHTS + day(player).bought - day(player).fights;

export function buyFight(player: Player): void {
  const { tables } = player.world;
  const today = day(player);
  const most = tables.getVipConfig(player.attribute(Attribute.VIP))?.arenaBuyTimes ?? 0;
  if (today.bought >= most) refuse(Reason.BOUGHT_ALL);
  pay(player, Attribute.GEMS, priceOf(ClientComData.arenaPrice, today.bought, ClientComData.arenaPriceLimit));
  today.bought++;
}

/** Draws opponents from the ranks ahead. At least one is new, if there are others. */
export function drawRivals(player: Player): void {
  const { chance } = player.world;
  const today = day(player);
  const rank = enterArena(player);
  const reach = Math.max(NEAREST, Math.ceil(rank * REACH));
  const ahead = ladder(player.world).ranked.slice(Math.max(0, rank - 1 - reach), rank - 1);
  today.rivals = chance.someNew(ahead, RIVALS, (id) => !today.rivals.includes(id));
}

/** Returns the current opponents. They are replaced once one of them is no longer ahead. */
export function rivalsOf(player: Player): Player[] {
  const rank = enterArena(player);
  const find = () => rankedPlayers(player.world).filter(({ id }) => day(player).rivals.includes(id));
  const rivals = find();
  if (rivals.length === Math.min(RIVALS, rank - 1) && rivals.every((one) => rankOf(one) < rank)) return rivals;
  drawRivals(player);
  return find();
}

/**
 * Fights against an opponent and swaps ranks after a victory. `rank` and `toRank` are the ranks shown to the player.
 */
export function challenge(player: Player, rivalId: bigint, toRank: number, rank: number): void {
  const { world } = player;
  const rival = need(world.edit(rivalId), Reason.NO_PLAYER);
  const isAsSeen = enterArena(player) === rank && rankOf(rival) === toRank && toRank < rank;
  if (!isAsSeen || !day(player).rivals.includes(rivalId)) refuse(Reason.RANK_CHANGED);
  if (fightsLeft(player) <= 0) refuse(Reason.NO_CHALLENGES);
  day(player).fights++;
  const result = decide(world, BattleType.PVP_AREAM, [sideOf(player, TalentSet.PVP), sideOf(rival, TalentSet.PVP)]);
  if (result.log.isWin) {
    count(player, Goal.ARENA);
    changePlaces(world, rank, toRank);
  }
  remember(rival, player, toRank, result.log);
  show(player, result, prizeOf(player, rank, result.log.isWin));
}

function changePlaces(world: World, rank: number, toRank: number): void {
  const { ranked } = ladder(world);
  const [first = 0n, second = 0n] = [ranked[toRank - 1], ranked[rank - 1]];
  ranked[toRank - 1] = second;
  ranked[rank - 1] = first;
}

/** Adds the fight to the opponent's defence log. */
function remember(rival: Player, attacker: Player, lastRank: number, { logId, isWin }: FightLogInfo): void {
  const defence = own(rival);
  const attack = {
    logId,
    atkName: attacker.state.name,
    atkLv: attacker.attribute(Attribute.LV),
    lastRank,
    rank: rankOf(rival),
    isWin: !isWin,
    time: rival.world.seconds,
  };
  defence.attacks = [attack, ...defence.attacks].slice(0, KEPT_FIGHTS);
}

function prizeOf(player: Player, before: number, isWin: boolean): Prize {
  const record = own(player);
  const rank = rankOf(player);
  const gems = GEMS * Math.max(0, record.best - rank);
  record.best = Math.min(record.best, rank);
  const gold = player.attribute(Attribute.LV) * (isWin ? GOLD_WON : GOLD_LOST);
  return { rank, upRank: before - rank, gems, gold };
}

/** Sends the daily rank rewards by mail. If the server was down at that hour, they are sent later. */
export function payRanks(world: World): void {
  const now = world.now();
  const today = new Date(now).setHours(PAY_HOUR, 0, 0, 0);
  // Not 24 hours earlier: when the clocks change, a day has 23 or 25 hours.
  const due = today <= now ? today : new Date(now).setHours(PAY_HOUR - 24, 0, 0, 0);
  const arena = ladder(world);
  if (arena.paidAt >= due) return;
  arena.paidAt = now;
  for (const [at, player] of rankedPlayers(world).entries()) {
    const reward = world.tables.getArenaRankReward(at + 1);
    if (!reward) continue;
    const { goldNum, pvpNum, extraItem } = reward;
    const goods = goodsOf(`${Attribute.GOLD},${goldNum};${Attribute.ARENA_COIN},${pvpNum};${extraItem}`);
    sendMail(player.edit(), {
      title: '竞技场排名奖励',
      content: `竞技场结算时，你排名第${at + 1}名。这是你的奖励！`,
      goodsList: summed(goods),
    });
  }
}
