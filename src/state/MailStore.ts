/*
 * Keeps the player's mails by id and tells listeners when they change. Each handler updates the
 * dictionary before it fires, because the new-mail state is computed from the mails that are
 * stored at that moment.
 */
import { EventManager, fire } from '../core/EventManager';
import { Dictionary, type DictionaryKey } from '../engine/platform/dictionary';
import type { ResMailAward, ResMailDelete, ResMailInfo } from '../net/messages';
import { FriendStore } from './FriendStore';
import { MailVo } from './values/MailVo';

const NEW_MAILS = 1;

export class MailStore extends FriendStore {
  readonly mailDic = new Dictionary<MailVo>();

  getMailInfoById(mailId: DictionaryKey): MailVo | undefined {
    return this.mailDic.get(mailId);
  }

  onWebSocketResMailInfo({ type, mailList }: ResMailInfo): void {
    // Adds to the stored mails: a known id is replaced, and mails not in the message stay.
    for (const mail of mailList) this.mailDic.set(mail.mailId, new MailVo(mail));
    if (type === NEW_MAILS) fire(EventManager.MAIL_UPDATE);
    this.fireNewMailState();
  }

  onWebSocketResMailAward({ mailIdList }: ResMailAward): void {
    for (const mailId of mailIdList) {
      const mail = this.mailDic.get(mailId);
      // Marks the mail as read as well as claimed. Ids that are not stored are skipped, but the
      // event below still carries them.
      if (mail) Object.assign(mail, { read: 1, get: 1 });
    }
    fire(EventManager.MAIL_GET, mailIdList);
    this.fireNewMailState();
  }

  /** Id 0 deletes all mails that are read and claimed. */
  onWebSocketResMailDelete({ mailId }: ResMailDelete): void {
    // Loops over a copy, since mails are removed on the way.
    if (mailId !== 0n) this.mailDic.remove(mailId);
    else for (const mail of [...this.mailDic.values]) if (mail.isFinished) this.mailDic.remove(mail.mailId);
    fire(EventManager.MAIL_UPDATE);
    // Deleting finished mails cannot change whether an unfinished one exists, but deleting a
    // single mail may remove the last of those.
    if (mailId !== 0n) this.fireNewMailState();
  }

  /** Whether any mail is unread or unclaimed. */
  vaildMailHasNew(): boolean {
    return this.mailDic.values.some(({ isFinished }) => !isFinished);
  }

  private fireNewMailState(): void {
    fire(EventManager.MAIL_NEW_STATE_UPDATE, this.vaildMailHasNew());
  }
}
