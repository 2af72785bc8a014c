import { layout } from '../../engine';
import { ConfigManager } from '../../tables';
import { BaseMediator } from '../BaseMediator';
import { LayerManager } from '../LayerManager';
import { cover, label, page, roundButton, titleStyle, well } from '../parts';

const ExplainTipUI = layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    cover('img_Mask'),
    page(152, 367, 446, 600),
    label('lab_Title', { x: 168, y: 388, width: 413, align: 'center', ...titleStyle(28) }),
    well(176, 436, 398, 502),
    {
      type: 'Panel',
      var: 'pan_text',
      props: { x: 190, y: 444, width: 370, height: 487, vScrollBarSkin: '' },
      child: [label('lab_text', { width: 370, fontSize: 23, wordWrap: true, leading: 2 })],
    },
    roundButton('btn_Close', 'common/btn_close.png', 548, 350, { name: 'btnClose' }),
  ],
});

/** The rules of a feature, by their row in the rule table. */
export class ExplainTip extends BaseMediator<InstanceType<typeof ExplainTipUI>> {
  constructor(private readonly sid: number) {
    super();
  }

  protected initView(): void {
    const view = this.show(new ExplainTipUI(), LayerManager.TIP_LAYER, { many: true });
    this.tap(view.img_Mask, this.dispose);
    this.tap(view.btn_Close, this.dispose);
    const rule = ConfigManager.ins.getRule(this.sid);
    view.lab_Title.text = rule?.title;
    view.lab_text.text = rule?.desc;
  }
}
