/*
 * Answers the client's friend requests, from suggestions and applications to gifts, blocking and
 * friendly fights. The handlers look up the other player with `someone`, let the friendship and
 * gift rules change the state, and then answer the asking client. `sendFriends` pushes complete
 * lists to the other side after an application, an acceptance, a gift or a parting; it also serves
 * the login and the client's own request for everything. `tickResident` goes through the same
 * `agree` as the handler, so residents and real players accept in the same way.
 */
import { BattleType } from '../../src/core/enums/BattleType.ts';
import { FriendAct } from '../../src/core/enums/FriendAct.ts';
import type { FriendGiftInfo } from '../../src/net/messages.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import { ClientComData } from '../../src/tables/ClientComData.ts';
import type { Player } from '../Player.ts';
import { need, Reason, refuse } from '../Refusal.ts';
import type { Requests } from '../requests.ts';
import { clanOf } from '../rules/clans.ts';
import { lineupDragons } from '../rules/dragons.ts';
import { faceOf } from '../rules/faces.ts';
import { fight, sideOf } from '../rules/fights.ts';
import { giveGift, timesGiven } from '../rules/friendGifts.ts';
import { apply, befriend, forget, friendOf } from '../rules/friendship.ts';
import { TalentSet } from '../rules/talents.ts';

const PROPOSED = 6;
/** Average seconds until a resident answers. */
const ANSWER_SECONDS = 10;

/** Friends, gifts and friendly fights. */
export const requests: Requests = {
  [Protocol.REQ_FRIEND_PUSH](player) {
    const { friends, blocked } = player.state;
    // The player, friends and blocked players are not proposed. Applicants are not in this list,
    // so someone who has already applied can still turn up as a suggestion.
    const known = [player.id, ...friends.map(({ id }) => id), ...blocked];
    const strangers = player.world.all.filter(({ id }) => !known.includes(id));
    const pushList = player.world.chance.some(strangers, PROPOSED).map((one) => infoOf(player, one));
    player.send(Protocol.RES_FRIEND_PUSH, { pushList });
  },

  [Protocol.REQ_FRIEND_SEARCH](player, { toPlayerId }) {
    player.send(Protocol.RES_FRIEND_SEARCH, { info: infoOf(player, someone(player, toPlayerId)) });
  },

  [Protocol.REQ_FRIEND_APPLY](player, { toPlayerId }) {
    const other = someone(player, toPlayerId);
    apply(player, other);
    // The applicant's request is stored with the other player, so it is their client that needs
    // new lists.
    sendFriends(other);
    player.send(Protocol.RES_FRIEND_APPLY, { toPlayerId });
  },

  [Protocol.REQ_FRIEND_OPERATION](player, { type, toPlayerId }) {
    const { state } = player;
    // Without an id, agreeing and refusing apply to all applicants: with applicants 5 and 7 and
    // `toPlayerId` 0, `asked` is [5, 7]. The spread makes a copy, so the loop over `asked` runs
    // through the applicants as they were at the start.
    const asked = toPlayerId ? [toPlayerId] : [...state.applicants];
    if (type === FriendAct.AGREE) for (const id of asked) agree(player, someone(player, id));
    else if (type === FriendAct.REFUSE) state.applicants = state.applicants.filter((id) => !asked.includes(id));
    else if (type === FriendAct.BLOCK) block(player, toPlayerId);
    else if (type === FriendAct.UNBLOCK) state.blocked = state.blocked.filter((id) => id !== toPlayerId);
    else if (type === FriendAct.PART) part(player, someone(player, toPlayerId));
    else refuse(Reason.BAD_REQUEST);
    player.send(Protocol.RES_FRIEND_OPERATION, { type, toPlayerId });
  },

  [Protocol.REQ_FRIEND_MORE_INFO](player, { type, toPlayerId }) {
    player.send(Protocol.RES_FRIEND_MORE_INFO, { type, moreInfo: detailsOf(someone(player, toPlayerId)) });
  },

  [Protocol.REQ_FRIEND_GIFT](player, { giftId, toPlayerId }) {
    const gift = need(player.world.tables.getFriendGiftConfig(giftId), Reason.BAD_REQUEST);
    const friend = someone(player, toPlayerId);
    giveGift(player, friend, gift);
    // This number counts the gifts of this kind to all friends together, while `friendInfo`
    // carries the counts for this one friend.
    const giftInfo = { configId: giftId, num: timesGiven(player, giftId) };
    player.send(Protocol.RES_FRIEND_GIFT, { friendInfo: infoOf(player, friend), giftInfo });
    sendFriends(friend);
  },

  [Protocol.REQ_FRIEND_All_Info]: sendFriends,

  [Protocol.REQ_FRIEND_FIGHT](player, { toPlayerId }) {
    fight(player, BattleType.PVP_FRIEND, sideOf(someone(player, toPlayerId), TalentSet.PVP));
  },
};

