/*
 * Shows the title and text of one rule in a scrolling panel on the tip layer. The row number given
 * to the constructor is kept until initView builds the view, and both the close button and a tap
 * beside the window end it.
 */
import { layout } from '../../engine';
import { ConfigManager } from '../../tables';
import { BaseMediator } from '../BaseMediator';
import { LayerManager } from '../LayerManager';
import { banner, card, cover, label, page, roundButton } from '../parts';

const ExplainTipUI = layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    cover('img_Mask'),
    page(115, 367, 520, 620),
    card(150, 430, 450, 516),
    ...banner('lab_Title', '', 320, 'middle'),
    {
      type: 'Panel',
      var: 'pan_text',
      props: { x: 174, y: 446, width: 402, height: 484, vScrollBarSkin: '' },
      child: [label('lab_text', { width: 402, fontSize: 23, wordWrap: true, leading: 4 })],
    },
    roundButton('btn_Close', 'common/btn_close.png', 590, 352, { name: 'btnClose' }),
  ],
});

/** Rules of a feature, by their row in the rule table. */
export class ExplainTip extends BaseMediator<InstanceType<typeof ExplainTipUI>> {
  constructor(private readonly sid: number) {
    super();
  }

  protected initView(): void {
    const view = this.show(new ExplainTipUI(), LayerManager.TIP_LAYER, { many: true });
    this.closeBeside();
    this.tap(view.btn_Close, this.dispose);
    // The row is looked up only once the view exists. A missing row is no error: title and text
    // each fall back to a default.
    const rule = ConfigManager.ins.getRule(this.sid);
    view.lab_Title.text = rule?.title ?? '说明';
    view.lab_text.text = rule?.desc ?? '暂无说明';
  }
}
