/*
 * Shows the items for one target count of collected kinds and, when they can be claimed, a button
 * that requests them. The count's place in the target list picks a treasure from the award list
 * beside it, and that treasure's fixed awards are drawn as item icons. Pressing the button sends
 * the count and closes the dialog without waiting for an answer.
 */
import { layout } from '../../engine';
import { ClientSender } from '../../net';
import { ClientComData, ConfigManager, goodsIn } from '../../tables';
import { LayerManager, Screen, showItems } from '../../ui';
import { button, framedWindow, inks, label, STAGE, tray } from '../../ui/parts';

const COLUMNS = 4;
/** Position of the award if there is no button below it. */
const ALONE = 566;

const HandbookTypeAwardDialogUI = layout({
  type: 'View',
  props: STAGE,
  child: [
    ...framedWindow('收集奖励', 620, 460),
    {
      type: 'Box',
      var: 'box_award',
      props: { y: 512, width: STAGE.width },
      child: [
        label('lab_target', { x: 100, width: 550, align: 'center', fontSize: 25, color: inks.head }),
        tray(96, 44, 558, 170),
        { type: 'Box', var: 'spr_reward', props: { y: 70, centerX: 0 } },
      ],
    },
    button('btn_get', '领取', 'gold', { x: 265, y: 748, width: 220, height: 84 }),
  ],
});

/** The award for a number of collected kinds. */
export class HandbookTypeAwardDialog extends Screen<InstanceType<typeof HandbookTypeAwardDialogUI>> {
  constructor(
    private readonly curNum: number,
    private readonly isCanGet: boolean,
  ) {
    super();
  }

  protected initView(): void {
    const view = this.show(new HandbookTypeAwardDialogUI(), LayerManager.TOP_LAYER);
    const { handBookTypeTarget, handBookTypeAward } = ClientComData;
    // Both lists are matched by index, so they must keep the same order. A count that is not a
    // target gives index -1, which reads undefined and falls back to 0.
    const box = handBookTypeAward[handBookTypeTarget.indexOf(this.curNum)] ?? 0;
    const items = goodsIn(ConfigManager.ins.getTreasureConfig(box)?.fixedAwards ?? '');
    showItems(view.spr_reward, items, { columns: COLUMNS, gapY: 10 });
    view.lab_target.text = `收集${this.curNum}种宠物`;
    view.btn_get.visible = this.isCanGet;
    // Moves the award from y 512 to 566, into the space left by the hidden button.
    if (!this.isCanGet) view.box_award.y = ALONE;
    this.closeWith(view.btn_Close);
    this.tapWithSound(view.btn_get, 'item_get', this.onReceive);
  }

  private onReceive(): void {
    ClientSender.reqSkinActivateAward(this.curNum);
    this.dispose();
  }
}
