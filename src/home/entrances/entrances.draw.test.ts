/*
 * Drives the entrances on a stage with events, server messages and taps, and reads which dots are
 * visible. The tests share one `QuestEnterView`, so `beforeEach` shows it on a new host and clears
 * its dots. The last test uses the same host for the chest with rewards for time online.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { EventManager } from '../../core';
import { Sprite, stage } from '../../engine';
import { ActivityManager } from '../../events/activity/ActivityManager';
import { ResOnlineRewardHandler } from '../../events/rewards/handlers';
import { OnlineRewardsView } from '../../events/rewards/OnlineRewardsView';
import { Protocol } from '../../net';
import { receive } from '../../net/testHandlers';
import { ENTRIES_UPDATE, GameDataManager } from '../../state';
import { ModuleManager, TipsManager } from '../../ui';
import { openStage } from '../testStage';
import { QuestEnterView } from './QuestEnterView';

const entrances = QuestEnterView.ins;

beforeAll(async () => {
  await openStage('task_active');
  vi.spyOn(TipsManager.ins, 'showCenterFloatMsg').mockImplementation(() => {});
});

let host: Sprite;

beforeEach(() => {
  Object.assign(GameDataManager.ins.selfPlayerData, { level: 30n, mapSceneMaxId: 10010n });
  // There is no host before the first test. Later the entrances may still be a child of the old
  // host, and the same instance is shown again after it is destroyed.
  host?.destroy();
  host = stage.addChild(new Sprite());
  entrances.show(host);
  entrances.clear();
});

const fire = (type: string) => EventManager.ins.dispatchEvent(type);
const player = () => GameDataManager.ins.selfPlayerData;

test.each([
  { mark: 'imgRed', entrance: 'btnDaily', state: GameDataManager.ins, news: 'isDailyNewMsg' },
  { mark: 'activity_red', entrance: 'btn_activity', state: ActivityManager.ins, news: 'isNewMsg' },
] as const)('$mark appears with something new and disappears with a tap', ({ mark, entrance, state, news }) => {
  // ENTRIES_UPDATE makes the view read the flag again before each look. After the tap the dot
  // therefore stays away only if the tap cleared the flag and not just the dot.
  const isMarked = () => {
    EventManager.ins.dispatchEvent(ENTRIES_UPDATE);
    return entrances[mark].visible;
  };
  Object.assign(state, { [news]: true });
  expect(isMarked()).toBe(true);
  entrances[entrance].emit('click');
  expect(isMarked()).toBe(false);
});

test.each([
  { mark: 'friend_red', entrance: 'btn_friend', notify: () => fire(EventManager.FRIEND_APPLY_NEW) },
  { mark: 'handbook_red', entrance: 'btn_handbook', notify: () => receive(Protocol.RES_SKIN_NEW_MSG, {}) },
] as const)('$mark appears also while the entrances are hidden, and only a tap removes it', (one) => {
  const { mark, entrance, notify } = one;
  // The news arrives between `hide` and `show`, so this fails if `hide` drops the friend listener
  // or if `show` resets the dots.
  entrances.hide();
  notify();
  entrances.show(host);
  expect(entrances[mark].visible).toBe(true);
  entrances[entrance].emit('click');
  // Showing the entrances again must not bring back a dot that a tap has removed.
  entrances.show(host);
  expect(entrances[mark].visible).toBe(false);
});

test('the VIP mark follows today’s reward', () => {
  const isMarked = (award: bigint | undefined) => {
    player().vip_today_award = award;
    fire(EventManager.UPDATE_PLAYER_INFO);
    return entrances.img_newRed.visible;
  };
  // The steps build on one another. The dot starts hidden and the first undefined leaves it so, 0n
  // shows it, the second undefined keeps it, and 1n hides it.
  expect([undefined, 0n, undefined, 1n].map(isMarked)).toEqual([false, true, true, false]);
});

test('each answer with daily tasks opens their screen', () => {
  const opened = vi.spyOn(ModuleManager.ins, 'showScreen').mockReturnValue(undefined);
  // Two answers without a tap must open the screen twice, so the handler may not depend on a
  // request or work only once.
  for (let i = 0; i < 2; i++) receive(Protocol.RES_QUEST_EVERYDAY_INFO, { active: 0, activeList: [], questList: [] });
  expect(opened.mock.calls).toEqual([['QuestMediator'], ['QuestMediator']]);
  opened.mockRestore();
});

test('after a claim, the chest for time online counts down to the next reward at once', () => {
  GameDataManager.ins.registerHandlers([ResOnlineRewardHandler]);
  const rewards = OnlineRewardsView.ins;
  const shown = () => [rewards.img_received.visible, rewards.lab_time.visible, rewards.lab_time.text];
  Object.assign(GameDataManager.ins, { OnlineRewardId: 1, OnlineRewardTime: 0 });
  rewards.show(host);
  // The text is left out, since only the picture and the hidden label matter while a reward is
  // ready.
  expect(shown().slice(0, 2)).toEqual([true, false]);
  // 600 seconds give 00:10:00. The view is not shown again in between, so the message itself has
  // to update it.
  receive(Protocol.RES_ONLINE_REWARD_INFO, { sid: 2, time: 600 });
  expect(shown()).toEqual([false, true, '00:10:00']);
  rewards.hide();
});
