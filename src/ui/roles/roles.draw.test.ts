/*
 * Checks how figures, skill effects and shakes behave when their files exist, are missing or
 * arrive after the parent has closed. Before each test the engine's frames are switched to manual
 * stepping, a fresh box becomes the parent, and a small set of files is served. Loading still
 * takes real time, so tests poll until a figure appears and then step frames by hand. The URLs
 * that were requested are collected in `asked`, which shows the order of fallbacks.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { Box, frames, loader, Skeleton } from '../../engine';
import type { AtlasFile, SkeletonData, TimelineFile } from '../../engine/formats';
import { serveFiles, testPicture } from '../../engine/testFiles';
import { ConfigManager, HeroTypeConfig } from '../../tables';
import { ObjectPoolUtil } from '../ObjectPoolUtil';
import { AnimationManager, FrameAnimation, Skill, TankUtil, UIRole, UISpine } from '.';

/**
 * One bone without pictures is enough, because the tests read only a figure's position, scale and
 * animation name. All three animations last equally long and have a single key.
 */
const model: SkeletonData = {
  atlas: 'model.png',
  zoom: 1,
  bones: [{ name: 'root', parent: null, x: 0, y: 0 }],
  slots: [],
  parts: {},
  animations: Object.fromEntries(
    ['wait', 'animation', 'z_z_dengchangdongzuo'].map((name) => [
      name,
      { duration: 1, keys: [{ time: 0, bones: {} }] },
    ]),
  ),
};
const timeline: TimelineFile = { rate: 10, frames: ['a.png', 'a.png'] };
const atlas: AtlasFile = { pictures: ['a.png'], frames: { 'a.png': { x: 0, y: 0, w: 4, h: 4 } } };
const picture = testPicture(4, 4, 'red');
const role = (name: string) => `res/outside/spine/role/${name}.sk`;

let asked: string[] = [];
let box = new Box();

beforeEach(() => {
  frames.manual();
  box = new Box();
  // What is left out matters as much as what is listed: `niulong031`, `CG9` and the skill
  // `missing` have no file here, so requests for them fail and the fallbacks run.
  asked = serveFiles({
    [role('nanzhujue_idle')]: model,
    [role('niulong011')]: model,
    [role('xunmenglong011')]: model,
    'res/outside/spine/role/model.png': picture,
    'res/ani/skills/hit.ani': timeline,
    'res/atlas/ani/hit.atlas': atlas,
    'res/atlas/ani/a.png': picture,
  });
});

const figure = () => box.children.find((child) => child instanceof Skeleton);
const appears = () => expect.poll(() => figure()).toBeDefined();
/**
 * Time advances in steps of 50 ms, so a duration that is no multiple of 50 is rounded up.
 */
const playFor = (ms: number) => {
  for (let i = 0; i < ms; i += 50) frames.step(50);
};

test.each([
  {
    name: 'the player is shown by gender, with a fixed scale',
    id: 1,
    image: 11,
    models: ['nanzhujue_idle'],
    scale: 0.2,
  },
  {
    name: 'a missing look is replaced by the default look',
    id: 20001,
    image: 31,
    models: ['niulong031', 'niulong011'],
    scale: 0.8,
  },
  { name: 'an unknown kind shows the default dragon', id: 29999, image: 11, models: ['xunmenglong011'], scale: 0.8 },
])('$name', async ({ id, image, models, scale }) => {
  // The look number is appended to `modelId`: 31 gives `niulong031`, which is not served, and
  // replacing its last two digits gives `niulong011`. Every other id gets no row and ends at the
  // default dragon.
  const row = Object.assign(new HeroTypeConfig(), { modelId: 'niulong0' });
  vi.spyOn(ConfigManager.ins, 'getHeroTypeConfig').mockImplementation((sid) => (sid === 20001 ? row : undefined));
  new UIRole(id, false, image).addParent(box, 10, 20, 0.8, 0.8);
  await appears();
  expect(figure()).toMatchObject({ x: 10, y: 20, scaleX: scale, animation: 'wait' });
  // Compares the order as well as the names, so a fallback requested too early or twice would fail
  // here.
  expect(asked.filter((url) => url.endsWith('.sk'))).toEqual(models.map(role));
});

