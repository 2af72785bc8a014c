/*
 * Handles the breeding requests, from mating two own dragons at once to offering, searching and
 * applying on the market shared by the players. Requests that commit a dragon first pass it
 * through `readyDragon`, while browsing requests only read. Offers come from `market`, are
 * narrowed by `partnersFor` or the bazaar filter, and leave as a random batch through `batchOf`.
 * Checks that can refuse stand before locks are paid and before anything is registered, so a
 * refused request leaves no partial change. The tick functions at the end expire waiting dragons
 * and let residents take part in the same market.
 */
import type { EggInfo, PetInfo, PetRegisterInfo } from '../../src/net/messages.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import type { Player } from '../Player.ts';
import type { Locks } from '../PlayerState.ts';
import { needOne, Reason, refuse } from '../Refusal.ts';
import type { Requests } from '../requests.ts';
import { checkRoomForEgg, hasRoomForEgg } from '../rules/bag.ts';
import { breed, checkPair, checkReady, payLocks, refund } from '../rules/breeding.ts';
import { announceRegistered } from '../rules/chatNotices.ts';
import { classOf, dragonOf } from '../rules/dragons.ts';
import {
  agree,
  applicantsFor,
  applyFor,
  consent,
  endWaiting,
  market,
  mate,
  type Offered,
  offerOf,
  parentOf,
  register,
  registerInfo,
  takeHome,
  withdraw,
} from '../rules/market.ts';
import { answerApplicants, askForPartner, offerDragons } from '../rules/showcase.ts';

/**
 * Number of offers that `batchOf` draws for a search or bazaar reply. The draw is random, so
 * repeating the same search can show other offers.
 */
const SHOWN = 30;

/** Filter value for both genders and all species. */
const ANY = 0;

