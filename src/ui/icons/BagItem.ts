/*
 * Draws one cell of an item grid: frame, picture, count and the marks for new items, fragments,
 * drawings and upgrade levels. InitItem resets the cell, fills it according to the item's class
 * and table row, and then places it by index. The other public methods change single parts, so a
 * call made before InitItem is lost where InitItem resets the same part. The food title is not
 * reset there and keeps its state when the cell is refilled.
 */
import { BagItemType, PropType } from '../../core';
import { layout } from '../../engine';
import { EggInfoVo, EquipVo, type PropVo } from '../../state';
import { image, inks, label, picture } from '../parts';
import { iconOf } from './iconOf';

/**
 * Negative gaps make neighbouring cells overlap: columns are 120 - 20 = 100 apart and rows 150 -
 * 35 = 115.
 */
const ROW_GAP = -35;
const LINE_GAP = -20;

/**
 * Spread into label properties, where a later key wins: lab_AddExp sets its own stroke of 2 after
 * it, while lab_Count keeps 4.
 */
const onPicture = { color: '#ffffff', stroke: 4, strokeColor: inks.ink, bold: true, font: 'digits' } as const;

const BagItemUI = layout({
  type: 'View',
  props: { width: 120, height: 150 },
  child: [
    {
      type: 'Clip',
      var: 'clip_Bg',
      props: { x: 12, y: 8, width: 96, height: 96, skin: 'unpack/comp/clip_wpk.png' },
    },
    {
      type: 'Image',
      var: 'img_equipBg',
      props: { x: 23, y: 19, width: 74, height: 74, skin: 'bag/equip_paper.png', visible: false },
      child: [image('img_equip', { x: 18, y: 18, width: 38, height: 38 })],
    },
    image('img_Goods', { x: 21, y: 17, width: 78, height: 78 }),
    {
      type: 'Box',
      var: 'img_DebSliBg',
      props: { x: 14, y: 84, width: 92, height: 28, visible: false },
      child: [
        picture('common/board.png', { width: 92, height: 28, sizeGrid: '12,16,12,16' }),
        label('tab_DebNum', {
          y: 4,
          width: 92,
          fontSize: 18,
          align: 'center',
          color: '#ffffff',
          font: 'digits',
          bold: true,
        }),
      ],
    },
    {
      type: 'Box',
      var: 'spr_FoodTitle',
      props: { x: 14, y: -4, width: 92, height: 30, visible: false },
      child: [
        picture('hero/image_exp.png', {}),
        picture('hero/image_exp1.png', { x: 1, y: 1 }),
        label('lab_AddExp', { x: 38, y: 1, width: 52, fontSize: 18, align: 'center', ...onPicture, stroke: 2 }),
      ],
    },
    image('img_Tip', { x: 78, y: 4, skin: 'bag/debris.png', visible: false }),
    label('lab_Count', { x: 16, y: 76, width: 84, fontSize: 19, align: 'right', ...onPicture }),
    {
      type: 'FontClip',
      var: 'clip_addLv',
      props: {
        ...{ x: 16, y: 72, width: 84, align: 'right', visible: false },
        ...{ skin: 'equip/detail/clip_addNum.png', sheet: '0123456789+' },
      },
    },
    image('img_new', { x: 2, y: 0, skin: 'bag/bag_imagenew.png', visible: false }),
  ],
});

type BagVo = PropVo | EquipVo | EggInfoVo;

/** Cell of an item grid. Its position follows from its index. */
export class BagItem extends BagItemUI {
  /**
   * Cells per row. InitItem already uses it to place the cell, so a different value must be set
   * before that call.
   */
  lineCount = 6;

