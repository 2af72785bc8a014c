/*
 * Lays out the hall that surrounds the pages: background, four tabs, the host sprite and the
 * buttons. The host lies at y = 194, so the coordinates of a page count from there. It comes after
 * the hall picture and before the count and the buttons, which are therefore drawn above the page.
 */
import { layout } from '../../engine';
import { backdrop, frame, label, picture, roundButton, titleStyle } from '../../ui/parts';

/**
 * The tabs share one skin and one height; only name, caption and x differ.
 */
const tab = <const V extends string>(name: V, caption: string, x: number) =>
  ({
    type: 'Clip',
    var: name,
    props: { x, y: 128, skin: 'mating/tab.png', index: 1 },
    child: [{ type: 'Label', props: { x: 10, y: 24, width: 126, align: 'center', text: caption, ...titleStyle(30) } }],
  }) as const;

/** The hall of the dragon house. `spr_function` hosts the page of the open tab. */
export class HouseMainUI extends layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    backdrop,
    picture('unpack/mating/house.jpg', {}),
    tab('clip_select0', '繁育', 76),
    tab('clip_select1', '培育', 223),
    tab('clip_select2', '市场', 368),
    tab('clip_select3', '仓库', 512),
    {
      type: 'Sprite',
      child: [picture('unpack/mating/hall.jpg', { x: 45, y: 197 }), frame(35, 187, 685, 924)],
    },
    picture('mating/sign.png', { x: 4, y: 92 }),
    { type: 'Sprite', var: 'spr_function', props: { y: 194 } },
    {
      type: 'Image',
      var: 'img_Count',
      props: { x: 624, y: 116, skin: 'mating/count.png', visible: false },
      child: [label('lab_Count', { y: 8, width: 55, align: 'center', fontSize: 23, bold: true, color: '#ffffff' })],
    },
    roundButton('btn_Close', 'common/btn_close.png', 673, 179, { name: 'btnClose' }),
    roundButton('btn_Rule', 'common/img_icon_gzsm.png', 52, 221),
  ],
}) {}
