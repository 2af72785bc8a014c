/*
 * Shows the mailbox and sends the player's requests for it. The list is drawn from
 * GameDataManager's mails in the order of mailOrder, and each update event or opened mail draws it
 * again. Claiming and deleting only send a request; the view changes when the matching event
 * arrives.
 */
import { EventManager, LG, SoundsManager, TimerManager } from '../../core';
import { ClientSender } from '../../net';
import { GameDataManager, type MailVo, pages } from '../../state';
import { floatGains, Screen } from '../../ui';
import { buttonSkins } from '../../ui/parts';
import { MailDetailMediator } from './MailDetailMediator';
import { MailMainUI, type MailRow } from './MailMainUI';
import { mailGains } from './mailGains';
import { mailOrder } from './mailOrder';

/**
 * Sent in place of a mail id to address all mails with one request.
 */
const ALL = 0n;
const UNREAD = '#e1bb28';
const READ = '#c9a698';

function drawMail(row: MailRow, mail: MailVo): void {
  const isUnread = mail.read === 0;
  const color = isUnread ? UNREAD : READ;
  row.lab_Title.text = mail.title;
  row.lab_Title.color = color;
  row.lab_Time.text = TimerManager.toHourMinSecondUTF(mail.time * 1000);
  row.lab_Time.color = color;
  row.clip_mail.index = isUnread ? 1 : 0;
  row.img_New.visible = isUnread;
  row.clip_box.visible = mail.hasProp;
  // Frame 1 is for attachments still to be claimed, frame 0 for claimed ones.
  row.clip_box.index = mail.get === 0 ? 1 : 0;
}

/** The mailbox: reads, claims and deletes mails. */
export class MailMainMediator extends Screen<MailMainUI> {
  protected override readonly page = pages.MEDIATOR_MAILBOX;

  protected initView(): void {
    const view = this.show(new MailMainUI());
    view.lab_NoneMail.text = LG.getTXT('mail.nonemail');
    this.tap(view.btn_Close, this.dispose);
    this.tapWithSound(view.btn_DeleteAll, 'delete', this.onDeleteAll);
    this.tapWithSound(view.btn_GetAll, 'item_get', this.onGetAll);
    this.listen(EventManager.MAIL_UPDATE, this.refresh);
    this.listen(EventManager.MAIL_GET, this.onMailsGot);
    this.refresh();
  }

  private get mails(): MailVo[] {
    return GameDataManager.ins.mailDic.values;
  }

  private get hasGifts(): boolean {
    return this.mails.some(({ hasProp, get }) => hasProp && get === 0);
  }

  /**
   * The 'off' skin only changes how a button looks, so onDeleteAll and onGetAll check the same
   * conditions again.
   */
  private refresh(): void {
    const { view, mails } = this;
    this.fill(view.list_Mails, mailOrder(mails), drawMail, this.openMail);
    view.lab_NoneMail.visible = mails.length === 0;
    view.btn_DeleteAll.skin = buttonSkins[mails.length > 0 ? 'coral' : 'off'];
    view.btn_GetAll.skin = buttonSkins[this.hasGifts ? 'gold' : 'off'];
  }

  private openMail(mail: MailVo): void {
    SoundsManager.ins.playEffect('common_click_2');
    this.openChild(new MailDetailMediator(mail));
    // Marked at once, without waiting for an answer, so that the refresh below already moves the
    // mail out of the unread group.
    mail.read = 1;
    ClientSender.reqOpenMail(mail.mailId);
    this.refresh();
  }

  private onDeleteAll(): void {
    if (this.mails.length > 0) ClientSender.reqMailDelete(ALL);
  }

  private onGetAll(): void {
    if (this.hasGifts) ClientSender.reqMailAward(ALL);
  }

  private onMailsGot(mailIds: readonly bigint[]): void {
    // An id without a mail becomes an empty array, which flatMap drops.
    const mails = mailIds.flatMap((id) => GameDataManager.ins.getMailInfoById(id) ?? []);
    floatGains(mails.flatMap(mailGains), 22);
    this.refresh();
  }
}
