/*
 * Checks which conversation the window opens, whom it lists, when a line counts as unread and
 * where typed text goes. The tests share the ChatDataManager and GameDataManager singletons, so
 * the setup before each test clears the chat and creates the same start: three friends, of whom
 * the first two have sent a line. open() stores the window in a variable that partners() and the
 * cleanup read, so each test calls it first.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { openStageWithTables } from '../../battle/testStage';
import { EventManager } from '../../core';
import { ClientSender, type ResFriendChat } from '../../net';
import { FriendVo, GameDataManager } from '../../state';
import { ChatDataManager } from '../chat/ChatDataManager';
import { PrivateChatInfo } from '../chat/PrivateChatInfo';
import { PrivateChatView } from './PrivateChatView';

const [ANN, BEN, CARL] = [51n, 52n, 53n];
const chat = ChatDataManager.ins;

beforeAll(openStageWithTables);

/**
 * Stores the line before announcing it, so a listener that reads the manager finds it there.
 */
function receiveLine(sendPlayerId: bigint): void {
  const line = new PrivateChatInfo({ sendPlayerId, toPlayerId: 1n, msg: '在吗' } as ResFriendChat);
  chat.addPrivateChatInfo(line);
  EventManager.ins.dispatchEvent(EventManager.PRIVATE_CHAT_UPDATE, line);
}

let window: PrivateChatView;

beforeEach(() => {
  chat.dispose();
  const friends = [ANN, BEN, CARL].map((playerId) => new FriendVo({ playerId }));
  for (const friend of friends) GameDataManager.ins.friendDic.set(friend.playerId, friend);
  for (const friend of [ANN, BEN]) receiveLine(friend);
  // Vitest runs a function returned by beforeEach after the test. This one disposes the window
  // opened last.
  return () => window.dispose();
});

/**
 * The default 0n is the id of none of the three friends, so no particular conversation is asked
 * for.
 */
function open(friendId = 0n): PrivateChatView['view'] {
  window = new PrivateChatView(undefined, GameDataManager.ins.friendDic.get(friendId)).open();
  return window.getView();
}

const partners = () => window.getView().listIcon.array.map(({ playerId }) => playerId);

test('the first conversation opens, or that of the given friend', () => {
  open();
  expect([chat.curToPlayerId, partners()]).toEqual([ANN, [ANN, BEN]]);
  // Carl has sent nothing, but asking for him adds his conversation at the end.
  window.refill(GameDataManager.ins.friendDic.get(CARL));
  expect([chat.curToPlayerId, partners()]).toEqual([CARL, [ANN, BEN, CARL]]);
});

test('a line of another conversation stays unread, and changes nothing in the window', () => {
  open(BEN);
  // Ann's line from the setup is still unread. Once she is no friend, neither her conversation nor
  // that line counts.
  GameDataManager.ins.friendDic.remove(ANN);
  window.refill();
  expect([partners(), chat.isNewPrivateMsg()]).toEqual([[BEN], false]);
  receiveLine(BEN);
  expect(chat.isNewPrivateMsg()).toBe(false);
  receiveLine(CARL);
  expect([partners(), chat.isNewPrivateMsg()]).toEqual([[BEN], true]);
});

test('typed text stays until it is sent, and goes to the current friend', () => {
  const send = vi.spyOn(ClientSender, 'reqFriendChat').mockImplementation(() => {});
  open(ANN).chatInput.inputChat.text = '在吗';
  // The text was typed for Ann. It has to survive the closed window and then go to Ben, who is
  // current when it is sent.
  window.dispose();
  const { chatInput } = open(BEN);
  chatInput.btnSend.emit('click');
  expect([send.mock.calls, chatInput.inputChat.text]).toEqual([[[BEN, '在吗']], '']);
});
