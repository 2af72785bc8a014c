import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { openStageWithTables } from '../../battle/testStage';
import { EventManager } from '../../core';
import { ClientSender, Protocol, type ResFriendChat, type SocketHandler } from '../../net';
import { receive } from '../../net/testHandlers';
import { FriendVo, GameDataManager } from '../../state';
import { ChatDataManager } from '../chat/ChatDataManager';
import { ResFriendChatFailHandler } from '../chat/handlers';
import { PrivateChatInfo } from '../chat/PrivateChatInfo';
import { PrivateChatView } from './PrivateChatView';

const [ANN, BEN, CARL] = [51n, 52n, 53n];
const chat = ChatDataManager.ins;

beforeAll(openStageWithTables);

function receiveLine(sendPlayerId: bigint): void {
  const line = new PrivateChatInfo({ sendPlayerId, toPlayerId: 1n, msg: '在吗' } as ResFriendChat);
  chat.addPrivateChatInfo(line);
  EventManager.ins.dispatchEvent(EventManager.PRIVATE_CHAT_UPDATE, line);
}

beforeEach(() => {
  chat.dispose();
  for (const friend of [ANN, BEN]) receiveLine(friend);
});

/** The server's list of friends, with the time at which each has left. */
function receiveFriends(times: readonly (readonly [playerId: bigint, time: number])[]): void {
  const friendList = times.map(([playerId, time]) => new FriendVo({ playerId, time }));
  GameDataManager.ins.onWebSocketResFriendAllInfo({ friendList, applyList: [], blackList: [], giftInfoList: [] });
}

const open = (friendId = 0n): PrivateChatView =>
  new PrivateChatView(undefined, GameDataManager.ins.friendDic.get(friendId)).open();

test('unsent text is kept while the window is closed, but not for the next account', () => {
  receiveFriends([[ANN, 0]]);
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

test('unread lines are marked and open first, and unsent text stays with its friend', () => {
  receiveFriends([ANN, BEN, CARL].map((id) => [id, 0]));
  const window = open(CARL);
  const { chatInput, listIcon } = window.getView();
  const marks = () => listIcon.cells.map(({ img_New }) => img_New.visible);
  const current = () => [chat.curToPlayerId, chatInput.inputChat.text];
  chatInput.inputChat.text = '只告诉你';
  expect(marks()).toEqual([true, true, false]);
  window.refill();
  expect(current()).toEqual([ANN, '']);
  window.refill();
  window.refill();
  expect(current()).toEqual([BEN, '']);
  expect(marks()).toEqual([false, false, false]);
  receiveLine(ANN);
  expect(marks()).toEqual([true, false, false]);
  window.refill(GameDataManager.ins.friendDic.get(CARL));
  expect(current()).toEqual([CARL, '只告诉你']);
  window.dispose();
});

test('a line to a friend who is offline returns to the field, unless another was begun', () => {
  vi.spyOn(ClientSender, 'reqFriendChat').mockImplementation(() => {});
  receiveFriends([ANN, BEN].map((id) => [id, 900]));
  const window = open(ANN);
  const { inputChat, btnSend } = window.getView().chatInput;
  const send = (next: string, toPlayerId = ANN) => {
    inputChat.text = '在吗';
    btnSend.emit('click');
    inputChat.text = next;
    receive(Protocol.RES_FRIEND_CHAT_FAIL, { toPlayerId, time: 900 });
    return inputChat.text;
  };
  expect([send(''), send('算了'), send('', BEN)]).toEqual(['在吗', '算了', '']);
  for (const id of [BEN, ANN]) window.refill(GameDataManager.ins.friendDic.get(id));
  receive(Protocol.RES_FRIEND_CHAT_FAIL, { toPlayerId: ANN, time: 900 });
  expect(inputChat.text).toBe('在吗');
  window.dispose();
});

test('a refused line waits for the next conversation with that friend, unless another was begun', () => {
  vi.spyOn(ClientSender, 'reqFriendChat').mockImplementation(() => {});
  receiveFriends([ANN, BEN].map((id) => [id, 0]));
  const refusal: SocketHandler = new ResFriendChatFailHandler();
  const textAfter = (next: string) => {
    const window = open(ANN);
    const { inputChat, btnSend } = window.getView().chatInput;
    inputChat.text = '在吗';
    btnSend.emit('click');
    inputChat.text = next;
    window.refill(GameDataManager.ins.friendDic.get(BEN));
    refusal.success({ toPlayerId: ANN, time: 900 });
    window.refill(GameDataManager.ins.friendDic.get(ANN));
    const { text } = inputChat;
    window.dispose();
    return text;
  };
  expect([textAfter(''), textAfter('算了')]).toEqual(['在吗', '算了']);
});

test('friends who enter or leave the game change their mark, and the conversation stays open', () => {
  receiveFriends([
    [ANN, 0],
    [BEN, 900],
  ]);
  const window = open(BEN);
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
