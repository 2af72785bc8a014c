/*
 * Drives the whole chat panel through its mediator: channels, clan changes, locked channels,
 * growing, sending and attaching. Before each test the old panel and the chat data are disposed,
 * the player is set to an unlocked state without a clan, and a new panel is opened and shown.
 * Tests then feed lines with receiveLine(), click with taps() and read the visible text with
 * words().
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { openStageWithTables } from '../../battle/testStage';
import { EventManager, RoleAttributeType } from '../../core';
import { frames, Label, Sprite, stage } from '../../engine';
import { ClientSender } from '../../net';
import { GameDataManager, HeroVo } from '../../state';
import { TipsManager } from '../../ui';
import { ChatDataManager } from './ChatDataManager';
import { ChatInfo } from './ChatInfo';
import { ChatMediator } from './ChatMediator';
import type { ChatViewUI } from './ChatViewUI';
import { attachedDragon, Draft } from './input/Draft';

/**
 * Indices of the tabs. Channel types are one higher: the clan tab 1 sends to channel 2, and the
 * reports tab 3 is channel 4.
 */
const [WORLD, CLAN, , REPORTS] = [0, 1, 2, 3];

let host: Sprite;
let panel: ChatMediator;
let view: ChatViewUI;

beforeAll(openStageWithTables);

beforeEach(() => {
  panel?.dispose();
  ChatDataManager.ins.dispose();
  // The progress in mapSceneMaxId decides whether the channels are open: 10020 opens them, 10001
  // in a later test doesn't. A clanId of 0 means no clan.
  Object.assign(GameDataManager.ins.selfPlayerData, { mapSceneMaxId: 10020n, playerId: 1n, clanId: 0n });
  host = stage.addChild(new Sprite());
  panel = new ChatMediator(host).open();
  panel.showInit(host);
  view = panel.getView();
});

/**
 * Stores the line before dispatching the event, so a line for a hidden panel or another channel is
 * still there when that channel is shown.
 */
function receiveLine(type: number, content: string): void {
  const chatInfo = Object.assign(new ChatInfo(), { playerId: 2n, playerName: '甲', content });
  if (type === 1) ChatDataManager.ins.addWorldChatInfo(chatInfo);
  else ChatDataManager.ins.addTribeChatInfo(chatInfo);
  EventManager.ins.dispatchEvent(EventManager.CHAT_MSG_UPDATE, { type, chatInfo });
}

/**
 * Collects the label texts depth first, so a speaker's name comes before the words. The note of
 * the empty column is left out, since it is a label in the same tree but not a line.
 */
const words = (node: Sprite = view.panelMask): string[] => [
  ...(node instanceof Label && node !== view.panelMask.note ? [node.text] : []),
  ...node.children.flatMap((child) => words(child)),
];

const taps = (control: Sprite): void => {
  control.emit('click');
  // Lets time pass after the click, so that the checks see the final state.
  frames.step(600);
};

test('each channel shows its own lines, also those that arrived while it was hidden', () => {
  const tip = vi.spyOn(TipsManager.ins, 'showCenterFloatMsg');
  receiveLine(1, '世界');
  receiveLine(2, '部落');
  expect(words()).toEqual(['甲：', '世界']);
  view.tabBtn.selectedIndex = CLAN;
  expect(words()).toEqual(['甲：', '部落']);
  expect(tip).toHaveBeenLastCalledWith('还没加入部落，赶快去加入吧！');
  receiveLine(1, '还在吗');
  // The line that arrived under the clan tab must survive hiding and showing the panel again.
  panel.hideClear();
  panel.showInit(host);
  view.tabBtn.selectedIndex = WORLD;
  expect(words()).toEqual(['甲：', '世界', '甲：', '还在吗']);
});

