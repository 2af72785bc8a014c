/*
 * Marks mails as read, claims their attachments, deletes them and sends the whole mailbox at
 * login. Two flags on the mail carry its state: `read`, and `get`, which is 0 while attachments
 * are unclaimed. Claiming sets both, and deleting with id 0 removes only mails that have both.
 */
import type { Goods, MailBean } from '../../src/net/messages.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import type { Player } from '../Player.ts';
import { needOne, Reason, refuse } from '../Refusal.ts';
import type { Requests } from '../requests.ts';
import { addEgg, addEquip, BAG_LIMITS } from '../rules/bag.ts';
import { hasAttachments } from '../rules/mails.ts';
import { give } from '../rules/rewards.ts';

const ALL = 4;

/** The mailbox. Id 0 means all mails that can be claimed or deleted. */
export const requests: Requests = {
  [Protocol.REQ_OPEN_MAIL](player, { mailId }) {
    mailOf(player, mailId).read = 1;
  },

  [Protocol.REQ_MAIL_AWARD](player, { mailId }) {
    const asked = mailId ? [mailOf(player, mailId)] : player.state.mails;
    const full = asked.filter(({ get }) => get === 0);
    if (full.length === 0) refuse(mailId ? Reason.ALREADY_CLAIMED : Reason.NO_REWARD);
    // Mails are claimed one after the other and each fills the bag for the next, so with one egg
    // place left a mail with two eggs stays while a later one with a single egg is still claimed.
    const claimed = full.filter((mail) => claim(player, mail));
    if (claimed.length > 0) player.send(Protocol.RES_MAIL_AWARD, { mailIdList: claimed.map(({ mailId }) => mailId) });
    else refuse(Reason.BAG_FULL);
    // Tells the player why some mails were not claimed.
    if (claimed.length < full.length) player.send(Protocol.RESP_OPREATE_FAIL, { code: Reason.BAG_FULL });
  },

  [Protocol.REQ_MAIL_DELETE](player, { mailId }) {
    const { state } = player;
    const gone = mailId ? [mailOf(player, mailId)] : state.mails.filter(isFinished);
    state.mails = state.mails.filter((mail) => !gone.includes(mail));
    player.send(Protocol.RES_MAIL_DELETE, { mailId });
  },
};

/** Claims all attachments of a mail, or none if they do not fit into the bag. */
function claim(player: Player, mail: MailBean): boolean {
  const { tables } = player.world;
  const sum = (goods: Goods[]) => goods.reduce((total, { num }) => total + Number(num), 0);
  // Goods listed in the equipment table take one place per unit, in addition to the ready-made
  // pieces; ids found in neither table take no place.
  const equips = mail.equipList.length + sum(mail.goodsList.filter(({ id }) => tables.getEquipConfig(id)));
  const eggs = mail.eggList.length + sum(mail.goodsList.filter(({ id }) => tables.getEggConfig(id)));
  const { equipMaxNum, eggMaxNum } = BAG_LIMITS;
  const { state } = player;
  // A kind the mail doesn't contain isn't checked, so goods without a place can be claimed even
  // with a full bag. With 29 eggs and a limit of 30, two more give 31 and the mail is left
  // untouched.
  const hasRoom =
    (!equips || state.equips.length + equips <= equipMaxNum) && (!eggs || state.eggs.length + eggs <= eggMaxNum);
  if (!hasRoom) return false;
  Object.assign(mail, { read: 1, get: 1 });
  give(player, mail.goodsList);
  for (const equip of mail.equipList) addEquip(player, equip);
  for (const egg of mail.eggList) addEgg(player, egg);
  return true;
}

const mailOf = ({ state }: Player, mailId: bigint): MailBean =>
  needOne(state.mails, (mail) => mail.mailId === mailId, Reason.NO_MAIL);

const isFinished = ({ read, get }: MailBean): boolean => read === 1 && get === 1;

export function onLogin(player: Player): void {
  const { mails } = player.state;
  // Mails without attachments used to be saved as unclaimed.
  for (const mail of mails) if (!hasAttachments(mail)) mail.get = 1;
  player.send(Protocol.RES_MAIL_INFO, { type: ALL, mailList: mails });
}
