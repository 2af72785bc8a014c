/*
 * Changes the stacks, equipment and eggs in a player's state and tells the client about each
 * change by message. Limits and ownership are checked before anything is modified, so a refused
 * request leaves the bag as it was. Stacks are looked up by row id or by their own `propId`, while
 * equipment and eggs are single objects in capped lists.
 */
import type { EggInfo, EquipInfo, PropInfo } from '../../src/net/messages.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import type { Player } from '../Player.ts';
import { need, needOne, Reason, refuse } from '../Refusal.ts';

/** Capacity of the bag. */
export const BAG_LIMITS = { equipMaxNum: 60, warMaxNum: 60, eggMaxNum: 30 };

/**
 * Sent as `type` in the bag messages, so the numbers must match what the client expects.
 */
enum Change {
  ADDED = 1,
  DELETED = 2,
  UPDATED = 3,
}

export const propOf = (player: Player, configId: number): PropInfo | undefined =>
  player.state.props.find((prop) => prop.configId === configId);

/**
 * Keeps one stack per row id: a held stack grows, and only a new kind gets a fresh `propId`.
 * Stacks have no capacity check.
 */
export function addProp(player: Player, configId: number, num: number): void {
  const held = propOf(player, configId);
  if (held) {
    held.num += num;
    player.send(Protocol.RES_PROP_INFO, { type: Change.UPDATED, propInfo: held });
    return;
  }
  const propInfo = { propId: player.newId(), configId, num };
  player.state.props.push(propInfo);
  player.send(Protocol.RES_PROP_INFO, { type: Change.ADDED, propInfo });
}

/** Removes items from a stack. */
export function takeFrom(player: Player, propId: bigint, num: number): PropInfo {
  const prop = needOne(player.state.props, (one) => one.propId === propId, Reason.TOO_FEW_ITEMS);
  // A negative `num` would otherwise enlarge the stack.
  if (num <= 0 || prop.num < num) refuse(Reason.TOO_FEW_ITEMS);
  prop.num -= num;
  if (prop.num === 0) player.state.props = player.state.props.filter((one) => one !== prop);
  // Taking 5 from a stack of 5 reports DELETED with `num` 0; taking 3 reports UPDATED with 2.
  player.send(Protocol.RES_PROP_INFO, { type: prop.num > 0 ? Change.UPDATED : Change.DELETED, propInfo: prop });
  return prop;
}

/** Removes items by row id. Refuses the request if there are too few. */
export function takeProp(player: Player, configId: number, num: number): void {
  // An amount of 0 passes even without a stack, so free actions need no special case in callers.
  if (num > 0) takeFrom(player, need(propOf(player, configId), Reason.TOO_FEW_MATERIALS).propId, num);
}

/** With `isAnnounced` false, no message is sent, for answers from which the client adds the piece itself. */
export function addEquip(player: Player, equipInfo: EquipInfo, isAnnounced = true): void {
  if (player.state.equips.length >= BAG_LIMITS.equipMaxNum) refuse(Reason.BAG_FULL);
  player.state.equips.push(equipInfo);
  if (isAnnounced) player.send(Protocol.RES_EQUIP_INFO, { type: Change.ADDED, equipInfo });
}

export function dropEquip(player: Player, equipInfo: EquipInfo): void {
  // Compares by identity, so callers must pass the object held in the state, not a copy.
  player.state.equips = player.state.equips.filter((one) => one !== equipInfo);
  player.send(Protocol.RES_EQUIP_INFO, { type: Change.DELETED, equipInfo });
}

export const hasRoomForEgg = ({ state }: Player): boolean => state.eggs.length < BAG_LIMITS.eggMaxNum;

export function checkRoomForEgg(player: Player): void {
  if (!hasRoomForEgg(player)) refuse(Reason.EGGS_FULL);
}

export function addEgg(player: Player, eggInfo: EggInfo, isAnnounced = true): void {
  // Refuses when full; callers with another place for the egg, such as mail, ask `hasRoomForEgg`
  // first.
  checkRoomForEgg(player);
  player.state.eggs.push(eggInfo);
  if (isAnnounced) player.send(Protocol.RES_EGG_INFO, { type: Change.ADDED, eggInfo });
}

export function takeEgg(player: Player, eggId: bigint): EggInfo {
  const eggInfo = needOne(player.state.eggs, (one) => one.eggId === eggId, Reason.NO_EGG);
  player.state.eggs = player.state.eggs.filter((one) => one !== eggInfo);
  player.send(Protocol.RES_EGG_INFO, { type: Change.DELETED, eggInfo });
  return eggInfo;
}
