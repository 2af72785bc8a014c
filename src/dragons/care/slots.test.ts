/*
 * Checks which piece of the bag is suggested for each slot of a dragon with a crown and a cape.
 */
import { expect, test } from 'vitest';
import type { EquipVo } from '../../state';
import { slotsOf } from './slots';

/**
 * Has only the members that `slotsOf` uses, hence the cast.
 */
const piece = (name: string, position: number, power: number) =>
  ({ name, getEquipConfig: () => ({ position }), CalEquipFight: () => power }) as unknown as EquipVo;

const crown = piece('crown', 1, 50);
const cape = piece('cape', 2, 80);
const sameCrown = piece('same crown', 1, 50);
const helmet = piece('helmet', 1, 70);
const boots = piece('boots', 3, 20);
const twinBoots = piece('twin boots', 3, 20);

test('a slot suggests only a stronger piece, the first one of equals', () => {
  const better = (bag: EquipVo[]) => slotsOf([crown, cape], bag).map((slot) => slot.better);
  // The equal crown is no gain, while the empty third slot takes any piece.
  expect(better([sameCrown, boots, twinBoots])).toEqual([undefined, undefined, boots, undefined]);
  expect(better([sameCrown, helmet])[0]).toBe(helmet);
});
