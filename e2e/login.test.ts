import { afterAll, expect, test, vi } from 'vitest';
import { Game } from './game.ts';

const game = await Game.open();
const { site, server } = game;

afterAll(() => game.close());

const refuses = async (text: string, act: () => Promise<void>) => {
  await act();
  await game.reads(text);
};

/** Picks a server by its row in the list. */
const choose = async (row: number, name: string) => {
  await game.tap('btnSelect');
  const [x, y] = await site.middle('listServer');
  await site.tapAt(x, y + 52 * row - 117);
  await game.misses('listServer');
  expect(await site.texts()).toContain(name);
};

/** The line is lost, and the player has read it. */
const loseLine = async () => {
  const isConnected = `import('/src/net/index.ts').then(({ WebSocketManager }) => WebSocketManager.ins.connected)`;
  await vi.waitUntil(() => site.page.evaluate(isConnected), { timeout: 60_000, interval: 100 });
  server.disconnect();
  await game.reads('服务器断开连接，请重新登录！');
  await game.tap('btnConfirSure');
  await site.rest(600);
};

test('a new player registers, chooses a server, makes a role, sees the story and arrives', async () => {
  await site.visit('');
  await refuses('用户名不能为空!', () => game.tap('btnLogin'));
  await refuses('账号或密码错误！', () => game.login('minna', 'wrong'));
  await game.register('minna');
  await choose(1, '龙语森林');
  await game.tap('imgStart');

  await refuses('包含非法字符(若为名称则只含中英文及数字)', async () => {
    await game.type('inputName', '小<b>');
    await game.tap('btnSure');
  });
  await game.type('inputName', '米娜');
  await site.rest(600);
  await game.tap('btnSure');
  await game.sees('btnHome');
  // The first fight hides the head bar, and nothing of this may wait for the first visit to the village.
  const known = `import('/src/state/index.ts').then(({ GameDataManager: { ins } }) =>
    [ins.selfPlayerData.playerName, ins.bagGoodsDic.length > 0])`;
  expect(await site.page.evaluate(known)).toEqual(['米娜', true]);
});

test('a line lost in the game leads back to the login, and two taps lead in again', async () => {
  await loseLine();
  await game.sees('boxLogin');
  expect(await site.read('inputAccount', 'text')).toBe('minna');
  await game.type('inputPwd', 'secret');
  await site.page.keyboard.press('Enter');
  await game.tap('imgStart');
  await game.sees('btnHome');
  expect(await site.texts()).toContain('米娜');
});

test('a closed server and a taken name are told; a lost line costs a new player nothing', async () => {
  await site.visit('');
  await game.register('second');
  await choose(2, '无尽沙漠');
  await refuses('登录玩家数量达到上限', () => game.tap('imgStart'));
  await choose(0, '晨曦之地');
  await game.tap('imgStart');
  await game.type('inputName', '米娜');
  await refuses('角色名称重复', () => game.tap('btnSure'));
  await game.tap('btnClose');
  await game.tap('imgStart');
  await game.type('inputName', '小米娜');
  await loseLine();
  expect(await site.read('inputName', 'text')).toBe('小米娜');
  await game.tap('btnSure');
  await game.misses('inputName');
  expect(server.world.all.map(({ state }) => state.name)).toContain('小米娜');
});

test('a line lost at the login, before the server or while loading always leaves a way on', async () => {
  await site.visit('');
  await site.hurry(1);
  await game.sees('boxLogin');
  await loseLine();
  await game.login('minna', 'secret');
  await game.sees('imgStart');
  await loseLine();
  await choose(1, '龙语森林');
  // The bar would be full before anybody could pull the plug.
  await site.hurry(0.2);
  await game.tap('imgStart');
  await game.sees('boxLoading');
  // Whether or not the player answers before all is loaded.
  server.disconnect();
  await game.reads('服务器断开连接，请重新登录！');
  await game.sees('boxLogin');
  expect(site.faults).toEqual([]);
});
