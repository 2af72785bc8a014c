/*
 * Lays out three entrances in a column 200 wide: power at 159, online time at 273 and the first
 * recharge gift at the top. The glows, the claimable texts and the whole gift entrance start
 * hidden, so whoever owns the view must reveal them as the state changes. In the online box the
 * claimable text and the time share `y: 120`, so showing one calls for hiding the other.
 */
import { layout } from '../../engine';
import { image, label, picture, titleStyle, words } from '../../ui/parts';

/**
 * Half the column's width with the anchor in the middle, so a picture stays centred whatever its
 * width.
 */
const MIDDLE = { x: 100, anchorX: 0.5 } as const;
/**
 * Shrinks the gift picture around its anchor, so it stays centred.
 */
const SMALL = { scaleX: 0.85, scaleY: 0.85 } as const;
/**
 * As wide as the column, so the centred text needs no `x`.
 */
const caption = { width: 200, align: 'center', ...titleStyle(23) } as const;
/**
 * `font` has to follow the spread, because `titleStyle` brings a font of its own that would
 * otherwise win.
 */
const digits = { width: 200, align: 'center', ...titleStyle(23, '#fef488'), font: 'digits', bold: true } as const;

/** Centred in the column. */
const reward = { x: 100, width: 200, anchorX: 0.5, mouseThrough: true } as const;
/**
 * Scaled around the centre at 100, the box covers 164 of the 200, from 18 to 182.
 */
const chest = { ...reward, scaleX: 0.82, scaleY: 0.82 } as const;

/**
 * Entrances to the rewards for time online and for power, and to the first recharge gift. The lowest comes first, so that
 * its glow lies beneath the text above it.
 */
export class onlineRewardsViewUI extends layout({
  type: 'View',
  props: { width: 200, height: 400, anchorX: 0.5, mouseThrough: true },
  child: [
    {
      type: 'Box',
      var: 'spr_online',
      props: { ...chest, y: 273 },
      child: [
        image('img_online_light', { ...MIDDLE, y: -31, skin: 'vip/shine.png', visible: false }),
        { type: 'Sprite', var: 'spr_onlineAni', props: { x: 100, y: 40, scaleX: 1.15, scaleY: 1.15 } },
        picture('clan/img_bg_ghgx.png', { x: 32, y: -16 }),
        {
          type: 'Clip',
          var: 'clip_online',
          props: { x: 54, y: 0, skin: 'clan/clip_bx1.png', index: 1, mouseEnabled: true },
        },
        words('在线奖励', { ...caption, y: 94 }),
        { type: 'Label', var: 'img_received', props: { ...caption, y: 120, text: '可领取', visible: false } },
        label('lab_time', { ...digits, y: 120 }),
      ],
    },
    {
      type: 'Box',
      var: 'spr_force',
      props: { ...chest, y: 159 },
      child: [
        image('img_forceLight', { ...MIDDLE, y: -31, skin: 'vip/shine.png', visible: false }),
        { type: 'Sprite', var: 'spr_forceAni', props: { x: 100, y: 40, scaleX: 1.15, scaleY: 1.15 } },
        picture('clan/img_bg_ghgx.png', { x: 32, y: -16 }),
        {
          type: 'Clip',
          var: 'clip_force',
          props: { x: 54, y: 0, skin: 'clan/clip_bx4.png', index: 1, mouseEnabled: true },
        },
        { type: 'Label', var: 'img_F_receive', props: { ...caption, y: 98, text: '可领取', visible: false } },
        { type: 'Label', var: 'img_force', props: { ...caption, y: 94, text: '战力目标' } },
        label('font_force', { ...digits, y: 120 }),
      ],
    },
    {
      type: 'Box',
      var: 'spr_limitRewards',
      props: { ...reward, visible: false },
      child: [
        image('clip_limitRewards', {
          ...MIDDLE,
          ...SMALL,
          y: 66,
          skin: 'vip/clip_limitRewards.png',
          mouseEnabled: true,
        }),
      ],
    },
  ],
}) {}