test('a new dragon plays its entrance once, then idles', async () => {
  new UIRole(1).addParent(box, 0, 0, 1, 1, false, 'z_z_dengchangdongzuo');
  await appears();
  // The entrance has a duration of 1 second, so 1100 ms goes just past its end.
  playFor(1100);
  expect(figure()?.animation).toBe('wait');
});

test('a clip calls back once, even if neither it nor its fallback can be loaded', async () => {
  const ended = vi.fn();
  new UISpine('CG9', 'cg').addParent(box, 0, 0, 1, 1, ended);
  await appears();
  // The figure exists already, but no frame has been stepped since, so the callback must not have
  // come with the failed load.
  expect(ended).not.toHaveBeenCalled();
  playFor(200);
  expect(ended).toHaveBeenCalledOnce();
});

test('a skill effect returns to its pool, also if its fight has closed or its files are missing', async () => {
  Skill.fillPool();
  const idle = () => ObjectPoolUtil.idleCount(ObjectPoolUtil.SKILL);
  const full = idle();
  const play = (name: string, parent: Box) =>
    ObjectPoolUtil.borrowObjcet<Skill>(ObjectPoolUtil.SKILL)?.playSkill(name, parent, 0, 0);
  play('hit', box);
  play('missing', box);
  const fight = new Box();
  play('hit', fight);
  // Three effects are borrowed: one that plays, one without files, and one whose parent is about
  // to be destroyed. That last one must be back as soon as its parent is gone, without a frame
  // being stepped.
  expect(idle()).toBe(full - 3);
  fight.destroy();
  expect(idle()).toBe(full - 2);
  await expect
    .poll(() => {
      // Frames are stepped inside the poll because the files load in real time, while the
      // animation moves only with frames.
      frames.step(50);
      return idle();
    })
    .toBe(full);
  expect(box.childCount).toBe(0);
  // Once the last effect has ended, the atlas it used must be released too.
  expect(loader.atlasFrames('res/atlas/ani/hit.atlas')).toBeUndefined();
});

test('an animation without automatic removal stays on its last frame until it is disposed', async () => {
  const held = new FrameAnimation(box, 0, 0, true, 1, 1, false);
  const ended = vi.fn();
  held.playAni('hit', false, undefined, ended);
  await expect
    .poll(() => {
      frames.step(50);
      return ended.mock.calls.length;
    })
    .toBe(1);
  expect(box.childCount).toBe(1);
  held.dispose();
  // A second disposal must do no harm, and playing after disposal must not put the animation back
  // into the box.
  held.dispose();
  held.playAni('hit');
  expect(box.childCount).toBe(0);
});

test("overlapping shakes restore the view's position; a popped view ends in the middle", () => {
  const view = new Box();
  view.width = 100;
  view.height = 100;
  view.x = 7;
  const done = vi.fn();
  const places: number[] = [];
  TankUtil.stageShake(view, 2, 12, 0, 32, true, undefined, done);
  for (let i = 0; i < 10; i++) {
    frames.step(32);
    places.push(view.x - 7);
    // The second shake starts while the view is 6 to the left of its place. If it took that
    // position as the one to restore, the view would end at 1 instead of 7.
    if (i === 4) TankUtil.stageShake(view, 2, 5, 0, 32);
  }
  expect(places.slice(0, 5)).toEqual([-12, -12, 12, 12, -6]);
  expect(done).toHaveBeenCalledOnce();
  for (let i = 0; i < 10; i++) frames.step(32);
  expect(view.x).toBe(7);

  AnimationManager.ins.popCenterLittleToBig(view);
  frames.step(100);
  frames.step(100);
  // The middle of the 750 by 1334 stage for a view of 100 by 100: (750 - 100) / 2 = 325 and (1334
  // - 100) / 2 = 617.
  expect(view).toMatchObject({ x: 325, y: 617, scaleX: 1 });
});
