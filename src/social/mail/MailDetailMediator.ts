import { EventManager } from '../../core';
import { ClientSender } from '../../net';
import { hasRoom, type MailVo } from '../../state';
import { itemsOf, Screen, showItems, TipsManager } from '../../ui';
import { MailDetailUI } from './MailDetailUI';

/** So many icons can be seen without scrolling. */
const IN_VIEW = 4;
const GAP = 15;
/** Characters of a title that fit on the ribbon; above the text a longer one can be read whole. */
const ON_RIBBON = 15;
const PULSE = 400;
/** The height of the words where nothing stands below them. */
const WHOLE_PAGE = 465;

/** One mail, with what came with it. */
export class MailDetailMediator extends Screen<MailDetailUI> {
  constructor(private readonly mail: MailVo) {
    super();
  }

  protected initView(): void {
    const { mail } = this;
    const view = this.show(new MailDetailUI());
    this.tap(view.btn_Close, this.dispose);
    this.tapWithSound(view.btn_Get, 'item_get', this.onGet);
    view.lab_title.text = mail.title;
    view.lab_Content.text = mail.title.length > ON_RIBBON ? `${mail.title}\n\n${mail.content}` : mail.content;
    view.img_Goods.visible = mail.hasProp;
    view.btn_Get.visible = mail.hasProp;
    if (!mail.hasProp) {
      view.lab_Content.height = WHOLE_PAGE;
      return;
    }
    this.listen(EventManager.MAIL_GET, this.showGifts);
    this.showGifts();
    const hasMore = itemsOf(mail).length > IN_VIEW;
    view.img_RTip1.gray = !hasMore;
    if (hasMore) this.move(view.img_RTip1, { scaleX: 1.3, scaleY: 1.3 }, PULSE, { yoyo: true });
  }

  private showGifts(): void {
    const { view, mail } = this;
    const isClaimed = mail.get === 1;
    const icons = showItems(view.spr_Awards, itemsOf(mail), { gapX: GAP });
    if (isClaimed) for (const icon of icons) icon.getState();
    view.btn_Get.gray = isClaimed;
    view.btn_Get.label = isClaimed ? '已领取' : '领取';
  }

  /** The mail counts as claimed once the server says so: a refused one still holds its gifts. */
  private onGet(): void {
    if (hasRoom(this.mail)) ClientSender.reqMailAward(this.mail.mailId);
    else TipsManager.ins.showCenterFloatMsg('背包空间不够，无法领取物品', 28);
  }
}
