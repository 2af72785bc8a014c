/*
 * Forges, intensifies, wears and splits equipment, and compares the client's belongings with the
 * server's after the steps. `serverState` and `clientState` build the same summary from two
 * sources, and `expectSameState` polls until they match. Two steps also lose the server's answer,
 * so the client has to catch up after reconnecting. Luck and connection faults are set on the
 * shared server and have to be restored after each test.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { give, goodsOf } from '../../server/rules/rewards.ts';
import { RoleAttributeType } from '../../src/core/enums/index.ts';
import { Game } from '../game.ts';

const { LV, GOLD, EQUIP_SMELT, MAP_MAX_ID, MAP_SCENE_MAX_ID } = RoleAttributeType;
const CHEST = 401141001;
const SCARF_PAPER = 401081001;
const SCARF = 414100011;

const game = await Game.shared();
const { site, server } = game;
const { chance } = server.world;
/**
 * Kept from before the first `setLuck`, which replaces the method on the shared `chance` object.
 * Without it `afterEach` couldn't bring back the real rolls.
 */
const { next } = chance;

beforeEach(() => {
  const grown = { [LV]: 20, [GOLD]: 200_000, [EQUIP_SMELT]: 100, [MAP_MAX_ID]: 1002, [MAP_SCENE_MAX_ID]: 10020 };
  return game.comeBack('smith', grown, (player) => {
    player.state.equips = [];
    // Two papers allow two crafts: one answered normally and one whose answer is lost.
    give(player, goodsOf(`${SCARF_PAPER},2`));
  });
});

afterEach(() => {
  setLuck(next);
  server.faults.drop = 0;
});

function setLuck(roll: () => number): void {
  Object.assign(chance, { next: roll });
}

/** The player's belongings on the server, in the same form as `clientState`. */
function serverState(): unknown {
  const { attributes = {}, props = [], equips = [], pets = [] } = game.player?.state ?? {};
  // Turns each piece into text such as `414100011+3`. Sorting makes the comparison independent of
  // the order in which either side keeps them.
  const pieces = (list: typeof equips) => list.map(({ equipId, addLv }) => `${equipId}+${addLv}`).sort();
  return {
    gold: String(attributes[GOLD]),
    smelt: String(attributes[EQUIP_SMELT]),
    goods: props.map(({ configId, num }) => `${configId}*${num}`).sort(),
    bag: pieces(equips),
    worn: pieces(pets.flatMap(({ equipList }) => equipList)),
  };
}

/**
 * Runs as text inside the page, so it can't share `pieces` with `serverState`. The keys must have
 * the same names and order as there, because the results are compared as JSON. Goods come from two
 * dictionaries here but from one list on the server.
 */
const clientState = (): Promise<unknown> =>
  site.page.evaluate(`import('/src/state/index.ts').then(({ GameDataManager: { ins } }) => {
    const pieces = (list) => list.map(({ equipId, addLv }) => equipId + '+' + addLv).sort();
    const { gold, equipSmelt, heroVoDic } = ins.selfPlayerData;
    return {
      gold: String(gold),
      smelt: String(equipSmelt),
      goods: [...ins.bagGoodsDic.values, ...ins.bagDebrisDic.values].map((one) => one.configId + '*' + one.num).sort(),
      bag: pieces(ins.bagEquipDic.values),
      worn: pieces(heroVoDic.values.flatMap(({ equipList }) => equipList)),
    };
  })`);

/** Polls both sides, since gold keeps coming in. */
const expectSameState = () =>
  expect
    .poll(async () => ({ client: await clientState(), server: serverState() }))
    .toSatisfy(
      (both: { client: unknown; server: unknown }) => JSON.stringify(both.client) === JSON.stringify(both.server),
    );

const equips = () => game.player?.state.equips ?? [];
const topLevel = () => Math.max(...equips().map(({ addLv }) => addLv));

async function tapThing(id: number, level?: number): Promise<void> {
  // Without a level the text reads `addLv === undefined`, which finds things that have no such
  // field. A missing thing gives -1, so the poll below waits until it is listed.
  const place = `array.findIndex(({ configId, addLv }) => configId === ${id} && addLv === ${level})`;
  await expect.poll(() => site.read('pan_Goods', place)).toBeGreaterThanOrEqual(0);
  await game.tapCell('pan_Goods', Number(await site.read('pan_Goods', place)));
}

async function craft(): Promise<void> {
  await game.enter('btnForgin', 'btn_ChosePaper');
  await game.tap('btn_ChosePaper');
  await game.tap('btn_Chose');
  await game.tap('btn_Crafting');
}

/** Drops the connection before any part of the answer arrives. */
async function loseAnswerTo(act: () => Promise<unknown>, isDone: () => boolean): Promise<void> {
  server.faults.drop = Number.POSITIVE_INFINITY;
  await act();
  // The connection may be cut only after the server has carried out the request. Cut earlier, the
  // request itself could be lost, not just its answer.
  await expect.poll(isDone).toBe(true);
  server.disconnect();
  // Has to come before the player enters again, or the answers to the new login would be dropped
  // as well.
  server.faults.drop = 0;
  await game.tap('btnConfirSure');
  await game.play(game.player?.state.name ?? '');
}

test('client and server agree while equipment is forged, intensified, worn and split', async () => {
  setLuck(() => 0.5);
  await game.tap('btnBag');
  await tapThing(CHEST);
  await game.tap('btn_Use');
  await game.tap('btn_max');
  await game.tap('btn_Sure');
  await game.reads('金贝*10000');
  await expectSameState();

  await game.tap('btnHome');
  await craft();
  await game.tap('btn_Sure');
  await expectSameState();
  await game.tap('btn_Close');
  // The first four levels never fail.
  for (const piece of equips()) piece.addLv = 3;
  // The levels set above were not sent to the client, so it learns of them on reconnecting here.
  // The bag then holds the raised scarf and a new one.
  await loseAnswerTo(craft, () => equips().length === 2);
  await expectSameState();

  await game.tap('btnBag');
  await game.tap('clip_Equip');
  await tapThing(SCARF, 3);
  await game.tap('btn_Intensify');
  await game.sees('lab_curSR');
  await game.tap('btn_Intensify');
  await expect.poll(topLevel).toBe(4);
  await expectSameState();
  // A roll of 0.5 let the step from 3 to 4 succeed. With 0.95 the next attempt has to fail: it
  // costs gold, but the level stays at 4.
  setLuck(() => 0.95);
  const before = game.player?.attribute(GOLD) ?? 0;
  await game.tap('btn_Intensify');
  await expect.poll(() => game.player?.attribute(GOLD)).toBeLessThan(before);
  await expectSameState();
  expect(topLevel()).toBe(4);

  await game.tap('btnHero');
  await game.tap('equip_Head');
  await game.tap('btn_Chose');
  // Worn pieces move from the bag to the dragon, so the count goes from 2 to 1, and back to 2 when
  // the piece is taken off.
  await expect.poll(() => equips().length).toBe(1);
  await expectSameState();
  await game.tap('equip_Head');
  await loseAnswerTo(
    () => game.tap('btn_Disbord'),
    () => equips().length === 2,
  );
  await expectSameState();

  await game.tap('btnBag');
  await game.tap('clip_Equip');
  // After the piece is taken off, the scarf of level 4 is in the bag again in any case. Splitting
  // it leaves one.
  await tapThing(SCARF, 4);
  await game.tap('btn_Resolve');
  await game.tap('btnConfirSure');
  await game.reads('本次分解获得以下物品：');
  await expectSameState();
  expect(equips()).toHaveLength(1);
  expect(site.faults).toEqual([]);
}, 240_000);
