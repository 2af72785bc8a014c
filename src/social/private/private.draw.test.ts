import { beforeAll, beforeEach, expect, test } from 'vitest';
import { openStageWithTables } from '../../battle/testStage';
import type { ResFriendChat } from '../../net';
import { FriendVo, GameDataManager } from '../../state';
import { ChatDataManager } from '../chat/ChatDataManager';
import { PrivateChatInfo } from '../chat/PrivateChatInfo';
import { PrivateChatView } from './PrivateChatView';

const [ANN, BEN] = [51n, 52n];
const chat = ChatDataManager.ins;

beforeAll(openStageWithTables);

beforeEach(() => {
  chat.dispose();
  for (const sendPlayerId of [ANN, BEN])
    chat.addPrivateChatInfo(new PrivateChatInfo({ sendPlayerId, toPlayerId: 1n, msg: '在吗' } as ResFriendChat));
});

/** The server's list of friends, with the time at which each has left. */
function receiveFriends(times: readonly (readonly [playerId: bigint, time: number])[]): void {
  const friendList = times.map(([playerId, time]) => new FriendVo({ playerId, time }));
  GameDataManager.ins.onWebSocketResFriendAllInfo({ friendList, applyList: [], blackList: [], giftInfoList: [] });
}

test('unsent text is kept while the window is closed, but not for the next account', () => {
  const open = () => new PrivateChatView(undefined).open();
  const window = open();
  window.getView().chatInput.inputChat.text = '等一下';
  window.dispose();
  const again = open();
  expect(again.getView().chatInput.inputChat.text).toBe('等一下');
  again.dispose();
  chat.clear();
  const next = open();
  expect(next.getView().chatInput.inputChat.text).toBe('');
  next.dispose();
});

test('friends who enter or leave the game change their mark, and the conversation stays open', () => {
  receiveFriends([
    [ANN, 0],
    [BEN, 900],
  ]);
  const window = new PrivateChatView(undefined, GameDataManager.ins.friendDic.get(BEN)).open();
  const marks = () => window.getView().listIcon.cells.map(({ img_state, img_bg }) => [img_state.text, img_bg.visible]);
  expect(marks()).toEqual([
    ['在线', false],
    ['离线', true],
  ]);
  receiveFriends([
    [BEN, 0],
    [ANN, 950],
  ]);
  expect(marks()).toEqual([
    ['离线', false],
    ['在线', true],
  ]);
  window.dispose();
});
