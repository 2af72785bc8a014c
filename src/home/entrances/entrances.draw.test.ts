import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { EventManager } from '../../core';
import { Sprite, stage } from '../../engine';
import { ActivityManager } from '../../events/activity/ActivityManager';
import { Protocol, WebSocketManager } from '../../net';
import { loadSchemas } from '../../net/loadSchemas';
import { ENTRIES_UPDATE, GameDataManager } from '../../state';
import { TipsManager } from '../../ui';
import { openStage } from '../testStage';
import { QuestEnterView } from './QuestEnterView';

const entrances = QuestEnterView.ins;

beforeAll(async () => {
  await Promise.all([openStage(), loadSchemas()]);
  vi.spyOn(TipsManager.ins, 'showCenterFloatMsg').mockImplementation(() => {});
});

let host: Sprite;

beforeEach(() => {
  Object.assign(GameDataManager.ins.selfPlayerData, { level: 30n, mapSceneMaxId: 10010n });
  host?.destroy();
  host = stage.addChild(new Sprite());
  entrances.show(host);
  entrances.clear();
});

const changed = () => EventManager.ins.dispatchEvent(ENTRIES_UPDATE);
const fire = (type: string) => EventManager.ins.dispatchEvent(type);
const player = () => GameDataManager.ins.selfPlayerData;

/** The server reports a reward in the handbook. */
const reportHandbookReward = () => {
  const link = WebSocketManager.ins as unknown as { socketHanlderDic: Map<number, { explain(): void }[]> };
  for (const handler of link.socketHanlderDic.get(Protocol.RES_SKIN_NEW_MSG) ?? []) handler.explain();
};

test.each([
  {
    mark: 'imgRed',
    entrance: 'btnDaily',
    notify: () => {
      GameDataManager.ins.isDailyNewMsg = true;
      changed();
    },
  },
  {
    mark: 'activity_red',
    entrance: 'btn_activity',
    notify: () => {
      ActivityManager.ins.isNewMsg = true;
      changed();
    },
  },
  { mark: 'friend_red', entrance: 'btn_friend', notify: () => fire(EventManager.FRIEND_APPLY_NEW) },
  { mark: 'handbook_red', entrance: 'btn_handbook', notify: reportHandbookReward },
] as const)(
  '$mark appears with something new, also while the entrances are hidden, and disappears with a tap',
  ({ mark, entrance, notify }) => {
    entrances.hide();
    notify();
    host.destroy();
    host = stage.addChild(new Sprite());
    entrances.show(host);
    expect(entrances[mark].visible).toBe(true);
    entrances[entrance].emit('click');
    changed();
    expect(entrances[mark].visible).toBe(false);
  },
);

test('the VIP mark follows today’s reward', () => {
  const isMarked = (award: bigint | undefined) => {
    player().vip_today_award = award;
    fire(EventManager.UPDATE_PLAYER_INFO);
    return entrances.img_newRed.visible;
  };
  expect([undefined, 0n, undefined, 1n].map(isMarked)).toEqual([false, true, true, false]);
});
