import { layout } from '../../engine';
import { backdrop, page, roundButton, STAGE, screenTitle, tab } from '../../ui/parts';

const TOP = 176;

/** The frame of the friends screen. `sprView` holds the page of the selected tab. */
export class FriendMainUI extends layout({
  type: 'View',
  props: STAGE,
  child: [
    backdrop,
    ...screenTitle('好友'),
    tab('btn_friendList', '好友列表', 46, TOP),
    tab('btn_friendApply', '好友申请', 220, TOP),
    tab('btn_blackList', '黑名单', 394, TOP),
    page(14, TOP + 75, 722, 939),
    { type: 'Sprite', var: 'sprView' },
    roundButton('btn_Close', 'common/btn_close.png', 664, 126, { name: 'btnClose' }),
  ],
}) {}
