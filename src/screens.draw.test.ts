import { beforeAll, expect, test, vi } from 'vitest';
import { keepStateCurrent } from './alwaysOn';
import { EventManager, LoopManager } from './core';
import { Button, frames, loader, type Point, type Sprite, stage, timers } from './engine';
import { hit } from './engine/hit';
import type { GameViewUI } from './home/frame/GameViewUI';
import login from './login/testScreens';
import { WebSocketManager } from './net';
import { registerScreens } from './screens';
import { awaited } from './start/preloadList';
import { GameDataManager } from './state';
import { readTables } from './tables/testTables';
import { allScreens } from './testAllScreens';
import * as ui from './ui';
import { FREE } from './ui/parts';
import { Skill } from './ui/roles';

const load = (list: string[]) => new Promise<void>((done) => loader.load(list, { done }));

/** Drawn as small as a stamp, many rounds of everything take seconds. */
const stamp = document.body.appendChild(document.createElement('div'));
stamp.style.cssText = 'width: 45px; height: 80px';

beforeAll(async () => {
  await stage.start({ parent: stamp });
  await readTables();
  frames.manual();
  ui.LayerManager.ins.init();
  keepStateCurrent();
  ui.TipsManager.fillPool();
  Skill.fillPool();
  registerScreens();
  const player = { level: 30n, mapSceneId: 10030n, mapSceneMaxId: 10030n, mapId: 10012n, vipId: 1n };
  Object.assign(GameDataManager.ins.selfPlayerData, player);
  vi.spyOn(WebSocketManager.ins, 'connect').mockReturnValue();
});

// ---------------------------------------------------------------- nothing stays behind

/** The first visits fill pools and caches; of what leaks, each of the others would leave its share. */
const FIRST = 3;
const MORE = 12;

const nodes = (node: Sprite): number => node.children.reduce((sum, child) => sum + nodes(child), 1);

const left = () => ({
  listeners: EventManager.ins.count,
  handlers: WebSocketManager.ins.handlerCount,
  loops: LoopManager.ins.count,
  timers: timers.count,
  nodes: nodes(stage),
});

const play = (ms: number): void => {
  for (let i = 0; i < ms; i += 50) frames.step(50);
};

/** Opens a screen and waits until it stands, whatever it loads first. */
async function stands(name: string, open: () => ui.Disposable | undefined): Promise<ui.Disposable | undefined> {
  const before = nodes(stage);
  const screen = open();
  await vi.waitFor(() => expect(nodes(stage), name).not.toBe(before), { interval: 1, timeout: 20_000 });
  return screen;
}

/** Opens a screen, lets it live for some frames, closes it, and lets what was on its way arrive. */
async function visit(name: string, open: () => ui.Disposable | undefined): Promise<void> {
  const screen = await stands(name, open);
  play(150);
  screen?.dispose();
  ui.ModuleManager.ins.dispose();
  play(1000);
}

test('no screen leaves anything behind, however often it is opened', async () => {
  for (const [name, open] of allScreens()) {
    for (let i = 0; i < FIRST; i++) await visit(name, open);
    const before = left();
    for (let i = 0; i < MORE; i++) await visit(name, open);
    expect(left(), name).toEqual(before);
  }
}, 300_000);

// ---------------------------------------------------------------- every button can be tapped

/** Controls are as large as their pictures. */
async function loadPictures(): Promise<void> {
  const atlases = awaited().flatMap(({ url, kind }) => (kind === 'atlas' ? url : []));
  await load([...['comp', 'common', 'login'].map((name) => `res/atlas/${name}.atlas`), ...atlases]);
}

const viewsOnStage = (): Sprite[] => stage.children.flatMap(({ children }) => children);

const isButton = (node: Sprite): boolean =>
  node instanceof Button || (node.hasListener('click') && node.width * node.height < stage.width * stage.height);

const buttonsIn = (node: Sprite): Sprite[] =>
  node.visible && node.alpha > 0 && node.mouseEnabled !== false
    ? [...(isButton(node) ? [node] : []), ...node.children.flatMap(buttonsIn)]
    : [];

/** The node and all above it. */
const roadOf = (node: Sprite | undefined): Sprite[] => (node ? [node, ...roadOf(node.parent)] : []);

/** Whether a point of the stage shows what lies below the node: panels and lists end at their edges. */
function shows(node: Sprite, { x, y }: Point): boolean {
  const area = node === stage ? { x: 0, y: 0, width: stage.width, height: stage.height } : node.scrollRect;
  if (!area) return true;
  const at = node.fromStage(x, y);
  return at.x >= area.x && at.y >= area.y && at.x < area.x + area.width && at.y < area.y + area.height;
}

const nameOf = (node: Sprite | undefined): string =>
  roadOf(node)
    .flatMap((above) => Object.entries(above))
    .find(([, field]) => field === node)?.[0] ?? String(node?.constructor.name);

/** Whether a view's point lies behind the head bar or the bottom tabs, as far as they are shown. */
function isUnderBar(view: Sprite, { y }: Point): boolean {
  const { uiLayer, topLayer } = ui.LayerManager.ins;
  const { headView, btnView } = topLayer.curView as GameViewUI;
  return view.parent === uiLayer && ((headView.visible && y < FREE.y) || (btnView.visible && y > FREE.y + FREE.height));
}

/** The buttons that do not take a tap on their middle, and what lies there instead. */
function covered(view: Sprite): string[] {
  return buttonsIn(view).flatMap((button) => {
    const middle = button.toStage(button.width / 2, button.height / 2);
    if (!roadOf(button).every((above) => shows(above, middle))) return [];
    const found = hit(stage, middle);
    const isHidden = isUnderBar(view, middle);
    if (roadOf(found).includes(button) && !isHidden) return [];
    const cover = isHidden ? 'a bar' : nameOf(found);
    return `${nameOf(button)} at ${middle.x.toFixed()}, ${middle.y.toFixed()} lies under ${cover}`;
  });
}

const ENTRANCE = 1000;
const PATIENCE = 6000;

/** Waits until a screen has come in and can be left; what is wrong with it by then stays wrong. */
async function faultsOf(views: readonly Sprite[]): Promise<string[]> {
  const leaves = ['beside', 'click'] as const;
  const canBeLeft = () =>
    views.some((view) => buttonsIn(view).length > 0 || leaves.some((how) => view.hasListener(how)));
  let faults: string[] = [];
  for (let ms = 0; ms < PATIENCE; ms += 50) {
    frames.step(50);
    await new Promise((next) => setTimeout(next));
    if (ms < ENTRANCE) continue;
    faults = canBeLeft() ? views.flatMap(covered) : ['there is no way out'];
    if (faults.length === 0) break;
  }
  return faults;
}

test('in the main frame every button of every screen takes the tap on its middle', async () => {
  await loadPictures();
  ui.SceneMananger.ins.enter(ui.SceneMananger.GAME_SCENE);
  play(1000);
  const faults: Record<string, string[]> = {};
  for (const [name, open] of allScreens().filter(([name]) => !(name in login))) {
    const before = viewsOnStage();
    const screen = await stands(name, open);
    const found = await faultsOf(viewsOnStage().filter((view) => !before.includes(view)));
    if (found.length) faults[name] = found;
    screen?.dispose();
    play(500);
  }
  ui.SceneMananger.ins.leave();
  expect(faults).toEqual({});
}, 300_000);
