import { on } from '../net/on';
import { Protocol } from '../net/Protocol';
import { type AlwaysOn, GameDataManager } from '../state/GameDataManager';

/** A new level of the altar has changed the attributes of all dragons. */
export class AltarUpHandler extends on(Protocol.RES_ALTAR_UP, (message) => {
  for (const { petId, atk, def, spd, hp, force } of message.petAttList) {
    const attributes = GameDataManager.ins.getHeroVoByHeroId(petId)?.attInfo;
    if (attributes) Object.assign(attributes, { atk, defense: def, speed: spd, hp, force });
  }
}) {}

function setTraining(petId: bigint, isTraining: boolean): void {
  const hero = GameDataManager.ins.getHeroVoByHeroId(petId);
  if (hero) hero.isTraining = isTraining;
}

/** All places of the training ground, or only the changed ones. */
export class ResTrainingGridInfo extends on(Protocol.RES_DRILL_GRID_INFO, (message) => {
  for (const { petId } of message.gridList) setTraining(petId, true);
}) {}

export class ResTrainingPetEnd extends on(Protocol.RES_DRILL_PET_END, (message) => {
  setTraining(message.petId, false);
}) {}

export const alwaysOn: AlwaysOn = [AltarUpHandler, ResTrainingGridInfo, ResTrainingPetEnd];
