import type { MailBean } from '../../src/net/messages.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import type { Player } from '../Player.ts';

export const hasAttachments = ({ goodsList, equipList, warList, eggList }: MailBean): boolean =>
  [goodsList, equipList, warList, eggList].some((list) => list.length > 0);

/** Adds a mail and notifies the player if they are online. Residents get none, as they would never delete them. */
export function sendMail(player: Player, mail: Pick<MailBean, 'title' | 'content'> & Partial<MailBean>): void {
  if (player.isResident) return;
  const bean = {
    mailId: player.newId(),
    read: 0,
    get: 0,
    time: player.world.seconds,
    goodsList: [],
    equipList: [],
    warList: [],
    eggList: [],
    ...mail,
  };
  // It counts as claimed, so that it can be deleted.
  if (!hasAttachments(bean)) bean.get = 1;
  player.state.mails.push(bean);
  player.send(Protocol.RES_MAIL_INFO, { type: 1, mailList: [bean] });
}
