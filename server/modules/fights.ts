import { Protocol } from '../../src/net/Protocol.ts';
import { exerciseFight } from '../fight/index.ts';
import type { Player } from '../Player.ts';
import { Reason, refuse } from '../Refusal.ts';
import { modules } from '../registry.ts';
import type { Requests } from '../requests.ts';
import { fighterOf } from '../rules/fights.ts';

/** Fights that the client shows from the server's log. */
export const requests: Requests = {
  [Protocol.REQ_TRUE_FIGHT_END]: endFight,

  [Protocol.REQ_FIGHT_LOG_INFO](player, { logId }) {
    if (logId) refuse(Reason.NOT_OPEN);
    player.send(Protocol.RES_TRUE_FIGHT_LOG_INFO, {
      logInfo: exerciseFight(fighterOf(player), player.world.chance.next),
    });
  },
};

/** The client has shown the fight that it got first. */
function endFight(player: Player): void {
  const fight = player.state.fights.shift();
  if (fight) for (const { endings } of modules) endings?.[fight.type]?.(player, fight);
}

/** A client that is gone has seen enough of all fights. */
export function endFights(player: Player): void {
  while (player.state.fights.length > 0) endFight(player);
}
