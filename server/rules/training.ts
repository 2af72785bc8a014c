/*
 * Works out the progress of dragon training from the stored start time and the duration in the
 * tables, so that no countdown has to be saved. Training time is capped at the full length, and
 * the time left therefore ends at exactly 0.
 */
import { RoleAttributeType } from '../../src/core/enums/RoleAttributeType.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import { ClientComData } from '../../src/tables/ClientComData.ts';
import type { Player } from '../Player.ts';
import type { Training } from '../PlayerState.ts';

const MINUTE = 60_000;

export const trainingDragons = ({ state }: Player): bigint[] => Object.values(state.training).map(({ petId }) => petId);

/** Number of slots unlocked at the player's level. */
export const openPlaces = (player: Player): number =>
  ClientComData.trainingLatticePay.filter((level) => level <= player.attribute(RoleAttributeType.LV)).length;

/**
 * The table holds minutes: 30 becomes 1,800,000 ms. A kind without a row has length 0 and counts
 * as finished at once.
 */
const lengthOf = ({ world }: Player, { kind }: Training): number =>
  (world.tables.getTrainingConfig(kind)?.trainingTime ?? 0) * MINUTE;

/** Training time so far, in milliseconds. */
export const trained = (player: Player, training: Training): number =>
  Math.min(lengthOf(player, training), player.world.now() - training.since);

export const leftToTrain = (player: Player, training: Training): number =>
  lengthOf(player, training) - trained(player, training);

export const hasTrainingNews = (player: Player): boolean =>
  Object.values(player.state.training).some((training) => leftToTrain(player, training) === 0);

/** Notifies the player if a training has ended in this time span. */
export function notifyOfTraining(player: Player, from: number, to: number): void {
  const ends = Object.values(player.state.training).map((training) => training.since + lengthOf(player, training));
  // The span excludes `from` and includes `to`, so that adjoining spans report an end on their
  // border once, not twice.
  if (ends.some((end) => end > from && end <= to)) player.send(Protocol.RES_DRILL_NEW_MSG, { isNewMsg: true });
}
