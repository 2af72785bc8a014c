/*
 * Takes new and returning players from the login window into the game, and closes the connection
 * at several points on the way. The tests build on each other: the first registers `minna` and
 * creates the character 米娜, whose account and name the later ones use. The game is opened for
 * these tests alone and closed at the end, as they reload the page and change its speed.
 */
import { afterAll, expect, test, vi } from 'vitest';
import { Game } from './game.ts';

const game = await Game.open();
const { site, server } = game;

afterAll(() => game.close());

/**
 * Does the action first and then waits for the message, so a text that appears late is found too.
 */
const expectError = async (text: string, act: () => Promise<void>) => {
  await act();
  await game.reads(text);
};

/** Selects a server by its row. */
const selectServer = async (row: number, name: string) => {
  await game.tap('btnSelect');
  await game.tapCell('listServer', row);
  await game.misses('listServer');
  expect(await site.texts()).toContain(name);
};

const waitForConnection = () => {
  // Evaluated inside the page, where the import returns the module instance that the running game
  // uses. Importing it in the test would give a separate copy without the page's connection.
  const isConnected = `import('/src/net/index.ts').then(({ WebSocketManager }) => WebSocketManager.ins.connected)`;
  return vi.waitUntil(() => site.page.evaluate(isConnected), { timeout: 60_000, interval: 100 });
};

/** Closes the connection, and confirms the message about it. */
const loseConnection = async () => {
  // The page must be connected, or there would be nothing to close and no message to confirm.
  await waitForConnection();
  server.disconnect();
  await game.reads('服务器断开连接，请重新登录！');
  await game.tap('btnConfirSure');
};

test('a new player registers, selects a server, creates a character and enters the game', async () => {
  await site.visit('');
  await expectError('用户名不能为空!', () => game.tap('btnLogin'));
  await expectError('账号或密码错误！', () => game.login('minna', 'wrong'));
  await game.register('minna');
  // The second round picks the row that is already selected, which must close the list just the
  // same.
  for (const _ of ['first', 'again']) await selectServer(1, '龙语森林');
  await game.tap('imgStart');

  await expectError('包含非法字符(若为名称则只含中英文及数字)', async () => {
    await game.type('inputName', '小<b>');
    await game.tap('btnSure');
  });
  await game.type('inputName', '米娜');
  await game.tap('btnSure');
  await game.sees('btnHome');
  // The first fight hides the head bar. The player's data must be complete before the first visit to the village.
  const known = `import('/src/state/index.ts').then(({ GameDataManager: { ins } }) =>
    [ins.selfPlayerData.playerName, ins.bagGoodsDic.length > 0])`;
  expect(await site.page.evaluate(known)).toEqual(['米娜', true]);
});

test('a lost connection leads back to the login, where the player can enter again', async () => {
  await loseConnection();
  await game.sees('boxLogin');
  // The login window must still hold the account name, so only the password is typed.
  expect(await site.read('inputAccount', 'text')).toBe('minna');
  await game.type('inputPwd', 'secret');
  await site.page.keyboard.press('Enter');
  await game.tap('imgStart');
  await game.sees('btnHome');
  expect(await site.texts()).toContain('米娜');
});

test('a full server and a taken name are reported; a lost connection keeps a new player’s input', async () => {
  await site.visit('');
  await game.register('second');
  await selectServer(2, '无尽沙漠');
  await expectError('登录玩家数量达到上限', () => game.tap('imgStart'));
  await selectServer(0, '晨曦之地');
  await game.tap('imgStart');
  await game.type('inputName', '米娜');
  // The name belongs to the character from the first test.
  await expectError('角色名称重复', () => game.tap('btnSure'));
  await game.tap('btnClose');
  await game.tap('imgStart');
  await game.type('inputName', '小米娜');
  await loseConnection();
  expect(await site.read('inputName', 'text')).toBe('小米娜');
  // The name can only be sent once the page has connected again.
  await waitForConnection();
  await game.tap('btnSure');
  await game.misses('inputName');
  expect(server.world.all.map(({ state }) => state.name)).toContain('小米娜');
});

test('after a connection lost at the login, at the server selection or while loading, the player can log in again', async () => {
  await site.visit('');
  // Back to real time. The 0.2 used further down stretches a timer of 100 ms to 500 ms.
  await site.hurry(1);
  await game.sees('boxLogin');
  await loseConnection();
  await game.login('minna', 'secret');
  await game.sees('imgStart');
  await loseConnection();
  await selectServer(1, '龙语森林');
  // Slows the game down, since loading would finish before the connection is closed.
  await site.hurry(0.2);
  await game.tap('imgStart');
  await game.sees('boxLoading');
  // The connection is lost during loading. The message may only appear afterwards.
  server.disconnect();
  await game.reads('服务器断开连接，请重新登录！');
  await game.sees('boxLogin');
  expect(site.faults).toEqual([]);
});

test('if the code of the game has not arrived, the player can reload the page', async () => {
  // The route stays on the page, so a test that has to enter the game belongs before this one.
  await site.page.route('**/screens-*.js', (route) => route.abort());
  await site.visit('');
  await game.login('minna', 'secret');
  await selectServer(1, '龙语森林');
  await game.tap('imgStart');
  await game.reads('游戏加载失败，点击确定重新载入');
  await game.reaches('btnConfirSure');
  const [x, y] = await site.middle('btnConfirSure');
  // The wait for `load` begins before the click, so that even a quick reload is noticed.
  await Promise.all([site.page.waitForEvent('load'), site.page.mouse.click(x, y)]);
});
