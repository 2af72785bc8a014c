import { ClientComData } from '../tables/ClientComData';

/**
 * Breeding status of a dragon. A registration or application ends when it is withdrawn, refused or expired; a match
 * produces an egg at once, which waits to be hatched.
 */
export type BreedingStatus = 'free' | 'registered' | 'applied' | 'egg' | 'young' | 'spent';

/** Highest quality class that is matched without a warning: quick and automatic matches may bring a weaker partner. */
export const COMMON_QUALITY = 3;

/** Fields of a dragon that breeding needs. Times are the server's, in milliseconds; 0 for none. */
export interface Breeder {
  readonly heroId: bigint;
  readonly lv: number;
  /** Quality class, 0 to 7. */
  readonly qualityInd: number;
  readonly mating: number;
  readonly matingLimit: number;
  readonly nextRegisterTime: bigint;
  readonly nextReqTime: bigint;
}

/** Eggs name the parent that belongs to the player. */
type Eggs = readonly { readonly petId: bigint }[];

export const isYoung = ({ lv, qualityInd }: Breeder): boolean => lv < (ClientComData.petMatingLVLimit[qualityInd] ?? 0);

export const isSpent = ({ mating, matingLimit }: Breeder): boolean => mating >= matingLimit;

export const isRegistered = ({ nextRegisterTime }: Breeder, now: bigint): boolean => nextRegisterTime > now;

export const isApplying = ({ nextReqTime }: Breeder, now: bigint): boolean => nextReqTime > now;

export const isWaiting = (dragon: Breeder, now: bigint): boolean =>
  isRegistered(dragon, now) || isApplying(dragon, now);

export const hasEgg = ({ heroId }: Breeder, eggs: Eggs): boolean => eggs.some(({ petId }) => petId === heroId);

export function breedingStatusOf(dragon: Breeder, eggs: Eggs, now: bigint): BreedingStatus {
  if (isApplying(dragon, now)) return 'applied';
  if (isRegistered(dragon, now)) return 'registered';
  if (hasEgg(dragon, eggs)) return 'egg';
  if (isYoung(dragon)) return 'young';
  return isSpent(dragon) ? 'spent' : 'free';
}
