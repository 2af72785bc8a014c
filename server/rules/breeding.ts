import { OrignAttrType } from '../../src/core/enums/OrignAttrType.ts';
import { RoleAttributeType } from '../../src/core/enums/RoleAttributeType.ts';
import type { EggInfo, PetInfo } from '../../src/net/messages.ts';
import { ClientComData } from '../../src/tables/ClientComData.ts';
import type { Chance } from '../Chance.ts';
import type { Player } from '../Player.ts';
import type { Locks } from '../PlayerState.ts';
import { Reason, refuse } from '../Refusal.ts';
import { addEgg, addProp, hasRoomForEgg, takeProp } from './bag.ts';
import { classOf, createDragon, dragonOf, familyOf, type GRADES, MAX_SKILLS, TOP_GRADE } from './dragons.ts';
import { eggOf, layEgg } from './eggs.ts';
import { count, Goal } from './goals.ts';
import { sendMail } from './mails.ts';

/** Attributes that can be locked, by type. */
const LOCKABLE: Readonly<Record<number, (typeof GRADES)[number]>> = {
  14: 'atkQuality',
  15: 'defQuality',
  16: 'spdQuality',
  17: 'hpQuality',
};

const INHERITED = 2;
/** Chance of inheriting a skill or feature, in ten-thousandths. */
const PASSED_ON = 3000;

/** Elements that offspring of any species can awaken, and the chance of it in ten-thousandths. */
const HIDDEN = [OrignAttrType.DARK, OrignAttrType.LIGHT];
const AWAKENED = 100;

/** Skins that appear only in breeding, and the minimum quality class of both parents. */
const RARE_SKINS: readonly (readonly [image: number, quality: number])[] = [
  [12, 4],
  [22, 5],
  [32, 6],
];

/** Difference between the grades of parent and offspring, with weights. */
const STEPS: readonly (readonly [step: number, weight: number])[] = [
  [-2, 10],
  [-1, 25],
  [0, 35],
  [1, 23],
  [2, 7],
];

export function checkReady(player: Player, pet: PetInfo): void {
  const now = player.world.now();
  if (pet.lv < (ClientComData.petMatingLVLimit[classOf(player, pet)] ?? 0)) refuse(Reason.TOO_YOUNG_TO_MATE);
  if (pet.mating >= pet.matingLimit) refuse(Reason.NO_MATINGS);
  if (pet.nextRegisterTime > now || pet.nextApplyTime > now) refuse(Reason.BUSY_MATING);
}

export function checkPair(one: PetInfo, other: PetInfo): void {
  if (one.configId !== other.configId) refuse(Reason.OTHER_KIND);
  if (one.gender === other.gender) refuse(Reason.SAME_GENDER);
}

type Asked = Pick<Locks, 'skillPetId' | 'attributes'>;

/** Charges the player for locked properties. Fewer locks are allowed with a partner of another player. */
export function payLocks(player: Player, pet: PetInfo, { skillPetId, attributes }: Asked, isOwnPair: boolean): Locks {
  const { petLockMePrice, petLockOtherPrice, petLockMeLimit, petLockOtherLimit } = ClientComData;
  const vip = player.attribute(RoleAttributeType.VIP) - 1;
  const allowed = Math.min(
    ClientComData.petLockOpenVipLv.filter((level) => level <= vip).length,
    isOwnPair ? petLockMeLimit : petLockOtherLimit,
  );
  const locked = [...new Set(attributes)].filter((code) => code in LOCKABLE);
  if (locked.length > allowed || (skillPetId && vip < ClientComData.lockingSkillVip)) refuse(Reason.VIP_TOO_LOW);
  const prices = isOwnPair ? petLockMePrice : petLockOtherPrice;
  const paid =
    locked.reduce((sum, code) => sum + (prices[pet[LOCKABLE[code] ?? 'atkQuality']] ?? 0), 0) +
    (skillPetId ? skillPrice(player, dragonOf(player, skillPetId)) : 0);
  takeProp(player, ClientComData.lockingProps, paid);
  return { skillPetId, attributes: locked, paid };
}

