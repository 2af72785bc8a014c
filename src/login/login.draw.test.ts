/*
 * Checks what the login screen and the server entry send, and when, without a network. Connecting
 * is mocked, taps go to stage coordinates, and `opened` plays the part of the connection event.
 */
import { afterEach, beforeAll, expect, test, vi } from 'vitest';
import { EventManager, GameConfig } from '../core';
import { frames, stage, storage } from '../engine';
import { serveFiles } from '../engine/testFiles';
import { tap } from '../engine/testPointer';
import { ClientSender, WebSocketManager } from '../net';
import { GameDataManager } from '../state';
import { ServerInfoVo } from '../tables';
import { LayerManager, TipsManager } from '../ui';
import { EnterGameMediator } from './EnterGameMediator';
import { LoginMediator } from './LoginMediator';

/**
 * No socket is opened, so requests wait until `opened` is called.
 */
const connect = vi.spyOn(WebSocketManager.ins, 'connect').mockImplementation(() => {});
const tip = vi.spyOn(TipsManager.ins, 'showCenterFloatMsg').mockImplementation(() => {});

beforeAll(async () => {
  await stage.start();
  frames.manual();
  LayerManager.ins.init();
  serveFiles({});
});
// Clears the recorded calls but keeps the mocked implementations.
afterEach(() => vi.clearAllMocks());

const opened = () => EventManager.ins.dispatchEvent(EventManager.SERVER_CONNECTED);

test('a login made before the gate is connected is sent on connection', () => {
  const asked: string[][] = [];
  vi.spyOn(ClientSender, 'registerReq').mockImplementation((...account) => asked.push(['register', ...account]));
  vi.spyOn(ClientSender, 'loginReq').mockImplementation((...account) => asked.push(['login', ...account]));
  const screen = new LoginMediator().open();
  const { inputAccount, inputPwd } = screen.getView();
  Object.assign(inputAccount, { text: ' minna' });
  Object.assign(inputPwd, { text: 'secret' });
  // The register button covers x 144 to 316 and y 898 to 978 on the stage: its own position plus
  // that of boxLogin.
  tap(230, 940);
  tap(470, 940);
  // The second login tap must not add a second request.
  tap(470, 940);
  expect([asked, storage.get('loginAccount')]).toEqual([[], ' minna']);
  opened();
  // The second connection shows that the queue was emptied by the first.
  opened();
  expect(asked).toEqual(['register', 'login'].map((what) => [what, ' minna', 'secret']));
  screen.dispose();
});

test('the requested server is entered, even if another one is selected meanwhile', () => {
  const entered = vi.spyOn(ClientSender, 'loginServReq').mockImplementation(() => {});
  const state = GameDataManager.ins;
  // Without a server, start may only show the message.
  state.curServerInfo = undefined;
  const screen = new EnterGameMediator().open();
  // The entrance starts with the first rendered frame.
  for (let i = 0; i < 3; i++) frames.step(400);
  const start = () => tap(375, 1020);
  start();
  expect([connect.mock.calls, tip.mock.calls]).toEqual([[], [['暂无可用服务器，请稍后重新登录']]]);

  // Id and port are equal, so the expected calls show which server was used. State 4 is above the
  // known ones, and showServer limits it to 2.
  const servers = [1, 2].map((serverId) =>
    Object.assign(new ServerInfoVo(), { serverId, serverName: `${serverId}`, ip: 'host', port: serverId, state: 4 }),
  );
  state.curServerInfo = servers[0];
  start();
  state.curServerInfo = servers[1];
  // Set to true to prove that the connection resets it.
  GameConfig.isNewPlayer = true;
  opened();
  expect([connect.mock.calls, entered.mock.calls, GameConfig.isNewPlayer]).toEqual([[['host', 1]], [[1]], false]);
  screen.dispose();
});
