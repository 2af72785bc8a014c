/*
 * Fills the purchase layout from the player's VIP row and the row after it. Both close controls
 * only hide the dialog, so one instance can be shown again until DestroySelf takes it off its
 * layer and destroys it.
 */
import { SoundsManager, VipBuyType } from '../../core';
import { GameDataManager, priceAfter } from '../../state';
import { ClientComData, ConfigManager } from '../../tables';
import { LayerManager } from '../LayerManager';
import { animateEntrance, animateExit } from '../Shade';
import { BuyUI } from './BuyUI';

/** Purchase with a daily limit that depends on the VIP level. The caller adds it to the stage and sends the request. */
export class BuybyVipDialog extends BuyUI {
  constructor(private readonly vipBuyType: VipBuyType) {
    super();
    this.btn_Close.on('click', this, this.onClose);
    this.Close.on('click', this, this.onClose);
  }

  show(): void {
    if (!this.visible) animateEntrance(this);
    this.visible = true;
  }

  hide(): void {
    animateExit(this);
    this.visible = false;
  }

  updateView(boughtTime = 0): void {
    if (this.vipBuyType !== VipBuyType.ARENA) return;
    const vipId = Number(GameDataManager.ins.selfPlayerData.vipId ?? 1n);
    const limit = ConfigManager.ins.getVipConfig(vipId)?.arenaBuyTimes ?? 0;
    const next = ConfigManager.ins.getVipConfig(vipId + 1);
    // The displayed level is one below the row id. With vipId 3 the dialog shows 2 as current and
    // 3 as next, and the next limit comes from row 4.
    this.cur_vip.value = vipId - 1;
    this.cur_buyTime.text = `${boughtTime}/${limit}`;
    this.box_Next.visible = next !== undefined;
    this.next_vip.value = vipId;
    this.next_buyTime.text = `可购买${next?.arenaBuyTimes ?? 0}次)`;
    const { arenaPrice, arenaPriceLimit } = ClientComData;
    this.lab_Gems.text = priceAfter(boughtTime, arenaPrice, arenaPriceLimit);
    // Without a VIP row the limit is 0, so the button is disabled even before the first purchase.
    this.btn_Sure.disabled = boughtTime >= limit;
  }

  DestroySelf(): void {
    LayerManager.ins.removeToLayer(this, LayerManager.UI_LAYER);
    this.destroy();
  }

  private onClose(): void {
    SoundsManager.ins.playEffect('close_click');
    this.hide();
  }
}
