/*
 * Holds the VIP page and the recharge page behind two tabs and shows one of them at a time. The
 * constructor stores the wanted page, initView builds the frame and hands that page to
 * setEnterType, and a tap on a tab comes back through onChange.
 */
import type { ModuleConfig } from '../../tables';
import { LayerManager, Screen, TipsManager } from '../../ui';
import { FrameAnimation } from '../../ui/roles';
import { RechargeMediator } from './RechargeMediator';
import { VipMediator } from './VipMediator';
import { vipBackGroundUI } from './vipBackGroundUI';

export enum EnterType {
  VIP = 1,
  RECHARGE = 2,
}

/** The VIP page and the recharge page. No entrance opens the recharge page yet. */
export class VipRechargeEnterMediator extends Screen<vipBackGroundUI> {
  private readonly pages = new Map<EnterType, VipMediator | RechargeMediator>();

  constructor(
    row?: ModuleConfig,
    private enterType = EnterType.VIP,
  ) {
    super(row);
  }

  protected initView(): void {
    const view = this.show(new vipBackGroundUI(), LayerManager.TOP_LAYER);
    this.closeWith(view.btn_Exit);
    this.closeForOthers();
    this.tap(view.clip_Vip, () => this.onChange(EnterType.VIP));
    this.tap(view.clip_Recharge, () => this.onChange(EnterType.RECHARGE));
    new FrameAnimation(view.spr_lineAni).playAni('bg_lineEffect', true);
    this.setEnterType(this.enterType);
  }

  setEnterType(enterType: EnterType): void {
    const { view, pages } = this;
    const isVip = enterType === EnterType.VIP;
    this.enterType = enterType;
    // A page is built on its first showing and stays in the map, so a later switch only changes
    // which one is visible.
    if (!pages.has(enterType)) {
      const Page = isVip ? VipMediator : RechargeMediator;
      pages.set(enterType, this.openChild(new Page(view.spr_Page)));
    }
    for (const [type, page] of pages) page.getView().visible = type === enterType;
    view.clip_Vip.index = isVip ? 0 : 1;
    view.clip_Recharge.index = isVip ? 1 : 0;
    Object.assign(view.spr_lineAni, isVip ? { x: 527, y: 168 } : { x: 218, y: 165 });
  }

  private onChange(enterType: EnterType): void {
    // The recharge tab answers with a tip and leaves the page as it is; RECHARGE gets through only
    // by the constructor or a direct call of setEnterType.
    if (enterType === EnterType.RECHARGE) TipsManager.ins.showNotOpenYet();
    else if (enterType !== this.enterType) this.setEnterType(enterType);
  }
}
