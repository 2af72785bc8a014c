/*
 * Tests crafting, intensifying, wearing, locking and splitting equipment through requests, and
 * then compares the player's state. Each test starts with a bag that holds nothing but a fixed set
 * of materials, from which the expected numbers follow. rollAlways fixes the outcome of draws, and
 * own adds a finished piece without crafting it.
 */
import { beforeEach, expect, test } from 'vitest';
import { RoleAttributeType } from '../../src/core/enums/RoleAttributeType.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import type { Player } from '../Player.ts';
import { Reason } from '../Refusal.ts';
import { BAG_LIMITS, propOf } from '../rules/bag.ts';
import { createEquip } from '../rules/equipment.ts';
import { give, goodsOf } from '../rules/rewards.ts';
import type { TestClient } from '../testClient.ts';
import { TestWorld } from '../testWorld.ts';

const { GOLD, EQUIP_SMELT, EQUIP_MAKE_LV, EQUIP_MAKE_EXP } = RoleAttributeType;
const HELMET_PAPER = 401081009;
/**
 * The piece that the blueprint above makes. The next id, HELMET + 1, is its mutated form.
 */
const HELMET = 414100211;
const YARN = 401021001;
const SILK = 401021002;
const SHARDS = 409991102;
const STONE = 401031001;
const LUCK = 409991201;

let world: TestWorld;
let ann: TestClient;
let player: Player;

beforeEach(async () => {
  world = await TestWorld.start();
  ann = await world.enter('ann');
  player = world.playerOf('ann');
  world.change('ann', () => {
    // Removes what a new player starts with, so that the counts below hold only what is given
    // here.
    player.state.props = [];
    player.state.equips = [];
    // Mastery level 4 is just enough for the helmet, and the refining value of 120 pays for one
    // craft at 100.
    Object.assign(player.state.attributes, { [GOLD]: 1_000_000, [EQUIP_SMELT]: 120, [EQUIP_MAKE_LV]: 4 });
    // The blueprints, yarn, silk and shards are enough for exactly two helmets.
    give(player, goodsOf(`${HELMET_PAPER},2;${YARN},20;${SILK},6;${SHARDS},4;${STONE},500;${LUCK},20`));
  });
});

const held = (id: number) => propOf(player, id)?.num ?? 0;
/**
 * Requests name a stack in the bag by its propId, which has to be looked up from the config id.
 */
const idOf = (configId: number) => propOf(player, configId)?.propId ?? 0n;
/**
 * The default is evaluated at each call, so it finds the blueprint that is in the bag at that
 * moment. The pair is spread into ask or refused.
 */
const make = (propId = idOf(HELMET_PAPER)) => [Protocol.REQ_EQUIP_MAKE, { propId }] as const;

/** Draws succeed only when a test requests it. */
function rollAlways(luck: number): void {
  // Replaces the source of the random numbers with a constant. A low number makes a draw succeed,
  // a high one makes it fail.
  Object.assign(world.server.world.chance, { next: () => luck });
}

function own(configId: number, more = {}): bigint {
  // The fields in more replace those of the new piece, for example to start at a higher intensify
  // level.
  const piece = { ...createEquip(player, configId), ...more };
  world.change('ann', () => void player.state.equips.push(piece));
  return piece.equipId;
}

test('crafting consumes blueprint, materials and price, and gives mastery', async () => {
  // Too high for a mutation, so the plain helmet is made.
  rollAlways(0.5);
  // The craft adds 1000, which makes 2800 and is enough to gain two levels at once.
  player.setAttribute(EQUIP_MAKE_EXP, 1800);
  const { equip } = await ann.ask(...make(), Protocol.RES_EQUIP_MAKE);
  expect(equip?.configId).toBe(HELMET);
  expect(player.state.equips.map(({ equipId }) => equipId)).toEqual([equip?.equipId]);
  // One craft takes 1 of 2 blueprints, 10 of 20 yarn, 3 of 6 silk and 2 of 4 shards.
  expect([HELMET_PAPER, YARN, SILK, SHARDS].map(held)).toEqual([1, 10, 3, 2]);
  // The price is 10,000 gold and 100 refining value.
  expect([GOLD, EQUIP_SMELT].map((type) => player.attribute(type))).toEqual([990_000, 20]);
  // Level 4 requires 1200 of the 2800, level 5 requires 1500.
  expect([EQUIP_MAKE_LV, EQUIP_MAKE_EXP].map((type) => player.attribute(type))).toEqual([6, 100]);
});

test('a crafted piece can be mutated by chance', async () => {
  // Low enough for the mutation to succeed at mastery level 4.
  rollAlways(0.0305);
  expect((await ann.ask(...make(), Protocol.RES_EQUIP_MAKE)).equip?.configId).toBe(HELMET + 1);
});

