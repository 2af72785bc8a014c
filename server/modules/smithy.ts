/*
 * Crafts a piece of equipment from a blueprint in the bag. One request takes the costs, draws the
 * plain or mutated piece, adds it to the bag and raises the player's mastery. Pieces of high
 * quality are also announced. The checks come between the payments, so the handler relies on a
 * refusal undoing what was already taken.
 */
import { RoleAttributeType } from '../../src/core/enums/RoleAttributeType.ts';
import type { EquipInfo } from '../../src/net/messages.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import { NoticeKind } from '../../src/social/notice/NoticeKind.ts';
import { goodsIn } from '../../src/tables/lists.ts';
import type { Player } from '../Player.ts';
import { need, Reason, refuse } from '../Refusal.ts';
import type { Requests } from '../requests.ts';
import { addEquip, takeFrom, takeProp } from '../rules/bag.ts';
import { announce } from '../rules/chat.ts';
import { pay } from '../rules/currencies.ts';
import { createEquip } from '../rules/equipment.ts';
import { count, Goal } from '../rules/goals.ts';
import { climb } from '../rules/levels.ts';

const { GOLD, EQUIP_SMELT, EQUIP_MAKE_LV, EQUIP_MAKE_EXP } = RoleAttributeType;

/** Minimum quality for an announcement. */
const MIN_ANNOUNCED = 4;

/** Crafting equipment from blueprints. */
export const requests: Requests = {
  [Protocol.REQ_EQUIP_MAKE](player, { propId }) {
    // Taking the blueprint also yields its config id, which is the key of the recipe.
    const { configId } = takeFrom(player, propId, 1);
    const recipe = need(player.world.tables.getEquipCreateConfig(configId), Reason.NOT_USABLE);
    if (player.attribute(EQUIP_MAKE_LV) < recipe.lv) refuse(Reason.LEVEL_TOO_LOW);
    pay(player, EQUIP_SMELT, recipe.castingNum);
    pay(player, GOLD, recipe.cost);
    for (const { id, num } of goodsIn(recipe.material)) takeProp(player, id, num);
    // Drawn before master runs, so the chance uses the mastery level from before this craft.
    const equip = createEquip(player, mutated(player, recipe.equip));
    addEquip(player, equip);
    master(player, recipe.exp);
    count(player, Goal.CRAFT);
    player.send(Protocol.RES_EQUIP_MAKE, { equip });
    announceForged(player, equip);
  },
};

/** Returns the crafted piece or its mutated form. The chance grows with the mastery level. */
function mutated(player: Player, configId: number): number {
  const { tables, chance } = player.world;
  const { evoProb = 0, evoLink = 0 } = tables.getEquipConfig(configId) ?? {};
  const { fix = 0 } = tables.getEquipCreateLevelConfig(player.attribute(EQUIP_MAKE_LV)) ?? {};
  // fix counts in ten-thousandths: 10,000 leaves evoProb as it is, 12,000 makes it 1.2 times as
  // large. An evoLink of 0 means there is no mutated form, and nothing is drawn.
  return evoLink && chance.happens((evoProb * fix) / 10_000) ? evoLink : configId;
}

function master(player: Player, gained: number): void {
  const needed = (lv: number) => player.world.tables.getEquipCreateLevelConfig(lv)?.exp;
  // One craft can raise several levels. At level 4 with 1800 + 1000, the levels take 1200 and
  // 1500, which leaves level 6 with 100.
  const [lv, exp] = climb(player.attribute(EQUIP_MAKE_LV), player.attribute(EQUIP_MAKE_EXP) + gained, needed);
  player.setAttribute(EQUIP_MAKE_LV, lv);
  player.setAttribute(EQUIP_MAKE_EXP, exp);
}

function announceForged({ id, state, world }: Player, { equipId, configId }: EquipInfo): void {
  // A piece without a config row counts as quality 0 and is not announced.
  const quality = world.tables.getEquipConfig(configId)?.quality ?? 0;
  if (quality < MIN_ANNOUNCED) return;
  // The second list has an entry for each text of the first; only the last is filled, with the ids
  // of the player and the piece.
  announce(world, NoticeKind.FORGED, [state.name, String(configId), String(configId)], ['', '', `${id},${equipId}`]);
}