/** Mating of own dragons, and the breeding market. */
export const requests: Requests = {
  // The pair and the room for the egg are checked before `payLocks`, so that an unsuitable pair or
  // a full bag costs nothing. This is the one call that passes `true` to `payLocks`, since the egg
  // is bred at once; registering and applying pass `false`.
  [Protocol.REQ_PET_MATING](player, { petId1, petId2, lockSkillPetId, lockAttList }) {
    const own = readyDragon(player, petId1);
    const partner = readyDragon(player, petId2);
    checkPair(own, partner);
    checkRoomForEgg(player);
    const locks = payLocks(player, own, { skillPetId: lockSkillPetId, attributes: lockAttList }, true);
    // Both counters rise before `breed`, which therefore sees the dragons with this mating already
    // counted.
    own.mating++;
    partner.mating++;
    const egg = breed(player, own, partner, locks);
    player.send(Protocol.RES_PET_MATING, { petId1, mating1: own.mating, petId2, mating2: partner.mating, egg });
  },

  // Takes the first suitable partner that mates automatically and whose owner has room for an egg.
  // Without one, the dragon goes on the market as an automatic offer without locks, and the reply
  // carries its next register time instead of a result.
  [Protocol.REQ_PET_SPEEDMATING](player, { petId }) {
    const pet = readyDragon(player, petId);
    checkRoomForEgg(player);
    // A full bag of the player refuses the request, but a full bag of another owner only rules out
    // that offer.
    const partner = partnersFor(player, pet).find(({ isAutoMating, owner }) => isAutoMating && hasRoomForEgg(owner));
    // No reply is sent here: `mate` gets `sendQuickMatch` to tell the result.
    if (partner) return mate({ owner: player, pet }, partner, sendQuickMatch);
    register(player, pet, true, { skillPetId: 0n, attributes: [], paid: 0 });
    player.send(Protocol.RES_PET_SPEEDMATING, { petId, nextRegisterTime: pet.nextRegisterTime });
  },

  // The locks are paid up front and stored with the registration. The notice and the reply come
  // after `register`, so neither goes out for a refused registration.
  [Protocol.REQ_PET_REGISTER](player, { petId, isAutoMating, lockSkillPetId, lockAttList }) {
    const pet = readyDragon(player, petId);
    const locks = payLocks(player, pet, { skillPetId: lockSkillPetId, attributes: lockAttList }, false);
    register(player, pet, isAutoMating, locks);
    announceRegistered(player, pet);
    player.send(Protocol.RES_PET_REGISTER, { petId, nextRegisterTime: pet.nextRegisterTime });
  },

  /** Also confirmed without a registration: a client whose quick match was refused still waits for its end. */
  [Protocol.REQ_PET_REGISTER_CANCEL](player, { petId }) {
    if (player.state.registrations.some((one) => one.petId === petId)) takeHome(player, petId);
    player.send(Protocol.RES_PET_REGISTER_CANCEL, { petId });
  },

  [Protocol.REQ_PET_MATING_SEARCH](player, { petId, isAutoMating }) {
    // Uses `dragonOf` instead of `readyDragon`, so a search does not require the dragon to be
    // ready. Without `isAutoMating` both kinds of offers are listed, not just the manual ones.
    const found = partnersFor(player, dragonOf(player, petId)).filter((offer) => !isAutoMating || offer.isAutoMating);
    player.send(Protocol.RES_PET_MATING_SEARCH, { registerList: batchOf(player, found) });
  },

  [Protocol.REQ_PET_MATING_BAZAAR](player, { petType, configId, gender, isAutoMating, qualityIdList }) {
    const { tables } = player.world;
    // An offer must pass every filter, and a filter left at `ANY` or an empty quality list lets
    // all through. The requested gender is one higher than the stored one because 0 means both: 1
    // finds dragons with gender 0, and 2 those with gender 1. A dragon without a type row matches
    // only when no type is requested.
    const isWanted = ({ owner, pet, ...offer }: Offered) =>
      owner !== player &&
      (petType === ANY || tables.getHeroTypeConfig(pet.configId)?.professionTypeKey === petType) &&
      (configId === ANY || pet.configId === configId) &&
      (gender === ANY || pet.gender === gender - 1) &&
      (!isAutoMating || offer.isAutoMating) &&
      (qualityIdList.length === 0 || qualityIdList.includes(pet.qualityId));
    player.send(Protocol.RES_PET_MATING_BAZAAR, {
      registerList: batchOf(player, market(player.world).filter(isWanted)),
    });
  },

  [Protocol.REQ_PET_APPLY_MATING](player, { petId, toPetId, lockSkillPetId, lockAttList }) {
    const pet = readyDragon(player, petId);
    const offer = offerOf(player.world, toPetId);
    // Own dragons are paired by the direct mating request, not through the market.
    if (offer.owner === player) refuse(Reason.BAD_REQUEST);
    checkPair(pet, offer.pet);
    // An automatic offer accepts without asking its owner only if the applicant is at most one
    // class lower. For an offered dragon of class 4, an applicant of class 3 is agreed to at once,
    // while one of class 2 waits for consent.
    const isAgreed = offer.isAutoMating && isGoodEnough(player, pet, offer.pet);
    // Only an immediate agreement needs room now; this must be known before the locks are paid on
    // the next line.
    if (isAgreed) checkRoomForEgg(player);
    applyFor(player, pet, offer, payLocks(player, pet, { skillPetId: lockSkillPetId, attributes: lockAttList }, false));
    player.send(Protocol.RES_PET_APPLY_MATING, { petId, nextApplyTime: pet.nextApplyTime });
    // Agreement comes last because it builds on the application just stored, and the client hears
    // of the application before its outcome.
    if (isAgreed) agree({ owner: player, pet }, offer);
  },

  [Protocol.REQ_PET_APPLY_MATING_CANCEL](player, { petId }) {
    // The application is fetched before `withdraw` removes it, since `refund` still needs to know
    // what was paid.
    const application = needOne(player.state.applications, (one) => one.petId === petId, Reason.NO_APPLICATION);
    withdraw(player, petId);
    refund(player, application);
    player.send(Protocol.RES_PET_APPLY_MATING, { petId });
  },

  [Protocol.REQ_PET_MATING_STATE_NUM](player) {
    // Dragons without applicants are left out, so the list can be empty although dragons are
    // registered.
    const stateList = player.state.registrations
      .map(({ petId }) => ({ petId, num: applicantsFor(player.world, petId).length }))
      .filter(({ num }) => num > 0);
    player.send(Protocol.RES_PET_MATING_STATE_NUM, { stateList });
  },

  [Protocol.REQ_PET_MATING_APPLY_TARGET](player, { petId }) {
    const application = needOne(player.state.applications, (one) => one.petId === petId, Reason.NO_APPLICATION);
    const info = { petId, registerInfo: registerInfo(offerOf(player.world, application.toPetId)) };
    player.send(Protocol.RES_PET_MATING_APPLY_TARGET, { info, ...locksOf(application) });
  },

  [Protocol.REQ_PET_MATING_APPLY_LIST](player, { petId }) {
    // The registration is required even if nobody applied, because its own locks are part of the
    // reply.
    const registration = needOne(player.state.registrations, (one) => one.petId === petId, Reason.REGISTRATION_OVER);
    const applyList = applicantsFor(player.world, petId).map(({ applicant, application }) =>
      parentOf(applicant, dragonOf(applicant, application.petId)),
    );
    player.send(Protocol.RES_PET_MATING_APPLY_LIST, { petId, ...locksOf(registration), applyList });
  },

  [Protocol.REQ_PET_MATING_CONSENT](player, { petId, toPetId }) {
    // Only the consenting player's room is checked here; `consent` does the rest, and this handler
    // sends no reply of its own.
    checkRoomForEgg(player);
    consent(player, petId, toPetId);
  },
};

