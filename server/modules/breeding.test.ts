/*
 * Tests breeding from the market to the hatched dragon, with Ann and Ben as clients in a new world
 * for each test. Dragons, eggs and items are placed directly into a player's state, and the
 * requests then act on them. `ask` sends a request and awaits the named reply, while `refused`
 * yields the reason of a refusal. Tests about chances skip the messages and call `breed` many
 * times, then look at the offspring as a whole.
 */
import { beforeEach, expect, test } from 'vitest';
import { OrignAttrType } from '../../src/core/enums/OrignAttrType.ts';
import { RoleAttributeType } from '../../src/core/enums/RoleAttributeType.ts';
import type { PetInfo } from '../../src/net/messages.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import { ClientComData } from '../../src/tables/ClientComData.ts';
import { Reason } from '../Refusal.ts';
import { addProp, propOf } from '../rules/bag.ts';
import { breed } from '../rules/breeding.ts';
import { createDragon, dragonOf } from '../rules/dragons.ts';
import { createEgg } from '../rules/eggs.ts';
import { NO_LOCKS } from '../rules/market.ts';
import type { TestClient } from '../testClient.ts';
import { TestWorld } from '../testWorld.ts';

const KIND = 110000001;
const LEVEL = 60;
const HOUR = 3_600_000;
/** The growth quest to breed once. */
const BREED_ONCE = 1000007;

let world: TestWorld;
let ann: TestClient;
let ben: TestClient;

beforeEach(async () => {
  world = await TestWorld.start();
  ann = await world.enter('ann');
  ben = await world.enter('ben');
});

/**
 * Puts a dragon straight into the player's state and returns its id. `traits` come last and so
 * override the defaults, even the level. The id leaves the callback through an outer variable,
 * which works only because `change` runs the callback before it returns.
 */
function addDragon(name: string, gender: number, traits: Partial<PetInfo> = {}): bigint {
  let petId = 0n;
  world.change(name, (player) => {
    const pet = createDragon(player, { configId: KIND, gender, lv: LEVEL, ...traits });
    player.state.pets.push(pet);
    petId = pet.petId;
  });
  return petId;
}

/**
 * Equal grades in all four qualities let the tests treat one number as the dragon's quality class.
 */
const allGrades = (grade: number) => ({ atkQuality: grade, defQuality: grade, hpQuality: grade, spdQuality: grade });

/**
 * Tops the bag up to 30 eggs, the number at which the tests expect it to count as full. Eggs
 * already in it are included in that number.
 */
function fillEggs(name: string): void {
  world.change(name, (player) => {
    const { eggs } = player.state;
    while (eggs.length < 30) eggs.push(createEgg(player, 431111001));
  });
}

test('a quick match skips partners with a full egg bag; if chosen directly, they get the egg by mail', async () => {
  const [hers, his] = [addDragon('ann', 0), addDragon('ben', 1)];
  fillEggs('ben');
  // `isAutoMating` offers the dragon for matches without Ben's consent, so nothing but his full
  // bag should stop the quick match.
  await ben.ask(Protocol.REQ_PET_REGISTER, { petId: his, isAutoMating: true }, Protocol.RES_PET_REGISTER);
  const search = await ann.ask(Protocol.REQ_PET_SPEEDMATING, { petId: hers }, Protocol.RES_PET_SPEEDMATING);
  expect(search.isSuccess).toBe(false);
  // Ends the search that found nobody before the same dragon chooses its partner directly.
  await ann.ask(Protocol.REQ_PET_REGISTER_CANCEL, { petId: hers }, Protocol.RES_PET_REGISTER_CANCEL);

  const choice = { petId: hers, toPetId: his };
  // A partner with `isAutoMating` is answered for at once, hence the consent as reply. Without
  // that flag, as in the tests below, the reply is `RES_PET_APPLY_MATING`.
  const { eggInfo } = await ann.ask(Protocol.REQ_PET_APPLY_MATING, choice, Protocol.RES_PET_MATING_CONSENT);
  expect(eggInfo?.petId).toBe(hers);
  const { eggs, mails } = world.playerOf('ben').state;
  // The bag stays at 30, and the egg that no longer fits is found in the newest mail.
  expect(eggs).toHaveLength(30);
  expect(mails.at(-1)?.eggList).toMatchObject([{ petId: his }]);

  fillEggs('ann');
  // Now the searching player's own bag is full, which is a refusal and not merely an unsuccessful
  // search.
  const another = addDragon('ann', 0);
  expect(await ann.refused(Protocol.REQ_PET_SPEEDMATING, { petId: another })).toBe(Reason.EGGS_FULL);
});