/**
 * Turns an unknown id into a refusal, so callers never have to handle a missing player.
 */
const someone = ({ world }: Player, id: bigint): Player => need(world.edit(id), Reason.NO_PLAYER);

/** Residents accept all friend applications after a while. */
export function tickResident(resident: Player): void {
  const { chance } = resident.world;
  // The chance is rolled separately for each applicant, so applications that arrived together can
  // be answered in different ticks.
  for (const id of resident.state.applicants) if (chance.onceIn(ANSWER_SECONDS)) agree(resident, someone(resident, id));
}

/** Accepts an application. Both players get their new friend lists. */
function agree(player: Player, applicant: Player): void {
  befriend(player, applicant);
  sendFriends(applicant);
}

function part(player: Player, friend: Player): void {
  // The friendship has to end before the lists are sent, as they are built from the state at the
  // time of the call.
  forget(player, friend);
  sendFriends(friend);
}

/**
 * Moves a player to the black list and cuts every other tie first. All checks come before the
 * first change, and refusing a duplicate keeps each id in the list once.
 */
function block(player: Player, id: bigint): void {
  const { state } = player;
  if (id === player.id) refuse(Reason.BAD_REQUEST);
  if (state.blocked.includes(id)) refuse(Reason.ALREADY_BLOCKED);
  if (state.blocked.length >= ClientComData.blackListLimit) refuse(Reason.BLACK_LIST_FULL);
  // Looked up before anything changes, so an id without a player is refused and does not enter the
  // list.
  const blocked = someone(player, id);
  if (friendOf(player, id)) part(player, blocked);
  state.applicants = state.applicants.filter((one) => one !== id);
  // Withdraws the player's own application too. Otherwise the other side could still accept it and
  // become a friend of someone who has blocked them.
  blocked.state.applicants = blocked.state.applicants.filter((one) => one !== player.id);
  state.blocked.push(id);
}

/** Today's gifts to one friend or to all. */
const giftsOf = (player: Player, friendId?: bigint): FriendGiftInfo[] =>
  player.world.tables.friendGiftDic.values.map(({ sid }) => ({
    configId: sid,
    num: timesGiven(player, sid, friendId),
  }));

/** A player's entry in the friend lists of `viewer`. */
const infoOf = (viewer: Player, player: Player) => ({
  ...faceOf(player),
  near: friendOf(viewer, player.id)?.near ?? 0,
  giftInfoList: giftsOf(viewer, player.id),
});

/**
 * Falls back to an empty clan name for a player without a clan, and to force 0 for a dragon whose
 * attributes are not there.
 */
const detailsOf = (player: Player) => ({
  ...faceOf(player),
  clanName: clanOf(player)?.name ?? '',
  petlist: lineupDragons(player).map(({ configId, lv, attInfo, qualityId, image }) => ({
    configId,
    lv,
    force: attInfo?.force ?? 0,
    qualityId,
    image,
  })),
});

export function sendFriends(player: Player): void {
  const { friends, applicants, blocked } = player.state;
  // Filters the world's players by id, so the entries follow the order of `world.all` and not that
  // of the id list, and an id without a loaded player is left out silently.
  const infos = (ids: readonly bigint[]) =>
    player.world.all.filter(({ id }) => ids.includes(id)).map((one) => infoOf(player, one));
  player.send(Protocol.RES_FRIEND_ALL_INFO, {
    friendList: infos(friends.map(({ id }) => id)),
    applyList: infos(applicants),
    blackList: infos(blocked),
    giftInfoList: giftsOf(player),
  });
}

/**
 * Under this name the login calls it for each player who enters the game.
 */
export { sendFriends as onLogin };
