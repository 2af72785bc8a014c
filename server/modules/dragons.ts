/*
 * Changes a player's collection of dragons on request and sends the whole collection at login. New
 * dragons come from the first gift or from fragments, both through welcome, or from an egg whose
 * dragon already waits in unborn. Releasing goes the other way: dragons are checked, removed and
 * turned into friendship coins.
 */
import { PropType } from '../../src/core/enums/PropType.ts';
import { RoleAttributeType } from '../../src/core/enums/RoleAttributeType.ts';
import type { PetInfo } from '../../src/net/messages.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import { NoticeKind } from '../../src/social/notice/NoticeKind.ts';
import { ClientComData } from '../../src/tables/ClientComData.ts';
import type { Player } from '../Player.ts';
import { need, Reason, refuse } from '../Refusal.ts';
import type { Requests } from '../requests.ts';
import { takeEgg, takeFrom } from '../rules/bag.ts';
import { announceDragon } from '../rules/chatNotices.ts';
import { add } from '../rules/currencies.ts';
import {
  type Birth,
  classOf,
  createDragon,
  dragonOf,
  growDragons,
  refreshDragon,
  wildGrades,
} from '../rules/dragons.ts';
import { isOnExpedition } from '../rules/expedition.ts';
import { count, Goal } from '../rules/goals.ts';
import { trainingDragons } from '../rules/training.ts';

const ADDED = 1;
const FIRST_KIND = 110000001;

/** Getting, feeding, hatching, locking and releasing dragons. */
export const requests: Requests = {
  [Protocol.REQ_PET_RANDOM_CREATE](player) {
    // The gift is only for a player without dragons, so a repeated request is refused.
    if (player.state.pets.length > 0) refuse(Reason.BAD_REQUEST);
    welcome(player, { configId: FIRST_KIND });
  },

  [Protocol.REQ_PET_FEED](player, { petId, propList }) {
    const pet = dragonOf(player, petId);
    const { tables } = player.world;
    // A level with no experience entry, or an entry of 0, counts as the top level. This is checked
    // before any food is taken.
    if (!tables.getHeroLvConfig(pet.lv)?.exp) refuse(Reason.TOP_LEVEL);
    const eaten = propList.map(({ propId, num }) => {
      const food = tables.getPropConfig(takeFrom(player, propId, num).configId);
      // Each piece gives number1 experience: 3 pieces of 50 give 150.
      return food?.effect === PropType.ADD_EXP ? food.number1 * num : refuse(Reason.NOT_USABLE);
    });
    growDragons(player, [pet], sum(eaten));
    // The goal counts pieces of food, not requests: 2 of one kind and 3 of another count as 5.
    count(player, Goal.FEED, sum(propList.map(({ num }) => num)));
  },

  [Protocol.REQ_PET_COMPOUND](player, { propId }) {
    const held = player.state.props.find((prop) => prop.propId === propId);
    const fragment = need(player.world.tables.getPropConfig(held?.configId ?? 0), Reason.TOO_FEW_ITEMS);
    // The fragment's numbers hold the kind of dragon, the pieces needed and the lowest grade.
    // Inside this handler, count is that number of pieces and hides the imported function.
    const { effect, number1: configId, number2: count, number3: leastGrade } = fragment;
    if (effect !== PropType.HERO_DEBRIS) refuse(Reason.NOT_USABLE);
    takeFrom(player, propId, count);
    welcome(player, { configId, ...wildGrades(player, configId, leastGrade) });
  },

  [Protocol.REQ_PET_HATCH](player, { eggId }) {
    takeEgg(player, eggId);
    const { unborn, pets } = player.state;
    // The dragon moves from unborn, where it is stored under the egg's id as text, to the player's
    // dragons. Deleting the entry keeps it from being hatched twice.
    const petInfo = need(unborn[String(eggId)], Reason.NO_EGG);
    delete unborn[String(eggId)];
    pets.push(petInfo);
    refreshDragon(player, petInfo);
    player.send(Protocol.RES_PET_HATCH, { petInfo });
    announceDragon(player, NoticeKind.HATCHED, petInfo);
  },

  [Protocol.REQ_PET_FREE](player, { petIdList }) {
    // The set drops repeated ids, so a dragon listed twice is paid for once.
    const freed = [...new Set(petIdList)].map((petId) => dragonOf(player, petId));
    // All dragons are checked before one is removed, so a single refusal keeps the whole list.
    for (const pet of freed) checkFree(player, pet);
    player.state.pets = player.state.pets.filter((pet) => !freed.includes(pet));
    // A base price by class, raised by level in ten-thousandths. With a base of 100, a
    // petreleaseByLv of 500 and level 20, the worth is 100 * (20 * 500 / 10,000 + 1) = 200.
    const worth = (pet: PetInfo) =>
      (ClientComData.petreleaseMoney[classOf(player, pet)] ?? 0) *
      ((pet.lv * ClientComData.petreleaseByLv) / 10_000 + 1);
    // Rounding happens once, after the sum: two dragons worth 10.5 each bring 21 coins, not 20.
    add(player, RoleAttributeType.DRAGON_FRIENDSHIP_COIN, Math.floor(sum(freed.map(worth))));
    player.send(Protocol.RES_PET_FREE, { petIdList: freed.map(({ petId }) => petId) });
  },

  [Protocol.REQ_PET_LOCK](player, { petId }) {
    const pet = dragonOf(player, petId);
    pet.isLock = !pet.isLock;
    player.send(Protocol.RES_PET_LOCK, { petId, isLock: pet.isLock });
  },
};

const sum = (values: readonly number[]): number => values.reduce((total, value) => total + value, 0);

function welcome(player: Player, birth: Birth): void {
  const petInfo = createDragon(player, birth);
  player.state.pets.push(petInfo);
  player.send(Protocol.RESP_PET_RANDOM_CREATE, { type: ADDED, petInfo });
}

/**
 * The first obstacle found decides the reason the player sees, so the order of the checks matters.
 */
function checkFree(player: Player, pet: PetInfo): void {
  const { state, world } = player;
  if (pet.isLock) refuse(Reason.DRAGON_LOCKED);
  if (state.lineup.some(({ petId }) => petId === pet.petId)) refuse(Reason.FREE_IN_LINEUP);
  if (trainingDragons(player).includes(pet.petId)) refuse(Reason.FREE_IN_TRAINING);
  if (isOnExpedition(player, pet)) refuse(Reason.FREE_AFTER_EXPEDITION);
  if (pet.equipList.length > 0) refuse(Reason.WEARS_EQUIPMENT);
  // Both times block only while they lie in the future; a time that has been reached no longer
  // counts.
  if (pet.nextRegisterTime > world.now() || pet.nextApplyTime > world.now()) refuse(Reason.BUSY_MATING);
}

export function onLogin(player: Player): void {
  const { lineup, pets } = player.state;
  player.send(Protocol.RESP_PET_ALL_INFO, {
    gridList: lineup,
    petList: pets,
    drillPetIdList: trainingDragons(player),
    expeditionPetIdList: pets.filter((pet) => isOnExpedition(player, pet)).map(({ petId }) => petId),
  });
}
