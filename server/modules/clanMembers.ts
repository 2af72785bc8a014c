/*
 * Serves the member list, jobs, applications and recruitment of a clan. Viewing needs only
 * membership, whereas applications, entry terms and recruitment go through `clanWith`, which
 * yields the clan only to a member with the named right. Changes are written to that same clan
 * object, so the other clan modules see them at once.
 */
import { RoleAttributeType as Attribute } from '../../src/core/enums/RoleAttributeType.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import { NoticeKind } from '../../src/social/notice/NoticeKind.ts';
import { ClientComData } from '../../src/tables/ClientComData.ts';
import { need, Reason, refuse } from '../Refusal.ts';
import type { Requests } from '../requests.ts';
import { announce } from '../rules/chat.ts';
import { decideApplication } from '../rules/clanApplicants.ts';
import { changeJob, clanWith, handOver, memberOf } from '../rules/clanJobs.ts';
import { clanOf, jobOf, membersOf } from '../rules/clans.ts';
import { pay } from '../rules/currencies.ts';
import { faceOf } from '../rules/faces.ts';

/**
 * Sent with the general success message once the entry terms are stored; recruiting sends that
 * message without a code.
 */
const TERMS_SET = 10004;

/** Members, their jobs, and applications. */
export const requests: Requests = {
  [Protocol.REQ_CLANS_MEMBER_LIST_INFO](player) {
    const members = membersOf(player.world, need(clanOf(player), Reason.NO_CLAN).id);
    // Membership fields come last and win over face fields of the same name.
    const memberList = members.map((one) => ({ ...faceOf(one), ...one.state.membership }));
    player.send(Protocol.RES_CLANS_MEMBER_LIST_INFO, { memberList });
  },

  [Protocol.REQ_CLANS_MEMBER_INFO](player, { toPlayerId }) {
    const member = memberOf(player, need(clanOf(player), Reason.NO_CLAN), toPlayerId);
    player.send(Protocol.RES_CLANS_MEMBER_INFO, { memberInfo: { ...faceOf(member), job: jobOf(member) } });
  },

  [Protocol.REQ_CLANS_CHANGE_JOB](player, { playerId, job }) {
    // Rights and replies are left to `changeJob`; the handler sends nothing itself.
    changeJob(player, playerId, job);
  },

  [Protocol.REQ_CLANS_CHANGE_MASTER](player, { toPlayerId }) {
    handOver(player, toPlayerId);
  },

  [Protocol.REQ_CLANS_APPLY_LIST](player) {
    const { applicants } = clanWith(player, 'isApproval');
    // Follows the order of the world's players, not the order of applying. Ids that match no
    // player drop out.
    const applyList = player.world.all.filter(({ id }) => applicants.includes(id)).map(faceOf);
    player.send(Protocol.RES_CLANS_APPLY_LIST, { applyList });
  },

  [Protocol.REQ_CLANS_CHECK_APPLY](player, { type, playerId }) {
    // The right is checked while the arguments are evaluated, before any decision is made.
    decideApplication(player.world, clanWith(player, 'isApproval'), type, playerId);
    player.send(Protocol.RES_CLANS_CHECK_APPLY, { type, playerId });
  },

  [Protocol.REQ_CLANS_CHECK_INFO](player) {
    const { isCheckJoin, checkLv, checkForce } = clanWith(player, 'isApproval');
    player.send(Protocol.RES_CLANS_CHECK_INFO, { isCheckJoin, checkLv, checkForce });
  },

  [Protocol.REQ_CLANS_CHECK_SETTING](player, { isCheckJoin, checkLv, checkForce }) {
    // Zero is allowed and sets no lower bound; only negative terms are refused.
    if (checkLv < 0 || checkForce < 0) refuse(Reason.BAD_REQUEST);
    // Copies exactly these three fields into the clan and leaves the rest as it is.
    Object.assign(clanWith(player, 'isApproval'), { isCheckJoin, checkLv, checkForce });
    player.send(Protocol.RESP_OPREATE_SUCCESS, { code: TERMS_SET });
  },

  [Protocol.REQ_CLANS_RECRUIT](player) {
    const clan = clanWith(player, 'isChangeInfo');
    // Paid after the right is checked and before the call is recorded, so a player short of gems
    // starts no call.
    pay(player, Attribute.GEMS, ClientComData.clanRecruitCost);
    // Residents without a clan compare this with the world's clock in seconds to see whether the
    // call still holds, so it must stay in that unit.
    clan.calledAt = player.world.seconds;
    announce(player.world, NoticeKind.RECRUITING, [clan.name], [String(clan.id)]);
    player.send(Protocol.RESP_OPREATE_SUCCESS);
  },
};
