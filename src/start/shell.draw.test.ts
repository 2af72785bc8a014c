/*
 * Starts `Game` against a fake native shell and checks when the login scene opens and what the
 * shell's events do. `start` creates the shell and the game, `tell` and `shell.send` play the
 * shell's part, and `pass` moves the frame clock while real timers let failed loads settle. The
 * scenes are stubs that write their ids into `entered`. No file is served, so the start has to
 * manage without.
 */
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { AndroidJSCallUtil, GameConfig, SoundsManager } from '../core';
import { frames, provideHost, provideShell, stage } from '../engine';
import { FakeShell } from '../engine/platform/fakeShell';
import { serveFiles } from '../engine/testFiles';
import { ClientSender, WebSocketManager } from '../net';
import { SceneMananger } from '../ui';
import { Game } from './Game';

const { LOGIN_SCENE, PRE_LOAD_SCENE, GAME_SCENE } = SceneMananger;
const { VERSION } = GameConfig;
const OTHER = '9.9.9';

/** Scenes in the order in which they were entered. */
const entered: number[] = [];
let shell: FakeShell;

beforeAll(async () => {
  await stage.start();
  // Set after the real start above, so that the stage runs once and further starts by each new
  // `Game` do nothing.
  vi.spyOn(stage, 'start').mockResolvedValue();
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  vi.spyOn(console, 'log').mockImplementation(() => {});
  frames.manual();
  for (const id of [LOGIN_SCENE, PRE_LOAD_SCENE, GAME_SCENE])
    SceneMananger.ins.register(id, () => ({
      enter: () => entered.push(id),
      // Spreading `false` adds nothing, so the login scene alone gets a `logout`.
      leave() {},
      ...(id === LOGIN_SCENE && { logout() {} }),
    }));
});

beforeEach(() => {
  entered.length = 0;
  // No file can be loaded.
  serveFiles({});
  GameConfig.SWITCH_ZIPUPDATE = false;
});

afterEach(() => {
  provideShell(undefined);
  provideHost();
});

async function start(os: string): Promise<void> {
  shell = new FakeShell(os);
  // Every start also has to survive phone data that cannot be parsed.
  shell.answers.getPhoneInfo = 'no JSON';
  provideShell(shell);
  await new Game({ loginShown() {}, showTap() {} }).start();
}

/** Waits until all loads have failed. */
const settle = () => new Promise((next) => setTimeout(next, 30));

async function pass(ms = 100): Promise<void> {
  await settle();
  // Time goes in frames of at most 1000 ms: 9900 becomes nine frames of 1000 and one of 900.
  for (let left = ms; left > 0; left -= 1000) frames.step(Math.min(left, 1000));
  await settle();
}

const tell = (gameVersion: string) => shell.send({ type: AndroidJSCallUtil.GAME_VERSION, gameVersion });

test.each([
  ['android', ['com.tmw.dragon.JSBridge', 'checkGameVersion', VERSION], []],
  ['ios', ['JSBridge', 'checkGameVersion:', VERSION], [LOGIN_SCENE]],
  ['harmony', undefined, [LOGIN_SCENE]],
])('the shell on %s is asked for its version, and only Android waits for the answer', async (os, question, scenes) => {
  await start(os);
  await pass();
  expect([shell.calls.at(-1), entered]).toEqual([question, scenes]);
  expect([shell.awake, shell.alerts, shell.loadingPercent]).toEqual([true, false, scenes.length * 100]);
  // On Android the first answer matches and starts the game, so the differing second one comes too
  // late for an update. On the other systems both come after the login scene.
  GameConfig.SWITCH_ZIPUPDATE = true;
  tell(VERSION);
  tell(OTHER);
  await pass();
  expect([entered, shell.update]).toEqual([[LOGIN_SCENE], undefined]);
});

test('without a version from the shell, the game starts after ten seconds', async () => {
  await start('android');
  await pass(9900);
  expect(entered).toEqual([]);
  // 9900 + 100 reaches the ten seconds. The version told after that must not open the login scene
  // again.
  await pass();
  tell(OTHER);
  await pass();
  expect(entered).toEqual([LOGIN_SCENE]);
});

test("with updates disabled, the game starts whatever the shell's version", async () => {
  await start('android');
  tell(OTHER);
  await pass();
  expect([entered, shell.update]).toEqual([[LOGIN_SCENE], undefined]);
});

