/*
 * Runs the market on which players offer dragons for mating, and carries out the matings.
 * Registrations and applications are kept in the state of the player who made them, so offers and
 * applicants are found by going through all players, and no central list has to be kept in step.
 * Each entry carries locks that leave the state with it: `withdraw` hands them over, and they go
 * either to `refund`, when the entry is rejected, taken home or expired, or to `breed`, when the
 * dragons mate. `consent` leads through `agree` to `mate`, which withdraws both dragons before it
 * turns down the other applicants.
 */
import type { EggInfo, PetInfo, PetRegisterInfo } from '../../src/net/messages.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import { ClientComData } from '../../src/tables/ClientComData.ts';
import type { Player } from '../Player.ts';
import type { Application, Locks, Registration } from '../PlayerState.ts';
import { need, needOne, Reason, refuse } from '../Refusal.ts';
import type { World } from '../World.ts';
import { breed, refund } from './breeding.ts';
import { dragonOf } from './dragons.ts';
import { notifyOfQuests, questNews } from './goals.ts';

/** Duration of registrations and applications in milliseconds. */
const DURATION = 24 * 3_600_000;

/** A registered dragon with its owner. */
export interface Offered extends Registration {
  owner: Player;
  pet: PetInfo;
}

export const market = (world: World): Offered[] => world.all.flatMap(offeredBy);

export const offeredBy = (owner: Player): Offered[] =>
  owner.state.registrations.flatMap((registration) => {
    const pet = owner.state.pets.find(({ petId }) => petId === registration.petId);
    // A registration whose dragon is no longer among the owner's pets is left out. The
    // registration's fields are copied into the offer, whereas `owner` and `pet` are the live
    // objects, so changing them changes the player's state.
    return pet ? [{ ...registration, owner, pet }] : [];
  });

export const offerOf = (world: World, petId: bigint): Offered =>
  needOne(market(world), (offer) => offer.petId === petId, Reason.REGISTRATION_OVER);

export const parentOf = (owner: Player, pet: PetInfo): Omit<PetRegisterInfo, 'endTime'> => ({
  playerId: owner.id,
  playerName: owner.state.name,
  petId: pet.petId,
  configId: pet.configId,
  toGender: pet.gender,
  toAtk: pet.atkQuality,
  toDef: pet.defQuality,
  toHp: pet.hpQuality,
  toSpd: pet.spdQuality,
  toImage: pet.image,
  toSourceType: pet.attInfo?.sourceType ?? 0,
  toQualityId: pet.qualityId,
  toMating: pet.mating,
  toMatingLimit: pet.matingLimit,
  toFeatureList: pet.featureList,
  toSkillList: pet.skillList.map(({ skillId }) => skillId),
});

export const registerInfo = ({ owner, pet }: Offered): PetRegisterInfo => ({
  ...parentOf(owner, pet),
  endTime: Number(pet.nextRegisterTime / 1000n),
});

export function register(player: Player, pet: PetInfo, isAutoMating: boolean, locks: Locks): void {
  const { registrations } = player.state;
  // The limit is tested before anything is stored, so a refused request leaves neither an entry
  // nor a waiting time behind.
  if (registrations.length >= ClientComData.shelvesNumber) refuse(Reason.TOO_MANY_REGISTERED);
  registrations.push({ petId: pet.petId, isAutoMating, ...locks });
  pet.nextRegisterTime = BigInt(player.world.now() + DURATION);
}

export function applyFor(player: Player, pet: PetInfo, { petId: toPetId }: Offered, locks: Locks): void {
  const { applications } = player.state;
  if (applications.length >= ClientComData.applicationsNumber) refuse(Reason.TOO_MANY_APPLICATIONS);
  // `petId` is the applicant's own dragon and `toPetId` the registered one. The owner of the
  // latter is not recorded, which is why `applicantsFor` compares dragon ids alone.
  applications.push({ petId: pet.petId, toPetId, ...locks });
  pet.nextApplyTime = BigInt(player.world.now() + DURATION);
}

/** Applications to a registered dragon. */
export const applicantsFor = (world: World, toPetId: bigint): { applicant: Player; application: Application }[] =>
  world.all.flatMap((applicant) =>
    applicant.state.applications
      .filter((application) => application.toPetId === toPetId)
      .map((application) => ({ applicant, application })),
  );

