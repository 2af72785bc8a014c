/*
 * Checks figures and their overlays against a tiny skeleton and hand-driven frames. Loading is
 * asynchronous, so a test sets up a figure, requests an animation to start the load, and waits
 * with `arrives` before it looks at anything that depends on the model. Time then passes only
 * through `frames.step`, which makes tweens, timers and animations repeatable.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { EventManager, GameConfig } from '../../core';
import { Box, frames, loader, type Sprite, timers } from '../../engine';
import type { SkeletonData } from '../../engine/formats';
import { serveFiles, testPicture } from '../../engine/testFiles';
import { BaseRoleVo, BuffInfo } from '../../state';
import { BuffEffectConfig, ConfigManager } from '../../tables';
import { BuffView, Enemy, Hero, RoleBloodBar, type RoleValue } from '.';

/**
 * It has no `z_z_yao`, so requesting that animation exercises the fallback to the attack.
 * `effectPos5` is the body point that `getBonePoint(5)` looks up.
 */
const dragon: SkeletonData = {
  atlas: 'dragon.png',
  zoom: 1,
  bones: [
    { name: 'root', parent: null, x: 0, y: 0 },
    { name: 'effectPos5', parent: 'root', x: -20, y: -80 },
  ],
  slots: [],
  parts: {},
  animations: Object.fromEntries(
    ['wait', 'attack', 'die'].map((name) => [name, { duration: 1, keys: [{ time: 0, bones: {} }] }]),
  ),
};

let field = new Box();

beforeEach(() => {
  frames.manual();
  field = new Box();
  serveFiles({
    'res/outside/spine/role/niulong011.sk': dragon,
    'res/outside/spine/role/dragon.png': testPicture(4, 4, 'red'),
  });
});

// The buff table is a shared instance; a spy left on it would change the result of later tests.
afterEach(() => vi.restoreAllMocks());

/**
 * Figures ask for `niulong031`, but only `niulong011` is served, so tests that need a skeleton
 * depend on `roleModels` offering that one too.
 */
const value = (about: Partial<RoleValue> = {}): RoleValue =>
  Object.assign(new BaseRoleVo(), { roleId: 'a', modelId: 'niulong031', posPoint: { x: 100, y: 50 }, ...about });

/** Runs frames until the figure's model has loaded or failed. */
const arrives = (role: Hero | Enemy) =>
  expect
    .poll(() => {
      // The load is queued in a frame timer, so without a step it would never begin. Polling also
      // gives the file requests time to settle between steps.
      frames.step(1);
      return role.isLoaded;
    })
    .toBe(true);

const playFor = (ms: number) => {
  // Small steps let timers and animations that follow one another run in order, instead of in a
  // single jump.
  for (let i = 0; i < ms; i += 50) frames.step(50);
};

test('an animation requested before the model has loaded calls back once and returns to the standing pose', async () => {
  const [hero, foe] = [new Hero(), new Enemy()];
  hero.initRole(value({ scale: 0.5 }), 0, -1, field);
  expect(hero).toMatchObject({ x: 100, y: 50 });
  const ended = vi.fn();
  hero.aniPlay('z_z_yao', false, undefined, ended, foe);
  await arrives(hero);
  // The scale of 0.5 and the direction of -1 both apply to x: -20 * 0.5 * -1 = 10. The direction
  // leaves the height alone, so 80 is just halved.
  expect(hero.getBonePoint(5)).toEqual({ x: 10, y: -40 });
  expect(ended).not.toHaveBeenCalled();
  playFor(2500);
  // One call with one argument, the pair of figure and target. The standing pose goes on looping
  // after the attack, and its passes must not call back again.
  expect(ended.mock.calls).toEqual([[[hero, foe]]]);

  hero.aniPlay('die', false);
  hero.setVisible(false);
  // `setVisible` has scheduled a fade from 700 ms and a removal at 1000 ms. `dispose` has to
  // cancel both: otherwise the removal would hit fighter b within the 1500 ms below, clearing its
  // value and taking it off the field.
  hero.dispose();
  hero.initRole(value({ roleId: 'b' }), 0, 1, field);
  playFor(1500);
  expect(hero.baseRoleVo?.roleId).toBe('b');
  expect(hero.parent).toBe(field);
  hero.dispose();
});

test('a reused figure loads the model and shows the buffs of its next fighter', async () => {
  const hero = new Hero();
  for (const roleId of ['a', 'b']) {
    hero.initRole(value({ roleId }), 0, 1, field);
    hero.aniPlay('wait', true);
    await arrives(hero);
    hero.updateBuffView([]);
    // `updateBuffView` creates a view only if none is set. If `dispose` destroyed the view but
    // kept the reference, the second round would get the destroyed one.
    expect(hero.buffView?.destroyed).toBe(false);
    hero.dispose();
  }
});

