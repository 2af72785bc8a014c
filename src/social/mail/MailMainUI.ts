/*
 * Lays out the mailbox: a framed screen with a scrolling list, a note for an empty box and two
 * buttons for all mails. MailMainMediator fills the rows with drawMail.
 */
import { layout } from '../../engine';
import { button, emptyNote, framedScreen, label, picture, redDot } from '../../ui/parts';

/**
 * The rows overlap: seven of them take 7 × 119 − 6 × 10 = 773 of the list's height of 779.
 */
const ROW = {
  type: 'Box',
  renderType: 'render',
  props: { name: 'render', width: 620, height: 119 },
  child: [
    picture('mail/row.png', {}),
    { type: 'Clip', var: 'clip_mail', props: { x: 24, y: 8, skin: 'mail/clip_yxxf.png' } },
    redDot('img_New', 104, 8),
    label('lab_Title', { x: 156, y: 17, width: 320, fontSize: 26, bold: true }),
    label('lab_Time', { x: 156, y: 54, width: 320, fontSize: 20 }),
    {
      type: 'Clip',
      var: 'clip_box',
      props: { x: 497, y: 6, skin: 'clan/clip_bx1.png', scaleX: 0.94, scaleY: 0.94 },
    },
  ],
} as const;

export class MailMainUI extends layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    ...framedScreen('邮件'),
    {
      type: 'List',
      var: 'list_Mails',
      props: { x: 77, y: 218, width: 596, height: 779, spaceY: -10, vScrollBarSkin: '' },
      child: [ROW],
    },
    emptyNote('lab_NoneMail', '', 790, 'mail/none.png'),
    button('btn_DeleteAll', '一键删除', 'coral', { x: 96, y: 1062, width: 206 }),
    button('btn_GetAll', '一键领取', 'gold', { x: 372, y: 1052, width: 280, height: 92 }),
  ],
}) {}

/**
 * Derived from the layout, so that renaming a row's `var` shows up as a type error in drawMail.
 */
export type MailRow = MailMainUI['list_Mails']['cells'][number];