function skillPrice({ world: { tables } }: Player, { qualityId, skillList }: PetInfo): number {
  const percent = tables.getHeroQualityConfig(qualityId)?.lockSkillPrice ?? 100;
  const prices = skillList.map(({ skillId }) => {
    const rank = tables.getHeroSkillConfig(skillId)?.rankLv ?? 1;
    return Math.floor(((ClientComData.skillPriceByClass[rank - 1] ?? 0) * percent) / 100);
  });
  return prices.reduce((sum, price) => sum + price, 0);
}

export function refund(player: Player, { paid }: Locks): void {
  if (paid > 0) addProp(player, ClientComData.lockingProps, paid);
}

/**
 * Creates the egg of a pair for one player. The client adds it to the bag itself. If the bag is full, the egg is sent
 * by mail and undefined returned.
 */
export function breed(player: Player, own: PetInfo, partner: PetInfo, locks: Asked): EggInfo | undefined {
  const { chance } = player.world;
  const drawStep = () => chance.weighted(STEPS, ([, weight]) => weight)?.[0] ?? 0;
  const gradeOf = (code: number) => {
    const name = LOCKABLE[code] ?? 'atkQuality';
    // With a better partner, the better of two draws counts.
    const step = partner[name] > own[name] ? Math.max(drawStep(), drawStep()) : drawStep();
    return Math.max(0, Math.min(TOP_GRADE, own[name] + (locks.attributes.includes(code) ? Math.max(0, step) : step)));
  };
  const passes = () => chance.happens(PASSED_ON);
  const features = [...new Set([...own.featureList, ...partner.featureList])].filter(passes);
  const child = createDragon(player, {
    configId: own.configId,
    atkQuality: gradeOf(14),
    defQuality: gradeOf(15),
    spdQuality: gradeOf(16),
    hpQuality: gradeOf(17),
    image: chance.pick([own.image, partner.image, ...rareSkins(player, own, partner)]) ?? own.image,
    ...(features.length > 0 && { featureList: features }),
  });
  inheritElement(chance, child, [own, partner]);
  // The parent with locked skills comes first, so that there is room for all of them.
  const isLocked = ({ petId }: PetInfo) => petId === locks.skillPetId;
  for (const parent of isLocked(partner) ? [partner, own] : [own, partner]) {
    inherit(child, parent, isLocked(parent), passes);
  }
  const egg = layEgg(player, eggOf(own.configId), child, own, partner);
  count(player, Goal.BREEDING);
  if (hasRoomForEgg(player)) {
    addEgg(player, egg, false);
    return egg;
  }
  sendMail(player, { title: '背包已满', content: '背包放不下的宠物蛋，先替你收在这里。', eggList: [egg] });
  return undefined;
}

function rareSkins(player: Player, own: PetInfo, partner: PetInfo): number[] {
  const quality = Math.min(classOf(player, own), classOf(player, partner));
  return RARE_SKINS.filter(([, least]) => quality >= least).map(([image]) => image);
}

/** Gives the offspring the element of a parent, rarely a hidden one. */
function inheritElement(chance: Chance, child: PetInfo, parents: readonly PetInfo[]): void {
  const element = chance.happens(AWAKENED) ? chance.pick(HIDDEN) : chance.pick(parents)?.attInfo?.sourceType;
  if (child.attInfo && element) child.attInfo.sourceType = element;
}

/** Copies skills of a parent that the offspring does not have yet. Locked ones also replace those it has. */
function inherit(child: PetInfo, parent: PetInfo, isLocked: boolean, passes: () => boolean): void {
  for (const { skillId } of parent.skillList) {
    const known = child.skillList.find((skill) => familyOf(skill.skillId) === familyOf(skillId));
    if (known && isLocked) known.skillId = skillId;
    if (known || child.skillList.length >= MAX_SKILLS || !(isLocked || passes())) continue;
    child.skillList.push({ skillId, exp: 0, type: INHERITED, upCount: 0 });
  }
}
