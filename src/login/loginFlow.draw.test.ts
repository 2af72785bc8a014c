/*
 * Plays the login from the gate to the role creation on the real scene and screens, with
 * TestSocket in place of the browser's WebSocket. Each test begins on a freshly entered login
 * screen. The helpers build on each other: logIn reaches the server entry, enterServer opens the
 * connection to the game server, and makeRole answers it with NO_ROLE. As a new connection brings
 * a new socket, `line` looks up the latest one at each call.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { AndroidJSCallUtil } from '../core';
import { type Button, frames, type Image, stage, type TextInput } from '../engine';
import { serveFiles } from '../engine/testFiles';
import { tap } from '../engine/testPointer';
import { Protocol, WebSocketManager } from '../net';
import { loadSchemas } from '../net/loadSchemas';
import { TestSocket } from '../net/testSocket';
import { handleShellEvent } from '../start/shellEvents';
import { GameDataManager } from '../state';
import { ConfirmationDialog, LayerManager, NotifyDialog, SceneMananger, TipsManager } from '../ui';
import { LoginScene } from './LoginScene';

const { RESP_USER_LOGIN, RESP_SERVER_LIST, RESP_NOTICE_BOARD, RESP_SERV_ERROR, RESP_SUBSTITUTE, REQ_SERV_LOGIN } =
  Protocol;
const { uiLayer } = LayerManager.ins;
const NO_ROLE = 5;

const server = { serverId: 1, serverName: '晨曦之地', ip: 'game', port: 1, state: 2 };
const closedServer = { ...server, serverId: 3, serverName: '无尽沙漠', state: 0 };
/**
 * With two rows, the index is the draw times 1, rounded up: 1 for any draw above 0. So the surname
 * is 钱, and the gender test can expect a fixed name. The carriage return ends a row for the
 * parser.
 */
const names = ['赵', '钱'].map((name) => `<element surname='${name}' manname='男' womanname='女' />\r`).join('');

/**
 * The topmost screen. The empty object lets a check for a property fail and be repeated while no
 * screen is there.
 */
const shown = (): object => uiLayer.children.at(-1) ?? {};
const line = (): TestSocket => TestSocket.opened.at(-1) as TestSocket;
const start = () => tap(375, 1020);

/** Lets pending answers arrive, waits for a picture, with which animations start, and lets them finish. */
async function settle(): Promise<void> {
  await new Promise((next) => setTimeout(next, 150));
  const rendered = vi.fn();
  stage.afterRender(rendered);
  await vi.waitFor(() => {
    frames.step(50);
    expect(rendered).toHaveBeenCalled();
  }, 30_000);
  // One second of frames, longer than the 500 ms in which the login form fades in.
  for (let i = 0; i < 10; i++) frames.step(100);
}

/** Runs frames until the check passes. Screens load their images first. */
const becomes = (check: () => void) =>
  vi.waitFor(() => {
    frames.step(50);
    check();
  }, 30_000);

/**
 * Further answers travel in the same message as the login and the server list.
 */
async function logIn(...more: Parameters<TestSocket['answer']>): Promise<void> {
  line().open();
  const serverInfoList = [server, closedServer];
  line().answer([RESP_USER_LOGIN, { state: 1, code: 'x' }], [RESP_SERVER_LIST, { serverInfoList }], ...more);
  // The login form has no such button, so it marks the server entry.
  await becomes(() => expect(shown()).toHaveProperty('btnRegster'));
  await settle();
}

/**
 * Leaves the game server's connection open and its login unanswered, so that a test can choose the
 * answer.
 */
async function enterServer(): Promise<void> {
  start();
  await settle();
  line().open();
}

async function makeRole(): Promise<void> {
  await enterServer();
  line().answer([RESP_SERV_ERROR, { code: NO_ROLE }]);
  await becomes(() => expect(shown()).toHaveProperty('inputName'));
  await settle();
}

beforeAll(async () => {
  await stage.start();
  await loadSchemas();
  frames.manual();
  LayerManager.ins.init();
  serveFiles({ 'res/config/player_random_name.xml': names });
  // Has to precede the first login scene, which connects as soon as it opens.
  vi.stubGlobal('WebSocket', TestSocket);
  SceneMananger.ins.register(SceneMananger.LOGIN_SCENE, () => new LoginScene());
});

beforeEach(async () => {
  // Without a former selection, the server list selects its first entry.
  GameDataManager.ins.curServerInfo = undefined;
  SceneMananger.ins.enter(SceneMananger.LOGIN_SCENE);
  await settle();
});

test('a notice in the same message as the server list is shown', async () => {
  // The server list comes first and closes the login screen, so the notice must be shown without
  // it.
  await logIn([RESP_NOTICE_BOARD, { noticeInfo: { title: '公告', content: '欢迎' } }]);
  await becomes(() => expect([NotifyDialog.ins.isStaged, NotifyDialog.ins.txt_content.text]).toEqual([true, '欢迎']));
  NotifyDialog.ins.dispose();
});

