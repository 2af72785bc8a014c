import type { MailBean } from '../../src/net/messages.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import type { Player } from '../Player.ts';
import { need, Reason, refuse } from '../Refusal.ts';
import type { Requests } from '../requests.ts';
import { addEgg, addEquip } from '../rules/bag.ts';
import { give } from '../rules/rewards.ts';

const ALL = 4;

/** The mailbox. An id of 0 means every mail that can be claimed or deleted. */
export const requests: Requests = {
  [Protocol.REQ_OPEN_MAIL](player, { mailId }) {
    mailOf(player, mailId).read = 1;
  },

  [Protocol.REQ_MAIL_AWARD](player, { mailId }) {
    const asked = mailId ? [mailOf(player, mailId)] : player.state.mails;
    const full = asked.filter((mail) => mail.get === 0 && hasAttachments(mail));
    if (full.length === 0) refuse(mailId ? Reason.ALREADY_CLAIMED : Reason.NO_REWARD);
    for (const mail of full) {
      Object.assign(mail, { read: 1, get: 1 });
      give(player, mail.goodsList);
      for (const equip of mail.equipList) addEquip(player, equip);
      for (const egg of mail.eggList) addEgg(player, egg);
    }
    player.send(Protocol.RES_MAIL_AWARD, { mailIdList: full.map((mail) => mail.mailId) });
  },

  [Protocol.REQ_MAIL_DELETE](player, { mailId }) {
    const { state } = player;
    const gone = mailId ? [mailOf(player, mailId)] : state.mails.filter(isFinished);
    state.mails = state.mails.filter((mail) => !gone.includes(mail));
    player.send(Protocol.RES_MAIL_DELETE, { mailId });
  },
};

const mailOf = ({ state }: Player, mailId: bigint): MailBean =>
  need(
    state.mails.find((mail) => mail.mailId === mailId),
    Reason.NO_MAIL,
  );

const hasAttachments = ({ goodsList, equipList, warList, eggList }: MailBean): boolean =>
  [goodsList, equipList, warList, eggList].some((list) => list.length > 0);

const isFinished = (mail: MailBean): boolean => mail.read === 1 && (mail.get === 1 || !hasAttachments(mail));

export function greet(player: Player): void {
  player.send(Protocol.RES_MAIL_INFO, { type: ALL, mailList: player.state.mails });
}