test('a fighter without a model counts as loaded, and its animations end on the next frame', async () => {
  serveFiles({});
  // An earlier test may have left the model in the loader, which would hide that nothing is served
  // now.
  loader.drop('res/outside/spine/role/niulong011.sk');
  const enemy = new Enemy();
  enemy.initRole(value({ modelId: 'baolong021' }), 0, 1, field);
  const ended = vi.fn();
  enemy.aniPlay('attack', false, undefined, ended);
  await arrives(enemy);
  // Frames of 1 ms: an attack that played would not end within the poll.
  await expect
    .poll(() => {
      frames.step(1);
      return ended.mock.calls.length;
    })
    .toBe(1);
  enemy.dispose();
  // The count covers all timers, so the disposed figure must not have left one behind.
  expect(timers.count).toBe(0);
});

test('an enemy of the idle fight walks in and reports its arrival', () => {
  const enemy = new Enemy();
  enemy.initRole(value(), 0);
  expect(enemy.x).toBe(100 + GameConfig.STAGE_WIDTH / 2);
  const arrived = vi.fn();
  EventManager.ins.addEvent(EventManager.ENEMY_RUNTO_COMPLETE, enemy, arrived);
  // The stage is 750 wide, so the enemy starts at 475 and passes 375, 275 and 175. The fourth call
  // would reach 75 but is held at the goal of 100 and fires the event; the other six return early.
  for (let i = 0; i < 10; i++) enemy.moveByMap(100);
  EventManager.ins.removeOwner(enemy);
  expect(arrived).toHaveBeenCalledOnce();
  expect(enemy.x).toBe(100);
});

// The value's `isEnemy` decides the side, so `Hero` serves for all cases. A boss moves the bar 100
// further left, -30 - 100 = -130, but only if it has a `sourceType`; the last case has a boss's id
// without one and stays at -60. The beast is limited by the edge: 750 - 20 - 146 - 687 = -103.
test.each([
  { who: 'a dragon of the enemy', about: { isEnemy: true, sourceType: 3, configId: 110000001 }, x: -30 },
  { who: 'a boss', about: { isEnemy: true, sourceType: 3, configId: 500001 }, x: -130 },
  { who: 'a beast at the edge', about: { isEnemy: true, configId: 390110001, posPoint: { x: 687, y: 100 } }, x: -103 },
  { who: 'an own dragon of the idle fight', about: { configId: 500001 }, x: -60 },
])('the bar of $who is at $x', async ({ about, x }) => {
  const role = new Hero();
  role.initRole(value(about), 0, 1, field, true);
  role.aniPlay('wait');
  await arrives(role);
  expect(role.roleBloodBar).toMatchObject({ x, y: -180, visible: true });
  role.updateEnergyView(3);
  // `isPlayer` is false by default, so the energy is ignored.
  expect(role.energyView).toBeUndefined();
});

test('a fighter that falls before its model has loaded has no bar', async () => {
  const role = new Hero();
  role.initRole(value(), 0, 1, field, true);
  role.aniPlay('die', false);
  // This comes before the load on purpose: `onModelReady` adds the bar later, and only the cleared
  // `showBloodBar` keeps it from doing so.
  role.setTrueFightDeath();
  await arrives(role);
  expect(role.roleBloodBar).toBeUndefined();
});

test('known buffs fill rows that stack upward, from either side', () => {
  // Type 99 has no row in the table and must not leave a gap, so ten buffs give nine icons.
  vi.spyOn(ConfigManager.ins, 'getBuffEffectConfig').mockImplementation((type) =>
    type === 99 ? undefined : Object.assign(new BuffEffectConfig(), { icon: `buff_${type}` }),
  );
  const buffs = [99, 1, 2, 3, 4, 5, 6, 7, 8, 9].map((type) => Object.assign(new BuffInfo(), { type }));
  const view = new BuffView();
  const places = (isLeft: boolean) => {
    view.updateBuff(buffs, isLeft);
    return view.children.map(({ x, y }: Sprite) => [x, y]);
  };
  // Eight icons fill the first row at steps of 31. The ninth starts the next row at x = 0 and y =
  // 1 - 30 = -29.
  expect(places(true)).toEqual([...[0, 31, 62, 93, 124, 155, 186, 217].map((x) => [x, 1]), [0, -29]]);
  // From the right, the first icon is at 240 - 30 = 210 and the second 31 before it. The nine
  // icons of the previous call have been destroyed by then.
  expect(places(false).slice(0, 2)).toEqual([
    [210, 1],
    [179, 1],
  ]);
  view.updateBuff(undefined, true);
  expect(view.childCount).toBe(0);
});

test('the bar shortens from the right and never beyond its ends', () => {
  const bar = new RoleBloodBar();
  const left = (lost: number) => {
    bar.setProgress(lost);
    // The tween takes 250 ms, so the width is final after 300.
    frames.step(300);
    // Child 0 is the background and child 1 the fill, in the order in which the bar's fields add
    // them.
    return bar.children[1]?.width;
  };
  // A loss of 0.25 leaves 0.75 * 130 = 97.5. A loss of 1.4 is limited to 1, so the width doesn't
  // become negative.
  expect([left(0), left(0.25), left(1), left(1.4)]).toEqual([130, 97.5, 0, 0]);
});
