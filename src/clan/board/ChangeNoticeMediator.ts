/*
 * One window serves both texts: kind picks a row of kinds, which supplies the title, the prompt,
 * the limit and the type number of the request. A text that is neither empty nor too long is sent,
 * and the window then closes without waiting for an answer. BoardTopView listens for that answer
 * and stores the text by the same numbers, 2 for notice and 3 for outNotice.
 */
import { layout } from '../../engine';
import { ClientSender } from '../../net';
import { Screen, TipsManager } from '../../ui';
import { button, framedWindow, STAGE } from '../../ui/parts';
import { field } from '../parts';

/** Type in the request, name and maximum length of each text. The manifesto is public, the notice is for members. */
const kinds = {
  manifesto: { type: 3, name: '宣言', maxLength: 80 },
  notice: { type: 2, name: '公告', maxLength: 40 },
} as const;

const ChangeNoticeUI = layout({
  type: 'View',
  props: STAGE,
  child: [
    ...framedWindow('', 620, 480, undefined, 'lab_Title'),
    ...field('input_Notice', [125, 500, 500, 230], { multiline: true, padding: '16,20,16,20' }),
    button('btn_Change', '修改', 'gold', { x: 265, y: 752, width: 220, height: 86 }),
  ],
});

/** Edits one of the clan's texts. */
export class ChangeNoticeMediator extends Screen<InstanceType<typeof ChangeNoticeUI>> {
  constructor(private readonly kind: keyof typeof kinds) {
    super();
  }

  protected initView(): void {
    const { name, maxLength } = kinds[this.kind];
    const view = this.show(new ChangeNoticeUI());
    // For the manifesto the title becomes 修改宣言 and the prompt 不超过80字.
    view.lab_Title.text = `修改${name}`;
    view.input_Notice.prompt = `不超过${maxLength}字`;
    view.input_Notice.maxChars = maxLength;
    this.closeWith(view.btn_Close);
    this.tapWithSound(view.btn_Change, 'common_click_2', this.onChange);
  }

  private onChange(): void {
    const { type, name, maxLength } = kinds[this.kind];
    // The length is tested here as well as limited by maxChars: 80 passes for a manifesto and 81
    // is refused.
    const { text } = this.view.input_Notice;
    if (!text) TipsManager.ins.showCenterFloatMsg(`请输入${name}`);
    else if (text.length > maxLength) TipsManager.ins.showCenterFloatMsg(`${name}请勿超过${maxLength}字`);
    else {
      ClientSender.reqClansNoticeChange(type, text);
      this.closeWithSound();
    }
  }
}
