import { RoleAttributeType as Attribute } from '../../src/core/enums/RoleAttributeType.ts';
import type { Player } from '../Player.ts';
import { createDragon } from './dragons.ts';
import { register } from './market.ts';

/** Dragons that each resident keeps on the market; together they offer every kind in both genders. */
const OFFERED = 3;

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
    register(resident, pet, at % 2 === 0, { skillPetId: 0n, attributes: [], paid: 0 });
  }
}

const isBusy = ({ state }: Player, petId: bigint): boolean =>
  [...state.lineup, ...state.registrations].some((one) => one.petId === petId);
