/*
 * Lays out the friends page: the list, a note for an empty one, and the limit with two buttons
 * below. Rows place their own labels instead of using `person`, as they show three values and the
 * last time online. `ground` has no skin here, and `btn_FreeGift` and `btn_UseMoney` share one
 * place, so a row is complete only after the mediator has drawn it.
 */
import { layout } from '../../engine';
import { button, emptyNote, image, inks, label, STAGE, words } from '../../ui/parts';
import { amount, head, limit, players, ROW } from './rows';

/**
 * Shared column of the chat button at y 5 and both gift buttons at y 60.
 */
const SIDE_BUTTON = { x: 446, width: 140, height: 56 } as const;
const quiet = { fontSize: 18, color: inks.quiet } as const;

const FRIEND = {
  type: 'Box',
  renderType: 'render',
  props: ROW,
  child: [
    image('ground', {}),
    head,
    label('lab_Name', { x: 120, y: 17, width: 176, align: 'center', fontSize: 22, bold: true }),
    label('lab_LastOnLine', { x: 334, y: 19, width: 104, fontSize: 19, bold: true }),
    words('等级:', { x: 128, y: 61, ...quiet }),
    label('lab_Lv', { x: 174, y: 59, width: 66, fontSize: 20, ...amount }),
    words('战力:', { x: 248, y: 61, ...quiet }),
    label('lab_FightVal', { x: 294, y: 59, width: 126, fontSize: 20, ...amount }),
    words('亲密度:', { x: 128, y: 83, ...quiet }),
    label('lab_IntimacyVal', { x: 194, y: 81, width: 226, fontSize: 20, ...amount }),
    button('btn_Talk', '私聊', 'teal', { ...SIDE_BUTTON, y: 5 }),
    button('btn_FreeGift', '免费赠礼', 'jade', { ...SIDE_BUTTON, y: 60 }),
    button('btn_UseMoney', '购买礼物', 'teal', { ...SIDE_BUTTON, y: 60 }),
  ],
} as const;

export class FriendManageUI extends layout({
  type: 'View',
  props: { ...STAGE, mouseThrough: true },
  child: [
    players('pan_FriendList', FRIEND),
    emptyNote('lab_NoneFriend', '暂无好友', 790),
    ...limit('好友上限:', 'lab_FriendLimit'),
    button('btn_Search', '查找', 'teal', { x: 284, y: 1090, width: 176 }),
    button('btn_FriendPush', '推荐好友', 'gold', { x: 474, y: 1090, width: 210 }),
  ],
}) {}

export type FriendManageItem = FriendManageUI['pan_FriendList']['cells'][number];
