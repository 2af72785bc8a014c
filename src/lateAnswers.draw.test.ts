import { afterEach, beforeAll, expect, test, vi } from 'vitest';
import { openStageWithTables } from './battle/testStage';
import { PKApplyTimeMediator } from './modes/duel/PKApplyTimeMediator';
import { PKManager } from './modes/duel/PKManager';
import { alwaysOn, join } from './modes/duel/screens';
import { Protocol, WebSocketManager } from './net';
import { GameDataManager } from './state';
import { UIManager } from './ui';

const handlers = vi.spyOn(WebSocketManager.ins, 'registerHandler');

beforeAll(async () => {
  await openStageWithTables();
  GameDataManager.ins.registerHandlers(alwaysOn);
  join();
});

afterEach(() => UIManager.ins.clearAllUIS());

/** Passes an answer to all its handlers. Those of closed screens ignore it. */
function receive(id: number, message: object = {}): void {
  for (const [cmd, handler] of handlers.mock.calls) if (cmd === id) handler.success(message);
}

const openScreens = () => [...UIManager.ins.UIObjs].map((screen) => screen.constructor);

test.each([
  ['open', () => {}],
  ['closed', () => UIManager.ins.clearAllUIS()],
])('the countdown of a duel opens if the deposit window is %s', (_, prepare) => {
  PKManager.ins.showDepositView(7n);
  prepare();
  receive(Protocol.RES_PK_APPLY, { time: 30 });
  expect(openScreens()).toEqual([PKApplyTimeMediator]);
});
