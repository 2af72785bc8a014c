/*
 * Checks that duel screens react properly to server messages that arrive after the player has
 * moved on or while a window is open. A spy records every handler registered with the socket, and
 * `receive` plays the server by calling those recorded for a command. Each test then compares the
 * open screens or the notice button with what is expected.
 */
import { afterEach, beforeAll, expect, test, vi } from 'vitest';
import { openStageWithTables } from './battle/testStage';
import { PKApplySureMediator } from './modes/duel/PKApplySureMediator';
import { PKApplyTimeMediator } from './modes/duel/PKApplyTimeMediator';
import { PKManager } from './modes/duel/PKManager';
import { alwaysOn, join } from './modes/duel/screens';
import { Protocol, WebSocketManager } from './net';
import { GameDataManager } from './state';
import { NoticeBtnViewMgr, UIManager } from './ui';

/**
 * Installed while the module loads, before `beforeAll` registers the permanent handlers;
 * registrations made earlier than the spy would not be recorded.
 */
const handlers = vi.spyOn(WebSocketManager.ins, 'registerHandler');

beforeAll(async () => {
  await openStageWithTables();
  GameDataManager.ins.registerHandlers(alwaysOn);
  join();
});

// Screens left open would otherwise appear in the next test's `openScreens`.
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
  // The exact list also proves that the deposit window is gone in the case where it was still
  // open.
  expect(openScreens()).toEqual([PKApplyTimeMediator]);
});

test('an invitation to a duel disappears when it ends', () => {
  const { btnPK } = NoticeBtnViewMgr.ins;
  const invite = () => receive(Protocol.RES_PK_TARGET_APPLY, { playerId: 7n, playerName: 'ann', pkType: 0, force: 1 });
  invite();
  expect(btnPK.visible).toBe(true);
  receive(Protocol.RES_PK_CANCEL);
  expect(btnPK.visible).toBe(false);
  // The second round opens the invitation first, so the cancellation now has to close a window as
  // well.
  invite();
  btnPK.emit('click');
  expect(openScreens()).toEqual([PKApplySureMediator]);
  receive(Protocol.RES_PK_CANCEL);
  expect(openScreens()).toEqual([]);
});
