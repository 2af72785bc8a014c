import { RoleAttributeType as Attribute } from '../../src/core/enums/RoleAttributeType.ts';
import type { Player } from '../Player.ts';
import { createDragon } from './dragons.ts';
import { agree, applicantsFor, applyFor, consent, NO_LOCKS, offeredBy, register, takeHome } from './market.ts';

/** Dragons that each resident keeps on the market; together they offer every kind in both genders. */
const OFFERED = 6;
/** Two of three are given to whoever comes first, so that a quick match finds a partner for every kind. */
const isGivenAtOnce = (place: number): boolean => Math.floor(place / 2) !== 1;

/** Seconds that residents take to answer, on average; one in so many never does. */
const SLOWNESS = 10;
const AWAY = 6n;
/** How many of ten thousand are turned down. */
const REFUSED = 3000;

/** Seconds until a certain resident asks for a player's dragon, on average, and how many may ask for the same. */
const SHYNESS = 600;
const MOST_SUITORS = 4;

/** Brings new dragons to the market for those that found a partner or were taken home. */
export function offerDragons(resident: Player): void {
  const { state, world } = resident;
  if (state.registrations.length >= OFFERED) return;
  const kinds = world.tables.heroTypeDic.values;
  const first = (Number(resident.id) * OFFERED) % (2 * kinds.length);
  state.pets = state.pets.filter(({ petId }) => isBusy(resident, petId));
  state.eggs = [];
  state.unborn = {};
  for (let at = first; at < first + OFFERED; at++) {
    const configId = kinds[at % kinds.length]?.sid ?? 0;
    const gender = Math.floor(at / kinds.length) % 2;
    if (state.pets.some((pet) => pet.configId === configId && pet.gender === gender && pet.nextRegisterTime)) continue;
    const pet = createDragon(resident, { configId, gender, lv: resident.attribute(Attribute.LV) });
    state.pets.push(pet);
    register(resident, pet, isGivenAtOnce(at - first), NO_LOCKS);
  }
}

const isBusy = ({ state }: Player, petId: bigint): boolean =>
  [...state.lineup, ...state.registrations, ...state.applications].some((one) => one.petId === petId);

/** Takes the first who asks for a dragon, or turns all down and takes it home. */
export function answerSuitors(resident: Player): void {
  const { id, state, world } = resident;
  if (id % AWAY === 0n) return;
  for (const { petId } of state.registrations) {
    const [asking] = world.chance.onceIn(SLOWNESS) ? applicantsFor(world, petId) : [];
    if (!asking) continue;
    if (world.chance.happens(REFUSED)) takeHome(resident, petId);
    else consent(resident, petId, asking.application.petId);
  }
}

/** Asks for a dragon that a player offers, with one that suits it. */
export function askForPartner(resident: Player): void {
  const { state, world } = resident;
  if (state.applications.length > 0) return;
  const players = world.all.filter(({ state: { userId, registrations } }) => userId !== 0n && registrations.length > 0);
  const offer = players
    .flatMap(offeredBy)
    .find(({ petId }) => world.chance.onceIn(SHYNESS) && applicantsFor(world, petId).length < MOST_SUITORS);
  if (!offer) return;
  const { configId, gender } = offer.pet;
  const pet = createDragon(resident, { configId, gender: 1 - gender, lv: resident.attribute(Attribute.LV) });
  state.pets.push(pet);
  applyFor(resident, pet, offer, NO_LOCKS);
  if (offer.isAutoMating) agree(offer, { owner: resident, pet });
}
