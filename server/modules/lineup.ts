/*
 * Changes which dragons stand in the cells of the lineup. Each kind of request is first turned
 * into a plain list of cells with their new dragons, where 0 means empty. The list is written to
 * the state, the resulting lineup is checked as a whole, and the force is computed anew before the
 * same list goes back as the answer.
 */
import type { PetGridInfo } from '../../src/net/messages.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import type { Player } from '../Player.ts';
import { needOne, Reason, refuse } from '../Refusal.ts';
import type { Requests } from '../requests.ts';
import { dragonOf, lineupDragons, refreshForce } from '../rules/dragons.ts';
import { trainingDragons } from '../rules/training.ts';

enum Change {
  PUT = 1,
  TAKE = 2,
  SWAP = 3,
  ALL = 4,
}

const CELLS_CHANGED = 3;

/** The lineup of dragons for fights. */
export const requests: Requests = {
  [Protocol.REQ_PET_ALTER_GRID](player, { type, gridList }) {
    const changes = type === Change.SWAP ? swapped(player, gridList) : wished(player, type, gridList);
    for (const { gridId, petId } of changes) {
      // Called only for its check that the player has this dragon. Id 0 empties the cell and needs
      // none.
      if (petId) dragonOf(player, petId);
      cellOf(player, gridId).petId = petId;
    }
    // Runs after all changes, as rules such as the limit per species depend on the final lineup
    // and not on a single cell.
    check(player);
    refreshForce(player);
    player.send(Protocol.RESP_PET_GRID_INFO, { type: CELLS_CHANGED, gridList: changes });
  },
};

const cellOf = ({ state }: Player, gridId: number): PetGridInfo =>
  needOne(state.lineup, (cell) => cell.gridId === gridId, Reason.CELL_CLOSED);

function swapped(player: Player, gridList: PetGridInfo[]): PetGridInfo[] {
  // Only the cell ids of the request count; the dragons come from the state. Cells 1 and 2 with
  // dragons A and B become 1 with B and 2 with A. Both are read before anything is written, so
  // neither dragon is lost.
  const [from, to] = gridList.map(({ gridId }) => cellOf(player, gridId));
  if (!from || !to) return refuse(Reason.BAD_REQUEST);
  return [
    { gridId: from.gridId, petId: to.petId },
    { gridId: to.gridId, petId: from.petId },
  ];
}

function wished({ state }: Player, type: Change, gridList: PetGridInfo[]): PetGridInfo[] {
  if (type === Change.TAKE) return gridList.map(({ gridId }) => ({ gridId, petId: 0n }));
  if (type !== Change.ALL) return gridList;
  // A full lineup is built from the open cells: a cell that the request leaves out is emptied, and
  // a cell that is not open is ignored.
  return state.lineup.map(({ gridId }) => ({
    gridId,
    petId: gridList.find((cell) => cell.gridId === gridId)?.petId ?? 0n,
  }));
}

/** A dragon can be used only once, the number per species is limited, and the lineup cannot be empty. */
function check(player: Player): void {
  const standing = player.state.lineup.filter(({ petId }) => petId);
  const dragons = lineupDragons(player);
  if (standing.length === 0) refuse(Reason.LAST_IN_LINEUP);
  // A dragon in two cells is found only once: three filled cells with one dragon repeated give two
  // dragons, and 2 < 3 is refused.
  if (dragons.length < standing.length) refuse(Reason.IN_LINEUP);
  if (dragons.some(({ petId }) => trainingDragons(player).includes(petId))) refuse(Reason.IN_TRAINING);
  for (const { configId } of dragons) {
    // A species without a limit in its table row may stand only once.
    const most = player.world.tables.getHeroTypeConfig(configId)?.restriction ?? 1;
    if (dragons.filter((dragon) => dragon.configId === configId).length > most) refuse(Reason.TOO_MANY_OF_KIND);
  }
}