/** Removes the registration or application of a dragon, and returns its locks. */
export function withdraw(player: Player, petId: bigint): Locks | undefined {
  const { state } = player;
  // The entry has to be found before the filters below drop it, as its locks would be lost
  // otherwise.
  const given = [...state.registrations, ...state.applications].find((one) => one.petId === petId);
  state.registrations = state.registrations.filter((one) => one.petId !== petId);
  state.applications = state.applications.filter((one) => one.petId !== petId);
  const pet = state.pets.find((one) => one.petId === petId);
  // Both times are cleared, whichever list held the dragon, because `endWaiting` takes a dragon as
  // still waiting while either time lies ahead.
  if (pet) Object.assign(pet, { nextRegisterTime: 0n, nextApplyTime: 0n });
  return given;
}

/** Rejects all applications to a dragon. */
function rejectAll(world: World, toPetId: bigint): void {
  // The list of applicants is complete before the first withdrawal, so removing applications
  // inside the loop skips nobody.
  for (const { applicant, application } of applicantsFor(world, toPetId)) {
    withdraw(applicant.edit(), application.petId);
    refund(applicant, application);
    applicant.send(Protocol.RES_PET_MATING_APPLY_BEREJECT, { petId: application.petId });
  }
}

/** Takes a dragon off the market, with the applications to it. */
export function takeHome(player: Player, petId: bigint): void {
  const given = withdraw(player, petId);
  // A dragon that was neither registered nor applying has nothing to refund, and nobody is
  // rejected on its account.
  if (!given) return;
  refund(player, given);
  rejectAll(player.world, petId);
}

/**
 * Used for a mated dragon that had no entry of its own. It is one shared object, so code that
 * receives it must not modify it.
 */
export const NO_LOCKS: Locks = { skillPetId: 0n, attributes: [], paid: 0 };

/** A dragon and its owner. */
interface Mate {
  owner: Player;
  pet: PetInfo;
}

/** Accepts an application. */
export function consent(owner: Player, petId: bigint, toPetId: bigint): void {
  // The ids are swapped compared with an application: here `petId` is the consenting owner's
  // dragon and `toPetId` the applicant's, which the application itself calls `petId`.
  const asking = applicantsFor(owner.world, petId).find(({ application }) => application.petId === toPetId);
  const { applicant } = need(asking, Reason.NO_APPLICATION);
  agree({ owner, pet: dragonOf(owner, petId) }, { owner: applicant, pet: dragonOf(applicant, toPetId) });
}

export const agree = (one: Mate, other: Mate): void =>
  mate(one, other, (owner, { petId, mating }, eggInfo) =>
    owner.send(Protocol.RES_PET_MATING_CONSENT, { petId, mating, eggInfo }),
  );

/**
 * Mates dragons of two players. Each gets an egg of their own dragon's species. `sendResult` sends the result. `one` has
 * made the request: its end notifies that player of completed quests, so only the owner of `other` is notified here.
 */
export function mate(
  one: Mate,
  other: Mate,
  sendResult: (owner: Player, pet: PetInfo, eggInfo?: EggInfo) => void,
): void {
  // Both dragons leave the market before either egg is made. The order of the pair is kept, so
  // `locks[0]` belongs to `one` and `locks[1]` to `other`. The raised `mating` count is already in
  // place when the results are sent.
  const locks = [one, other].map(({ owner, pet }) => {
    pet.mating++;
    return withdraw(owner.edit(), pet.petId) ?? NO_LOCKS;
  });
  // If one dragon had applied to the other, that application is already withdrawn, so only rivals
  // are rejected here. Run before the withdrawal, this would refund the pair's own locks and send
  // a rejection to the accepted partner.
  for (const { owner, pet } of [one, other]) rejectAll(owner.world, pet.petId);
  sendResult(one.owner, one.pet, breed(one.owner, one.pet, other.pet, locks[0] ?? NO_LOCKS));
  // Must be taken before the second `breed`, so that quests completed by it show up as a
  // difference.
  const before = questNews(other.owner);
  sendResult(other.owner, other.pet, breed(other.owner, other.pet, one.pet, locks[1] ?? NO_LOCKS));
  notifyOfQuests(other.owner, before);
}

/** Ends expired registrations and applications. */
export function endWaiting(player: Player): void {
  const now = player.world.now();
  const { pets, registrations, applications } = player.state;
  for (const { petId } of [...registrations, ...applications]) {
    const pet = pets.find((one) => one.petId === petId);
    // An entry ends as soon as neither time is later than now, and also when its dragon no longer
    // exists. Comparing bigint with number needs no conversion.
    if (pet && (pet.nextRegisterTime > now || pet.nextApplyTime > now)) continue;
    takeHome(player.edit(), petId);
    player.send(Protocol.RES_PET_MATING_TIMEOUT, { petId });
  }
}
