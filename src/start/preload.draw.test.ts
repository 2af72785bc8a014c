/*
 * Drives the preload scene and its progress bar with faked file loads and hand-stepped frames,
 * then checks which scenes follow. `preload` serves the files and enters the scene, `steps` lets
 * loads settle and advances the bar, and the stub scenes write their ids into the shared
 * `entered`. `beforeEach` restores the connection, the feature loading and the new-player flag
 * that single tests change.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { fire, GameConfig } from '../core';
import { frames, provideHost, stage } from '../engine';
import { serveFiles, testPicture } from '../engine/testFiles';
import { SERVER_LOST, WebSocketManager } from '../net';
import { LayerManager, SceneMananger } from '../ui';
import { PreLoadingView } from './PreLoadingView';
import { PreLoadScene } from './PreLoadScene';

const { LOGIN_SCENE, PRE_LOAD_SCENE, GAME_SCENE } = SceneMananger;
const { uiLayer } = LayerManager.ins;
const bar = { 'unpack/preload/progressBg.png': testPicture(600, 40, 'red') };

const entered: (number | string)[] = [];
const link = vi.spyOn(WebSocketManager.ins, 'connected', 'get');
const loadFeatures = vi.fn<() => Promise<void>>();

beforeAll(async () => {
  await stage.start();
  frames.manual();
  LayerManager.ins.init();
  for (const way of ['log', 'warn', 'error'] as const) vi.spyOn(console, way).mockImplementation(() => {});
  for (const id of [LOGIN_SCENE, GAME_SCENE])
    SceneMananger.ins.register(id, () => ({ enter: () => entered.push(id), leave() {} }));
  // Calls `done` before it returns its handle, so the scene has to cope with a story that ends at
  // once.
  const story = (done: () => void) => {
    entered.push('story');
    done();
    return { destroy() {} };
  };
  SceneMananger.ins.register(PRE_LOAD_SCENE, () => new PreLoadScene(loadFeatures, story));
  // The delay is dropped, so waits that the engine asks of the host end on the next timer turn,
  // and `random` is fixed to keep runs alike.
  provideHost({ random: () => 0.5, setTimeout: (next) => setTimeout(next) });
});

beforeEach(() => {
  // Emptied in place, because the stub scenes hold this very array.
  entered.length = 0;
  link.mockReturnValue(true);
  loadFeatures.mockResolvedValue();
  GameConfig.isNewPlayer = false;
});

/** Starts the preload as the login screens do. Returns the list of requested URLs. */
function preload(files: Parameters<typeof serveFiles>[0]): string[] {
  const asked = serveFiles(files);
  PreLoadingView.ins.show();
  SceneMananger.ins.enter(PRE_LOAD_SCENE);
  return asked;
}

/** Runs that many frames. The bar grows by 16 pixels in each. */
async function steps(count: number): Promise<void> {
  await new Promise((next) => setTimeout(next, 50));
  for (let i = 0; i < count; i++) frames.step(16);
  await new Promise((next) => setTimeout(next, 50));
}

test.each<[string, () => unknown, (number | string)[]]>([
  ['to the game', () => {}, [GAME_SCENE]],
  ['to the story and the game for a new player', () => (GameConfig.isNewPlayer = true), ['story', GAME_SCENE]],
  ['to the login if the connection is lost', () => link.mockReturnValue(false), [LOGIN_SCENE]],
  [
    'to the login if the code of the screens is missing',
    () => loadFeatures.mockRejectedValue('offline'),
    [LOGIN_SCENE],
  ],
])('with all files missing, the progress bar still completes and leads %s', async (_, happens, scenes) => {
  happens();
  preload({});
  await steps(80);
  expect(entered).toEqual(scenes);
  await steps(20);
  expect(uiLayer.childCount).toBe(0);
});

test('the progress bar restarts at every login, and waits near its end until everything is loaded', async () => {
  // The second round runs on the same view instance, so it would begin at the first round's end
  // value if the bar were not reset.
  for (const login of [1, 2]) {
    let loaded = () => {};
    loadFeatures.mockReturnValue(
      new Promise((done) => {
        loaded = done;
      }),
    );
    preload(bar);
    // The bar starts once its pictures are loaded.
    await vi.waitFor(async () => {
      await steps(1);
      expect(PreLoadingView.ins).toMatchObject({ timeRunValue: 16 });
    }, 50_000);
    // 16 + 29 × 16 = 480. A further 100 frames would add 1600, but the bar stops at 570 while
    // `loadFeatures` is pending.
    await steps(29);
    expect(PreLoadingView.ins).toMatchObject({ timeRunValue: 480 });
    await steps(100);
    expect(PreLoadingView.ins).toMatchObject({ timeRunValue: 570 });
    loaded();
    await steps(20);
    expect(entered).toEqual(Array(login).fill(GAME_SCENE));
  }
});

test.each([
  ['are requested until they arrive', () => {}, true],
  ['are given up if the game server is lost too', () => fire(SERVER_LOST), false],
])('files that get lost during the preload %s', async (_, happens, arrives) => {
  const asked = preload({});
  const { fetch } = globalThis;
  const failures = new Map<string, number>();
  // Counts attempts per URL: counts 0 to 4 throw as a broken network does, and the sixth attempt
  // reaches the served files.
  globalThis.fetch = async (url) => {
    const count = failures.get(String(url)) ?? 0;
    failures.set(String(url), count + 1);
    if (count < 5) throw new TypeError('network error');
    return fetch(url);
  };
  happens();
  await vi.waitFor(async () => {
    await steps(10);
    expect(entered).toEqual([GAME_SCENE]);
  }, 50_000);
  // The progress bar closes, so that the next login gets a new one.
  await steps(20);
  // A URL gets into `asked` only through the served `fetch`, so map.xml is there only if its
  // requests went on past five failures.
  expect(asked.includes('res/config/map.xml')).toBe(arrives);
});

test('returning to the login during the preload cancels entering the game', async () => {
  preload(bar);
  await steps(10);
  SceneMananger.ins.enter(LOGIN_SCENE);
  // The bar has to be gone at once, without another frame.
  expect(uiLayer.childCount).toBe(0);
  await steps(100);
  expect(entered).toEqual([LOGIN_SCENE]);
});
