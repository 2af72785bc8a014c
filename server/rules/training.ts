import { RoleAttributeType } from '../../src/core/enums/RoleAttributeType.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import { ClientComData } from '../../src/tables/ClientComData.ts';
import type { Player } from '../Player.ts';
import type { Training } from '../PlayerState.ts';

const MINUTE = 60_000;

export const trainingDragons = ({ state }: Player): bigint[] => Object.values(state.training).map(({ petId }) => petId);

/** Each place opens with a level of the player. */
export const openPlaces = (player: Player): number =>
  ClientComData.trainingLatticePay.filter((level) => level <= player.attribute(RoleAttributeType.LV)).length;

const lengthOf = ({ world }: Player, { kind }: Training): number =>
  (world.tables.getTrainingConfig(kind)?.trainingTime ?? 0) * MINUTE;

/** How long a dragon has trained by now, in milliseconds. */
export const trained = (player: Player, training: Training): number =>
  Math.min(lengthOf(player, training), player.world.now() - training.since);

export const leftToTrain = (player: Player, training: Training): number =>
  lengthOf(player, training) - trained(player, training);

export const hasTrainingNews = (player: Player): boolean =>
  Object.values(player.state.training).some((training) => leftToTrain(player, training) === 0);

/** Tells of a dragon that has finished between two moments. */
export function tellTrainingNews(player: Player, from: number, to: number): void {
  const ends = Object.values(player.state.training).map((training) => training.since + lengthOf(player, training));
  if (ends.some((end) => end > from && end <= to)) player.send(Protocol.RES_DRILL_NEW_MSG, { isNewMsg: true });
}
