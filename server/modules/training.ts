/*
 * Puts dragons into training places and takes them out again with the experience they gained.
 * `state.training` maps a place to its dragon, the kind of training and the start time. These
 * handlers store no gains in between: the experience is computed from the elapsed time when the
 * training is ended. `placeOf` turns a place into its message form for each answer that shows one,
 * and the tick hands over to `notifyOfTraining`.
 */
import type { DrillGridInfo } from '../../src/net/messages.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import type { Player } from '../Player.ts';
import { need, Reason, refuse } from '../Refusal.ts';
import type { Requests } from '../requests.ts';
import { pay } from '../rules/currencies.ts';
import { dragonOf, growDragons, lineupDragons, practise } from '../rules/dragons.ts';
import { count, Goal } from '../rules/goals.ts';
import {
  hasTrainingNews,
  leftToTrain,
  notifyOfTraining,
  openPlaces,
  trained,
  trainingDragons,
} from '../rules/training.ts';

enum List {
  CHANGED = 3,
  ALL = 4,
}

const SECOND = 1000;
const MINUTE = 60_000;

/** The training ground, where dragons gain experience over time. */
export const requests: Requests = {
  [Protocol.REQ_DRILL_NEW_MSG](player) {
    player.send(Protocol.RES_DRILL_NEW_MSG, { isNewMsg: hasTrainingNews(player) });
  },

  [Protocol.REQ_DRILL_GRID_INFO](player) {
    // Free places are included, so a place's id equals its index in the list.
    const gridList = Array.from({ length: openPlaces(player) }, (_, id) => placeOf(player, id));
    player.send(Protocol.RES_DRILL_GRID_INFO, { type: List.ALL, gridList });
  },

  [Protocol.REQ_DRILL_PET](player, { id, petId, drillId }) {
    const { state, world } = player;
    const pet = dragonOf(player, petId);
    const kind = need(world.tables.getTrainingConfig(drillId), Reason.BAD_REQUEST);
    // The id comes from the client and is used as a key below, so it must be within 0 and the
    // number of open places minus one.
    if (id < 0 || id >= openPlaces(player)) refuse(Reason.PLACE_CLOSED);
    // Keeps both directions unique: one dragon per place and one place per dragon.
    if (state.training[id] || trainingDragons(player).includes(petId)) refuse(Reason.IN_TRAINING);
    if (lineupDragons(player).includes(pet)) refuse(Reason.IN_LINEUP);
    if (pet.nextRegisterTime > world.now() || pet.nextApplyTime > world.now()) refuse(Reason.BUSY_MATING);
    // Paid only after all the checks, just before the place is taken.
    pay(player, kind.moneyType, kind.moneyAmount);
    state.training[id] = { petId, kind: drillId, since: world.now() };
    count(player, Goal.TRAINING);
    player.send(Protocol.RES_DRILL_GRID_INFO, { type: List.CHANGED, gridList: [placeOf(player, id)] });
  },

  [Protocol.REQ_DRILL_PET_END](player, { id }) {
    const { state, world } = player;
    const one = need(state.training[id], Reason.NOT_IN_TRAINING);
    const pet = dragonOf(player, one.petId);
    // Without a table row the rates are 0, so the dragon gains nothing but still leaves its place.
    const { dragonExp = 0, dragonskillExp = 0 } = world.tables.getTrainingConfig(one.kind) ?? {};
    const time = trained(player, one);
    // The rates are per minute, and rounding happens once for the whole time: a rate of 3 over
    // 150,000 ms gives 7.5, so 7.
    const [exp, skillExp] = [dragonExp, dragonskillExp].map((rate) => Math.floor((rate * time) / MINUTE));
    // Must come before the answer is built, so that `placeOf` reports the place as free, but after
    // `trained` has measured the time.
    delete state.training[id];
    growDragons(player, [pet], exp ?? 0);
    practise(player, [pet], skillExp ?? 0);
    player.send(Protocol.RES_DRILL_PET_END, {
      petId: one.petId,
      exp,
      skillExp,
      time: Math.floor(time / SECOND),
      grid: placeOf(player, id),
    });
  },
};

function placeOf(player: Player, id: number): DrillGridInfo {
  const one = player.state.training[id];
  if (!one) return { id, petId: 0n, drillId: 0, time: 0 };
  // Rounded up, so that a training with 1,500 ms left shows 2 seconds and 0 appears only when no
  // time is left.
  return { id, petId: one.petId, drillId: one.kind, time: Math.ceil(leftToTrain(player, one) / SECOND) };
}

export const tickPlayer = notifyOfTraining;
