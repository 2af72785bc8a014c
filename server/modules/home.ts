import { Protocol } from '../../src/net/Protocol.ts';
import type { Requests } from '../requests.ts';

/** What the village and the world map ask for whenever they open, to mark where there is something to do. */
export const home: Requests = {
  [Protocol.REQ_ALTAR_INFO](player) {
    // The rows of the altar's levels begin with 1.
    player.send(Protocol.RES_ALTAR_INFO, { altarId: player.state.altarLevel + 1 });
  },

  // No dragon trains, no talent is learned and no giant beast walks the lands yet.
  [Protocol.REQ_DRILL_NEW_MSG](player) {
    player.send(Protocol.RES_DRILL_NEW_MSG, { isNewMsg: false });
  },
  [Protocol.REQ_ALL_SKILL_INFO](player) {
    player.send(Protocol.RESP_ALL_SKILL_INFO, { skillCount: 0, skillId: [] });
  },
  [Protocol.REQ_BOSS_LISTINFO](player) {
    player.send(Protocol.RES_BOSS_LISTINFO, { startTime: 0, bossId: 0, bossList: [] });
  },
};