test.each([
  ['the server entry', async () => {}],
  ['the role creation', makeRole],
])('a new channel account returns from %s to a working login screen', async (_, goOn) => {
  await logIn();
  await goOn();
  // Kept because `line` returns the new socket after the return to the login.
  const before = line();
  handleShellEvent({ type: AndroidJSCallUtil.GAME_RELOGIN, agentId: '1', channelUid: 'other' }, () => {});
  await becomes(() => expect(shown()).toHaveProperty('boxLogin'));
  await settle();
  // 3 is CLOSED in the WebSocket standard.
  expect(before.readyState).toBe(3);
  expect(uiLayer.childCount).toBe(1);
  line().open();
  // Another 1.2 s of frames, to show that nothing follows the one quick login.
  for (let i = 0; i < 12; i++) frames.step(100);
  expect(line().sentIds).toEqual([Protocol.REQ_USER_QUICK_LOGIN]);
  // Closing a login screen switches this off, so the check fails if an old one closes after the
  // new one has opened.
  expect(WebSocketManager.ins.reconnects).toBe(true);
});

test('the shell is asked for a login again after a refused one, and after a lost connection', async () => {
  // The screen is already open, so its first call isn't counted. The 1 below is the call after the
  // refusal.
  const loginBySdk = vi.spyOn(AndroidJSCallUtil, 'loginBySdk').mockReturnValue(true);
  line().open();
  line().answer([RESP_USER_LOGIN, { state: 4 }]);
  await settle();
  // 20 × 100 ms is the 2 s for which the refusal stays readable.
  for (let i = 0; i < 20; i++) frames.step(100);
  expect(loginBySdk).toHaveBeenCalledTimes(1);
  line().close();
  line().onclose();
  WebSocketManager.ins.returnLoginView();
  await settle();
  // Still 1: after the loss, the shell isn't asked until the gate is connected again.
  expect(loginBySdk).toHaveBeenCalledTimes(1);
  line().open();
  expect(loginBySdk).toHaveBeenCalledTimes(2);
  loginBySdk.mockRestore();
});

test('"start" connects and sends one request until the server answers or the connection is lost', async () => {
  const tip = vi.spyOn(TipsManager.ins, 'showCenterFloatMsg').mockImplementation(() => {});
  await logIn();
  const refused = () => line().answer([RESP_SERV_ERROR, { code: 0 }]);
  const isOnline = () => line().answer([RESP_SUBSTITUTE, {}]);
  // Three ways to end a pending login: an error, an account already online, and a lost connection.
  // Each must release the button for the next round.
  for (const ends of [refused, isOnline, () => line().onclose()]) {
    start();
    await settle();
    const socket = line();
    // Tapped again while connecting, and below once more while the login is unanswered. Neither
    // tap may open a socket or send a request.
    start();
    await settle();
    socket.open();
    start();
    await becomes(() => expect([line() === socket, socket.sentIds]).toEqual([true, [REQ_SERV_LOGIN]]));
    ends();
    await settle();
    // Closed after each round, so that it can't cover the button in the next one.
    ConfirmationDialog.ins.dispose();
  }
  // Two messages for three rounds: the lost connection adds none here.
  expect(tip.mock.calls).toEqual([['login.code0'], ['账号已在线，请稍后再试']]);
  const lines = TestSocket.opened.length;
  start();
  await settle();
  expect(TestSocket.opened.length).toBe(lines + 1);
  // The server can't be reached.
  for (let second = 0; second < 10; second++) frames.step(1000);
  start();
  await settle();
  expect(TestSocket.opened.length).toBe(lines + 2);
});

test('changing the gender keeps the name', async () => {
  await logIn();
  await makeRole();
  const { inputName, imgMan, imgWoman } = shown() as Record<'imgMan' | 'imgWoman', Image> & { inputName: TextInput };
  const choose = (portrait: Image) => {
    // With a fixed size of 100, the point (50, 50) is the middle of the portrait.
    Object.assign(portrait, { width: 100, height: 100 });
    const { x, y } = portrait.toStage(50, 50);
    tap(x, y);
    return inputName.text;
  };
  // A name drawn anew for the woman would end in 女.
  expect([choose(imgWoman), choose(imgMan)]).toEqual(['钱男', '钱男']);
});

test('a blank name is not sent', async () => {
  const tip = vi.spyOn(TipsManager.ins, 'showCenterFloatMsg').mockImplementation(() => {});
  await logIn();
  await makeRole();
  const { inputName, btnSure } = shown() as { inputName: TextInput; btnSure: Button };
  inputName.text = ' ';
  const { x, y } = btnSure.toStage(btnSure.width / 2, btnSure.height / 2);
  tap(x, y);
  // The server login is the only request sent, so no role was asked for.
  expect([tip.mock.lastCall, line().sentIds]).toEqual([['名字不能为空'], [REQ_SERV_LOGIN]]);
});

test('a selected server stays selected, with its latest address and state', async () => {
  // Same id as the second listed server, but another address and state. A lost selection would
  // give the first server instead.
  GameDataManager.ins.curServerInfo = { ...closedServer, ip: 'former', state: 2 };
  await logIn();
  expect(GameDataManager.ins.curServerInfo).toEqual(closedServer);
});

test.each([
  ['the server entry', enterServer],
  ['the role creation', makeRole],
])('an unknown login returns from %s to the login screen', async (_, goOn) => {
  await logIn();
  await goOn();
  // Code 2 means that the server doesn't know the login, so both screens have to give way.
  line().answer([RESP_SERV_ERROR, { code: 2 }]);
  await becomes(() => expect(shown()).toHaveProperty('boxLogin'));
});
