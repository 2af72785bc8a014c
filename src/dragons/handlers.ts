/*
 * Applies the server's messages about dragons to the player's state. Each handler class pairs a
 * protocol with a function that looks up or adds the dragon, writes the changed values and, where
 * needed, fires an event or calls a hook. All of them share the dragon dictionary and the lineup
 * kept by GameDataManager, and the list at the end exports them together.
 */
import { EventManager, fire } from '../core/EventManager';
import { GameConfig } from '../core/GameConfig';
import { ClientSender } from '../net/ClientSender';
import type { PetGridInfo, PetLvExpInfo } from '../net/messages';
import { on } from '../net/on';
import { Protocol } from '../net/Protocol';
import { type AlwaysOn, GameDataManager } from '../state/GameDataManager';
import { hooks } from '../state/hooks';
import type { HeroVo } from '../state/values/HeroVo';
import { LineupGridVo } from '../tables/records/LineupGridVo';

const GAINED = 1;

const dragon = (petId: bigint): HeroVo | undefined => GameDataManager.ins.getHeroVoByHeroId(petId);

/**
 * Turns a place from the message into a record; the message's petId is called heroId there.
 */
const cellOf = ({ gridId, petId }: PetGridInfo): LineupGridVo =>
  Object.assign(new LineupGridVo(), { gridId, heroId: petId });

/** All dragons and the lineup, sent after the login. A player without dragons requests the first one. */
export class HeroAllInfoHandler extends on(Protocol.RESP_PET_ALL_INFO, (message) => {
  const { petList, gridList, drillPetIdList, expeditionPetIdList } = message;
  const player = GameDataManager.ins.selfPlayerData;
  for (const info of petList) {
    const hero = GameDataManager.ins.addHeroVoAttr(info);
    // Both flags are written for each dragon, so one that is missing from the id lists is reset to
    // false.
    hero.isTraining = drillPetIdList.includes(hero.heroId);
    hero.isExpedition = expeditionPetIdList.includes(hero.heroId);
  }
  if (petList.length === 0) ClientSender.reqPetRandomCreate();
  // This message carries the whole lineup, so old places are removed first. Without the clear, a
  // place that is no longer sent would keep its former dragon.
  player.heroLineupDic.clear();
  for (const cell of gridList) player.heroLineupDic.set(cell.gridId, cellOf(cell));
  player.updateUpHeros();
}) {}

/** Changed places of the lineup. Listeners get them as records. */
export class HeroGridInfoHandler extends on(Protocol.RESP_PET_GRID_INFO, ({ gridList }) => {
  const player = GameDataManager.ins.selfPlayerData;
  const cells = gridList.map(cellOf);
  // Only the places sent are overwritten and the others stay, unlike in the full message above.
  // The stored records are the same objects that the listeners receive.
  for (const cell of cells) player.heroLineupDic.set(cell.gridId, cell);
  player.updateUpHeros();
  return cells;
}) {}

/** A new dragon. A new player's first one is shown only after the first fight. */
export class HeroInfoHandler extends on(Protocol.RESP_PET_RANDOM_CREATE, ({ type, petInfo }) => {
  if (type !== GAINED || !petInfo) return;
  const hero = GameDataManager.ins.addHeroVoAttr(petInfo);
  // The dragon has already been added at this point. Leaving here skips only the new mark and the
  // display.
  if (GameConfig.isNewPlayer) return;
  hero.isNew = true;
  hooks.showNewDragon(hero);
}) {}

export class HeroLockHandler extends on(Protocol.RES_PET_LOCK, ({ petId, isLock }) => {
  const hero = dragon(petId);
  // An id that is not in the player's state is ignored.
  if (hero) hero.isLock = isLock;
}) {}

export class ResPetLvExpInfoHandler extends on(Protocol.RES_PET_LV_EXP_INFO, ({ infoList }) => {
  for (const info of infoList) applyLevel(info);
  // Fired once after the whole list is applied, so listeners see no half-updated dragons.
  fire(EventManager.PET_EXP_CHANGED);
}) {}

export class ResPetUpdateAttHandler extends on(Protocol.RES_PET_UPDATE_ATT, (message) =>
  GameDataManager.ins.onWebSocketPetUpdateAtt(message),
) {}

/** Released dragons. */
export class ResPetFreeHandler extends on(Protocol.RES_PET_FREE, ({ petIdList }) => {
  const player = GameDataManager.ins.selfPlayerData;
  for (const petId of petIdList) player.heroVoDic.remove(petId);
  // Builds a new array instead of changing the old one, so code that kept the former array still
  // sees the released dragons.
  player.upHeroVos = player.upHeroVos.filter(({ heroId }) => !petIdList.includes(heroId));
}) {}

/** Attributes that did not change are sent as 0. */
function applyLevel({ petId, exp, lv, atk, defense, speed, hp, force, skillCount }: PetLvExpInfo): void {
  const hero = dragon(petId);
  if (!hero) return;
  // Experience and level are written even when they are 0. A skillCount of 0 makes the last
  // argument 0, which Object.assign ignores, so the old count stays.
  Object.assign(hero, { exp, lv }, skillCount && { skillCount });
  // With atk 12, hp 50 and the rest 0, only atk and hp remain, and the other attributes keep their
  // stored values.
  const changed = Object.entries({ atk, defense, speed, hp, force }).filter(([, value]) => value !== 0);
  if (hero.attInfo) Object.assign(hero.attInfo, Object.fromEntries(changed));
}

export const alwaysOn: AlwaysOn = [
  HeroAllInfoHandler,
  HeroGridInfoHandler,
  HeroInfoHandler,
  HeroLockHandler,
  ResPetLvExpInfoHandler,
  ResPetUpdateAttHandler,
  ResPetFreeHandler,
];