test.each([
  ['is installed', () => shell.update?.done()],
  ['cannot be downloaded', () => shell.update?.event('downloadError', 0)],
  ['cannot be unpacked', () => shell.update?.event('updateError', 0)],
] as const)('the game starts when an archive %s, and ignores later reports', async (_, ends) => {
  GameConfig.SWITCH_ZIPUPDATE = true;
  await start('android');
  const bare = stage.childCount;
  tell(OTHER);
  // The repeated version must not open a second progress view: the stage may hold one child more
  // than `bare`.
  tell(OTHER);
  shell.update?.event('downloading', 45.5);
  // 200 seconds are far over the ten-second limit, which must not start the game during a
  // download.
  await pass(200_000);
  expect([entered, stage.childCount]).toEqual([[], bare + 1]);
  expect(stage.children.at(-1)).toMatchObject({
    progressTxt: { text: '加载进度45.5%' },
    progressBar: { scrollRect: { x: 327 } },
  });
  // The view closes at 100 percent, before `ends` reports the outcome.
  shell.update?.event('downloading', 100);
  expect(stage.childCount).toBe(bare);
  ends();
  shell.update?.event('downloading', 50);
  shell.update?.event('updateError', 0);
  shell.update?.done();
  await pass();
  expect(entered).toEqual([LOGIN_SCENE]);
});

test("the channel's login, logout and relogin events work in every scene", async () => {
  const login = vi.spyOn(ClientSender, 'ReqUserQuickLogin').mockReturnValue();
  const heart = vi.spyOn(WebSocketManager.ins, 'removeHeartReq');
  await start('ios');
  await pass();
  const news = (type: number, token = '') => shell.send({ type, agentId: '7', channelId: 'c', channelUid: 'u', token });
  const tokens = () => login.mock.calls.map(([, , , token]) => token);
  const { GAME_LOGIN, GAME_LOGOUT, GAME_RELOGIN } = AndroidJSCallUtil;

  news(GAME_LOGIN, 'a');
  expect(login).toHaveBeenCalledWith('7', 'c', 'u', 'a');
  SceneMananger.ins.enter(GAME_SCENE);
  news(GAME_RELOGIN, 'b');
  await pass(1000);
  // The logins are due at 2000 and 3000 ms, each 2000 after its event, so the second relogin must
  // neither replace nor delay the first.
  news(GAME_RELOGIN, 'c');
  await pass(1000);
  expect(tokens()).toEqual(['a', 'b']);
  await pass(1000);
  expect(tokens()).toEqual(['a', 'b', 'c']);

  SceneMananger.ins.enter(PRE_LOAD_SCENE);
  news(GAME_LOGOUT);
  // The relogin with `c` adds no entry, since the login scene is already open, yet it stops the
  // heartbeat too: two relogins and one logout make 3 calls.
  expect(entered).toEqual([LOGIN_SCENE, GAME_SCENE, LOGIN_SCENE, PRE_LOAD_SCENE, LOGIN_SCENE]);
  expect(heart).toHaveBeenCalledTimes(3);
});

test('without a connection, the start waits until the server has answered for every file', async () => {
  const answered = serveFiles({});
  const { fetch } = globalThis;
  const attempts = new Map<string, number>();
  globalThis.fetch = async (input) => {
    const url = String(input);
    attempts.set(url, (attempts.get(url) ?? 0) + 1);
    // Attempts 1 to 4 fail like a broken network, and the fifth gets the server's answer that the
    // file is missing.
    if (attempts.get(url) === 5) return fetch(input);
    throw new TypeError('network error');
  };
  provideHost({ setTimeout: (next) => setTimeout(next) });
  await start('ios');
  await vi.waitFor(() => expect(entered).toEqual([LOGIN_SCENE]), 30_000);
  expect(answered).toEqual(expect.arrayContaining(['version.json', 'settings.json', 'res/config/module.xml']));
});

test('sound stops while the app is in the background', async () => {
  const sounds = SoundsManager.ins;
  const [stopped, played] = [vi.spyOn(sounds, 'stopAll'), vi.spyOn(sounds, 'playCurMusic')];
  await start('android');
  for (const isRun of [false, true]) shell.send({ type: AndroidJSCallUtil.APP_BACKGROUND_RUN, isRun });
  shell.send({ type: 99 });
  expect([stopped.mock.calls.length, played.mock.calls.length]).toEqual([1, 1]);
});
