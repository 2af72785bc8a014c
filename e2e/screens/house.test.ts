/*
 * Breeds two dragons and puts their child in the lineup, then withdraws a dragon from the market
 * after others have applied for it. Before each test the player gets a fresh pair of parents,
 * which `choose` finds in lists by the level shown. Both tests act through the screens and check
 * the result in the server's state.
 */
import { beforeEach, expect, test } from 'vitest';
import { createDragon } from '../../server/rules/dragons.ts';
import { openCells } from '../../server/rules/levels.ts';
import { applyFor, NO_LOCKS, offeredBy, register } from '../../server/rules/market.ts';
import { RoleAttributeType } from '../../src/core/enums/index.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import { Game } from '../game.ts';

const { LV, MAP_MAX_ID, MAP_SCENE_MAX_ID } = RoleAttributeType;
const KIND = 110000009;
/** Distance between two dragons in the list. */
const ICON = 114;
const game = await Game.shared();
const { site } = game;

/** Unique levels that identify the parents in lists. */
const [MOTHER, FATHER] = [23, 24];

beforeEach(() =>
  game.comeBack('breeder', { [LV]: 20, [MAP_MAX_ID]: 1002, [MAP_SCENE_MAX_ID]: 10020 }, (player) => {
    // The index serves as gender: the mother is made with level 23 and gender 0, the father with
    // level 24 and gender 1. Both are of one kind, so the child's kind is known too.
    const parents = [MOTHER, FATHER].map((lv, gender) => createDragon(player, { configId: KIND, gender, lv }));
    player.state.pets.push(...parents);
    openCells(player);
  }),
);

async function choose(lv: number): Promise<void> {
  await game.tapWords(`${lv}级`);
}

test('two dragons breed, and their child can join the lineup', async () => {
  await game.enter('btnDragonHouse', 'clip_select1');
  await game.tap('clip_select1');
  await choose(MOTHER);
  await choose(FATHER);
  await game.tap('btn_preview');
  await game.reads('开始培育');
  // A second tap on a slow connection must not produce a second egg.
  await game.holdAnswers(async () => {
    await game.tap('btn_Go');
    await game.tap('btn_Go');
  });
  await game.tap('btnGOpenEgg');
  // Both taps were sent before an answer came, so a count of 1 shows that the second one started
  // no further breeding.
  expect(game.player?.state.pets.find(({ lv }) => lv === FATHER)?.mating).toBe(1);
  await game.sees('HpValue');
  // New dragons go to the end of the list. Once `HpValue` is on the screen, the last one is the
  // child and no longer a parent.
  const child = game.player?.state.pets.at(-1);
  expect(child).toMatchObject({ configId: KIND, lv: 1 });
  expect(await site.read('HpValue', 'text')).toBe(String(child?.attInfo?.hp));
  await game.tap('btn_Close');
  await game.misses('HpValue');
  await game.reads('从下方选择需要培育的宠物');

  await game.tap('btnHero');
  await game.tap('btnLineup');
  await game.reaches('grid2');
  // New dragons follow the two of the lineup.
  const [x, y] = await site.middle('btnGHeroChoice');
  // Two icons of 114 to the right of the first is an offset of 228, the third dragon in the list.
  // It must land in the third slot, `lineup[2]`.
  await site.tapAt(x + 2 * ICON, y);
  await expect.poll(() => game.player?.state.lineup[2]?.petId).toBe(child?.petId);
  expect(site.faults).toEqual([]);
});

test('a dragon with applications can be withdrawn from the market', async () => {
  game.change((player) => {
    const father = player.state.pets.find(({ lv }) => lv === FATHER);
    const suitor = player.world.all.find((one) => one.isResident);
    if (!father || !suitor) throw new Error('nobody asks');
    register(player, father, false, NO_LOCKS);
    // `register` is called directly on the server's rules here, so the client is told with the
    // message it would get after registering on screen.
    player.send(Protocol.RES_PET_REGISTER, { petId: father.petId, nextRegisterTime: father.nextRegisterTime });
    const mother = createDragon(suitor, { configId: KIND, gender: 0, lv: 20 });
    suitor.state.pets.push(mother);
    suitor.state.applications = [];
    // The offer has to be registered before this loop, or `offeredBy` would have nothing for the
    // suitor to apply for.
    for (const offer of offeredBy(player)) applyFor(suitor, mother, offer, NO_LOCKS);
  });
  await game.enter('btnDragonHouse', 'clip_select3');
  await game.tap('clip_select3');
  await game.reads('收到申请');
  await choose(FATHER);
  await game.tap('btn_OpenList');
  await game.sees('img_Icon');
  await game.tapCell('list_Offers', 0);
  await game.reaches('btn_PreView');
  await game.tap('btn_CloseLeft');
  await game.misses('btn_PreView');
  expect(game.player?.state.registrations).toEqual([]);
  expect(site.faults).toEqual([]);
});