  InitItem(itemType: BagItemType, item: BagVo, index: number): void {
    // The reset comes before fill, which returns early for an item without a row and would
    // otherwise leave the previous item's picture and marks. This call also removes the grey.
    this.IsDebris(false);
    this.ShowNewIcon(false);
    this.clip_addLv.visible = false;
    this.img_equipBg.visible = false;
    this.img_Goods.skin = '';
    this.lab_Count.text = '';
    const quality = this.fill(itemType, item);
    this.clip_Bg.index = quality ?? 0;
    this.InitPosition(index);
  }

  /** Fragments show "owned/needed" instead of their count. */
  IsDebris(isDebris: boolean): void {
    this.img_Tip.visible = isDebris;
    this.img_DebSliBg.visible = isDebris;
    this.lab_Count.visible = !isDebris;
    this.SetItemGray(false);
  }

  /**
   * The needed amount comes first, the owned one second: (50, 30) shows "30/50" in grey, and (50,
   * 50) is no longer grey.
   */
  UpdateDebrisSlider(debrisCount: number, debrisNum: number): void {
    this.SetItemGray(debrisNum < debrisCount);
    this.tab_DebNum.text = `${debrisNum}/${debrisCount}`;
  }

  SetItemGray(isGray: boolean): void {
    this.clip_Bg.gray = isGray;
    this.img_Goods.gray = isGray;
  }

  SetFoodTitleShow(isShown: boolean): void {
    this.spr_FoodTitle.visible = isShown;
  }

  SetFoodTitleCount(count: number): void {
    this.lab_AddExp.text = `+${count}`;
  }

  UpdateCount(count: number | bigint): void {
    this.lab_Count.text = count;
  }

  ShowNewIcon(isShown: boolean): void {
    this.img_new.visible = isShown;
  }

  InitPosition(index: number): void {
    // With six cells per row, index 8 falls in column 2 of row 1, which gives x = 2 * 100 = 200
    // and y = 1 * 115 = 115.
    this.x = (index % this.lineCount) * (this.width + LINE_GAP);
    this.y = Math.floor(index / this.lineCount) * (this.height + ROW_GAP);
  }

  dispose(): void {
    this.destroy();
  }

  /** Fills the cell from the item's table row and returns the quality. An item without a row leaves an empty frame. */
  private fill(itemType: BagItemType, item: BagVo): number | undefined {
    // Equipment and eggs are recognised by their class. The item type matters only in drawProp,
    // where it tells fragments from other props.
    if (item instanceof EquipVo) return this.drawEquip(item);
    if (item instanceof EggInfoVo) {
      const egg = item.getEggConfig();
      if (egg) this.img_Goods.skin = iconOf.egg(egg.icon);
      return egg?.quality;
    }
    return this.drawProp(itemType, item);
  }

  private drawEquip(item: EquipVo): number | undefined {
    const row = item.getEquipConfig();
    if (!row) return undefined;
    this.img_Goods.skin = iconOf.equip(row.icon);
    this.clip_addLv.visible = item.addLv > 0;
    this.clip_addLv.value = `+${item.addLv}`;
    return row.quality;
  }

  private drawProp(itemType: BagItemType, item: PropVo): number | undefined {
    const row = item.getPropConfig();
    if (!row) return undefined;
    // A count of zero leaves the label empty. Fragments get this text too, but IsDebris hides the
    // label.
    if (item.num) this.UpdateCount(item.num);
    // A drawing shows its equipment on the paper background, and img_Goods stays empty from the
    // reset. This test wins over the fragment type.
    if (row.effect === PropType.MAKE_DRAWING) {
      this.img_equipBg.visible = true;
      this.img_equip.skin = iconOf.equip(row.icon);
    } else if (itemType === BagItemType.DEBRIS) {
      // Must come before UpdateDebrisSlider, because IsDebris clears the grey that the slider sets
      // when too few are owned.
      this.IsDebris(true);
      this.UpdateDebrisSlider(row.number2, Number(item.num));
      this.img_Goods.skin = iconOf.dragon(row.icon);
    } else this.img_Goods.skin = iconOf.prop(row.icon);
    return row.quality;
  }
}
