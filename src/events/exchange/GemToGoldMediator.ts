import { RoleAttributeType } from '../../core';
import { ClientSender, Protocol, type ResGemToGold } from '../../net';
import { GameDataManager, priceAfter } from '../../state';
import { ClientComData, ConfigManager } from '../../tables';
import { canPay, Screen, TipsManager } from '../../ui';
import { GemToGoldViewUI } from './GemToGoldViewUI';

const OPEN_GATE = 10007;

/** The next exchange: how many are left today, its price, and the minimum gold. */
function nextOffer(): { left: number; price: number; gold: number } {
  const { GemToGoldTime = 0n, vipId = 1n, level = 1n } = GameDataManager.ins.selfPlayerData;
  const bought = Number(GemToGoldTime);
  return {
    left: (ConfigManager.ins.getVipConfig(Number(vipId))?.buyGoldTimes ?? 0) - bought,
    price: priceAfter(bought, ClientComData.buyGoldPrice),
    gold: ConfigManager.ins.getRoleLevelConfig(Number(level))?.gold ?? 0,
  };
}

/** Buys gold with gems, a limited number of times a day. */
export class GemToGoldMediator extends Screen<GemToGoldViewUI> {
  /** Below the required gate, shows a hint instead. */
  override open(): this {
    if ((GameDataManager.ins.selfPlayerData.mapSceneMaxId ?? 0n) >= OPEN_GATE) return super.open();
    TipsManager.ins.showCenterFloatMsg('到达边陲之地7后解锁');
    this.dispose();
    return this;
  }

  /** The button in the head bar stays tappable while the window is open. */
  override refill(): void {}

  protected initView(): void {
    const view = this.show(new GemToGoldViewUI());
    this.tap(view.btn_Close, this.dispose);
    this.tap(view.btn_Sure, this.onSure);
    this.answer(Protocol.RES_GEM_TO_GOLD, this.resGemToGlod);
    this.updateView();
  }

  private updateView(): void {
    const { view } = this;
    const { left, price, gold } = nextOffer();
    view.lab_surTime.text = left;
    view.lab_GemsNum.text = price;
    view.lab_Gold.text = gold;
    view.btn_Sure.disabled = left <= 0;
  }

  private onSure(): void {
    const { left, price } = nextOffer();
    if (left <= 0) TipsManager.ins.showCenterFloatMsg('次数不足');
    else if (canPay(RoleAttributeType.GEMS, price)) ClientSender.reqGemToGold();
  }

  private resGemToGlod({ times, golds }: ResGemToGold): void {
    GameDataManager.ins.selfPlayerData.GemToGoldTime = BigInt(times);
    this.updateView();
    if (golds > 0) TipsManager.ins.showCenterFloatMsg(`恭喜你获得金币×${golds}`, 28, '#ffffff');
  }
}
