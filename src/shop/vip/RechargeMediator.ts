/*
 * Shows the gem packs and takes a payment from the tap to the success message. On iOS a tap goes
 * straight to the native shell; elsewhere it asks the server for an order, and the answer is
 * handed to the shell. Success arrives separately as UPDATE_PAY_INFO, after ResPaySuccessHandler
 * has stored the payId in GameDataManager. The player's payList decides whether a pack still
 * counts as a first purchase.
 */
import { AndroidJSCallUtil, EventManager, GameConfig, SysTemPlatformType } from '../../core';
import { ClientSender, Protocol, type ResPay } from '../../net';
import { CollectionDataManager, GameDataManager, pages, roleReport } from '../../state';
import { ConfigManager, type PayConfig } from '../../tables';
import { ConfirmationDialog, Page, SureDialog } from '../../ui';
import { showProgress } from './progress';
import { PLACES, reChargeUI } from './reChargeUI';

/**
 * Also the mark by which endWaiting recognises its own dialog, so both uses must share this
 * constant.
 */
const WAITING = '充值中，请等待。。。。。';
/** Maximum time the waiting dialog stays open, since the shell doesn't report how a payment ended. */
const PAYMENT_TIMEOUT = 60_000;

/** Gem packs, paid through the native shell. The server reports completed payments. */
export class RechargeMediator extends Page<reChargeUI> {
  protected override readonly page = pages.MEDIATOR_RECHARGE;

  protected initView(): void {
    const view = this.show(new reChargeUI());
    for (const [i, pack] of this.packs.entries()) {
      const place = PLACES[i];
      if (place !== undefined) this.tap(view[`btn_recharge${place}`], () => this.onBtnCharge(pack));
    }
    this.answer(Protocol.RES_PAY, this.onResPay);
    this.listen(EventManager.UPDATE_PAY_INFO, this.updatePayINfo);
    this.listen(EventManager.EROLE_PROPERTY_CHANGE, this.update);
    // Coming back to the app ends the wait early, whatever became of the payment.
    this.listen(EventManager.APP_IN_FRONT, this.endWaiting);
    this.update();
  }

  /**
   * The waiting dialog is shared and not part of this view, so it would stay open after the page
   * has closed.
   */
  protected override closing(): void {
    this.endWaiting();
  }

  private get packs(): readonly PayConfig[] {
    return ConfigManager.ins.payDic.values;
  }

  private update(): void {
    showProgress(this.view);
    const { payList } = GameDataManager.ins.selfPlayerData;
    for (const place of PLACES) {
      const pack = this.packs[place];
      const tag = this.view[`tag${place}`];
      // With fewer packs than places, the remaining tags keep what the layout gave them.
      if (!pack) continue;
      tag.font_gems.text = pack.gems;
      // The sid of a pack is also its price, here and in pay: sid 30 reads ¥30.
      tag.lab_money.text = `¥${pack.sid}`;
      tag.img_firstCharge.visible = !payList.includes(pack.sid);
    }
  }

  private onBtnCharge(pack: PayConfig): void {
    if (GameConfig.SYS_PLATFORM_TYPE === SysTemPlatformType.IOS) this.payAtOnce(pack);
    else ClientSender.reqPay(pack.sid);
  }

  /** The iOS shell creates its orders itself. */
  private payAtOnce(pack: PayConfig): void {
    // Without a bridge no payment can start, so the dialog must not open and wait for one.
    if (!AndroidJSCallUtil.bridge) return;
    ConfirmationDialog.ins.show(WAITING);
    // With its buttons hidden, the dialog relies on endWaiting, which is called on timeout, on
    // return to the app, on success and on closing the page.
    ConfirmationDialog.ins.setVisibleBtn(false);
    this.after(PAYMENT_TIMEOUT, this.endWaiting);
    // The fixed values fill the order fields that the server supplies on the other path.
    pay(pack, { payOrderId: 1n, backUrl: 'nourl', infos: 'noinfos', argList: ['noarglist'] });
  }

  private endWaiting(): void {
    const { parent, lab_Txt } = ConfirmationDialog.ins;
    // The dialog is a single shared instance. If another question has replaced the text in the
    // meantime, it stays open.
    if (parent && lab_Txt.text === WAITING) ConfirmationDialog.ins.dispose();
  }

  /** Pays for the pack of the order, not for the pack that was tapped last. */
  private onResPay(order: ResPay): void {
    const pack = ConfigManager.ins.getpay(order.payId);
    // An order number of 0 or an unknown pack ends here, before the shell is called.
    if (!pack || order.payOrderId === 0n) return;
    pay(pack, order);
    CollectionDataManager.ins.rechargeEventSend(order.payOrderId, order.payId);
  }

  private updatePayINfo(): void {
    const { payId, selfPlayerData } = GameDataManager.ins;
    const pack = ConfigManager.ins.getpay(payId);
    // Comes before the check of the pack, so that the wait also ends for an unknown payId.
    this.endWaiting();
    if (!pack) return;
    // Must be read before the push below, or no purchase would count as the first. A pack of 60
    // gems reports 120 the first time and 60 afterwards, and the push lets update hide the
    // first-purchase mark.
    const isFirst = !selfPlayerData.payList.includes(payId);
    if (isFirst) selfPlayerData.payList.push(payId);
    const dialog = this.place(new SureDialog(), this.view);
    dialog.ShowMask(true);
    dialog.SetText(`充值成功,获得${isFirst ? pack.gems * 2 : pack.gems}钻石`);
    this.update();
  }
}

/** Hands an order to the shell. Does nothing in a browser. */
function pay(pack: PayConfig, order: Pick<ResPay, 'payOrderId' | 'backUrl' | 'infos' | 'argList'>): void {
  const { selfPlayerData, curServerInfo } = GameDataManager.ins;
  AndroidJSCallUtil.showPayView({
    price: pack.sid,
    roleId: selfPlayerData.playerId,
    roleName: selfPlayerData.playerName,
    cpOrderId: order.payOrderId,
    backurl: order.backUrl,
    infos: order.infos,
    argList: order.argList,
    payConfig: pack,
    roleRecord: roleReport(selfPlayerData, curServerInfo),
  });
}
