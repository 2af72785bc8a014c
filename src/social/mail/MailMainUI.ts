import { layout } from '../../engine';
import { board, button, framedScreen, image, inks, label } from '../../ui/parts';

const ROW = {
  type: 'Box',
  renderType: 'render',
  props: { name: 'render', width: 596, height: 119 },
  child: [
    board(0, 5, 596, 104),
    {
      type: 'Clip',
      var: 'clip_mail',
      props: { x: 20, y: 18, width: 88, height: 77, skin: 'mail/clip_yxxf.png' },
    },
    image('img_New', { x: 90, y: 8, skin: 'common/img_xxtx.png' }),
    label('lab_Title', { x: 132, y: 24, width: 340, fontSize: 26, bold: true }),
    label('lab_Time', { x: 132, y: 64, width: 340, fontSize: 20 }),
    {
      type: 'Clip',
      var: 'clip_box',
      props: { x: 494, y: 16, width: 80, height: 80, skin: 'clan/clip_bx1.png' },
    },
  ],
} as const;

/** The mailbox. */
export class MailMainUI extends layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    ...framedScreen('邮件'),
    {
      type: 'List',
      var: 'list_Mails',
      props: { x: 77, y: 196, width: 596, height: 779, spaceY: -10, vScrollBarSkin: '' },
      child: [ROW],
    },
    label('lab_NoneMail', {
      x: 77,
      y: 540,
      width: 596,
      align: 'center',
      fontSize: 28,
      color: inks.quiet,
      visible: false,
    }),
    button('btn_DeleteAll', '一键删除', 'teal', { x: 120, y: 1050, width: 230, height: 84 }),
    button('btn_GetAll', '一键领取', 'gold', { x: 400, y: 1050, width: 230, height: 84 }),
  ],
}) {}

export type MailRow = MailMainUI['list_Mails']['cells'][number];
