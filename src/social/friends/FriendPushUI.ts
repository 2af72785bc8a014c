/*
 * Lays out the window of recommendations: a picture on top, the list, and the button for another
 * batch. In a row `btn_Apply` and `img_Applied` cover the same place, and the mediator shows one
 * of them. The list ends at 410 + 664 = 1074, just above the button at 1082.
 */
import { layout } from '../../engine';
import { button, cover, emptyNote, frame, image, page, picture, roundButton, STAGE, screenTitle } from '../../ui/parts';
import { person, ROW } from './rows';

export class FriendPushUI extends layout({
  type: 'View',
  props: STAGE,
  child: [
    cover('img_Mask', 0.7),
    page(14, 140, 722, 1050),
    ...screenTitle('推荐好友'),
    picture('unpack/friend/meeting.jpg', { x: 45, y: 206 }),
    frame(37, 198, 676, 196),
    {
      type: 'List',
      var: 'pan_FriendPush',
      props: { x: 74, y: 410, width: 605, height: 664, spaceY: 20, vScrollBarSkin: '' },
      child: [
        {
          type: 'Box',
          renderType: 'render',
          props: ROW,
          child: [
            ...person('ID:', 'lab_ID', 'lab_Force'),
            button('btn_Apply', '申请', 'jade', { x: 446, y: 20, width: 142, height: 74 }),
            image('img_Applied', { x: 454, y: 21, skin: 'friend/img_txt_over apply.png' }),
          ],
        },
      ],
    },
    emptyNote('lab_None', '暂无推荐好友', 900),
    button('btn_Change', '换一批', 'gold', { x: 255, y: 1082, width: 240, height: 84 }),
    roundButton('btn_Close', 'common/btn_close.png', 668, 122, { name: 'btnClose' }),
  ],
}) {}

/**
 * Type of one row; its fields come from the `var` names in the layout above.
 */
export type FriendPushItem = FriendPushUI['pan_FriendPush']['cells'][number];
