/*
 * Shows what the chest of an expedition stage will contain. The stage's config row supplies the
 * coins directly and the rest through its parsed reward, from which gold gets its own label and
 * goods get icons. A level without a row still opens the dialog, with both amounts at 0 and no
 * icons.
 */
import { RoleAttributeType, SoundsManager } from '../../core';
import { layout } from '../../engine';
import { ConfigManager } from '../../tables';
import { Screen, showItems } from '../../ui';
import { banner, board, button, cover, heading, inks, label, page, picture, STAGE, well } from '../../ui/parts';

/**
 * The row has room for this many icons; further goods are left out.
 */
const MOST = 4;
/**
 * Shared by the two amounts, which add x and width.
 */
const amount = { y: 636, align: 'center', fontSize: 26, bold: true, color: '#ffe27a' } as const;

class BoxrewardUI extends layout({
  type: 'View',
  props: STAGE,
  child: [
    cover('img_Mask', 0.5),
    page(55, 400, 640, 660),
    picture('unpack/expedition/chest.png', { x: 205, y: 214 }),
    ...banner('lab_Title', '奖励预览', 440, 'middle'),
    heading('获得收益', 572),
    board(122, 620, 226, 62),
    board(418, 620, 226, 62),
    picture('comp/icon_dabeike.png', { x: 92, y: 612, width: 76, height: 76 }),
    picture('expedition/img_yzb.png', { x: 390, y: 620, width: 64, height: 64 }),
    label('lab_Gold', { x: 166, width: 174, ...amount }),
    label('lab_expeditionCoin', { x: 456, width: 180, ...amount }),
    heading('获得道具', 726),
    well(90, 776, 570, 146),
    { type: 'Box', var: 'box_Goods', props: { y: 794 } },
    button('btn_OK', '确定', 'gold', { x: 255, y: 940, width: 240, height: 92 }),
  ],
}) {}

/** A preview of a chest that can't be claimed yet. */
export class BoxRewardDialog extends Screen<BoxrewardUI> {
  constructor(private readonly level: number) {
    super();
  }

  protected initView(): void {
    const view = this.show(new BoxrewardUI());
    SoundsManager.ins.playEffect('common_click_3');
    this.tap(view.btn_OK, this.dispose);
    this.closeBeside();
    const row = ConfigManager.ins.getExpeditionConfig(this.level);
    const items = row?.praseReward();
    // Gold has its own label, so it is read by its id rather than taken from the list of goods.
    const gold = items?.get(RoleAttributeType.GOLD) ?? 0;
    view.lab_Gold.text = `金贝 ${gold}`;
    view.lab_expeditionCoin.text = `远征币 ${row?.money ?? 0}`;
    // Keeps the ids that have a row among the props, since the reward may also hold things without
    // one. The keys are turned into numbers for that lookup.
    const goods = (items?.keys ?? []).map(Number).filter((id) => ConfigManager.ins.getPropConfig(id));
    this.showGoods(goods.slice(0, MOST).map((id) => ({ id, num: items?.get(id) ?? 0 })));
  }

  /** Names have no outline on the light background. */
  private showGoods(goods: readonly { id: number; num: number }[]): void {
    const { box_Goods } = this.view;
    // The icons exist once `showItems` returns, so their names are restyled afterwards.
    for (const icon of showItems(box_Goods, goods, { gapX: 22 }))
      Object.assign(icon.lblName, { color: inks.head, stroke: 0 });
    // Centres the row. Each icon takes 142 including a gap of 22, and the last gap doesn't count.
    // Four goods span 546, which on a stage 750 wide gives x 102; a single one gives 315.
    box_Goods.x = (STAGE.width - goods.length * 142 + 22) / 2;
  }
}
