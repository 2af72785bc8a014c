/*
 * Follows a player's dragons through feeding, equipment, a new skill and a changed lineup, and
 * then checks that the next fight uses the result. Two sources are compared: the player's state on
 * the server, read directly, and the client's data, read by importing its state module inside the
 * page. A tap takes effect on the server only after a message has travelled, so such effects are
 * polled.
 */
import { expect, test, vi } from 'vitest';
import { createDragon } from '../../server/rules/dragons.ts';
import { openCells } from '../../server/rules/levels.ts';
import { RoleAttributeType } from '../../src/core/enums/index.ts';
import type { PetInfo } from '../../src/net/messages.ts';
import { Game } from '../game.ts';

const { LV, MAP_MAX_ID, MAP_SCENE_MAX_ID } = RoleAttributeType;
const FLAMETAIL = 110000002;

const game = await Game.shared();
const { site } = game;

const pets = (): readonly PetInfo[] => game.player?.state.pets ?? [];
/** The dragon that was selected when the screen opened. */
const selectedDragon = () => pets().find(({ lv }) => lv === 2);
/**
 * Ids in the order of the lineup's cells, so index 2 is the third cell.
 */
const lineup = () => game.player?.state.lineup.map(({ petId }) => petId);

/** Number of dragons in the client's lineup. */
const lineupSize = (): Promise<number> =>
  site.page.evaluate(`import('/src/state/index.ts').then(({ GameDataManager }) =>
    GameDataManager.ins.selfPlayerData.upHeroVos.length)`);

/** Picks the first card once the cards have stopped moving. */
async function learnSkill(): Promise<void> {
  // Makes the rolls that go through `happens` fail, so that luck can't alter the outcome of
  // learning. The spy stays until the skill has arrived, because the server rolls after the tap.
  const luck = vi.spyOn(game.server.world.chance, 'happens').mockReturnValue(false);
  await game.tap('btnStart');
  // The polled function taps on each attempt, since a tap may miss while the cards move. The
  // server's count of two skills ends the repetition.
  const skills = async () => {
    await site.tap('btnGUnderstandSkill');
    return selectedDragon()?.skillList.length;
  };
  await expect.poll(skills).toBe(2);
  luck.mockRestore();
}

/** The player's dragons in the current fight, as the client shows them. */
const fighters = (): Promise<[kind: number, maxHp: number][]> =>
  site.page.evaluate(`import('/src/state/index.ts').then(({ GameDataManager }) =>
    GameDataManager.ins.fightLogInfo?.challengePetList.map(({ configId, maxHp }) => [configId, maxHp]) ?? [])`);

test('food, equipment, skills and a new lineup count in the next fight', async () => {
  await game.comeBack('tamer', { [LV]: 5, [MAP_MAX_ID]: 1001, [MAP_SCENE_MAX_ID]: 10002 }, (player) => {
    openCells(player);
    player.state.pets.push(createDragon(player, { configId: FLAMETAIL }));
  });
  await game.tap('btnHero');
  // The same button opens and closes the board: the first pass expects the box to be visible, the
  // second to be gone.
  for (const act of ['sees', 'misses'] as const) {
    await game.tap('btn_switchBoard');
    await game[act]('box_Species');
  }

  await game.tap('btnFeed');
  await game.tap('btn_QuickFeed');
  // Reaching level 2 matters beyond the label, because `selectedDragon` recognises the fed dragon
  // by that level.
  await expect.poll(() => site.read('lblLv', 'text')).toBe('2');
  await game.tap('img_Mask');
  await game.misses('btn_QuickFeed');

  await game.tap('btn_QuickUpEquip');
  await expect.poll(() => site.read('clip_Slot0', 'visible')).toBe(false);

  await game.tap('btnSkill');
  await game.tapWords('领悟技能');
  await learnSkill();
  await game.tap('btnSkillStartClose');
  await game.misses('btnSkillStartClose');
  await game.misses('img_SkillNew');

  await game.tap('btnLineup');
  await game.tapCell('listIcon', 2);
  await expect.poll(() => lineup()?.[2]).toBe(pets()[2]?.petId);
  // The server already has the third dragon, but dragging works on the client's lineup, so that
  // has to catch up too.
  await expect.poll(lineupSize).toBe(3);
  // Noted before the drag: the second dragon is expected in the first cell and the first dragon in
  // the second.
  const swapped = [pets()[1]?.petId, pets()[0]?.petId];
  const [x, y] = await site.middle('grid0');
  const [toX, toY] = await site.middle('grid1');
  // The drag takes a start and a distance, so the middle of the first cell is subtracted from that
  // of the second.
  await site.drag(x, y, toX - x, toY - y);
  await expect.poll(() => lineup()?.slice(0, 2)).toEqual(swapped);

  expect(selectedDragon()?.equipList).toHaveLength(1);
  await game.challenge();
  await expect.poll(fighters).toHaveLength(3);
  const team = [pets()[1], pets()[0], pets()[2]];
  expect((await fighters()).map(([kind]) => kind)).toEqual(team.map((pet) => pet?.configId));
  // `indexOf` compares by identity, which works because both sides come from the same `pets`
  // array.
  const place = team.indexOf(selectedDragon());
  // If the server had no attributes for the dragon, the infinite fallback would make the check
  // fail instead of passing unnoticed.
  expect((await fighters())[place]?.[1]).toBeGreaterThanOrEqual(
    selectedDragon()?.attInfo?.hp ?? Number.POSITIVE_INFINITY,
  );
  expect(site.faults).toEqual([]);
});
