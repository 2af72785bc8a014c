import { Protocol } from '../net/Protocol';
import { changeOf } from '../state/changeOf';
import { type AlwaysOn, GameDataManager } from '../state/GameDataManager';

/** The altar has risen, and all dragons with it. */
export class AltarUpHandler extends changeOf('ResAltarUp', (message) => {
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
export class ResTrainingGridInfo extends changeOf('ResDrillGridInfo', (message) => {
  for (const { petId } of message.gridList) setTraining(petId, true);
  return message;
}) {}

export class ResTrainingPetEnd extends changeOf('ResDrillPetEnd', (message) => {
  setTraining(message.petId, false);
  return message;
}) {}

export const alwaysOn: AlwaysOn = [
  [Protocol.RES_ALTAR_UP, AltarUpHandler],
  [Protocol.RES_DRILL_GRID_INFO, ResTrainingGridInfo],
  [Protocol.RES_DRILL_PET_END, ResTrainingPetEnd],
];
