/*
 * Lays out the page of blocked players: rows with level, power and one button, a note for an empty
 * list and the limit.
 */
import { layout } from '../../engine';
import { button, emptyNote, STAGE } from '../../ui/parts';
import { limit, person, players, ROW } from './rows';

const BLOCKED = {
  type: 'Box',
  renderType: 'render',
  props: ROW,
  child: [
    ...person('等级:', 'lab_Lv', 'lab_Force'),
    button('btn_Cancel', '移除', 'teal', { x: 446, y: 22, width: 142, height: 74 }),
  ],
} as const;

export class FriendBlackListUI extends layout({
  type: 'View',
  props: { ...STAGE, mouseThrough: true },
  child: [
    players('pan_BlackList', BLOCKED),
    emptyNote('lab_None', '黑名单是空的', 790),
    ...limit('黑名单上限:', 'lab_Limit'),
  ],
}) {}

/**
 * Derived from the layout, so the row functions know its parts by their `var` names.
 */
export type BlackListItem = FriendBlackListUI['pan_BlackList']['cells'][number];