// Each row names what is lacking, the expected reason and a function that takes it away. The
// numbers lie just below the need: level 3 of 4, 99 of 100, 9,999 of 10,000 and 1 shard of 2.
test.each<[string, Reason, () => unknown]>([
  ['the mastery', Reason.LEVEL_TOO_LOW, () => player.setAttribute(EQUIP_MAKE_LV, 3)],
  ['refining value', Reason.TOO_LITTLE_SMELT, () => player.setAttribute(EQUIP_SMELT, 99)],
  ['gold', Reason.TOO_LITTLE_GOLD, () => player.setAttribute(GOLD, 9_999)],
  ['a material', Reason.TOO_FEW_ITEMS, () => Object.assign(propOf(player, SHARDS) ?? {}, { num: 1 })],
  [
    'room in the bag',
    Reason.BAG_FULL,
    () =>
      player.state.equips.push(...Array.from({ length: BAG_LIMITS.equipMaxNum }, () => createEquip(player, HELMET))),
  ],
])('crafting without %s consumes nothing', async (_, reason, remove) => {
  world.change('ann', () => void remove());
  // A deep copy, since the request works on the same state object. It is made after the removal,
  // so that only the request's own changes would show.
  const before = structuredClone(player.state);
  expect(await ann.refused(...make())).toBe(reason);
  // The handler takes the blueprint before it checks the mastery, so this also proves that a
  // refusal undoes the steps before it.
  expect(player.state).toEqual(before);
});

test('intensifying costs the same whether it succeeds or fails, and luck stones raise the chance', async () => {
  const equipId = own(HELMET, { addLv: 4 });
  const piece = () => player.state.equips.find((one) => one.equipId === equipId);
  const attempt = (luckNum: number) =>
    ann.ask(Protocol.REQ_EQUIP_ATT_ADD, { petId: 0n, equipId, luckNum }, Protocol.RES_EQUIP_ATT_ADD);
  // The row for the step from level 4 to 5 of this piece. Its prop holds an item id and a number,
  // and the number is the stones per attempt.
  const row = player.world.tables.getEquipIntensifyConfig(3004);
  const [, stones = 0] = row?.prop.split(',').map(Number) ?? [];

  // The same roll serves both attempts: it fails without luck stones and succeeds with two.
  rollAlways(0.95);
  expect((await attempt(0)).addValue).toBe(0);
  // The level stays at 4, but gold and stones are gone. The luck stones are untouched because none
  // were offered.
  expect([piece()?.addLv, player.attribute(GOLD), held(STONE), held(LUCK)]).toEqual([
    4,
    1_000_000 - (row?.cost ?? 0),
    500 - stones,
    20,
  ]);
  expect((await attempt(2)).addValue).toBeGreaterThan(0);
  expect([piece()?.addLv, held(STONE), held(LUCK)]).toEqual([5, 500 - 2 * stones, 18]);
});

test('a piece can be intensified up to the highest level of its series', async () => {
  // Both pieces are at level 10. The first has reached its limit, while the second gets past that
  // check and lacks only materials, which shows that its series goes higher.
  const [mutated, myth] = [own(HELMET + 1, { addLv: 10 }), own(414100511, { addLv: 10 })];
  const ask = (equipId: bigint) => [Protocol.REQ_EQUIP_ATT_ADD, { petId: 0n, equipId }] as const;
  expect(await ann.refused(...ask(mutated))).toBe(Reason.EQUIPMENT_TOP);
  expect(await ann.refused(...ask(myth))).toBe(Reason.TOO_FEW_MATERIALS);
});

test('a dragon gets stronger when its equipment is intensified', async () => {
  const [pet] = player.state.pets;
  if (!pet) throw new Error('no dragon');
  const { petId } = pet;
  const equipId = own(HELMET);
  const { attInfo: worn } = await ann.ask(Protocol.REQ_EQUIP_LOADING, { petId, equipId }, Protocol.RES_EQUIP_LOADING);
  // Sent without waiting for its own answer, because the test needs the attribute update that
  // comes with it.
  ann.send(Protocol.REQ_EQUIP_ATT_ADD, { petId, equipId });
  const { attInfoList } = await ann.next(Protocol.RES_PET_UPDATE_ATT);
  // If the earlier force were missing, infinity would make the comparison fail instead of passing
  // by accident.
  expect(attInfoList[0]?.attInfo?.force).toBeGreaterThan(worn?.force ?? Number.POSITIVE_INFINITY);
});

test('several pieces are split all or none, return part of their materials, and cannot be split while locked', async () => {
  const [plain, raised, locked] = [own(414100011), own(HELMET, { addLv: 3 }), own(HELMET)];
  const split = (...equipId: bigint[]) => [Protocol.REQ_EQUIP_SPLIT, { equipId }] as const;
  await ann.ask(Protocol.REQ_EQUIP_LOCK, { petId: 0n, equipId: locked }, Protocol.RES_EQUIP_LOCK);
  expect(await ann.refused(...split(plain, locked))).toBe(Reason.EQUIPMENT_LOCKED);
  // The unlocked piece is still there too, so one locked piece stops the whole request.
  expect(player.state.equips).toHaveLength(3);

  // The raised helmet is named twice but is split and paid once.
  const { goodsList } = await ann.ask(...split(plain, raised, raised), Protocol.RES_EQUIP_SPLIT);
  // The refining value of both pieces is added up to 30. The 3 stones come from the raised helmet,
  // as the plain piece was never intensified.
  expect(goodsList).toEqual([
    { id: EQUIP_SMELT, num: 30n },
    { id: 409991101, num: 1n },
    { id: 409991103, num: 1n },
    { id: STONE, num: 3n },
  ]);
  // 120 + 30 refining value and 500 + 3 stones.
  expect([player.attribute(EQUIP_SMELT), held(STONE)]).toEqual([150, 503]);
  expect(player.state.equips.map(({ equipId }) => equipId)).toEqual([locked]);
  expect(await ann.refused(...split(raised))).toBe(Reason.NO_EQUIPMENT);
});
