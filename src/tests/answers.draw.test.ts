/*
 * Delivers single server answers to real screens on a drawn stage and checks which screens are
 * open and what they show. The tables, the stage and the duel handlers are set up once, since the
 * tests share the managers. Requests to the server are replaced by spies where a test depends on
 * their result. All screens are closed after each test, so `openScreens` lists just what the
 * current test opened.
 */
import { afterEach, beforeAll, expect, test, vi } from 'vitest';
import { openStageWithTables } from '../battle/testStage';
import { ActivityManager } from '../events/activity/ActivityManager';
import { ActivityMediator } from '../events/activity/ActivityMediator';
import { SignInViewUI } from '../events/activity/pages/SignInViewUI';
import { MapWorldMediator } from '../home/map/MapWorldMediator';
import { BossStandUI } from '../modes/boss/BossStandUI';
import { join as joinBosses } from '../modes/boss/screens';
import { AgainstMainMediator } from '../modes/crusade/AgainstMainMediator';
import { PKApplySureMediator } from '../modes/duel/PKApplySureMediator';
import { PKApplyTimeMediator } from '../modes/duel/PKApplyTimeMediator';
import { PKManager } from '../modes/duel/PKManager';
import { alwaysOn, join } from '../modes/duel/screens';
import { ClientSender, Protocol } from '../net';
import { receive } from '../net/testHandlers';
import { GameDataManager } from '../state';
import { ConfigManager } from '../tables';
import { type BaseMediator, NoticeBtnViewMgr, UIManager } from '../ui';

beforeAll(async () => {
  await openStageWithTables();
  GameDataManager.ins.registerHandlers(alwaysOn);
  join();
});

afterEach(() => UIManager.ins.clearAllUIS());

const openScreens = () => [...UIManager.ins.UIObjs].map((screen) => screen.constructor);

/** Waits until a screen has loaded its pictures. */
async function viewOf<T extends BaseMediator>(screen: T): Promise<ReturnType<T['getView']>> {
  // The view is undefined until the pictures have arrived, so this polls for up to 30 seconds.
  await vi.waitFor(() => expect(screen.getView()).toBeDefined(), 30_000);
  return screen.getView() as ReturnType<T['getView']>;
}

test('the countdown of a duel opens once the invitation is sent', () => {
  PKManager.ins.showDepositView(7n);
  receive(Protocol.RES_PK_APPLY, { time: 30 });
  // The list is exact: whatever `showDepositView` opened must be closed by now.
  expect(openScreens()).toEqual([PKApplyTimeMediator]);
});

test('a countdown without time gives up at once', () => {
  const cancelled = vi.spyOn(ClientSender, 'reqPkCancel').mockReturnValue();
  PKManager.ins.showApplyTimerView(0);
  expect(openScreens()).toEqual([]);
  expect(cancelled).toHaveBeenCalledOnce();
});

test('only the latest invitation to a duel is shown', () => {
  const { btnPK } = NoticeBtnViewMgr.ins;
  for (const playerName of ['ann', 'ben'])
    receive(Protocol.RES_PK_TARGET_APPLY, { playerId: 7n, playerName, pkType: 0, force: 1 });
  btnPK.emit('click');
  const [screen] = UIManager.ins.UIObjs;
  expect(screen).toBeInstanceOf(PKApplySureMediator);
  expect((screen as PKApplySureMediator).getView().lblName1.text).toBe('ben');
  // The button is hidden after one click, so the earlier invitation isn't waiting behind the later
  // one.
  expect(btnPK.visible).toBe(false);
});

test('a second crusade target tapped before the fight begins does not replace the first', async () => {
  // Only the first request reports success; the second tap is refused, as while an answer is
  // pending.
  vi.spyOn(ClientSender, 'reqTfFight').mockReturnValueOnce(true).mockReturnValue(false);
  const { posters } = await viewOf(new AgainstMainMediator().open());
  const infoList = [1, 2].map((configId) => ({ id: BigInt(configId), configId, forceList: [], imageList: [] }));
  receive(Protocol.RES_TF_INFO, { atkNum: 5, refreshNum: 3, infoList });
  // Both taps happen without an answer in between. The refused one must not overwrite the target
  // and map that the first one stored.
  for (const { btn_Challenge } of posters.slice(0, 2)) btn_Challenge.emit('click');
  const { curAgainstId, pveMap } = GameDataManager.ins;
  expect([curAgainstId, pveMap]).toEqual([1n, ConfigManager.ins.getCrusadeInfoConfig(1)?.map]);
});

test('each giant beast has one stand on the map, even if their list arrives twice', () => {
  joinBosses();
  const { sprElements } = new MapWorldMediator().open().getView();
  const bossList = ConfigManager.ins.bossLocationDic.values.map(({ sid }) => ({ bossId: sid, hp: 1 }));
  // The second delivery has to reuse or replace the stands; adding them again would give twice
  // `bossList.length`.
  for (let i = 0; i < 2; i++) receive(Protocol.RES_BOSS_LISTINFO, { startTime: 0, bossList });
  // The container may hold other things of the map, so only the stands are counted.
  const stands = sprElements.children.filter((thing) => thing instanceof BossStandUI);
  expect(stands).toHaveLength(bossList.length);
});

test('the recharge ranking does not replace the page of the selected activity', () => {
  // With sign-in as the only entry, it is the activity whose page is shown.
  const activityList = [{ activityId: ActivityManager.ACTIVITY_SIGN_IN, isNewMsg: false }];
  Object.assign(ActivityManager.ins, { activityList });
  const { A_ViewStack } = new ActivityMediator().open().getView();
  receive(Protocol.RES_ACTIVITY_SIGN_UP_INFO, { month: 1, isSign: 0, signupDays: 0, AddUpGotList: [] });
  // This answer belongs to another activity. It arrives while sign-in is selected, and the stack
  // must still hold exactly the sign-in page.
  receive(Protocol.RES_ACTIVITY_PAY_SOLO_RANK_INFO, { payNum: 6, rank: 1, endTime: 60, rankList: [] });
  expect(A_ViewStack.children.map((page) => page.constructor)).toEqual([SignInViewUI]);
});
