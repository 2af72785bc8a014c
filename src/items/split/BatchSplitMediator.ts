/*
 * Lets the player tick up to four qualities and splits the matching equipment in one request. The
 * ticks live in the `qualities` set, and every toggle redraws all rows from it. The split button
 * filters the bag with `splittable` and asks for confirmation; only the confirmed callback sends
 * the ids and closes the window.
 */
import { LG } from '../../core';
import { layout } from '../../engine';
import { ClientSender } from '../../net';
import { GameDataManager, pages } from '../../state';
import { Screen } from '../../ui';
import { button, framedWindow, image, inks, rowSkins, STAGE, words } from '../../ui/parts';
import { ChildConfirmation } from '../ChildConfirmation';
import { splittable } from './splittable';

const ROW = { width: 520, height: 92 } as const;

/**
 * Builds one row of the window. The `const` type parameter keeps the quality a literal, so names
 * such as `Split_2` and `img_check2` are known to the type of the view. Rows start at y 470 and
 * follow every 100, which puts quality 3 at 770 and, with a height of 92, leaves gaps of 8.
 */
const choice = <const I extends number>(quality: I, text: string) =>
  ({
    type: 'Box',
    var: `Split_${quality}`,
    props: { x: 115, y: 470 + quality * 100, ...ROW, mouseEnabled: true },
    child: [
      image(`img_row${quality}`, { ...ROW, skin: rowSkins.open, sizeGrid: '40,40,44,40' }),
      {
        type: 'Clip',
        props: { x: 24, y: 13, width: 62, height: 62, skin: 'unpack/comp/clip_wpk.png', index: quality },
      },
      words(text, { x: 106, y: 30, fontSize: 25, bold: true, color: inks.head }),
      image(`img_box${quality}`, { x: 436, y: 17, width: 54, height: 54, skin: 'common/cell.png' }),
      image(`img_check${quality}`, { x: 443, y: 25, skin: 'common/img_tip_ysz.png', visible: false }),
    ],
  }) as const;

const BatchSplitUI = layout({
  type: 'View',
  props: STAGE,
  child: [
    ...framedWindow('批量分解', 620, 640),
    words('上锁的和强化过的装备会保留', { y: 424, width: 750, align: 'center', fontSize: 22, color: inks.quiet }),
    choice(0, '分解所有白色装备'),
    choice(1, '分解所有绿色装备'),
    choice(2, '分解所有蓝色装备'),
    choice(3, '分解所有紫色装备'),
    button('btn_Split', '分解', 'gold', { x: 265, y: 872, width: 220, height: 84 }),
  ],
});

/** Splits all plain pieces of the chosen qualities at once. */
export class BatchSplitMediator extends Screen<InstanceType<typeof BatchSplitUI>> {
  protected override readonly page = pages.MEDIATOR_LOT_SPLITTING;
  /**
   * Starts empty, in line with the layout, where every tick is hidden and every row has the `open`
   * skin.
   */
  private readonly qualities = new Set<number>();

  protected initView(): void {
    const view = this.show(new BatchSplitUI());
    view.lab_title.text = LG.getTXT('equip.batchsplit.title');
    this.closeWith(view.btn_Close);
    this.closeBeside();
    // The position in this array serves as the quality, so the rows must stay in ascending order.
    for (const [quality, row] of [view.Split_0, view.Split_1, view.Split_2, view.Split_3].entries())
      this.tapWithSound(row, 'common_click_2', () => this.onChose(quality));
    this.tapWithSound(view.btn_Split, 'common_click_2', this.onSplit);
  }

  private onChose(quality: number): void {
    const { view, qualities } = this;
    // `delete` returns false if the quality was not in the set, and only then is it added; a
    // second tap thus removes the first one's choice.
    if (!qualities.delete(quality)) qualities.add(quality);
    const ticks = [view.img_check0, view.img_check1, view.img_check2, view.img_check3];
    const rows = [view.img_row0, view.img_row1, view.img_row2, view.img_row3];
    for (const [i, tick] of ticks.entries()) tick.visible = qualities.has(i);
    for (const [i, row] of rows.entries()) row.skin = qualities.has(i) ? rowSkins.due : rowSkins.open;
  }

  private onSplit(): void {
    // The pieces are collected before the confirmation opens, and the callback sends exactly this
    // list.
    const pieces = splittable(GameDataManager.ins.bagEquipDic.values, this.qualities);
    const split = () => {
      // If nothing matches, for instance because no quality is ticked, no request goes out, but
      // confirming still closes the window.
      if (pieces.length > 0) ClientSender.reqEquipSplit(pieces.map(({ equipId }) => equipId));
      this.dispose();
    };
    this.openChild(new ChildConfirmation('是否要批量分解装备?', split));
  }
}
