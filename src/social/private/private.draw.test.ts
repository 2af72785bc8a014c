import { beforeAll, beforeEach, expect, test } from 'vitest';
import { prepareTables } from '../../battle/testStage';
import { frames, stage } from '../../engine';
import type { ResFriendChat } from '../../net';
import { LayerManager } from '../../ui';
import { ChatDataManager } from '../chat/ChatDataManager';
import { PrivateChatInfo } from '../chat/PrivateChatInfo';
import { PrivateChatView } from './PrivateChatView';

const [ANN, BEN] = [51n, 52n];
const chat = ChatDataManager.ins;

beforeAll(async () => {
  frames.manual();
  await stage.start();
  LayerManager.ins.init();
  await prepareTables();
});

beforeEach(() => {
  chat.dispose();
  for (const sendPlayerId of [ANN, BEN])
    chat.addPrivateChatInfo(new PrivateChatInfo({ sendPlayerId, toPlayerId: 1n, msg: '在吗' } as ResFriendChat));
});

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
