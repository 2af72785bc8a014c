import { HeroAttributeType } from '../../src/core/enums/HeroAttributeType.ts';
import { RoleAttributeType as Attribute } from '../../src/core/enums/RoleAttributeType.ts';
import type { Goods } from '../../src/net/messages.ts';
import { entriesOf } from '../../src/tables/lists.ts';
import type { Player } from '../Player.ts';
import { type Award, award, goodsOf, summed } from './rewards.ts';

const HOUR = 3_600_000;
/** The idle fight yields a random item at this interval, in milliseconds. */
const ITEM_INTERVAL = 20 * 60_000;
/** Maximum time that is paid at once. */
const MAX_PAID_TIME = 12 * HOUR;

/** Draws several times from a column of item id, count and weight. */
export function drawItems({ world }: Player, column: string, count: number): Goods[] {
  const list = entriesOf(column).filter(([, num]) => num !== undefined);
  const drawn = Array.from({ length: count }, () => world.chance.weighted(list, ([, , weight]) => Number(weight)));
  return drawn.flatMap((entry) => (entry ? [{ id: Number(entry[0]), num: BigInt(entry[1] ?? 0) }] : []));
}

/** Dragons in the lineup get the same experience as the player. */
export function withDragonExperience(goods: readonly Goods[]): Goods[] {
  const experience = goods.find(({ id }) => id === Attribute.EXP_HERO)?.num ?? 0n;
  return [...goods, { id: HeroAttributeType.EXP_PET, num: experience }];
}

/**
 * Earnings of the idle fight at the player's gate during a time span. Amounts are rounded relative to a fixed start, so
 * that many short spans yield exactly as much as one long span.
 */
export function earnings(player: Player, from: number, to: number): Goods[] {
  const gate = player.world.tables.getGateSceneConfig(player.attribute(Attribute.MAP_SCENEID));
  if (!gate) return [];
  const begin = player.state.createTime * 1000;
  const share = (rate: number) => Math.floor((rate * (to - begin)) / HOUR) - Math.floor((rate * (from - begin)) / HOUR);
  const found = Math.floor((to - begin) / ITEM_INTERVAL) - Math.floor((from - begin) / ITEM_INTERVAL);
  return summed([
    ...withDragonExperience(goodsOf(gate.awards_offline)).map(({ id, num }) => ({
      id,
      num: BigInt(share(Number(num))),
    })),
    ...drawItems(player, gate.awardsRandom_offline, found),
  ]);
}

interface Pay extends Award {
  /** Paid time in milliseconds. */
  time: number;
}

/** Pays the earnings of the idle fight since the last call. */
export function payIdle(player: Player, isAnnounced = true): Pay {
  const { state, world } = player;
  const now = world.now();
  const from = Math.max(state.idlePaid, now - MAX_PAID_TIME);
  state.idlePaid = now;
  return { time: now - from, ...award(player, earnings(player, from, now), isAnnounced) };
}
