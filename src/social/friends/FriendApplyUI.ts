/*
 * Lays out the page of applicants: a list with two buttons in each row, a note for an empty list,
 * and the limit beside the button that refuses everyone.
 */
import { layout } from '../../engine';
import { button, emptyNote, STAGE } from '../../ui/parts';
import { limit, person, players, ROW } from './rows';

/**
 * The buttons at y 5 and 60 end at 60 + 56 = 116, inside the row height of 120.
 */
const SIDE_BUTTON = { x: 446, width: 140, height: 56 } as const;

const APPLICANT = {
  type: 'Box',
  renderType: 'render',
  props: ROW,
  child: [
    ...person('等级:', 'lab_Lv', 'lab_FightVal'),
    button('btn_Agree', '同意', 'jade', { ...SIDE_BUTTON, y: 5 }),
    button('btn_Reject', '忽略', 'coral', { ...SIDE_BUTTON, y: 60 }),
  ],
} as const;

export class FriendApplyUI extends layout({
  type: 'View',
  props: { ...STAGE, mouseThrough: true },
  child: [
    players('pan_FriendApply', APPLICANT),
    emptyNote('lab_None', '暂无好友申请', 790),
    ...limit('申请上限:', 'lab_ApplyLimit'),
    button('btn_RejectAll', '全部忽略', 'coral', { x: 474, y: 1090, width: 210 }),
  ],
}) {}

export type FriendApplyItem = FriendApplyUI['pan_FriendApply']['cells'][number];