/** A random selection of offers. */
const batchOf = ({ world }: Player, offers: readonly Offered[]): PetRegisterInfo[] =>
  world.chance.some(offers, SHOWN).map(registerInfo);

/**
 * Common entry check: finds the dragon among the player's own and refuses unless it is ready, so
 * callers can use the result without further tests.
 */
function readyDragon(player: Player, petId: bigint): PetInfo {
  const pet = dragonOf(player, petId);
  checkReady(player, pet);
  return pet;
}

/** Whether a partner found without its owner's choice is at most one quality class below a dragon. */
const isGoodEnough = (player: Player, partner: PetInfo, own: PetInfo): boolean =>
  classOf(player, partner) >= classOf(player, own) - 1;

/** Suitable partners, for which the dragon is suitable too. */
const partnersFor = (player: Player, own: PetInfo): Offered[] =>
  market(player.world).filter(
    ({ owner, pet }) =>
      owner !== player &&
      pet.configId === own.configId &&
      pet.gender !== own.gender &&
      isGoodEnough(player, pet, own) &&
      isGoodEnough(player, own, pet),
  );

/**
 * Translates stored locks to the field names of the messages; the `paid` amount travels as
 * `lockNum`.
 */
const locksOf = ({ paid, skillPetId, attributes }: Locks) => ({
  lockNum: paid,
  lockSkillPetId: skillPetId,
  lockAttList: attributes,
});

export const tickPlayer = endWaiting;

/** Residents answer applications, apply to players' dragons and keep offers on the market. */
export function tickResident(resident: Player): void {
  // Applications already received are answered before the resident applies elsewhere or offers
  // further dragons.
  answerApplicants(resident);
  askForPartner(resident);
  offerDragons(resident);
}

/**
 * Uses the same message as a quick match that ended in a registration. Here `isSuccess` marks the
 * result, and `eggInfo` may be missing.
 */
function sendQuickMatch(owner: Player, { petId, mating }: PetInfo, eggInfo?: EggInfo): void {
  owner.send(Protocol.RES_PET_SPEEDMATING, { petId, isSuccess: true, mating, eggInfo });
}
