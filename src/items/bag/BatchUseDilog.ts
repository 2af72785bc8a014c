/*
 * Asks how many chests of a stack to open and sends that number to the server. The buttons for
 * less, more and the maximum go through one method that keeps the number within the stack and
 * writes it to the label, so the confirming button can send it as it is.
 */
import { BagItemType } from '../../core';
import { layout } from '../../engine';
import { ClientSender } from '../../net';
import type { PropVo } from '../../state';
import { GoodsIcon, Screen } from '../../ui';
import { board, button, framedWindow, label, roundButton, STAGE, titleStyle } from '../../ui/parts';

const ROUND = { width: 58, height: 62 } as const;

const BatchUseDilogUI = layout({
  type: 'View',
  props: STAGE,
  child: [
    ...framedWindow('打开宝箱', 520, 470),
    { type: 'View', runtime: GoodsIcon, var: 'img_icon', props: { x: 285, y: 510, scaleX: 1.5, scaleY: 1.5 } },
    roundButton('btn_less', 'common/btn_minus.png', 182, 703, ROUND),
    board(256, 706, 130, 56),
    label('lab_Count', { x: 256, y: 714, width: 130, align: 'center', ...titleStyle(32), font: 'digits', bold: true }),
    roundButton('btn_add', 'common/btn_plus.png', 402, 703, ROUND),
    button('btn_max', '最大', 'teal', { x: 482, y: 700, width: 100, height: 66 }),
    button('btn_Sure', '打开', 'gold', { x: 265, y: 786, width: 220, height: 84 }),
  ],
});

/** Opens several chests of a stack at once. */
export class BatchUseDilog extends Screen<InstanceType<typeof BatchUseDilogUI>> {
  /**
   * Stays between 1 and the size of the stack; change it only through the method that also updates
   * the label.
   */
  private curNum = 1;
  private readonly maxNum: number;

  constructor(private readonly chests: PropVo) {
    super();
    // Read once on creation. If the stack changes while the window is open, the limit stays the
    // same.
    this.maxNum = chests.num;
  }

  protected initView(): void {
    const view = this.show(new BatchUseDilogUI());
    this.closeWith(view.btn_Close);
    this.closeBeside();
    this.tapWithSound(view.btn_less, 'lower_click', () => this.updateCount(this.curNum - 1));
    this.tapWithSound(view.btn_add, 'add_click', () => this.updateCount(this.curNum + 1));
    this.tap(view.btn_max, () => this.updateCount(this.maxNum));
    this.tapWithSound(view.btn_Sure, 'treasure_open', this.onSure);
    // The icon shows the size of the whole stack, not the number chosen.
    view.img_icon.setData(BagItemType.GOODS, { id: this.chests.configId, num: this.maxNum }, false, true);
    // Writes the first number to the label, which has no text in the layout.
    this.updateCount(1);
  }

  private updateCount(count: number): void {
    // With a stack of 5, a step down from 1 stays at 1 and a step up from 5 stays at 5. The lower
    // limit is applied last, so it wins.
    this.curNum = Math.max(1, Math.min(this.maxNum, count));
    this.view.lab_Count.text = this.curNum;
  }

  private onSure(): void {
    // The window closes right after the request and doesn't wait for the answer.
    ClientSender.reqUse(this.chests.propId, this.curNum);
    this.dispose();
  }
}
