import { EventManager, fire } from '../core/EventManager';
import { BagItemType } from '../core/enums';
import type { PetInfo } from '../net/messages';
import { on } from '../net/on';
import { Protocol } from '../net/Protocol';
import { type AlwaysOn, GameDataManager } from '../state/GameDataManager';
import { GoodsVo } from '../state/values/GoodsVo';
import type { HeroVo } from '../state/values/HeroVo';

/** The type of the one-time gift of a VIP level; the other type is the daily gift. */
const GRADE_AWARD = 2;

function addDragon(petInfo: PetInfo): HeroVo {
  const hero = GameDataManager.ins.addHeroVoAttr(petInfo);
  hero.isNew = true;
  return hero;
}

/** Adds what was drawn to the player's state and passes on all of it: dragons, goods, equipment, war patterns. */
export class ServerResGachaHandler extends on(Protocol.RESP_GACHA, ({ petList, goodsList, equipList, warList }) => [
  ...petList.map(addDragon),
  ...goodsList.map((goods) => new GoodsVo(goods)),
  ...equipList.flatMap((equip) => GameDataManager.ins.addBagItem(BagItemType.EQUIP, equip) ?? []),
  ...warList.flatMap((war) => GameDataManager.ins.addBagItem(BagItemType.WAR_INFO, war) ?? []),
]) {}

export class ResPaySuccessHandler extends on(Protocol.RES_PAY_SUCCESS, ({ payId, payOrderId }) => {
  GameDataManager.ins.payId = payId;
  GameDataManager.ins.payOrderId = payOrderId;
  fire(EventManager.UPDATE_PAY_INFO);
}) {}

/** Marks a gift as claimed. Its goods arrive in messages of their own. */
export class ResVipAwardHandler extends on(Protocol.RES_VIP_AWARD, (award) => {
  const player = GameDataManager.ins.selfPlayerData;
  if (award.type === GRADE_AWARD) player.vipAwardList = [...player.vipAwardList, award.vipId];
  else player.vip_today_award = 1n;
  return award;
}) {}

export const alwaysOn: AlwaysOn = [ServerResGachaHandler, ResPaySuccessHandler, ResVipAwardHandler];
