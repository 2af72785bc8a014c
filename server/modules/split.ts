/*
 * Locks pieces of equipment and splits unlocked ones into materials. A split finds and checks all
 * its pieces before it drops the first, so a missing or locked one leaves the others in place. The
 * materials of all pieces are given together and reported in one answer.
 */
import { RoleAttributeType } from '../../src/core/enums/RoleAttributeType.ts';
import type { EquipInfo, Goods } from '../../src/net/messages.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import type { Player } from '../Player.ts';
import { Reason, refuse } from '../Refusal.ts';
import type { Requests } from '../requests.ts';
import { dropEquip } from '../rules/bag.ts';
import { pieceOf, stepOf } from '../rules/equipment.ts';
import { count, Goal } from '../rules/goals.ts';
import { give, goodsOf } from '../rules/rewards.ts';

/** Splitting equipment into materials, and locking it against that. */
export const requests: Requests = {
  [Protocol.REQ_EQUIP_LOCK](player, { petId, equipId }) {
    const piece = pieceOf(player, petId, equipId);
    // The same request locks and unlocks.
    piece.lock = piece.lock ? 0 : 1;
    player.send(Protocol.RES_EQUIP_LOCK, { petId, equipId });
  },

  [Protocol.REQ_EQUIP_SPLIT](player, { equipId }) {
    // The set removes repeated ids, so a piece named twice is paid for once.
    const pieces = [...new Set(equipId)].map((id) => pieceOf(player, 0n, id));
    if (pieces.length === 0) refuse(Reason.NO_EQUIPMENT);
    if (pieces.some(({ lock }) => lock)) refuse(Reason.EQUIPMENT_LOCKED);
    for (const piece of pieces) dropEquip(player, piece);
    const goodsList = give(
      player,
      pieces.flatMap((piece) => remainsOf(player, piece)),
    );
    // Counts the pieces, not the requests.
    count(player, Goal.SPLIT, pieces.length);
    player.send(Protocol.RES_EQUIP_SPLIT, { goodsList });
  },
};

/** Returns the materials for a piece, including some of the stones used for its last intensify level. */
function remainsOf(player: Player, piece: EquipInfo): Goods[] {
  const { refineNum = 0, refineItem = '0' } = player.world.tables.getEquipConfig(piece.configId) ?? {};
  // The last step taken started one level lower: a piece at level 3 gets the return of step 2. At
  // level 0 there was no step, and the result is left out below.
  const { restore = '0' } = stepOf(player, piece, piece.addLv - 1) ?? {};
  return [
    { id: RoleAttributeType.EQUIP_SMELT, num: BigInt(refineNum) },
    ...goodsOf(refineItem),
    ...(piece.addLv > 0 ? goodsOf(restore) : []),
  ];
}
