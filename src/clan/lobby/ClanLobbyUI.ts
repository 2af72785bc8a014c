/*
 * Lays out the clan hall, with the member list above a row of action buttons. The quit and
 * dissolve buttons lie on the same spot, so whoever changes their visibility must show just one;
 * dissolve starts hidden. The recruiting price sits in a box of its own and has to be shown and
 * hidden along with the recruit button.
 */
import { layout } from '../../engine';
import {
  button,
  cover,
  image,
  inks,
  label,
  page,
  priceLine,
  roundButton,
  STAGE,
  screenTitle,
  words,
} from '../../ui/parts';
import { value } from '../parts';

/**
 * With the gap of 2, the list's height of 808 holds seven full rows: 7 × 112 + 6 × 2 = 796.
 */
const ROW = { width: 624, height: 112 } as const;

/** The clan's members, and the actions that the player's job allows. */
export class ClanLobbyUI extends layout({
  type: 'View',
  props: STAGE,
  child: [
    cover('img_Mask', 0.7),
    page(14, 140, 722, 1050),
    ...screenTitle('部落大厅'),
    {
      type: 'List',
      var: 'list_Member',
      props: { x: 63, y: 206, width: 624, height: 808, spaceY: 2, vScrollBarSkin: '' },
      child: [
        {
          type: 'Box',
          renderType: 'render',
          props: ROW,
          child: [
            image('bg', { skin: 'clan/member.png' }),
            image('img_job', { x: 12, y: 5 }),
            label('lab_Name', { x: 116, y: 17, width: 360, fontSize: 26, bold: true }),
            words('职位:', { x: 126, y: 62, fontSize: 19, color: inks.quiet }),
            label('lab_Job', { x: 176, y: 60, width: 70, fontSize: 21, bold: true, color: inks.head }),
            ...value('lab_Gx', '部落贡献度:', 254, 62, 112, { width: 112, fontSize: 22 }),
            label('lab_Time', { x: 538, y: 40, width: 60, fontSize: 22, bold: true }),
          ],
        },
      ],
    },
    button('btn_Quit', '退出公会', 'coral', { x: 56, y: 1048, width: 186 }),
    button('btn_Dissolve', '解散公会', 'coral', { x: 56, y: 1048, width: 186, visible: false }),
    button('btn_Recruit', '发布招募', 'gold', { x: 256, y: 1026, width: 238, height: 88 }),
    {
      type: 'Box',
      var: 'img_showConsume',
      child: [priceLine('lab_consumeGem', 'comp/icon_zhenszhu.png', 308, 1118, 134)],
    },
    button('btn_ApplyList', '申请列表', 'jade', { x: 508, y: 1048, width: 186 }),
    roundButton('btn_Close', 'common/btn_close.png', 664, 126, { name: 'btnClose' }),
  ],
}) {}

/**
 * Taken from the layout, so renaming a part of the row makes drawMember fail to compile instead of
 * failing at run time.
 */
export type MemberItem = ClanLobbyUI['list_Member']['cells'][number];
