/*
 * Describes the static layout of the reward popup; the view that shows it sets texts, pictures and
 * visibility through the fields that each `var` creates. The boxes `spr_forcePage` and
 * `spr_openGifts` lie over the same panel and both start visible, so the view has to choose one
 * before the player sees a sensible page. Each tab picture holds two frames, one above the other,
 * for the selected and unselected look. The list takes `GetAwardItem` as its row template, and the
 * close button comes last so that it lies above both pages.
 */
import { layout } from '../../engine';
import {
  banner,
  button,
  cover,
  image,
  inks,
  label,
  page,
  picture,
  roundButton,
  STAGE,
  tray,
  words,
} from '../../ui/parts';
import { GetAwardItem } from '../GetAwardItem';

/**
 * Shared style of the lines at the head of the power page. It has no `y`, so each user adds one,
 * and it is spread first so that later keys win: the countdown replaces `x: 78` with 202 and the
 * light colour with its own.
 */
const note = { x: 78, fontSize: 22, bold: true, color: inks.light, stroke: 3, strokeColor: '#2b1420' } as const;

/** Two tabs: rewards for power, and the first recharge gift. */
export class RewardMainViewUI extends layout({
  type: 'View',
  props: STAGE,
  child: [
    cover('img_Mask'),
    picture('unpack/Activity/light_bar.png', { mouseEnabled: true }),
    {
      type: 'Clip',
      var: 'clip_force',
      props: { x: 139, y: 10, skin: 'vip/clip_force.png', clipY: 2, mouseEnabled: true },
    },
    {
      type: 'Clip',
      var: 'clip_openGift',
      props: { x: 458, y: 10, skin: 'vip/clip_openGift.png', clipY: 2, mouseEnabled: true },
    },
    { type: 'Sprite', var: 'spr_lineAni', props: { x: 373, y: 141, mouseEnabled: false } },
    roundButton('btn_left', 'common/btn_left.png', 24, 44),
    roundButton('btn_right', 'common/btn_right.png', 664, 44),
    page(14, 204, 722, 1104),
    {
      type: 'Box',
      var: 'spr_forcePage',
      child: [
        picture('unpack/common/mighty.png', { x: 50, y: 268 }),
        words('活动说明: 在有效时间内达到对应战力可以领取以下奖励', {
          ...note,
          ...{ y: 296, width: 350, wordWrap: true, leading: 6 },
        }),
        words('活动倒计时:', { ...note, y: 364 }),
        label('lab_Count_down', { ...note, x: 202, y: 364, color: '#ffe27a' }),
        {
          type: 'Label',
          var: 'btn_forceUp',
          props: { ...note, y: 402, text: '战力提升助手', underline: true, color: '#b4f0c4', mouseEnabled: true },
        },
        ...banner('lab_title', '战力奖励', 168, 'middle'),
        {
          type: 'List',
          var: 'pan_ForceList',
          props: { x: 50, y: 464, width: 650, height: 800, spaceY: 16, vScrollBarSkin: '' },
          child: [{ type: 'View', runtime: GetAwardItem, renderType: 'render' }],
        },
      ],
    },
    {
      type: 'Box',
      var: 'spr_openGifts',
      child: [
        picture('unpack/common/treasury.png', { x: 50, y: 240 }),
        picture('vip/img_txt_sclh.png', { x: 375, y: 188, anchorX: 0.5 }),
        { type: 'Box', var: 'boxRoleUI', props: { x: 436, y: 694, scaleX: 0.8, scaleY: 0.8 } },
        picture('common/row.png', { x: 66, y: 748, width: 618, height: 132, sizeGrid: '40,40,44,40' }),
        image('img_skill', { x: 88, y: 770, width: 82, height: 82, mouseEnabled: true }),
        label('lab_skillName', { x: 190, y: 766, width: 470, fontSize: 28, font: 'title', color: inks.head }),
        label('lab_skillInfo', { x: 190, y: 804, width: 470, height: 66, fontSize: 21, wordWrap: true, leading: 5 }),
        tray(60, 900, 630, 172),
        { type: 'Box', var: 'spr_prop', props: { x: 84, y: 928, scaleX: 1.2, scaleY: 1.2 } },
        button('btn_recharge', '充值', 'gold', { x: 225, y: 1108, width: 300, height: 116 }),
      ],
    },
    roundButton('btn_close', 'common/btn_close.png', 664, 190, { name: 'btnClose' }),
  ],
}) {}
