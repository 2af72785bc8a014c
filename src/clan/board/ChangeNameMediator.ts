/*
 * Shows the price of a new name, checks the typed text and sends it as a change of type NAME. The
 * board is not touched from here: the window closes once the request is made, and BoardTopView
 * shows the new name when the server's answer arrives.
 */
import { SoundsManager } from '../../core';
import { layout } from '../../engine';
import { ClientSender } from '../../net';
import { ClientComData } from '../../tables';
import { Screen, TipsManager } from '../../ui';
import { button, framedWindow, priceLine, STAGE } from '../../ui/parts';
import { field } from '../parts';

/**
 * BoardTopView's texts has clansName under the same number.
 */
const NAME = 1;
/**
 * A length of 10 passes and 11 is refused. The message in onChangeName spells the number out, so
 * change both together.
 */
const MAX_LENGTH = 10;

const ChangeNameUI = layout({
  type: 'View',
  props: STAGE,
  child: [
    ...framedWindow('修改公会名称', 600, 400),
    ...field('input_Name', [155, 560, 440, 70], { prompt: '公会名称', fontSize: 30, bold: true, align: 'center' }),
    priceLine('lab_consumeGem', 'comp/icon_zhenszhu.png', 300, 660, 150),
    button('btn_ChangeName', '修改', 'gold', { x: 265, y: 712, width: 220, height: 86 }),
  ],
});

/** Renames the clan for gems. */
export class ChangeNameMediator extends Screen<InstanceType<typeof ChangeNameUI>> {
  protected initView(): void {
    const view = this.show(new ChangeNameUI());
    view.lab_consumeGem.text = ClientComData.clanChangeNameCost;
    this.closeWith(view.btn_Close);
    this.tap(view.btn_ChangeName, this.onChangeName);
  }

  private onChangeName(): void {
    const { text } = this.view.input_Name;
    if (!text) TipsManager.ins.showCenterFloatMsg('请输入公会名字');
    else if (text.length > MAX_LENGTH) TipsManager.ins.showCenterFloatMsg('公会名字不可超过10字');
    else {
      ClientSender.reqClansNoticeChange(NAME, text);
      // Played here rather than by the tap binding, so a refused name does not reach it.
      SoundsManager.ins.playEffect('common_click_2');
      this.closeWithSound();
    }
  }
}
