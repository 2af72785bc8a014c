/*
 * Shows and raises the altar level, which is stored from 0 while the table rows and the `altarId`
 * sent to the client start at 1. A raise checks the conditions, takes the price, increments the
 * level and refreshes the dragons, in this order, so that the reply carries the new values.
 */
import { RoleAttributeType } from '../../src/core/enums/RoleAttributeType.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import { need, Reason, refuse } from '../Refusal.ts';
import type { Requests } from '../requests.ts';
import { takeProp } from '../rules/bag.ts';
import { pay } from '../rules/currencies.ts';
import { refreshDragon } from '../rules/dragons.ts';

/** Row id of level 0. */
const FIRST_ROW = 1;

/** The altar, which strengthens all dragons of a player. */
export const requests: Requests = {
  [Protocol.REQ_ALTAR_INFO](player) {
    player.send(Protocol.RES_ALTAR_INFO, { altarId: player.state.altarLevel + FIRST_ROW });
  },

  [Protocol.REQ_ALTAR_UP](player) {
    const { state, world } = player;
    // A player on level 0 reads row 1, and row 2 must exist for the raise.
    const row = need(world.tables.getAltarConfig(state.altarLevel + FIRST_ROW), Reason.FAULT);
    if (!world.tables.getAltarConfig(row.sid + 1)) refuse(Reason.TREE_FULLY_GROWN);
    // The level must exceed `lv`: with 10 in the row, level 10 is refused and 11 passes.
    if (player.attribute(RoleAttributeType.LV) <= row.lv) refuse(Reason.LEVEL_TOO_LOW);
    pay(player, RoleAttributeType.GOLD, row.gold);
    for (const { id, num } of row.getProp()) takeProp(player, id, num);
    state.altarLevel++;
    for (const pet of state.pets) refreshDragon(player, pet);
    player.send(Protocol.RES_ALTAR_UP, {
      altarId: row.sid + 1,
      petAttList: state.pets.map(({ petId, attInfo }) => ({
        petId,
        atk: attInfo?.atk,
        def: attInfo?.defense,
        spd: attInfo?.speed,
        hp: attInfo?.hp,
        force: attInfo?.force,
      })),
    });
  },
};
