/*
 * Feeds strange names, texts and marks through chat lines, private lines, notices and battle
 * reports, and checks that they stay plain text within their row. The helpers chatLine(),
 * privateLine() and noticeLine() build a line from raw data; read() draws it, inspects and clicks
 * each node, and returns the visible text for comparison. The last test does the same for friends'
 * names in the private chat window.
 */
import { beforeAll, expect, test, vi } from 'vitest';
import { BattleReportVo } from '../../battle/report/BattleReportVo';
import { openStageWithTables } from '../../battle/testStage';
import { BattleReportDataType } from '../../core';
import { frames, HtmlText, Image, Label, type Sprite, stage } from '../../engine';
import { parseMarkup } from '../../engine/text/markup';
import { ClientSender, type ResFriendChat } from '../../net';
import { FriendVo, GameDataManager } from '../../state';
import { tidy } from '../../ui/tidy';
import { HtmlLine } from '../notice/HtmlLine';
import { NoticeKind } from '../notice/NoticeKind';
import { PrivateChatItemView } from '../private/PrivateChatItemView';
import { PrivateChatView } from '../private/PrivateChatView';
import { strangeTexts } from '../strangeTexts';
import { ChatDataManager } from './ChatDataManager';
import { ChatInfo } from './ChatInfo';
import { ChatItemView } from './ChatItemView';
import type { Line } from './lines/LineColumn';
import { NoticeInfo } from './NoticeInfo';
import { PrivateChatInfo } from './PrivateChatInfo';

const STRANGER = 51n;
const NOTICE = 7n;

beforeAll(openStageWithTables);

/** Lines with marks that try to break out. */
const marks: Record<string, string> = {
  'a path for a face': '[:"../../../version"]',
  'a query for a face': '[:"1.png?a=1"]',
  'faces that don’t exist': '[:47][:-1][:1.5][:true][:null]',
  'an unknown dragon': '[:{"pId":"1","type":1,"tId":"2","cId":5,"qua":1}]',
  'a shared thing without a valid type': '[:{"type":"__proto__","cId":{}}]',
  'invalid ids': '[:{"pId":"1 or 1=1","type":1,"tId":"-2","cId":110000001,"qua":99}]',
};

const nodes = (node: Sprite): Sprite[] => [node, ...node.children.flatMap(nodes)];
/**
 * Parses the markup again instead of returning it, so text that had turned into tags would be
 * missing from the result.
 */
const wordsOf = (node: Sprite): string => {
  if (node instanceof HtmlText)
    return runsOf(node)
      .map(({ text }) => text)
      .join('');
  return node instanceof Label ? node.text : '';
};
/**
 * The base style for parsing. Its font size of 20 is what read() expects of each run, so a size
 * set by a player's text would show up.
 */
const look = { font: '', fontSize: 20, color: '', bold: false, underline: false, stroke: 0, strokeColor: '' };
const runsOf = ({ innerHTML }: HtmlText) => parseMarkup(innerHTML, look);

/**
 * Draws a line and returns its text. Asserts that it stays within its row, and that it has no foreign links or
 * pictures.
 */
function read(line: Line, width: number): string {
  const view = stage.addChild(line.draw());
  for (const node of nodes(view)) {
    const from = node.toStage(0, 0).x;
    const to = node.toStage(node.width, 0).x;
    // Takes the larger edge because a mirrored node has its right edge at the smaller x.
    expect(Math.max(from, to)).toBeLessThanOrEqual(width);
    if (node instanceof Image)
      expect(node.skin).toMatch(/^(chat|friend)\/\w+\.png$|^res\/outside\/icons\/faces\/face\d+\.png$/);
    // A height of 24 is one row, so a name or text that breaks into two rows fails here.
    if (node instanceof Label) expect(node.height).toBe(24);
    // Links in notices must start with the notice's own id, 7. A run without a link counts as
    // "7,0" and passes.
    if (node instanceof HtmlText)
      for (const { href, look } of runsOf(node))
        expect([href ?? `${NOTICE},0`, look.fontSize]).toEqual([expect.stringMatching(/^7,\d$/), 20]);
    // Clicks each node, so anything that could send a request does so now. The test of the marks
    // counts these requests.
    node.emit('click');
  }
  const words = nodes(view).map(wordsOf).join('');
  view.destroy();
  return words;
}

