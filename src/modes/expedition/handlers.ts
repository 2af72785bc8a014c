import { Protocol } from '../../net/Protocol';
import { changeOf } from '../../state/changeOf';
import { type AlwaysOn, GameDataManager } from '../../state/GameDataManager';

/** Whoever was sent out once today cannot be set free. */
export class ResExpeditionChangeHandler extends changeOf('ResExpeditionChange', ({ petIdList }) => {
  for (const petId of petIdList) {
    const hero = GameDataManager.ins.getHeroVoByHeroId(petId);
    if (hero) hero.isExpedition = true;
  }
}) {}

export const alwaysOn: AlwaysOn = [[Protocol.RES_EXPEDITION_CHANGE, ResExpeditionChangeHandler]];
