import { on } from '../../net/on';
import { Protocol } from '../../net/Protocol';
import { type AlwaysOn, GameDataManager } from '../../state/GameDataManager';

/** The player's dragons that have fought today. The server sends them before each change of the lineup. */
let fighters: readonly bigint[] = [];

/** Dragons that are in the lineup or have fought today cannot be released. */
function markDragons(lineup: readonly bigint[]): void {
  const absent = new Set([...lineup, ...fighters]);
  for (const hero of GameDataManager.ins.selfPlayerData.heroVoDic.values) hero.isExpedition = absent.has(hero.heroId);
}

/** Sent when the lineup screen opens, and at midnight, when no dragon has fought yet. */
export class ResExpeditionAtkInfoHandler extends on(Protocol.RES_EXPEDITION_ATK_INFO, ({ petList, petInfoList }) => {
  fighters = petInfoList.map(({ petId }) => petId);
  markDragons(petList);
}) {}

export class ResExpeditionChangeHandler extends on(Protocol.RES_EXPEDITION_CHANGE, ({ petIdList }) => {
  markDragons(petIdList);
}) {}

export const alwaysOn: AlwaysOn = [ResExpeditionAtkInfoHandler, ResExpeditionChangeHandler];