const chatLine = (playerName: string, content: string): Line => {
  const info = new ChatInfo();
  Object.assign(info, { playerId: STRANGER, playerName, content });
  // Has to follow the assignment, since it parses the content that was just set.
  info.parseChatData();
  return new ChatItemView(info);
};

const privateLine = (msg: string): Line => {
  const info = new PrivateChatInfo({ sendPlayerId: STRANGER, toPlayerId: 1n, msg } as ResFriendChat);
  info.parseChatData();
  return new PrivateChatItemView(info);
};

const noticeLine = (configId: number, args: string[]): Line => {
  const notice = Object.assign(new NoticeInfo(), { id: NOTICE, configId, args });
  return new HtmlLine(notice.getNoticeDataHtml(), () => {});
};

test.each(Object.entries(strangeTexts))('%s: players’ text stays plain text everywhere', (_, text) => {
  // The expected text goes through tidy() too, as the lines show players' text in its tidied form.
  const words = tidy(text);
  expect(read(chatLine(text, text), 750)).toBe(`${words}：${words}`);
  expect(read(privateLine(text), 494)).toBe(words);
  // Config 0 is shown as a system line with its text after the colon; the kinds below put names in
  // brackets.
  expect(read(noticeLine(0, [text]), 750)).toBe(`系统:${words}`);
  for (const kind of [NoticeKind.CHAMPION, NoticeKind.RECRUITING, NoticeKind.DUEL, NoticeKind.TAUNT_1])
    expect(read(noticeLine(kind, [text, text]), 750)).toContain(`[${words}]`);
  for (const kind of [NoticeKind.DRAWN, NoticeKind.FORGED, NoticeKind.REGISTERED, NoticeKind.HATCHED])
    expect(read(noticeLine(kind, [text, text, text]), 750)).toContain(`[${words}]`);
  const report = new BattleReportVo(BattleReportDataType.HURT, { atkName: text, defName: text, hurt: 5 });
  expect(read(new HtmlLine(report.getReportDataHtml()), 750)).toContain('攻击');
});

test.each(Object.entries(marks))('%s requests nothing', (_, text) => {
  // Spying on a method again returns the same spy, so the reset keeps calls of earlier cases out
  // of the count.
  const requests = (['reqFriendMoreInfo', 'reqChatLookPet', 'reqChatLookEquip'] as const).map((name) =>
    vi.spyOn(ClientSender, name).mockReset(),
  );
  read(privateLine(text), 494);
  read(chatLine('甲', text), 750);
  // The head and the name request the speaker's details.
  expect(requests.map(({ mock }) => mock.calls.length)).toEqual([2, 0, 0]);
});

test('friends’ names fit in the window of private chats', () => {
  const chat = ChatDataManager.ins;
  for (const [i, playerName] of Object.values(strangeTexts).entries()) {
    // Each friend gets an own id from 100 on, and so an own conversation and head in the list.
    const playerId = BigInt(100 + i);
    GameDataManager.ins.friendDic.set(playerId, Object.assign(new FriendVo(), { playerId, playerName }));
    chat.addPrivateChatInfo(
      new PrivateChatInfo({ sendPlayerId: playerId, toPlayerId: 1n, msg: playerName } as ResFriendChat),
    );
  }
  expect(chat.isNewPrivateMsg()).toBe(true);
  const window = new PrivateChatView(undefined).open();
  frames.step(50);
  const view = window.getView();
  for (const head of view.listIcon.cells) {
    // Selects the head through the list's own handler, so the title shows that friend's name
    // before it is measured.
    view.listIcon.mouseHandler?.({ type: 'click' } as never, view.listIcon.cells.indexOf(head));
    expect(view.lab_lt.x + view.lab_lt.width).toBeLessThan(700);
    // The name must fit its label in width and, at a height below 30, stay in one row.
    expect(head.lab_name.textWidth).toBeLessThanOrEqual(head.lab_name.width);
    expect(head.lab_name.textHeight).toBeLessThan(30);
  }
  window.dispose();
});