test('the search of a refused quick match can be cancelled', async () => {
  fillEggs('ann');
  const petId = addDragon('ann', 0);
  expect(await ann.refused(Protocol.REQ_PET_SPEEDMATING, { petId })).toBe(Reason.EGGS_FULL);
  // The awaited reply is the whole check: a refused cancellation would fail the test.
  await ann.ask(Protocol.REQ_PET_REGISTER_CANCEL, { petId }, Protocol.RES_PET_REGISTER_CANCEL);
});

test('cancelling the search for a dragon that has applied keeps its application', async () => {
  const [petId, toPetId] = [addDragon('ann', 0), addDragon('ben', 1)];
  await ben.ask(Protocol.REQ_PET_REGISTER, { petId: toPetId }, Protocol.RES_PET_REGISTER);
  await ann.ask(Protocol.REQ_PET_APPLY_MATING, { petId, toPetId }, Protocol.RES_PET_APPLY_MATING);
  // The refused search must not touch the application made before it, and neither must the
  // cancellation that follows.
  expect(await ann.refused(Protocol.REQ_PET_SPEEDMATING, { petId })).toBe(Reason.BUSY_MATING);
  await ann.ask(Protocol.REQ_PET_REGISTER_CANCEL, { petId }, Protocol.RES_PET_REGISTER_CANCEL);
  expect(world.playerOf('ann').state.applications).toMatchObject([{ petId, toPetId }]);
});

test('a registered dragon has no application to withdraw, and keeps its applicants', async () => {
  const [petId, toPetId] = [addDragon('ben', 1), addDragon('ann', 0)];
  await ann.ask(Protocol.REQ_PET_REGISTER, { petId: toPetId }, Protocol.RES_PET_REGISTER);
  await ben.ask(Protocol.REQ_PET_APPLY_MATING, { petId, toPetId }, Protocol.RES_PET_APPLY_MATING);
  // The registered dragon belongs to Ann but is the target of the application, not its sender, so
  // there is nothing for her to withdraw.
  expect(await ann.refused(Protocol.REQ_PET_APPLY_MATING_CANCEL, { petId: toPetId })).toBe(Reason.NO_APPLICATION);
  // Ben can still ask for the target of his application, which shows that the refused request did
  // not remove it.
  await ben.ask(Protocol.REQ_PET_MATING_APPLY_TARGET, { petId }, Protocol.RES_PET_MATING_APPLY_TARGET);
});

// Each row names an event and a function that causes it, given the ids of Ann's and Ben's dragons.
// Functions are needed because the clients and the world are assigned only in `beforeEach`, after
// the table is built. The 25 hours of the last row have to exceed the lifetime of an application.
test.each<[string, (own: bigint, other: bigint) => unknown]>([
  ['is withdrawn', (petId) => ann.ask(Protocol.REQ_PET_APPLY_MATING_CANCEL, { petId }, Protocol.RES_PET_APPLY_MATING)],
  [
    'loses its partner',
    (_, petId) => ben.ask(Protocol.REQ_PET_REGISTER_CANCEL, { petId }, Protocol.RES_PET_REGISTER_CANCEL),
  ],
  ['expires', () => world.pass(25 * HOUR)],
])('the price of locks is refunded if an application %s', async (_, end) => {
  const [petId, toPetId] = [addDragon('ann', 0, allGrades(5)), addDragon('ben', 1)];
  const potions = () => propOf(world.playerOf('ann'), ClientComData.lockingProps)?.num ?? 0;
  world.change('ann', (player) => {
    player.setAttribute(RoleAttributeType.VIP, 2);
    addProp(player, ClientComData.lockingProps, 1000);
  });
  // Read after the 1000 pieces were added, so the refund is measured against the full stock.
  const before = potions();
  await ben.ask(Protocol.REQ_PET_REGISTER, { petId: toPetId }, Protocol.RES_PET_REGISTER);
  const locked = { petId, toPetId, lockAttList: [14] };
  await ann.ask(Protocol.REQ_PET_APPLY_MATING, locked, Protocol.RES_PET_APPLY_MATING);
  // Without this check the test would also pass if the lock had cost nothing.
  expect(potions()).toBeLessThan(before);
  await end(petId, toPetId);
  expect(potions()).toBe(before);
});

