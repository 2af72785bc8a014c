/*
 * Shows goods as a grid of icons under a title, in a scrolling panel. The constructor only keeps
 * the title and the goods; `initView` builds the view, wires the ways to close it and fills it
 * through `updateGoods`. That method needs the view, so it has to run after `show`.
 */
import { layout } from '../../engine';
import { BaseMediator } from '../BaseMediator';
import type { Goods } from '../icons/GoodsIcon';
import { showItems } from '../icons/items';
import { LayerManager } from '../LayerManager';
import { banner, cover, page, roundButton, well } from '../parts';

const COLUMNS = 3;
const GAPS = { gapX: 40, gapY: 12 } as const;

const GoodsPreviewUI = layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    cover('img_Mask'),
    page(107, 425, 536, 490),
    ...banner('lab_title', '', 378),
    well(140, 488, 470, 392),
    {
      type: 'Panel',
      var: 'pan_goods',
      props: { x: 148, y: 496, width: 454, height: 376, vScrollBarSkin: '' },
      child: [{ type: 'Sprite', var: 'spr_goods' }],
    },
    roundButton('btn_Close', 'common/btn_close.png', 596, 408, { name: 'btnClose' }),
  ],
});

/** Contents of a reward box or gift. */
export class GoodsPreviewDialog extends BaseMediator<InstanceType<typeof GoodsPreviewUI>> {
  protected override readonly groups = ['UIObjs'] as const;

  constructor(
    private readonly title: string,
    private readonly goodsArr: readonly Goods[] | undefined,
  ) {
    super();
  }

  /** A single row is centred vertically. */
  updateGoods(goodsArr: readonly Goods[] = []): void {
    const { pan_goods, spr_goods } = this.view;
    const icons = showItems(spr_goods, goodsArr, { columns: COLUMNS, ...GAPS });
    // Finds the last icon of the first row: index 1 for two icons, index 2 for seven. Without
    // icons the index is -1, which yields undefined and ends the method.
    const last = icons[Math.min(icons.length, COLUMNS) - 1];
    if (!last) return;
    // The right edge of that icon is the width of the row. A row 340 wide in the panel of 454
    // starts at 57.
    spr_goods.x = (pan_goods.width - last.x - last.width) / 2;
    // Several rows start at the top, so that scrolling begins with the first.
    spr_goods.y = icons.length > COLUMNS ? 0 : (pan_goods.height - last.height) / 2;
  }

  protected initView(): void {
    const view = this.show(new GoodsPreviewUI(), LayerManager.TIP_LAYER, { many: true });
    this.closeBeside();
    this.tap(view.btn_Close, this.dispose);
    view.lab_title.text = this.title;
    this.updateGoods(this.goodsArr);
  }
}
