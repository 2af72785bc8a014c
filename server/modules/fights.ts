import { BattleType } from '../../src/core/enums/BattleType.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import { exerciseFight } from '../fight/index.ts';
import type { Player } from '../Player.ts';
import type { PlayerState } from '../PlayerState.ts';
import { Reason, refuse } from '../Refusal.ts';
import type { Requests } from '../requests.ts';
import { fighterOf } from '../rules/fights.ts';
import { endHunt } from './beasts.ts';
import { endGate } from './map.ts';

type Ending = (player: Player, fight: NonNullable<PlayerState['fight']>) => void;

/** What a fight brings, by its kind; some bring nothing. */
const endings: Partial<Record<number, Ending>> = {
  [BattleType.PVE_BOSS]: endGate,
  [BattleType.PVE_GAINT]: endHunt,
};

/** Fights that the client shows from the server's log. */
export const fights: Requests = {
  [Protocol.REQ_TRUE_FIGHT_END]: endFight,

  [Protocol.REQ_FIGHT_LOG_INFO](player, { logId }) {
    if (logId) refuse(Reason.NOT_OPEN);
    player.send(Protocol.RES_TRUE_FIGHT_LOG_INFO, {
      logInfo: exerciseFight(fighterOf(player), player.world.chance.next),
    });
  },
};

/** Pays for the fight that was decided last; a client that is gone has seen enough of it. */
export function endFight(player: Player): void {
  const { fight } = player.state;
  player.state.fight = undefined;
  if (fight) endings[fight.type]?.(player, fight);
}
