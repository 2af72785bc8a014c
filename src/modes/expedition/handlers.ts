import { on } from '../../net/on';
import { Protocol } from '../../net/Protocol';
import { type AlwaysOn, GameDataManager } from '../../state/GameDataManager';

/** Dragons in the expedition lineup cannot be released. */
export class ResExpeditionChangeHandler extends on(Protocol.RES_EXPEDITION_CHANGE, ({ petIdList }) => {
  for (const petId of petIdList) {
    const hero = GameDataManager.ins.getHeroVoByHeroId(petId);
    if (hero) hero.isExpedition = true;
  }
}) {}

export const alwaysOn: AlwaysOn = [ResExpeditionChangeHandler];
