/*
 * Shows the sweep offer and sends a purchase to the server on a tap. The screen does not count the
 * purchase itself: SWEEP_BUY_TIME_CHANGE runs `UpdateDisplay` again, which reads the new numbers
 * from the player's data.
 */
import { EventManager, SoundsManager } from '../../core';
import { ClientSender } from '../../net';
import { GameDataManager } from '../../state';
import { LayerManager, Screen } from '../../ui';
import { BuyUI } from '../../ui/dialogs/BuyUI';
import { notice } from './notice';
import { SOLD_OUT, sweepOffer } from './offers';

/** Sells one more sweep for today, and stays open for another. */
export class SweepBuyMediator extends Screen<BuyUI> {
  protected initView(): void {
    const view = this.show(new BuyUI());
    this.tap(view.btn_Close, this.onBtnClose);
    this.tap(view.Close, this.onBtnClose);
    this.tap(view.btn_Sure, this.onBtnSure);
    this.listen(EventManager.SWEEP_BUY_TIME_CHANGE, this.UpdateDisplay);
    this.UpdateDisplay();
  }

  /**
   * VIP 3 with two bought shows 2/4 and a price of 50, beside level 4 with a limit of 5. At the
   * highest level both sides show the same level and limit.
   */
  private UpdateDisplay(): void {
    const { vip, bought, limit, price, nextVip, nextLimit } = sweepOffer(GameDataManager.ins.selfPlayerData);
    const { view } = this;
    view.cur_vip.value = vip;
    view.cur_buyTime.text = `${bought}/${limit}`;
    view.next_vip.value = nextVip;
    view.next_buyTime.text = `可购买${nextLimit}次）`;
    view.lab_Gems.text = price;
  }

  private onBtnSure(): void {
    SoundsManager.ins.playEffect('determine_click');
    // Worked out again at the tap, because the count and price may have changed since the last
    // drawing.
    const { left, price } = sweepOffer(GameDataManager.ins.selfPlayerData);
    if (left === 0) this.showNotice(SOLD_OUT);
    else if (!GameDataManager.ins.gemsCompare(price)) this.showNotice('钻石不够，请充值！');
    else ClientSender.reqMapBuySweep();
  }

  private onBtnClose(): void {
    SoundsManager.ins.playEffect('close_click');
    this.dispose();
  }

  private showNotice(text: string): void {
    this.place(notice(text), LayerManager.UI_LAYER, { many: true });
  }
}