test.each(['open', 'hidden'])('a clan’s lines disappear from the %s panel when the player leaves it', (state) => {
  const enterClan = (id: bigint) => GameDataManager.ins.selfPlayerData.setAttribute(RoleAttributeType.CLAN_ID, id);
  enterClan(1n);
  view.tabBtn.selectedIndex = CLAN;
  receiveLine(2, '部落');
  // Here the player leaves the clan while the panel is hidden, so showInit() has to bring the
  // column up to date.
  if (state === 'hidden') panel.hideClear();
  enterClan(0n);
  if (state === 'hidden') panel.showInit(host);
  expect([words(), view.panelMask.note.text]).toEqual([[], '还没加入部落，赶快去加入吧！']);
  // Joining another clan must not bring the old clan's lines back; only the note changes.
  enterClan(2n);
  expect([words(), view.panelMask.note.text]).toEqual([[], '还没有人说话，来打个招呼吧！']);
});

test('new players see the battle report, and a tip says when the other channels open', () => {
  GameDataManager.ins.selfPlayerData.mapSceneMaxId = 10001n;
  // Shown again because beforeEach opened the panel with the channels unlocked.
  panel.showInit(host);
  expect(view.tabBtn.selectedIndex).toBe(REPORTS);
  const tip = vi.spyOn(TipsManager.ins, 'showCenterFloatMsg');
  view.tabBtn.selectedIndex = WORLD;
  expect(tip).toHaveBeenLastCalledWith('到达边陲之地7后开放');
  // The locked tab is refused: the selection is back on the reports, and the channel type is still
  // theirs.
  expect([view.tabBtn.selectedIndex, ChatDataManager.ins.chatChannelType]).toEqual([REPORTS, 4]);
  expect([view.btnFastBattle.disabled, view.btnChangeHeight.visible, view.chatInput.disabled]).toEqual([
    true,
    false,
    true,
  ]);
});

test('the panel grows upwards and returns to its size', () => {
  const sizes = () => [view.y, view.boxChat.height, view.panelMask.height, view.boxBottom.toStage(0, 0).y];
  const small = sizes();
  taps(view.btnChangeHeight);
  // The lower box keeps its place on the stage, so all the growth goes upwards.
  expect(sizes()).toEqual([-400, 753, 660, small[3]]);
  taps(view.btnChangeHeight);
  expect(sizes()).toEqual(small);
});

test('lines are sent to the channel that is shown, commands to no channel', () => {
  const [line, command] = [
    vi.spyOn(ClientSender, 'reqChat').mockReset(),
    vi.spyOn(ClientSender, 'reqGmMsg').mockReset(),
  ];
  const { inputChat, btnSend } = view.chatInput;
  view.tabBtn.selectedIndex = CLAN;
  for (const text of ['', '大家好', '#add 999 1']) {
    inputChat.text = text;
    taps(btnSend);
  }
  // The empty text sends nothing. The text that starts with # goes to reqGmMsg without a channel,
  // although the clan tab is selected.
  expect([line.mock.calls, command.mock.calls]).toEqual([[[2, '大家好']], [['#add 999 1']]]);
  expect(inputChat.text).toBe('');
});

test('a dragon is attached by its name, within forty characters, and sent as a link', () => {
  const hero = Object.assign(new HeroVo(), { heroId: 9n, configId: 110000001, qualityId: 10005 });
  const thing = attachedDragon(hero);
  // The limit counts the label in the input, not the link that replaces it on sending, which is
  // much longer.
  const room = 40 - thing.label.length;
  const draft = new Draft();
  expect(draft.attach('字'.repeat(room + 1), thing)).toBeUndefined();
  expect(draft.hasThing).toBe(false);
  const text = draft.attach('字'.repeat(room), thing) ?? '';
  expect(draft.toSentText(text)).toBe('字'.repeat(room) + thing.link);
  expect(thing.link).toBe(`[:{"pId":"1","type":1,"tId":"9","cId":110000001,"qua":${hero.qualityInd}}]`);
  // Once the label has been deleted from the text, the attached thing is no longer sent.
  expect(draft.toSentText('删掉了')).toBe('删掉了');
});
