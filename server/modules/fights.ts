import { Protocol } from '../../src/net/Protocol.ts';
import { exerciseFight } from '../fight/index.ts';
import type { Player } from '../Player.ts';
import { Reason, refuse } from '../Refusal.ts';
import { modules } from '../registry.ts';
import type { Requests } from '../requests.ts';
import { fighterOf } from '../rules/fights.ts';

/** Fights that the client shows from a log. */
export const requests: Requests = {
  [Protocol.REQ_TRUE_FIGHT_END]: endFight,

  [Protocol.REQ_FIGHT_LOG_INFO](player, { logId }) {
    if (logId) refuse(Reason.NOT_OPEN);
    player.send(Protocol.RES_TRUE_FIGHT_LOG_INFO, {
      logInfo: exerciseFight(fighterOf(player), player.world.chance),
    });
  },
};

/** The client has finished showing the oldest fight. */
function endFight(player: Player): void {
  const fight = player.state.fights.shift();
  if (fight) for (const { fightEndings } of modules) fightEndings?.[fight.type]?.(player, fight);
}

/** Ends all fights of a disconnected client. */
export function endFights(player: Player): void {
  while (player.state.fights.length > 0) endFight(player);
}
