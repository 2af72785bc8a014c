/*
 * Moves equipment between the bag, `state.equips`, and the list of pieces a dragon wears, so that
 * a piece is in one of the two. Both handlers change the lists first, then refresh the dragon, and
 * finally send its new attributes.
 */
import type { EquipInfo, PetInfo } from '../../src/net/messages.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import type { Player } from '../Player.ts';
import type { Requests } from '../requests.ts';
import { addEquip } from '../rules/bag.ts';
import { dragonOf, refreshDragon } from '../rules/dragons.ts';
import { pieceOf } from '../rules/equipment.ts';

const slotOf = ({ world }: Player, { configId }: EquipInfo): number | undefined =>
  world.tables.getEquipConfig(configId)?.position;

function putOn(player: Player, pet: PetInfo, piece: EquipInfo): void {
  const { state } = player;
  // Worked out before either list changes, since these pieces must be added to the bag and removed
  // from the dragon.
  const worn = pet.equipList.filter((other) => slotOf(player, other) === slotOf(player, piece));
  // Compares by identity, so `piece` must be the very object from the bag; a copy would leave the
  // original there as a duplicate.
  state.equips = [...state.equips.filter((other) => other !== piece), ...worn];
  // The dragon gets a copy marked as bound. A piece that is displaced later goes back to the bag
  // with that mark.
  pet.equipList = [...pet.equipList.filter((other) => !worn.includes(other)), { ...piece, binding: 1 }];
  refreshDragon(player, pet);
}

/** Equipping dragons. The client itself moves the pieces between bag and dragon. */
export const requests: Requests = {
  [Protocol.REQ_EQUIP_LOADING](player, { petId, equipId }) {
    const pet = dragonOf(player, petId);
    // A double tap on a slow connection sends the request twice.
    if (!pet.equipList.some((piece) => piece.equipId === equipId)) putOn(player, pet, pieceOf(player, 0n, equipId));
    // Also sent if the piece was already on, so a repeated request gets the same kind of answer.
    player.send(Protocol.RES_EQUIP_LOADING, { petId, equipId, attInfo: pet.attInfo });
  },

  [Protocol.REQ_EQUIP_UNLOADING](player, { petId, equipId }) {
    const pet = dragonOf(player, petId);
    // Looked up on the dragon, whereas loading passes 0n to look in the bag.
    const piece = pieceOf(player, petId, equipId);
    pet.equipList = pet.equipList.filter((other) => other !== piece);
    addEquip(player, piece, false);
    // Has to follow the change of the list, or the attributes sent would still include the piece.
    refreshDragon(player, pet);
    player.send(Protocol.RES_EQUIP_UNLOADING, { petId, equipId, attInfo: pet.attInfo });
  },
};
