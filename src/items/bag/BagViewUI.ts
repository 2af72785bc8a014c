/*
 * Declares the bag's screen: tabs, a list of cells, the count with the split button, and two
 * detail panels that start hidden. The layout is plain data from which the view class is made, and
 * the names given to its parts are the fields that the bag's logic works with. Sizes that depend
 * on an item's text are only starting values here and are set again when an item is shown.
 */
import { layout } from '../../engine';
import { BagItem } from '../../ui';
import {
  button,
  cover,
  guideMarker,
  image,
  inks,
  label,
  picture,
  redDot,
  tab,
  titleStyle,
  words,
} from '../../ui/parts';

/** A tab with a mark for new entries. */
const bagTab = <const V extends string, const N extends string>(name: V, caption: string, mark: N, x: number) => {
  // The mark is appended to the tab's own children, so it moves with the tab. Keeping the names as
  // literal types lets both the tab and its mark become typed fields of the view.
  const plain = tab(name, caption, x, 146, { name });
  return { ...plain, child: [...plain.child, redDot(mark, 138, 2)] } as const;
};

/** Size of a cell. Neighbouring cells overlap by their margins. */
const CELL = { width: 120, height: 150 } as const;
/**
 * Distance from one cell to the next. Less the cell's size it gives gaps of -20 and -35, which
 * make the cells overlap. Six columns take 5 * 100 + 120 = 620, exactly the width of the list.
 */
const PITCH = { x: 100, y: 115 } as const;

/**
 * Shared by the frame and the icons of the detail panel. As they are anchored at their middle,
 * pictures of different sizes stay centred on one another.
 */
const thing = { x: 375, y: 404, anchorX: 0.5, anchorY: 0.5 } as const;

/**
 * The cover stands after the list and before the detail panels, so it darkens the one and not the
 * others. The item panel starts at 440 + 260 = 700 for its lower edge with the button 33 below,
 * the same numbers as for a short description at run time; a change here has to be made there too.
 * The name plate has no x or width, as both follow from the name.
 */
export class BagViewUI extends layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    picture('unpack/bag/tent.jpg', { mouseEnabled: true }),
    bagTab('clip_Con', '消耗品', 'img_GoodNew', 34),
    bagTab('clip_Equip', '装备', 'img_EquipNew', 212),
    bagTab('clip_Debris', '碎片', 'img_DebrisNew', 390),
    image('img_Bag', { x: 23, y: 108, skin: 'unpack/bag/satchel.png' }),
    {
      type: 'List',
      var: 'pan_Goods',
      props: {
        ...{ x: 65, y: 274, width: 620, height: 784, vScrollBarSkin: '' },
        ...{ repeatX: 6, spaceX: PITCH.x - CELL.width, spaceY: PITCH.y - CELL.height },
      },
      child: [{ type: 'View', runtime: BagItem, renderType: 'render' }],
    },
    guideMarker('bagGuideItem', 65, 274, 120),
    picture('unpack/bag/tag.png', { x: 52, y: 1074 }),
    words('背包空间:', { x: 106, y: 1090, color: inks.head, bold: true }),
    label('lab_Count', { x: 216, y: 1087, width: 120, fontSize: 27, font: 'digits', bold: true, color: inks.value }),
    button('btn_BatchSplit', '批量分解', 'teal', { x: 480, y: 1068, width: 200, height: 78, labelSize: 30 }),

    cover('img_detailMask', 0.8, { visible: false }),
    {
      type: 'Box',
      var: 'img_Details',
      props: { visible: false },
      child: [
        image('img_bg', {
          ...{ x: 155, y: 440, width: 440, height: 260, mouseEnabled: true },
          ...{ skin: 'common/sheet.png', sizeGrid: '40,40,42,40' },
        }),
        picture('common/img_xzgx.png', { ...thing, scaleX: 0.9, scaleY: 0.9 }),
        picture('common/img_bg_txdk.png', thing),
        image('img_Icon', { ...thing, width: 110, height: 110 }),
        image('img_equipBg', { ...thing, width: 92, height: 92, skin: 'bag/equip_paper.png' }),
        image('img_equip', { ...thing, width: 46, height: 46 }),
        image('img_nameBg', { y: 474, height: 68, skin: 'common/plaque.png', sizeGrid: '24,24,28,24' }),
        label('lab_Name', { x: 175, y: 486, width: 400, align: 'center', ...titleStyle(28) }),
        words('描述:', { x: 192, y: 558, fontSize: 23, bold: true, color: inks.head }),
        label('lab_Desc', { x: 260, y: 558, width: 298, wordWrap: true, leading: 6, fontSize: 23 }),
        button('btn_Use', '使用', 'gold', { x: 235, y: 733, width: 280, height: 100, name: 'btn_Use' }),
      ],
    },
    { type: 'Box', var: 'box_EquipDetail', props: { x: 80, y: 190, visible: false } },
  ],
}) {}
