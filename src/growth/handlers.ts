import { on } from '../net/on';
import { Protocol } from '../net/Protocol';
import { type AlwaysOn, GameDataManager } from '../state/GameDataManager';

/** The altar has risen, and all dragons with it. */
export class AltarUpHandler extends on(Protocol.RES_ALTAR_UP, (message) => {
  for (const { petId, atk, def, spd, hp, force } of message.petAttList) {
    const attributes = GameDataManager.ins.getHeroVoByHeroId(petId)?.attInfo;
    if (attributes) Object.assign(attributes, { atk, defense: def, speed: spd, hp, force });
  }
  return message;
}) {}

function setTraining(petId: bigint, isTraining: boolean): void {
  const hero = GameDataManager.ins.getHeroVoByHeroId(petId);
  if (hero) hero.isTraining = isTraining;
}

/** Places of the training ground, all of them or those that have changed. */
export class ResTrainingGridInfo extends on(Protocol.RES_DRILL_GRID_INFO, (message) => {
  for (const { petId } of message.gridList) setTraining(petId, true);
  return message;
}) {}

export class ResTrainingPetEnd extends on(Protocol.RES_DRILL_PET_END, (message) => {
  setTraining(message.petId, false);
  return message;
}) {}

export const alwaysOn: AlwaysOn = [AltarUpHandler, ResTrainingGridInfo, ResTrainingPetEnd];