test('a match completes the quest to breed for both players, who are told once', async () => {
  const [hers, his] = [addDragon('ann', 0), addDragon('ben', 1)];
  for (const name of ['ann', 'ben'])
    world.change(name, ({ state }) => {
      state.growthQuest = BREED_ONCE;
    });
  await ben.ask(Protocol.REQ_PET_REGISTER, { petId: his, isAutoMating: true }, Protocol.RES_PET_REGISTER);
  await ann.ask(Protocol.REQ_PET_SPEEDMATING, { petId: hers }, Protocol.RES_PET_SPEEDMATING);
  for (const player of [ann, ben]) {
    // The reply to this request serves as a marker: news sent before it has arrived by then, so a
    // second message about the quest would be among those heard.
    player.send(Protocol.REQ_SERV_HERT);
    await player.next(Protocol.RESP_SERV_HERT);
    const news = player.heard.filter(({ id }) => id === Protocol.RES_QUEST_MAIN_INFO);
    expect(news.map(({ message }) => message)).toEqual([{ questId: BREED_ONCE, targetValue: 1, isFinish: true }]);
  }
});

test('a match without choice takes no partner more than one quality class below, on either side', async () => {
  // Every call searches with a new dragon of Ann's, so an earlier search cannot affect the result.
  const match = async (grade: number) => {
    const petId = addDragon('ann', 0, allGrades(grade));
    return (await ann.ask(Protocol.REQ_PET_SPEEDMATING, { petId }, Protocol.RES_PET_SPEEDMATING)).isSuccess;
  };
  const petId = addDragon('ben', 1, allGrades(3));
  await ben.ask(Protocol.REQ_PET_REGISTER, { petId, isAutoMating: true }, Protocol.RES_PET_REGISTER);
  // Ben's dragon has class 3, two below 5, so it is too weak for Ann's.
  expect(await match(5)).toBe(false);
  // Here Ann's dragon is the weak one, two classes below Ben's. He set no choice of his own, so
  // his side is protected too.
  expect(await match(1)).toBe(false);
  const suitor = { petId: addDragon('ann', 0, allGrades(1)), toPetId: petId };
  await ann.ask(Protocol.REQ_PET_APPLY_MATING, suitor, Protocol.RES_PET_APPLY_MATING);
  // Applying directly is still possible for the weak dragon, but it is not accepted automatically:
  // Ben's dragon remains unmated.
  expect(dragonOf(world.playerOf('ben'), petId).mating).toBe(0);
  // One class below is allowed, so 3 goes with 4.
  expect(await match(4)).toBe(true);
});

test('publishing a dragon again is not announced again', async () => {
  const petId = addDragon('ann', 0, allGrades(7));
  // Three rounds of publishing and cancelling must leave Ben with a single notice.
  for (let i = 0; i < 3; i++) {
    await ann.ask(Protocol.REQ_PET_REGISTER, { petId }, Protocol.RES_PET_REGISTER);
    await ann.ask(Protocol.REQ_PET_REGISTER_CANCEL, { petId }, Protocol.RES_PET_REGISTER_CANCEL);
  }
  // Awaiting this answer ensures that any further notice would have been heard before the count.
  ben.send(Protocol.REQ_SERV_HERT);
  await ben.next(Protocol.RESP_SERV_HERT);
  expect(ben.heard.filter(({ id }) => id === Protocol.RES_CHAT_NOTICE)).toHaveLength(1);
});

test.each([0, 1])('offspring get all skills of the locked parent, at its rank (parent %i)', async (locked) => {
  const { tables } = world.server.world;
  const innate = tables.getHeroTypeConfig(KIND)?.skillKey ?? 0;
  const others = tables.heroSkillDic.values.filter(({ sid }) => sid % 100 === 11 && sid !== innate);
  // Both parents start with the same skill, `innate + 10`, and add five that the other lacks. The
  // offspring's list therefore reveals which parent it came from.
  const skills = [others.slice(0, 5), others.slice(5, 10)].map((rows) => [innate + 10, ...rows.map(({ sid }) => sid)]);
  const [petId1, petId2] = skills.map((ids, gender) =>
    addDragon('ann', gender, { skillList: ids.map((skillId) => ({ skillId, exp: 0, type: 1, upCount: 0 })) }),
  );
  world.change('ann', (player) => {
    player.setAttribute(RoleAttributeType.VIP, 2);
    addProp(player, ClientComData.lockingProps, 1000);
  });
  // `locked` is 0 or 1 and selects the parent whose skills are to pass on.
  const choice = { petId1, petId2, lockSkillPetId: [petId1, petId2][locked] };
  const { egg } = await ann.ask(Protocol.REQ_PET_MATING, choice, Protocol.RES_PET_MATING);
  // The traits of the offspring are already fixed while it is an egg, stored under the egg id as a
  // string.
  const child = world.playerOf('ann').state.unborn[String(egg?.eggId)];
  expect(child?.skillList.map(({ skillId }) => skillId)).toEqual(skills[locked]);
});

