import { EventManager, fire } from '../core/EventManager';
import { BagItemType } from '../core/enums';
import { TimerManager } from '../core/TimerManager';
import type { EggInfo } from '../net/messages';
import { on } from '../net/on';
import { Protocol } from '../net/Protocol';
import { type AlwaysOn, GameDataManager } from '../state/GameDataManager';
import { hooks } from '../state/hooks';
import type { HeroVo } from '../state/values/HeroVo';

const dragon = (petId: bigint): HeroVo | undefined => GameDataManager.ins.getHeroVoByHeroId(petId);

/**
 * Adds an egg from breeding to the bag. No separate bag message follows for these eggs. If the bag was full, there is
 * none: the egg comes by mail.
 */
function keepEgg(info: EggInfo | undefined): void {
  const egg = info && GameDataManager.ins.addBagItem(BagItemType.EGG, info);
  if (egg) fire(EventManager.PET_MATING_SUCCESS, egg);
}

/** Whether a registration or application is still active, by the server's clock. */
const isAhead = (time: bigint): boolean => time > TimerManager.getServerMillisecond();

/** Result of breeding two dragons of the player. */
export class HeroMatingHandler extends on(Protocol.RES_PET_MATING, ({ petId1, mating1, petId2, mating2, egg }) => {
  const first = dragon(petId1);
  const second = dragon(petId2);
  if (first) first.mating = mating1;
  if (second) second.mating = mating2;
  keepEgg(egg);
}) {}

export class ResPetAddMatingCountHanlder extends on(Protocol.RES_PET_ADD_MATING_COUNT, ({ petId, matingCount }) => {
  const hero = dragon(petId);
  if (hero) hero.mating = matingCount;
}) {}

/** Result of a quick match: an egg, or a registration on the market if no partner was found. */
export class ResPetSpeedMatingHandler extends on(Protocol.RES_PET_SPEEDMATING, (message) => {
  const { petId, nextRegisterTime, isSuccess, mating, eggInfo } = message;
  const hero = dragon(petId);
  if (!hero) return;
  hero.nextRegisterTime = nextRegisterTime;
  if (!isSuccess) {
    fire(EventManager.PET_REGISTER_SUCCESS, petId);
    return;
  }
  hero.mating = mating;
  keepEgg(eggInfo);
  hooks.guideStepDone();
}) {}

export class ResPetRegisterCancelHandler extends on(Protocol.RES_PET_REGISTER_CANCEL, ({ petId }) => {
  const hero = dragon(petId);
  if (!hero) return;
  hero.nextRegisterTime = 0n;
  fire(EventManager.PET_REGISTER_CANCEL_SUCCESS, petId);
  fire(EventManager.DRAGON_HOUSE_UPDATE);
}) {}

/** The dragon that this one applied to is no longer available. */
export class ResPetMatingApplyBeRejectHandler extends on(Protocol.RES_PET_MATING_APPLY_BEREJECT, ({ petId }) => {
  const hero = dragon(petId);
  if (!hero) return;
  hero.nextReqTime = 0n;
  fire(EventManager.DRAGON_HOUSE_UPDATE);
}) {}

/**
 * An application was made or withdrawn. For a withdrawn one, `nextApplyTime` is in the past. Listeners get the dragon's
 * id.
 */
export class ResPetApplyMatingHandler extends on(Protocol.RES_PET_APPLY_MATING, ({ petId, nextApplyTime }) => {
  const hero = dragon(petId);
  if (!hero) return petId;
  const isMade = isAhead(nextApplyTime);
  if (isMade) fire(EventManager.PET_APPLY_MATING_SUCCESS, petId);
  hero.nextReqTime = isMade ? nextApplyTime : 0n;
  return petId;
}) {}

export class ResPetRegisterHandler extends on(Protocol.RES_PET_REGISTER, ({ petId, nextRegisterTime }) => {
  const hero = dragon(petId);
  if (!hero || !isAhead(nextRegisterTime)) return;
  hero.nextRegisterTime = nextRegisterTime;
  fire(EventManager.PET_REGISTER_SUCCESS, petId);
}) {}

/** Sent to both players once an application was accepted: each of them gets an egg. */
export class ResPetMatingConsentHandler extends on(Protocol.RES_PET_MATING_CONSENT, ({ petId, mating, eggInfo }) => {
  const hero = dragon(petId);
  if (!hero) return;
  Object.assign(hero, { mating, nextRegisterTime: 0n, nextReqTime: 0n });
  keepEgg(eggInfo);
  fire(EventManager.PLAYERVIAGE_HAVE_NEW, 1);
}) {}

export class ResPetMatingTimeoutHandler extends on(Protocol.RES_PET_MATING_TIMEOUT, ({ petId }) => {
  const hero = dragon(petId);
  if (!hero) return;
  Object.assign(hero, { nextRegisterTime: 0n, nextReqTime: 0n });
  fire(EventManager.DRAGON_HOUSE_UPDATE);
}) {}

/** A dragon has hatched. The egg leaves the bag with a message of its own. */
export class ResPetHatchHandler extends on(Protocol.RES_PET_HATCH, ({ petInfo }) => {
  if (!petInfo) return;
  const hero = GameDataManager.ins.addHeroVoAttr(petInfo);
  hero.isNew = true;
  fire(EventManager.OPEN_EGG, hero);
}) {}

export const alwaysOn: AlwaysOn = [
  HeroMatingHandler,
  ResPetAddMatingCountHanlder,
  ResPetSpeedMatingHandler,
  ResPetRegisterCancelHandler,
  ResPetMatingApplyBeRejectHandler,
  ResPetApplyMatingHandler,
  ResPetRegisterHandler,
  ResPetMatingConsentHandler,
  ResPetMatingTimeoutHandler,
  ResPetHatchHandler,
];
