import { afterAll, expect, test } from 'vitest';
import { payIdle } from '../../server/rules/idle.ts';
import { RoleAttributeType } from '../../src/core/enums/index.ts';
import { type HitArea, outline } from '../../src/engine/hit.ts';
import type { Point } from '../../src/engine/placed.ts';
import { Game } from '../game.ts';

const { GUIDEID, LV, MAP_SCENE_MAX_ID } = RoleAttributeType;
const HOUR = 3_600_000;
/** So many times as fast as the clock an hour of play takes a minute. */
const HURRY = 20;
/** For busy machines. */
const LONGEST = 400_000;
const LEADS_TO_FIGHT = ['btnChallengeBoss', 'btn_Challenge'];
/** Before this step the player leaves the smithy by himself. */
const FROM_SMITHY = 123;

const game = await Game.shared();
const { site } = game;
const { tables } = game.server.world;

afterAll(() => site.hurry());

const reached = () => game.player?.attribute(MAP_SCENE_MAX_ID) ?? 0;
const step = () =>
  site.page.evaluate<number>(`import('/src/ui/index.ts').then((ui) => ui.NewGuideManager.ins.curGuideId)`);

/** The corners of what the guide leaves free, which is all of the stage beside a picture or a text; none while it shows nothing. */
async function opening(): Promise<readonly Point[]> {
  if (!(await site.isShown('maskSpr')) || !(await site.read('maskSpr', 'alpha'))) return [];
  const { hit, unhit = hit } = (await site.read('maskSpr', 'hitArea')) as HitArea;
  return unhit ? outline(unhit) : [];
}

/** Waits until the guide shows a step, and points at something that stands still; answers the middle of that. */
async function shows(sid: number): Promise<[x: number, y: number]> {
  let corners: readonly Point[] = [];
  await game.until(`step ${sid}`, async () => {
    const before = JSON.stringify(corners);
    corners = (await step()) === sid ? await opening() : [];
    return corners.length > 0 && JSON.stringify(corners) === before;
  });
  const middle = (places: number[]) => (Math.min(...places) + Math.max(...places)) / 2;
  return [middle(corners.map(({ x }) => x)), middle(corners.map(({ y }) => y))];
}

async function follow(sid: number): Promise<void> {
  await site.tapAt(...(await shows(sid)));
  if (LEADS_TO_FIGHT.includes(tables.getNewGuideConfig(sid)?.value ?? '')) await seeResult();
}

/** Nobody watches the fight to its end. */
const seeResult = () =>
  game.until('the result', async () => {
    await site.page.evaluate(
      `import('/src/battle/index.ts').then((battle) => battle.BattleEngine.ins.fastEndBattle())`,
    );
    return (await site.isShown('lblModuleOpen')) || site.isShown('btnGiveup');
  });

/** Goes for gate after gate until the result is shown that the guide waits for. Nobody fights above his level. */
async function fightOn(goal: number): Promise<void> {
  while (reached() < goal) {
    if (await site.isShown('btnGiveup')) await game.tap('btnGiveup');
    if (await site.isShown('lblModuleOpen')) await game.tap('btnSure');
    const { level = 1 } = tables.getGateSceneConfig(reached()) ?? {};
    while ((game.player?.attribute(LV) ?? level) < level) {
      game.pass(HOUR);
      game.change(payIdle);
    }
    await game.tap('btnBattle');
    await game.tap('btnChallengeBoss');
    await seeResult();
  }
}

/** The line is lost; answers the step with which the guide goes on after the login. */
async function comeAgain(): Promise<number> {
  await game.loseLine();
  await game.play(game.player?.state.name ?? '');
  return step();
}

test('a new player is led to the last step, over lost lines and through fights that he wins', {
  timeout: LONGEST,
}, async () => {
  await game.begin('newcomer');
  await site.hurry(HURRY);
  const steps = tables.newGuideDic.length;
  const losses = new Set([8, 57, 117]);
  for (let sid = 1; sid <= steps; sid++) {
    if (losses.delete(sid)) {
      await shows(sid);
      const again = await comeAgain();
      expect(again, `after a line lost at step ${sid}`).toBeOneOf([sid - 1, sid - 4]);
      sid = again;
    }
    await fightOn(tables.getNewGuideConfig(sid)?.triggerValue ?? 0);
    if (sid === FROM_SMITHY) await game.tap('btn_Close');
    await follow(sid);
  }
  await expect.poll(() => game.player?.attribute(GUIDEID)).toBe(steps);
  expect(site.faults).toEqual([]);
});

test('a step that the player cannot do is left out, with those that build on it', async () => {
  await game.comeBack('breeder', { [GUIDEID]: 53, [MAP_SCENE_MAX_ID]: 10004 }, ({ state }) => {
    // So fine a dragon breeds late.
    for (const pet of state.pets) pet.qualityId = 10020;
  });
  for (const sid of [53, 54, 55, 56, 57]) await follow(sid);
  await game.reads('交配等级不足');
  await game.misses('maskSpr');
  await game.tap('btnHome');
  await shows(60);
  expect(site.faults).toEqual([]);
});
