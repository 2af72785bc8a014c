/*
 * Raises the level of a piece of equipment by chance, for gold, materials and optional luck
 * stones. The handler finds the piece and the table row for its present level, takes the full
 * price and only then rolls. On success `raiseLevel` changes the piece and may add an extra
 * attribute. If a dragon is named in the request, its attributes are computed anew and sent after
 * the answer.
 */
import { RoleAttributeType } from '../../src/core/enums/RoleAttributeType.ts';
import type { EquipAttInfo, EquipInfo } from '../../src/net/messages.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import { ClientComData } from '../../src/tables/ClientComData.ts';
import { entriesOf, goodsIn } from '../../src/tables/lists.ts';
import type { EquipIntensifyConfig } from '../../src/tables/rows/EquipIntensifyConfig.ts';
import { bonusOf } from '../fight/index.ts';
import type { Player } from '../Player.ts';
import { need, Reason, refuse } from '../Refusal.ts';
import type { Requests } from '../requests.ts';
import { takeProp } from '../rules/bag.ts';
import { pay } from '../rules/currencies.ts';
import { dragonOf, refreshDragon } from '../rules/dragons.ts';
import { pieceOf, stepOf } from '../rules/equipment.ts';
import { count, Goal } from '../rules/goals.ts';

const LUCK_STONE = 409991201;
/** The equipment cards have no room for more. */
const MAX_EXTRAS = 5;

/** Intensifying equipment. Failed attempts cost the same. */
export const requests: Requests = {
  [Protocol.REQ_EQUIP_ATT_ADD](player, { petId, equipId, luckNum }) {
    const piece = pieceOf(player, petId, equipId);
    // The row belongs to the level the piece has now; no row means that it cannot rise further.
    const step = need(stepOf(player, piece, piece.addLv), Reason.EQUIPMENT_TOP);
    // A negative number must not reach `takeProp`, and the upper limit caps the bonus from luck.
    if (luckNum < 0 || luckNum > ClientComData.luckyLimitNum) refuse(Reason.BAD_REQUEST);
    pay(player, RoleAttributeType.GOLD, step.cost);
    for (const { id, num } of goodsIn(step.prop)) takeProp(player, id, num);
    takeProp(player, LUCK_STONE, luckNum);
    count(player, Goal.INTENSIFY);
    // Each stone adds the same amount to the chance: with a value of 200, three stones add 600.
    const luck = luckNum * Number(ClientComData.equipLuckyProb);
    const gain = player.world.chance.happens(step.prob + luck) ? raiseLevel(player, piece, step) : { addValue: 0 };
    player.send(Protocol.RES_EQUIP_ATT_ADD, { petId, equipId, ...gain });
    if (petId && gain.addValue > 0) sendAttributes(player, petId);
  },
};

function raiseLevel(
  player: Player,
  piece: EquipInfo,
  step: EquipIntensifyConfig,
): { addValue: number; att?: EquipAttInfo } {
  // Has to be read before the level rises, as the gain is the difference between both bonuses.
  const before = bonusOf(piece);
  piece.addLv++;
  piece.AddValue = bonusOf(piece);
  // Reports at least 1, even if the bonus stayed equal, as the handler takes 0 for a failed
  // attempt.
  const addValue = Math.max(1, piece.AddValue - before);
  const { chance } = player.world;
  // The level has already risen here; a full list or a missed roll only means no extra attribute.
  if (piece.attList.length >= MAX_EXTRAS || !chance.happens(step.extraProb)) return { addValue };
  const [type = 0, value = 0] = chance.pick(entriesOf(step.extraPool))?.map(Number) ?? [];
  const att = { type, value };
  piece.attList.push(att);
  return { addValue, att };
}

function sendAttributes(player: Player, petId: bigint): void {
  const pet = dragonOf(player, petId);
  // Refreshed first, as the message carries the dragon's stored attributes.
  refreshDragon(player, pet);
  player.send(Protocol.RES_PET_UPDATE_ATT, { attInfoList: [{ petId, attInfo: pet.attInfo }] });
}
