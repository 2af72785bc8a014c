import { EventManager } from '../../core';
import { ClientSender } from '../../net';
import { hasRoom, type MailVo } from '../../state';
import { itemsOf, Screen, showItems, TipsManager } from '../../ui';
import { MailDetailUI } from './MailDetailUI';

/** Icons that are visible without scrolling. */
const VISIBLE_ICONS = 4;
const GAP = 15;
const PULSE_MS = 400;
/** Height of the text in a mail without attachments. */
const FULL_HEIGHT = 465;

/** A mail with its attachments. */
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
    view.lab_Content.text = mail.content;
    view.img_Goods.visible = mail.hasProp;
    view.btn_Get.visible = mail.hasProp;
    if (!mail.hasProp) {
      view.lab_Content.height = FULL_HEIGHT;
      return;
    }
    this.listen(EventManager.MAIL_GET, this.showGifts);
    this.showGifts();
    const hasMore = itemsOf(mail).length > VISIBLE_ICONS;
    view.img_RTip1.gray = !hasMore;
    if (hasMore) this.move(view.img_RTip1, { scaleX: 1.3, scaleY: 1.3 }, PULSE_MS, { yoyo: true });
  }

  private showGifts(): void {
    const { view, mail } = this;
    const isClaimed = mail.get === 1;
    const icons = showItems(view.spr_Awards, itemsOf(mail), { gapX: GAP });
    if (isClaimed) for (const icon of icons) icon.getState();
    view.btn_Get.gray = isClaimed;
    view.btn_Get.label = isClaimed ? '已领取' : '领取';
  }

  /** The mail is marked as claimed only after the server's answer, because a refused mail keeps its attachments. */
  private onGet(): void {
    if (hasRoom(this.mail)) ClientSender.reqMailAward(this.mail.mailId);
    else TipsManager.ins.showCenterFloatMsg('背包空间不够，无法领取物品', 28);
  }
}
