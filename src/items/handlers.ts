import { EventManager, fire } from '../core/EventManager';
import { BagItemType } from '../core/enums';
import { on } from '../net/on';
import { Protocol } from '../net/Protocol';
import { handlerOf } from '../net/SocketHandler';
import { type AlwaysOn, GameDataManager } from '../state/GameDataManager';
import { AttAllInfo } from '../state/values/AttAllInfo';
import { EquipVo } from '../state/values/EquipVo';
import type { HeroVo } from '../state/values/HeroVo';

/** A piece on the dragon with this id, or in the bag if the id is 0. */
function pieceOf(petId: bigint, equipId: bigint): EquipVo | undefined {
  const state = GameDataManager.ins;
  if (petId === 0n) return state.getBagItem(BagItemType.EQUIP, equipId);
  return state.getHeroVoByHeroId(petId)?.equipList.find((piece) => piece.equipId === equipId);
}

export class ResPackAllInfoHandler extends on(Protocol.RES_PACK_ALL_INFO, (message) =>
  GameDataManager.ins.onWebSocketResPackAllInfo(message),
) {}

export class ResPropInfoHandler extends on(Protocol.RES_PROP_INFO, (message) =>
  GameDataManager.ins.onWebSocketResgetPropInfo(message),
) {}

export class ResEquipInfoHandler extends on(Protocol.RES_EQUIP_INFO, (message) =>
  GameDataManager.ins.onWebSocketResgetEquipInfo(message),
) {}

export class ResEggInfoHandler extends on(Protocol.RES_EGG_INFO, (message) =>
  GameDataManager.ins.onWebSocketResgetEggInfo(message),
) {}

/** The answer does not contain the new state: each one toggles the lock. */
export class EquipLockHandler extends on(Protocol.RES_EQUIP_LOCK, ({ petId, equipId }) => {
  const piece = pieceOf(petId, equipId);
  if (!piece) return;
  piece.lock = piece.lock === 1 ? 0 : 1;
  fire(EventManager.EQUIP_LOCK_CHANGE);
}) {}

/** Moves a piece from the bag to a dragon, and the piece that it replaces back to the bag. */
export class EquipLoadingHandler extends on(Protocol.RES_EQUIP_LOADING, ({ petId, equipId, attInfo }) => {
  const state = GameDataManager.ins;
  const hero = state.getHeroVoByHeroId(petId);
  if (!hero) return;
  const before = Object.assign(new AttAllInfo(), hero.attInfo);
  if (attInfo) hero.setAttInfo(attInfo);
  const piece = state.getBagItem(BagItemType.EQUIP, equipId);
  if (piece) {
    state.deleteBagItem(BagItemType.EQUIP, piece);
    piece.binding = 1;
    putOn(hero, piece);
  }
  fire(EventManager.PET_EQUIP_CHANGE, [petId, before]);
}) {}

/** Moves a piece from a dragon to the bag. */
export class EquipUnLoadingHandler extends on(Protocol.RES_EQUIP_UNLOADING, ({ petId, equipId, attInfo }) => {
  const hero = GameDataManager.ins.getHeroVoByHeroId(petId);
  if (!hero) return;
  const before = Object.assign(new AttAllInfo(), hero.attInfo);
  if (attInfo) hero.setAttInfo(attInfo);
  const piece = pieceOf(petId, equipId);
  if (piece) takeOff(hero, piece);
  fire(EventManager.PET_EQUIP_CHANGE, [petId, before]);
}) {}

/**
 * Result of an intensify attempt; `addValue` is 0 after a failure. Listeners also get the piece, with its new level.
 */
export class ResEquipAttAddHandler extends on(Protocol.RES_EQUIP_ATT_ADD, ({ petId, equipId, addValue, att }) => {
  const piece = pieceOf(petId, equipId);
  if (piece && addValue > 0) {
    piece.addLv++;
    if (att) piece.attList = [...piece.attList, att];
  }
  return { piece, addValue, att };
}) {}

export class ResOpenBoxHandler extends handlerOf(Protocol.RES_OPEN_BOX) {}
export class EquipSplitHandler extends handlerOf(Protocol.RES_EQUIP_SPLIT) {}

/** A new piece from the smithy. Listeners get its record. */
export class EquipMakeHandler extends on(Protocol.RES_EQUIP_MAKE, ({ equip }) => new EquipVo().parseBaseData(equip)) {}

function putOn(hero: HeroVo, piece: EquipVo): void {
  const slot = piece.getEquipConfig()?.position;
  const worn = slot && hero.equipList.find((other) => other.getEquipConfig()?.position === slot);
  if (worn) takeOff(hero, worn);
  hero.equipList.push(piece);
}

function takeOff(hero: HeroVo, piece: EquipVo): void {
  const { ins } = GameDataManager;
  hero.equipList = hero.equipList.filter((other) => other !== piece);
  if (!ins.getBagItem(BagItemType.EQUIP, piece.equipId)) ins.addBagItem(BagItemType.EQUIP, piece);
}

export const alwaysOn: AlwaysOn = [
  ResPackAllInfoHandler,
  ResPropInfoHandler,
  ResEquipInfoHandler,
  ResEggInfoHandler,
  EquipLockHandler,
  EquipLoadingHandler,
  EquipUnLoadingHandler,
  ResEquipAttAddHandler,
];
