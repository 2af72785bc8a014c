/*
 * Lays out the farm screen: a field that the mediator drags sideways, and a row of seed cards
 * beneath it. The field is 1383 wide on a view of 750, so it can lie between x = -633 and 0
 * without baring an edge. The wide image `wumai` overlaps its upper part and ignores the mouse, so
 * that presses there can still reach the field.
 */
import { layout } from '../../engine';
import { card, image, inks, label, picture, plaque, roundButton, scenery, titleStyle, words } from '../../ui/parts';

/**
 * Cell of `zhongzhiList`. The mediator fills the list with empty objects, so the cards show the
 * name, icon and count written here. Three cards of 158 with gaps of 20 take 514, which centres
 * them at x = 118.
 */
const SEED = {
  type: 'Box',
  renderType: 'render',
  props: { width: 158, height: 212 },
  child: [
    card(0, 0, 158, 212),
    image('zhongzhiBg', { x: 24, y: 12, width: 110, height: 108, skin: 'farm/frame.png' }),
    image('ZhongZhiIcon', { x: 36, y: 20, width: 86, height: 86, skin: 'farm/bigmogu.png' }),
    label('zhongzhiName', {
      y: 132,
      width: 158,
      align: 'center',
      fontSize: 22,
      bold: true,
      color: inks.head,
      text: '毒蘑菇花花',
    }),
    words('已使用：（2/3）', { y: 168, width: 158, align: 'center', fontSize: 18, color: inks.quiet }),
  ],
} as const;

/** A field wider than the stage, and the seeds below. */
export class FarmViewUI extends layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    scenery('unpack/farm/bg.png'),
    picture('unpack/farm/huawen.png', { x: 29, y: 1197 }),
    {
      type: 'Panel',
      var: 'panlePlant',
      props: { x: -32, y: 159, width: 1383, height: 671, mouseEnabled: true },
      child: [picture('unpack/farm/caijimap.png', { x: -265, y: 12 })],
    },
    image('wumai', { x: -1420, y: -298, width: 2182, height: 823, skin: 'worldmap/wumai.png', mouseEnabled: false }),
    picture('farm/tip-zhongzi.png', { x: -1, y: 37 }),
    picture('unpack/farm/bgzhongzhi.png', { x: 24, y: 827, mouseEnabled: true }),
    plaque(285, 822, 180, 66),
    words('种植', { x: 285, y: 834, width: 180, align: 'center', ...titleStyle(32) }),
    { type: 'List', var: 'zhongzhiList', props: { x: 118, y: 906, repeatX: 3, repeatY: 1, spaceX: 20 }, child: [SEED] },
    picture('farm/bgnumber.png', { x: 428, y: 783 }),
    picture('farm/chishu.png', { x: 446, y: 785 }),
    label('shengyuCount', { x: 560, y: 786, width: 90, align: 'center', ...titleStyle(27, '#ffe27a'), text: '3' }),
    picture('farm/jia.png', { x: 678, y: 782 }),
    roundButton('btnClose', 'common/close.png', 649, 128, { name: 'btnClose' }),
  ],
}) {}