test('a better partner raises the grades of the offspring', () => {
  const own = addDragon('ann', 0, allGrades(3));
  // The defaults of 0 only satisfy the type checker, as the array has two entries.
  const [worse = 0, better = 0] = [2, 4].map((grade) => {
    const partner = addDragon('ann', 1, allGrades(grade));
    let sum = 0;
    world.change('ann', (player) => {
      // Emptied so that the sum covers only the offspring of the current partner.
      player.state.unborn = {};
      // Single offspring vary, so 100 are summed up to make the influence of the partner stand
      // out.
      for (let i = 0; i < 100; i++) breed(player, dragonOf(player, own), dragonOf(player, partner), NO_LOCKS);
      for (const { atkQuality } of Object.values(player.state.unborn)) sum += atkQuality;
    });
    return sum;
  });
  expect(better).toBeGreaterThan(worse);
});

test.each([
  [3, [11]],
  [4, [11, 12]],
  [5, [11, 12, 22]],
  [6, [11, 12, 22, 32]],
])('parents of quality class %i and higher have offspring with the skins %j', (grade, skins) => {
  // The second parent is one class above the first, which shows that the lower class decides:
  // classes 3 and 4 give skin 11 alone, though the row for 4 also allows 12. Both parents wear
  // skin 11, so other skins cannot be inherited from them.
  const [own, partner] = [grade, grade + 1].map((one, gender) =>
    addDragon('ann', gender, { ...allGrades(one), image: 11 }),
  );
  world.change('ann', (player) => {
    player.state.unborn = {};
    const [mother, father] = [dragonOf(player, own ?? 0n), dragonOf(player, partner ?? 0n)];
    for (let i = 0; i < 100; i++) breed(player, mother, father, NO_LOCKS);
  });
  const born = Object.values(world.playerOf('ann').state.unborn).map(({ image }) => image);
  // A skin has to turn up at least once in 100 offspring to be in the list. `sort` compares as
  // text, which gives the right order for these two-digit numbers.
  expect([...new Set(born)].sort()).toEqual(skins);
});

test('an awakened element passes on to the offspring and stays when it hatches', async () => {
  const [petId1, petId2] = [addDragon('ann', 0), addDragon('ann', 1)];
  // Parents with LIGHT may have offspring with either of these two elements, so the test accepts
  // both.
  const awakened = [OrignAttrType.DARK, OrignAttrType.LIGHT];
  world.change('ann', ({ state }) => {
    for (const { attInfo } of state.pets) Object.assign(attInfo ?? {}, { sourceType: OrignAttrType.LIGHT });
  });
  const { egg } = await ann.ask(Protocol.REQ_PET_MATING, { petId1, petId2 }, Protocol.RES_PET_MATING);
  // Hatching the same egg shows that the element is carried over from the unborn dragon to the
  // finished one.
  const { petInfo } = await ann.ask(Protocol.REQ_PET_HATCH, { eggId: egg?.eggId }, Protocol.RES_PET_HATCH);
  expect(awakened).toContain(petInfo?.attInfo?.sourceType);
});

test('the market shows different dragons each time', async () => {
  for (let i = 0; i < 10; i++) {
    const petId = addDragon('ben', 1);
    await ben.ask(Protocol.REQ_PET_REGISTER, { petId }, Protocol.RES_PET_REGISTER);
  }
  // Compares the first six offers in their order, so the same dragons in another order count as
  // different too. Ten dragons are on offer, more than are compared.
  const look = async () => {
    const { registerList } = await ann.ask(Protocol.REQ_PET_MATING_BAZAAR, {}, Protocol.RES_PET_MATING_BAZAAR);
    return registerList.slice(0, 6).map(({ petId }) => petId);
  };
  expect(await look()).not.toEqual(await look());
});
