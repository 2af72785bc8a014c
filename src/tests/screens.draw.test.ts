/*
 * Opens the screens on a drawn stage and checks that they can be used: some must close when a
 * fight begins, and buttons must receive a tap on their middle. For the second check, `faultsOf`
 * steps the engine until a screen has settled, and `covered` compares each button with what `hit`
 * finds at that point. Pictures have to be loaded first, because the size of a button depends on
 * them.
 */
import { beforeAll, expect, test } from 'vitest';
import { EventManager } from '../core';
import { Button, frames, loader, type Point, type Sprite, stage } from '../engine';
import { hit } from '../engine/hit';
import type { GameViewUI } from '../home/frame/GameViewUI';
import login from '../login/testScreens';
import { requiredResources } from '../start/preloadList';
import * as ui from '../ui';
import { FREE } from '../ui/parts';
import { allScreens } from './allScreens';
import { play, prepareScreens, waitForView } from './visits';

beforeAll(prepareScreens);

const load = (list: string[]) => new Promise<void>((done) => loader.load(list, { done }));

/** Controls get their size from their pictures. */
async function loadPictures(): Promise<void> {
  const atlases = requiredResources().flatMap(({ url, kind }) => (kind === 'atlas' ? url : []));
  await load([...['comp', 'common', 'login'].map((name) => `res/atlas/${name}.atlas`), ...atlases]);
}

test.each([
  'ActivityMediator',
  'ClanDetailMediator',
  'GoStrengthenDialog',
  'HandbookMediator',
  'LookPlayerView',
  'RankMediator',
  'SettingMediator',
  'VipRechargeEnterMediator',
])('%s closes when a fight begins beneath it', async (name) => {
  const open = new Map(allScreens()).get(name) ?? expect.unreachable();
  const screen = (await waitForView(name, open)) ?? expect.unreachable();
  EventManager.ins.dispatchEvent(EventManager.BOTTOM_BTN_VIEW_SHOW, false);
  // Read before `dispose`, which would close the screen in any case. The assertion comes last so
  // that a failure leaves no screen open for the next case.
  const isOpen = ui.UIManager.ins.UIObjs.has(screen);
  screen.dispose();
  expect(isOpen).toBe(false);
});

/**
 * The children of the stage are layers, and their children are the views.
 */
const viewsOnStage = (): Sprite[] => stage.children.flatMap(({ children }) => children);

/**
 * A clickable node as large as the stage is taken for a backdrop, not a button.
 */
const isButton = (node: Sprite): boolean =>
  node instanceof Button || (node.hasListener('click') && node.width * node.height < stage.width * stage.height);

/**
 * A node that is hidden, transparent or closed to the mouse excludes everything inside it too.
 */
const buttonsIn = (node: Sprite): Sprite[] =>
  node.visible && node.alpha > 0 && node.mouseEnabled !== false
    ? [...(isButton(node) ? [node] : []), ...node.children.flatMap(buttonsIn)]
    : [];

/** The node and its ancestors. */
const pathOf = (node: Sprite | undefined): Sprite[] => (node ? [node, ...pathOf(node.parent)] : []);

/** Whether a point is within the visible area of a node. Panels and lists clip their content. */
function shows(node: Sprite, { x, y }: Point): boolean {
  // The stage is limited by its own size, other nodes by their `scrollRect`; a node without one
  // clips nothing.
  const area = node === stage ? { x: 0, y: 0, width: stage.width, height: stage.height } : node.scrollRect;
  if (!area) return true;
  const at = node.fromStage(x, y);
  return at.x >= area.x && at.y >= area.y && at.x < area.x + area.width && at.y < area.y + area.height;
}

/**
 * Finds the field that holds the node, looking from the node outwards, and falls back to the class
 * name.
 */
const nameOf = (node: Sprite | undefined): string =>
  pathOf(node)
    .flatMap((above) => Object.entries(above))
    .find(([, field]) => field === node)?.[0] ?? String(node?.constructor.name);

/** Whether a point of a view is covered by the head bar or the bottom tabs. */
function isUnderBar(view: Sprite, { y }: Point): boolean {
  // Only views on `uiLayer` can lie under the bars; what stays usable there is the strip from
  // `FREE.y` to `FREE.y + FREE.height`.
  const { uiLayer, topLayer } = ui.LayerManager.ins;
  const { headView, btnView } = topLayer.curView as GameViewUI;
  return view.parent === uiLayer && ((headView.visible && y < FREE.y) || (btnView.visible && y > FREE.y + FREE.height));
}

/** Buttons that don't take a tap on their middle, with the node that covers them. */
function covered(view: Sprite): string[] {
  return buttonsIn(view).flatMap((button) => {
    const middle = button.toStage(button.width / 2, button.height / 2);
    // The middle is clipped by a panel or list, so the player can't see or tap it there; this is
    // not a fault.
    if (!pathOf(button).every((above) => shows(above, middle))) return [];
    const found = hit(stage, middle);
    const isHidden = isUnderBar(view, middle);
    // A hit on a part inside the button counts as well, since the button is then among its
    // ancestors.
    if (pathOf(found).includes(button) && !isHidden) return [];
    const cover = isHidden ? 'a bar' : nameOf(found);
    return `${nameOf(button)} at ${middle.x.toFixed()}, ${middle.y.toFixed()} lies under ${cover}`;
  });
}

/** In engine time. */
const ENTRANCE = 1000;
const LONGEST = 6000;
/** In real time: on a busy machine pictures arrive late, and buttons get their size from them. */
const PATIENCE = 30_000;

/** Waits until a screen's entrance is over, and returns the remaining faults. */
async function faultsOf(views: readonly Sprite[]): Promise<string[]> {
  const leaves = ['beside', 'click'] as const;
  const canBeLeft = () =>
    views.some((view) => buttonsIn(view).length > 0 || leaves.some((how) => view.hasListener(how)));
  let faults: string[] = [];
  const end = performance.now() + PATIENCE;
  // Goes on until both limits are used up: 30 steps of 200 ms in engine time, and the real time
  // that late pictures may need.
  for (let ms = 0; ms < LONGEST || performance.now() < end; ms += 200) {
    frames.step(ms < LONGEST ? 200 : 20);
    await new Promise((next) => setTimeout(next, ms < ENTRANCE ? 0 : 20));
    // The first five rounds only play the entrance, when moving parts may still cover buttons.
    if (ms < ENTRANCE) continue;
    faults = canBeLeft() ? views.flatMap(covered) : ['there is no way out'];
    if (faults.length === 0) break;
  }
  return faults;
}

test('every button of every screen takes a tap on its middle', async () => {
  await loadPictures();
  ui.SceneMananger.ins.enter(ui.SceneMananger.GAME_SCENE);
  play(1000);
  const faults: Record<string, string[]> = {};
  for (const [name, open] of allScreens().filter(([name]) => !(name in login))) {
    // Views that were already there belong to the scene and would otherwise be blamed on this
    // screen.
    const before = viewsOnStage();
    const screen = await waitForView(name, open);
    const found = await faultsOf(viewsOnStage().filter((view) => !before.includes(view)));
    if (found.length) faults[name] = found;
    screen?.dispose();
    play(500);
  }
  ui.SceneMananger.ins.leave();
  // Compared once at the end, so a failure lists the faults of all screens together.
  expect(faults).toEqual({});
}, 300_000);
