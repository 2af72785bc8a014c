/*
 * Shows the goods gained from splitting in a grid of three columns. The caller supplies the
 * finished list; the window only draws it, moves a short list towards the middle and closes on any
 * of its buttons or a tap beside it.
 */
import { RoleAttributeType } from '../../core';
import { layout, type Sprite } from '../../engine';
import type { Goods } from '../../net';
import { GoodsIcon, Screen } from '../../ui';
import { button, framedWindow, inks, STAGE, words } from '../../ui/parts';

const COLUMNS = 3;
/** Distance between two icons. */
const PITCH = 150;

const SplitedMateriaUI = layout({
  type: 'View',
  props: STAGE,
  child: [
    ...framedWindow('分解成功', 560, 560),
    words('本次分解获得以下物品：', {
      y: 462,
      width: 750,
      align: 'center',
      fontSize: 25,
      color: inks.head,
      bold: true,
    }),
    {
      type: 'List',
      var: 'list_Materia',
      props: { x: 165, y: 520, width: 420, height: 280, repeatX: COLUMNS, spaceX: 30, spaceY: 24, vScrollBarSkin: '' },
      child: [{ type: 'View', runtime: GoodsIcon, renderType: 'render' }],
    },
    button('btn_Sure', '确定', 'jade', { x: 265, y: 824, width: 220, height: 80 }),
  ],
});

/** Shows the materials from split pieces. */
export class SplitedMateriaMediator extends Screen<InstanceType<typeof SplitedMateriaUI>> {
  constructor(private readonly goodsList: readonly Goods[]) {
    super();
  }

  protected initView(): void {
    const view = this.show(new SplitedMateriaUI());
    this.closeWith(view.btn_Close);
    this.closeBeside();
    this.tapWithSound(view.btn_Sure, 'determine_click', this.dispose);
    this.fill(view.list_Materia, this.goodsList, this.drawGoods);
    // Must run only once per view, because `centre` adds to the position from the layout.
    this.centre(view.list_Materia);
  }

  /** Centres a single line of icons. */
  private centre(list: Sprite): void {
    // One icon leaves two columns free and moves the list by 150, from 165 to 315. Three icons
    // leave none, so only y changes. From four icons on, the grid has several lines and keeps its
    // place.
    const free = COLUMNS - this.goodsList.length;
    if (free < 0) return;
    list.x += (free * PITCH) / 2;
    list.y += 66;
  }

  private drawGoods(icon: GoodsIcon, goods: Goods): void {
    icon.setGoodIdData(goods.id, goods);
    // Comes after `setGoodIdData` so that this name is the one that remains.
    if (goods.id === RoleAttributeType.EQUIP_SMELT) icon.lblName.text = '精炼值';
  }
}
