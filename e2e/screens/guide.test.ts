import { afterEach, expect, test } from 'vitest';
import { createEquip } from '../../server/rules/equipment.ts';
import { payIdle } from '../../server/rules/idle.ts';
import { RoleAttributeType } from '../../src/core/enums/index.ts';
import { type HitArea, outline, type Point } from '../../src/engine/geometry.ts';
import { Game } from '../game.ts';

const { GUIDEID, LV, MAP_MAX_ID, MAP_SCENE_MAX_ID } = RoleAttributeType;
const SCARF = 414100011;
const HOUR = 3_600_000;
/** Game speed: an hour of play takes about a minute. */
const SPEED = 20;
/** Timeout for busy machines. */
const TIMEOUT = 900_000;
const LEADS_TO_FIGHT = ['btnChallengeBoss', 'btn_Challenge'];
/** Before this step the player has to close the smithy. */
const FROM_SMITHY = 123;

const game = await Game.shared();
const { site } = game;
const { tables } = game.server.world;

afterEach(() => site.hurry());

const reached = () => game.player?.attribute(MAP_SCENE_MAX_ID) ?? 0;
const step = () =>
  site.page.evaluate<number>(`import('/src/ui/index.ts').then((ui) => ui.NewGuideManager.ins.curGuideId)`);

/**
 * Corners of the area that the guide leaves tappable: the whole stage next to a picture or text, empty while the guide
 * is hidden.
 */
async function tappableArea(): Promise<readonly Point[]> {
  if (!(await site.isShown('maskSpr')) || !(await site.read('maskSpr', 'alpha'))) return [];
  const { hit, unhit = hit } = (await site.read('maskSpr', 'hitArea')) as HitArea;
  return unhit ? outline(unhit) : [];
}

/** Waits until the guide shows a step and its target has stopped moving. Returns the target's centre. */
async function targetOf(sid: number): Promise<[x: number, y: number]> {
  let corners: readonly Point[] = [];
  await game.until(`step ${sid}`, async () => {
    const before = JSON.stringify(corners);
    corners = (await step()) === sid ? await tappableArea() : [];
    return corners.length > 0 && JSON.stringify(corners) === before;
  });
  const middle = (places: number[]) => (Math.min(...places) + Math.max(...places)) / 2;
  return [middle(corners.map(({ x }) => x)), middle(corners.map(({ y }) => y))];
}

async function follow(sid: number): Promise<void> {
  await site.tapAt(...(await targetOf(sid)));
  if (LEADS_TO_FIGHT.includes(tables.getNewGuideConfig(sid)?.value ?? '')) await seeResult();
}

/** Skips the fight and waits for its result. */
const seeResult = () =>
  game.until('the result', async () => {
    await site.page.evaluate(
      `import('/src/battle/index.ts').then((battle) => battle.BattleEngine.ins.fastEndBattle())`,
    );
    return (await site.isShown('lblModuleOpen')) || site.isShown('btnGiveup');
  });

/** Challenges gates until the one required by the guide. Waits for the level of each gate first. */
async function fightOn(goal: number): Promise<void> {
  while (reached() < goal) {
    if (await site.isShown('btnGiveup')) await game.tap('btnGiveup');
    if (await site.isShown('lblModuleOpen')) await game.tap('btnSure');
    const { level = 1 } = tables.getGateSceneConfig(reached()) ?? {};
    while ((game.player?.attribute(LV) ?? level) < level) {
      game.change((player) => {
        player.state.idlePaid -= HOUR;
        payIdle(player);
      });
    }
    await game.tap('btnBattle');
    await game.tap('btnChallengeBoss');
    await seeResult();
  }
}

/** Reconnects, and returns the step at which the guide continues. */
async function reconnect(): Promise<number> {
  await game.loseLine();
  await game.play(game.player?.state.name ?? '');
  return step();
}

test('the guide leads a new player to its last step, also after lost connections', {
  timeout: TIMEOUT,
}, async () => {
  await game.begin('newcomer');
  await site.hurry(SPEED);
  const steps = tables.newGuideDic.length;
  const losses = new Set([8, 57, 117]);
  for (let sid = 1; sid <= steps; sid++) {
    if (losses.delete(sid)) {
      await targetOf(sid);
      const again = await reconnect();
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

/** Enters as a player who has cleared `gate`, and follows the guide from the saved step to the one before `end`. */
async function resume(gate: number, saved: number, end: number): Promise<void> {
  const progress = { [GUIDEID]: saved, [LV]: 10, [MAP_MAX_ID]: 1001, [MAP_SCENE_MAX_ID]: gate };
  await game.comeBack('hasty', progress, (player) => player.state.equips.push(createEquip(player, SCARF)));
  for (let sid = saved; sid < end; sid++) await follow(sid);
}

/** Follows a step, and opens another tab before the server's answer arrives. */
async function followAndLeave(sid: number, tab: string): Promise<void> {
  const target = await targetOf(sid);
  await game.holdAnswers(async () => {
    await site.tapAt(...target);
    await game.tap(tab);
  });
}

test('a newcomer who leaves the hunt before the free draw is answered need not pay for another', async () => {
  await resume(10001, 2, 3);
  await followAndLeave(3, 'btnHome');
  await game.enter('btnHunting', 'btnBuyOne');
  await game.tap('btnClose');
  await game.misses('btnBuyOne');
  expect(site.faults).toEqual([]);
});

test('a newcomer who opens the battle before the lineup is answered can go on', async () => {
  await resume(10012, 96, 98);
  await followAndLeave(98, 'btnBattle');
  await follow(99);
  await game.tap('btnHome');
  await game.sees('btnMail');
  expect(site.faults).toEqual([]);
});

test('a dragon without equipment gets some before the guide intensifies it', async () => {
  await resume(10007, 70, 72);
  await game.tap('btn_Chose');
  await game.tap('equip_Head');
  await follow(72);
  await game.until('step 73', async () => (await step()) === 73);
  expect(site.faults).toEqual([]);
});
