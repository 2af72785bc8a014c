/*
 * Shows and changes a clan's name, texts and donations. Changes are looked up by type in a table,
 * and each entry checks the member's right and the text before it writes to the clan. Donation
 * replies are put together after the donation is booked, so they carry the new level, money and
 * progress.
 */
import { RoleAttributeType as Attribute } from '../../src/core/enums/RoleAttributeType.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import { ClientComData } from '../../src/tables/ClientComData.ts';
import type { Player } from '../Player.ts';
import { need, Reason } from '../Refusal.ts';
import type { Requests } from '../requests.ts';
import { donate, gifts, openChest, todayOf } from '../rules/clanDonations.ts';
import { clanWith } from '../rules/clanJobs.ts';
import { clanOf } from '../rules/clans.ts';
import { checkText, newName } from '../rules/clanTexts.ts';
import { pay } from '../rules/currencies.ts';

/**
 * The board shows only the first five entries of the donation log; the request for more sends the
 * whole log.
 */
const LATEST = 5;
const MAX_LENGTH = { name: 10, notice: 40, outNotice: 80 };

/** Changes of the clan's texts, by `type` of the request. */
const changes: Partial<Record<number, (player: Player, text: string) => void>> = {
  // The gems are paid after the right and the new name have been checked, and the name is set
  // last. A refusal at any step thus leaves the old name, and a bad name costs nothing.
  1(player, typed) {
    const clan = clanWith(player, 'isChangeName');
    const name = newName(player.world, typed, MAX_LENGTH.name);
    pay(player, Attribute.GEMS, ClientComData.clanChangeNameCost);
    clan.name = name;
  },
  2: (player, text) => write(player, 'notice', text),
  3: (player, text) => write(player, 'outNotice', text),
};

/**
 * Both texts need the same right, which differs from the one for renaming. The field name also
 * selects the limit, so a notice is held to 40 and the outer notice to 80.
 */
function write(player: Player, field: 'notice' | 'outNotice', text: string): void {
  const clan = clanWith(player, 'isChangeInfo');
  checkText(player.world, text, MAX_LENGTH[field]);
  clan[field] = text;
}

/** The clan's notice board: name, texts and donations. */
export const requests: Requests = {
  [Protocol.REQ_CLANS_NOTICE_INFO](player) {
    const clan = need(clanOf(player), Reason.NO_CLAN);
    const today = todayOf(player.world, clan);
    // The counts in `given` are keyed by donation id. Object keys are strings, so the ids are
    // turned back into numbers for the message.
    const { given, chests } = gifts(player);
    player.send(Protocol.RES_CLANS_NOTICE_INFO, {
      clansId: BigInt(clan.id),
      clansName: clan.name,
      lv: clan.lv,
      exp: clan.exp,
      notice: clan.notice,
      outNotice: clan.outNotice,
      todayValue: today.progress,
      todayMoney: today.money,
      todayIdList: chests,
      donateList: Object.entries(given).map(([donateId, num]) => ({ donateId: Number(donateId), num })),
      logList: clan.donations.slice(0, LATEST),
    });
  },

  [Protocol.REQ_CLANS_NOTICE_MORE](player) {
    const { donations } = need(clanOf(player), Reason.NO_CLAN);
    player.send(Protocol.RES_CLANS_NOTICE_MORE, { logList: donations });
  },

  [Protocol.REQ_CLANS_NOTICE_CHANGE](player, { type, content }) {
    // Types without an entry, such as 4, are refused before anything is touched.
    const change = need(changes[type], Reason.BAD_REQUEST);
    change(player, content);
    player.send(Protocol.RES_CLANS_NOTICE_CHANGE, { type, content });
  },

  [Protocol.REQ_CLANS_DONATE](player, { donateId }) {
    // Must come before the clan and today's values are read, or the reply would show the state
    // before the donation.
    const logInfo = donate(player, donateId);
    const clan = need(clanOf(player), Reason.NO_CLAN);
    const today = todayOf(player.world, clan);
    player.send(Protocol.RES_CLANS_DONATE, {
      lv: clan.lv,
      exp: clan.exp,
      todayValue: today.progress,
      todayMoney: today.money,
      logInfo,
      doanteInfo: { donateId, num: gifts(player).given[donateId] ?? 0 },
    });
  },

  [Protocol.REQ_CLANS_GET_DONATE_REWARD](player, { rewardId }) {
    const goodsList = openChest(player, rewardId);
    player.send(Protocol.RES_CLANS_GET_DONATE_REWARD, { rewardId, goodsList });
  },
};
