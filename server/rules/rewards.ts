import { HeroAttributeType } from '../../src/core/enums/HeroAttributeType.ts';
import { RoleAttributeType } from '../../src/core/enums/RoleAttributeType.ts';
import type { EquipInfo, Goods } from '../../src/net/messages.ts';
import { entriesOf } from '../../src/tables/lists.ts';
import type { Player } from '../Player.ts';
import { need, Reason, refuse } from '../Refusal.ts';
import { addEgg, addEquip, addProp, BAG_LIMITS } from './bag.ts';
import { add } from './currencies.ts';
import { growDragons, lineupDragons, practise } from './dragons.ts';
import { createEgg } from './eggs.ts';
import { createEquip } from './equipment.ts';
import { growPlayer } from './levels.ts';
import { sendMail } from './mails.ts';

/** Parses an item list of the tables. "0" means none. */
export const goodsOf = (column: string): Goods[] =>
  entriesOf(column)
    .filter(([, num]) => num !== undefined)
    .map(([id, num]) => ({ id: Number(id), num: BigInt(num ?? 0) }));

/** Merges entries of the same item. */
export function summed(goods: readonly Goods[]): Goods[] {
  const sums = new Map<number, bigint>();
  for (const { id, num } of goods) sums.set(id, (sums.get(id) ?? 0n) + num);
  return [...sums].filter(([, num]) => num > 0n).map(([id, num]) => ({ id, num }));
}

/** Grants currencies, experience, items, equipment and eggs. Returns what was granted. */
export function give(player: Player, goods: readonly Goods[]): Goods[] {
  const given = summed(goods);
  for (const { id, num } of given) giveOne(player, id, Number(num));
  return given;
}

function giveOne(player: Player, id: number, num: number): void {
  const { tables } = player.world;
  if (id === RoleAttributeType.EXP_HERO) growPlayer(player, num);
  else if (id === HeroAttributeType.EXP_PET) gainFightExperience(player, num);
  else if (id === HeroAttributeType.SKILL_PET) practise(player, lineupDragons(player), num);
  else if (id < 1000) add(player, id, num);
  else if (tables.getPropConfig(id)) addProp(player, id, num);
  else if (tables.getEggConfig(id)) for (let i = 0; i < num; i++) addEgg(player, createEgg(player, id));
  else for (const equip of createEquips(player, id, num)) storeEquip(player, equip, true);
}

/** Fights give experience to the dragons in the lineup and to their skills. */
function gainFightExperience(player: Player, exp: number): void {
  const dragons = lineupDragons(player);
  growDragons(player, dragons, exp);
  practise(player, dragons, exp);
}

const createEquips = (player: Player, id: number, num: number): EquipInfo[] =>
  Array.from({ length: num }, () => createEquip(player, id));

/** Equipment that does not fit into the bag is sent by mail. */
function storeEquip(player: Player, equip: EquipInfo, isAnnounced: boolean): void {
  if (player.state.equips.length < BAG_LIMITS.equipMaxNum) addEquip(player, equip, isAnnounced);
  else sendMail(player, { title: '背包已满', content: '背包放不下的装备，先替你收在这里。', equipList: [equip] });
}

export interface Award {
  goodsList: Goods[];
  equipList: EquipInfo[];
}

/**
 * Grants goods and returns equipment in a separate list. `isAnnounced` is false if the client adds the equipment from
 * the answer.
 */
export function award(player: Player, goods: readonly Goods[], isAnnounced = true): Award {
  const isEquip = ({ id }: Goods) => player.world.tables.getEquipConfig(id) !== undefined;
  const equipList = goods.filter(isEquip).flatMap(({ id, num }) => createEquips(player, id, Number(num)));
  for (const equip of equipList) storeEquip(player, equip, isAnnounced);
  const others = goods.filter((one) => !isEquip(one));
  return { goodsList: give(player, others), equipList };
}

/** The contents of a reward box. */
export const treasureOf = (player: Player, sid: number): Goods[] =>
  goodsOf(need(player.world.tables.getTreasureConfig(sid), Reason.NO_REWARD).fixedAwards);

/** States of rewards in all lists. */
export enum RewardState {
  OPEN = 0,
  DUE = 1,
  CLAIMED = 2,
}

export const stateOf = (isDue: boolean, isClaimed: boolean): RewardState =>
  isClaimed ? RewardState.CLAIMED : Number(isDue);

/** Marks a reward as claimed. Refuses the request if it already is. */
export function claim({ state }: Player, kind: string, what: number | string): void {
  const claimed = state.claimed[kind] ?? [];
  if (claimed.includes(what)) refuse(Reason.ALREADY_CLAIMED);
  state.claimed[kind] = [...claimed, what];
}

export const claimedOf = ({ state }: Player, kind: string): number[] => (state.claimed[kind] ?? []).map(Number);
