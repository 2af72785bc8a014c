import { RoleAttributeType as Attribute } from '../../src/core/enums/RoleAttributeType.ts';
import type { Player } from '../Player.ts';
import { createDragon, leastGrades } from './dragons.ts';
import { agree, applicantsFor, applyFor, consent, NO_LOCKS, offeredBy, register, takeHome } from './market.ts';

/** Number of dragons that each resident offers. Together, the residents offer all species in both genders. */
const OFFERED = 6;
/** Two of three offers accept applications automatically, so that a quick match finds a partner for every species. */
const isGivenAtOnce = (place: number): boolean => Math.floor(place / 2) !== 1;

/** Average seconds until a resident answers, and the share of residents who never do (one in six). */
const ANSWER_SECONDS = 10;
const AWAY = 6n;
/** Chance of a rejection, in ten-thousandths. */
const REFUSED = 3000;

/**
 * Average seconds until a given resident applies to a player's dragon, and the maximum number of applications to one
 * dragon.
 */
const APPLICATION_SECONDS = 600;
const MAX_APPLICANTS = 4;

/** Replaces offered dragons that have mated or were withdrawn. */
export function offerDragons(resident: Player): void {
  const { state, world } = resident;
  if (state.registrations.length >= OFFERED) return;
  const kinds = world.tables.heroTypeDic.values.filter(({ isCollectible }) => isCollectible);
  const first = (Number(resident.id) * OFFERED) % (2 * kinds.length);
  state.pets = state.pets.filter(({ petId }) => isBusy(resident, petId));
  state.eggs = [];
  // Residents used to get mails, and saved ones slow the server down.
  state.mails = [];
  state.unborn = {};
  for (let at = first; at < first + OFFERED; at++) {
    const configId = kinds[at % kinds.length]?.sid ?? 0;
    const gender = Math.floor(at / kinds.length) % 2;
    if (state.pets.some((pet) => pet.configId === configId && pet.gender === gender && pet.nextRegisterTime)) continue;
    const isAtOnce = isGivenAtOnce(at - first);
    // A better dragon would not be matched with a newcomer's.
    const grades = isAtOnce ? leastGrades(resident, configId) : {};
    const pet = createDragon(resident, { configId, gender, lv: resident.attribute(Attribute.LV), ...grades });
    state.pets.push(pet);
    register(resident, pet, isAtOnce, NO_LOCKS);
  }
}

const isBusy = ({ state }: Player, petId: bigint): boolean =>
  [...state.lineup, ...state.registrations, ...state.applications].some((one) => one.petId === petId);

/** Accepts the first application to a dragon, or rejects all and cancels its registration. */
export function answerApplicants(resident: Player): void {
  const { id, state, world } = resident;
  if (id % AWAY === 0n) return;
  for (const { petId } of state.registrations) {
    const [asking] = world.chance.onceIn(ANSWER_SECONDS) ? applicantsFor(world, petId) : [];
    if (!asking) continue;
    if (world.chance.happens(REFUSED)) takeHome(resident, petId);
    else consent(resident, petId, asking.application.petId);
  }
}

/** Applies to a player's dragon with a partner of the same quality. */
export function askForPartner(resident: Player): void {
  const { state, world } = resident;
  if (state.applications.length > 0) return;
  const players = world.all.filter((one) => !one.isResident && one.state.registrations.length > 0);
  const offer = players
    .flatMap(offeredBy)
    .find(
      ({ petId }) => world.chance.onceIn(APPLICATION_SECONDS) && applicantsFor(world, petId).length < MAX_APPLICANTS,
    );
  if (!offer) return;
  const { configId, gender, atkQuality, defQuality, hpQuality, spdQuality } = offer.pet;
  const grades = { atkQuality, defQuality, hpQuality, spdQuality };
  const pet = createDragon(resident, { configId, gender: 1 - gender, lv: resident.attribute(Attribute.LV), ...grades });
  state.pets.push(pet);
  applyFor(resident, pet, offer, NO_LOCKS);
  if (offer.isAutoMating) agree({ owner: resident, pet }, offer);
}
