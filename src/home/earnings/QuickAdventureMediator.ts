/*
 * Shows the offer that `quickAdventure` works out from the player's data, and asks the server for
 * the adventure on a tap. The display and the tap each work out the offer anew, so the tap goes by
 * the current counters and not by the texts on the screen. Sending the request closes the screen,
 * while a refusal leaves it open.
 */
import { RoleAttributeType } from '../../core';
import { ClientSender } from '../../net';
import { GameDataManager, pages } from '../../state';
import { ClientComData, ConfigManager } from '../../tables';
import { canPay, LayerManager, Screen } from '../../ui';
import { notice } from './notice';
import { quickAdventure, SOLD_OUT } from './offers';
import { QuickAdventureUI } from './QuickAdventureUI';

/** Sells two hours of idle earnings at once. The first quick adventure of a day is free. */
export class QuickAdventureMediator extends Screen<QuickAdventureUI> {
  protected override readonly page = pages.MEDIATOR_QUICK_ADVENTURE;

  protected initView(): void {
    const view = this.show(new QuickAdventureUI());
    this.tap(view.btn_Go, this.onBtnGo);
    this.tap(view.btn_Close, this.onBtnClose);
    this.UpdateDisplay();
    this.guideStepDone();
  }

  private UpdateDisplay(): void {
    const player = GameDataManager.ins.selfPlayerData;
    const { quickFightBaseTime, quickFightAddTime, quickFightTimeLimit } = ClientComData;
    const { extra, left, price } = quickAdventure(player);
    const { view } = this;
    view.lab_curGate.text = ConfigManager.ins.getGateSceneConfig(Number(player.mapSceneId ?? 0n))?.gateName;
    view.lab_baseTime.text = `${quickFightBaseTime}(+${extra})分钟的离线收益`;
    view.lab_proMin.text = `(每次快速冒险后,可提升${quickFightAddTime}分钟快速冒险的收益上限为${quickFightTimeLimit}分钟)`;
    view.lba_surplusNum.text = left;
    // The first of a day costs 0, so the button says it is free and the gems are hidden. After
    // two, the price is 20 and both change.
    view.btn_Go.label = price === 0 ? '免费' : '确定';
    view.img_ShowGems.visible = price > 0;
    view.lab_Gems.text = price;
  }

  private onBtnGo(): void {
    const { left, price } = quickAdventure(GameDataManager.ins.selfPlayerData);
    // The count is checked before the price, so a player with none left gets this notice however
    // many gems they have.
    if (left === 0) this.place(notice(SOLD_OUT), LayerManager.UI_LAYER, { many: true });
    else if (canPay(RoleAttributeType.GEMS, price)) {
      ClientSender.reqMapSpeedFight();
      this.dispose();
    }
  }

  private onBtnClose(): void {
    this.dispose();
    this.guideStepDone();
  }
}
