/*
 * Shows the result of one draw and offers to repeat it. initView fills the page once from the
 * first result and hides the prize box if there is none. Both buttons end in the leave callback:
 * true asks for another draw, false just closes.
 */
import { SoundsManager } from '../../core';
import { GoodsVo, HeroVo, ownedCount } from '../../state';
import { ConfigManager } from '../../tables';
import { GetHeroView } from '../../ui';
import { GoodsOneViewUI } from './GoodsOneViewUI';
import { HuntPage } from './HuntPage';
import { NORMAL, type Prize, TICKET } from './hunts';
import { showPrize } from './prizes';

/** The result of a single draw. */
export class GoodsOneView extends HuntPage<GoodsOneViewUI> {
  protected initView(): void {
    const view = this.show(new GoodsOneViewUI());
    const [prize] = this.items;
    view.box_Prize.visible = prize !== undefined;
    if (prize) this.showItem(prize);
    this.showPrice();
    this.tapWithSound(view.btnAgain, 'common_click_2', () => this.leave(true));
    this.tapWithSound(view.btnSure, 'determine_click', this.onBtnSure);
  }

  private showItem(prize: Prize): void {
    const { view } = this;
    // A dragon also opens its own reveal; this page is filled at once without waiting for it.
    if (prize instanceof HeroVo) GetHeroView.ins.show(prize);
    showPrize(view.icon, view.lab_Name, prize);
    // Only goods have a description.
    if (prize instanceof GoodsVo) {
      // The box starts at 40; moving it up puts the name at 738 and leaves room for the
      // description at 826.
      view.box_Prize.y = 0;
      view.lab_Desc.text = ConfigManager.ins.getPropConfig(Number(prize.id))?.desc ?? '';
    }
    SoundsManager.ins.playEffect('item_get');
  }

  /** Only the normal hunt shows a ticket as the price. */
  private showPrice(): void {
    const { img_CoinType, lab_Price } = this.view;
    const hasTicket = this.hunt === NORMAL && ownedCount(this.hunt.ticket) > 0;
    img_CoinType.skin = hasTicket ? TICKET : this.hunt.coin;
    lab_Price.text = hasTicket ? 1 : this.hunt.one;
  }

  private onBtnSure(): void {
    this.leave(false);
    this.guideStepDone();
  }
}
