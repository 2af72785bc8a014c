/*
 * Drives the clan's screens on a test stage: buttons are tapped or emit clicks, server answers are
 * fed in through receive, and two spies record the floating messages and the applications. The
 * spies and the player's data are shared by the tests, so they are reset before each one. Each
 * test disposes of the screen it opened at its end.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { openStageWithTables } from '../battle/testStage';
import { tap } from '../engine/testPointer';
import { type ClansInfo, ClientSender, Protocol } from '../net';
import { receive } from '../net/testHandlers';
import { GameDataManager } from '../state';
import { TipsManager } from '../ui';
import { BoardMainMediator } from './board/BoardMainMediator';
import { ClanApplyMediator } from './join/ClanApplyMediator';
import { ClanDetailMediator } from './join/ClanDetailMediator';

const shown = vi.spyOn(TipsManager.ins, 'showCenterFloatMsg');
/**
 * Replaced by a stub, so no real application goes out.
 */
const sent = vi.spyOn(ClientSender, 'reqClansApplyJoin').mockReturnValue(true);

beforeAll(openStageWithTables);

beforeEach(() => {
  // Exactly the limits of the clan in the first test. Its first case therefore shows that meeting
  // them is enough, and the other two fall short by one.
  Object.assign(GameDataManager.ins.selfPlayerData, { level: 20n, force: 900n });
  shown.mockClear();
  sent.mockClear();
});

test.each([
  ['everybody who fits', {}, undefined],
  ['weak players', { force: 899n }, '战力不满足该帮派条件'],
  ['beginners', { level: 19n }, '等级不满足该帮派条件'],
])('an application from a clan’s details: %s', (_, player, tip) => {
  Object.assign(GameDataManager.ins.selfPlayerData, player);
  const clan = { clansId: 9n, clansName: '云海', masterName: '石头', lv: 1, checkLv: 20, checkForce: 900 };
  const card = new ClanDetailMediator(undefined, clan as ClansInfo).open();
  card.getView().btn_Apply.emit('click');
  expect(shown.mock.calls).toEqual(tip ? [[tip]] : []);
  expect(sent.mock.calls).toEqual(tip ? [] : [[9n]]);
  // A refused application leaves the card open; one that was sent closes it.
  expect(card.disposed).toBe(!tip);
  card.dispose();
});

test('an application from the list: full clans refuse it, others get it once', () => {
  // Two clans of level 1 whose ids equal their member counts, so the 19n expected below identifies
  // the second one.
  const clansInfoList = [20, 19].map(
    (memberNum) => ({ clansId: BigInt(memberNum), clansName: '云海', lv: 1, memberNum }) as ClansInfo,
  );
  const screen = new ClanApplyMediator(undefined, { clansInfoList }).open();
  const { pan_ClanList } = screen.getView();
  const canApply = () => pan_ClanList.cells.map(({ btn_Apply }) => btn_Apply.mouseEnabled);
  for (const { btn_Apply } of pan_ClanList.cells) {
    // A tap needs a point on the stage, so the middle of the button is converted from its own
    // coordinates.
    const { x, y } = btn_Apply.toStage(btn_Apply.width / 2, btn_Apply.height / 2);
    tap(x, y);
  }
  expect(shown.mock.calls).toEqual([['该帮派人数已满,请选择其他帮派申请'], ['已申请']]);
  expect(sent.mock.calls).toEqual([[19n]]);
  // The full clan's button stays usable, while the other is switched off after its application.
  expect(canApply()).toEqual([true, false]);
  // A refresh with the same clans draws the rows anew, which enables the second button again.
  receive(Protocol.RES_CLANS_LIST_REFRESH, { clansInfoList });
  expect(canApply()).toEqual([true, true]);
  screen.dispose();
});

test('new clans to join are shown from the first', () => {
  const clansInfoList = Array.from({ length: 20 }, (_, i) => ({ clansId: BigInt(i), clansName: '云海' }) as ClansInfo);
  const screen = new ClanApplyMediator(undefined, { clansInfoList }).open();
  const { pan_ClanList } = screen.getView();
  // Moves the first row out of view. Without this step the last expectation would hold even if a
  // refresh did not scroll back.
  pan_ClanList.scrollTo(9);
  expect(pan_ClanList.cellAt(0)).toBeUndefined();
  receive(Protocol.RES_CLANS_LIST_REFRESH, { clansInfoList });
  expect(pan_ClanList.cellAt(0)).toBeDefined();
  screen.dispose();
});

test('a board that was closed and reopened before its answer arrived shows its contents once', () => {
  const board = new BoardMainMediator(1).open();
  const numbers = { lv: 1, exp: 0, todayValue: 0, todayMoney: 0 };
  const info = { clansName: '云海', ...numbers, logList: [], donateList: [], todayIdList: [] };
  // The second answer must add nothing. Without the check in the mediator, each sprite would end
  // up with two children.
  for (let i = 0; i < 2; i++) receive(Protocol.RES_CLANS_NOTICE_INFO, info);
  const { spr_Top, spr_Button } = board.getView();
  expect([spr_Top.childCount, spr_Button.childCount]).toEqual([1, 1]);
  board.dispose();
});
