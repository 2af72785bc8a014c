/*
 * Connects the crusade's messages to its rules and sends the board on request and at midnight. A
 * fight has two halves: the request only starts it, and the ending registered for PVE_CRUSADE
 * later gives the reward and reports the result.
 */
import { BattleType } from '../../src/core/enums/BattleType.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import type { Player } from '../Player.ts';
import type { ServerModule } from '../registry.ts';
import type { Requests } from '../requests.ts';
import { attackBand, bandsOf, refreshBands, refreshesLeft, victoriesLeft } from '../rules/crusade.ts';
import { give, goodsOf } from '../rules/rewards.ts';

/** The daily crusade against groups of monsters. */
export const requests: Requests = {
  [Protocol.REQ_TF_INFO]: sendBoard,

  [Protocol.REQ_TF_FIGHT](player, { id }) {
    attackBand(player, id);
  },

  [Protocol.REQ_TF_REFRESH](player) {
    refreshBands(player);
    player.send(Protocol.RES_TF_REFRESH, { refreshNum: refreshesLeft(player), infoList: bandsOf(player) });
  },
};

function sendBoard(player: Player): void {
  player.send(Protocol.RES_TF_INFO, {
    atkNum: victoriesLeft(player),
    refreshNum: refreshesLeft(player),
    infoList: bandsOf(player),
  });
}

export { sendBoard as onMidnight };

export const fightEndings: ServerModule['fightEndings'] = {
  [BattleType.PVE_CRUSADE](player, { isWin, about }) {
    if (isWin) give(player, goodsOf(player.world.tables.getCrusadeInfoConfig(about.configId)?.reward ?? '0'));
    // Spreading false adds no fields, so a defeat sends isWin alone, while a victory also sends
    // the victories left and the beaten group.
    player.send(Protocol.RES_TF_FIGHT, { isWin, ...(isWin && { atkNum: victoriesLeft(player), info: about }) });
  },
};
