/*
 * Handles the requests of a player who looks for a clan, founds one or gives one up. Handlers that
 * change membership run their checks first, then change state through the rules modules and send
 * the reply last. Entering the clan screen branches on membership: members get their own clan's
 * summary, others a random selection of clans. Founding and direct admission end in that same
 * summary, so the client handles one message for these ways in.
 */
import { RoleAttributeType } from '../../src/core/enums/RoleAttributeType.ts';
import type { ClansInfo } from '../../src/net/messages.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import { ClientComData } from '../../src/tables/ClientComData.ts';
import { ModuleRegister } from '../../src/ui/ModuleRegister.ts';
import type { Player } from '../Player.ts';
import { need, Reason, refuse } from '../Refusal.ts';
import type { Requests } from '../requests.ts';
import { admit, applyForClan, withdrawApplications } from '../rules/clanApplicants.ts';
import { clanWith } from '../rules/clanJobs.ts';
import {
  checkJoin,
  clanById,
  clanInfos,
  clanOf,
  dissolve,
  found,
  leave,
  membersOf,
  secondsUntilJoin,
} from '../rules/clans.ts';
import { newName } from '../rules/clanTexts.ts';
import { pay } from '../rules/currencies.ts';
import { isUnlocked } from '../rules/unlocks.ts';

const APPLIED = 10003;
const LEFT = 10005;
const DISSOLVED = 10006;

const MAX_NAME_LENGTH = 6;
const OFFERED = 10;

/** Finding, joining, founding and leaving clans. */
export const requests: Requests = {
  [Protocol.REQ_CLANS_ENTER_INFO](player, { isNoCheck }) {
    if (clanOf(player)) welcome(player);
    else
      player.send(Protocol.RES_CLANS_LIST, {
        joinTime: secondsUntilJoin(player),
        clansInfoList: offers(player, isNoCheck),
      });
  },

  [Protocol.REQ_CLANS_LIST_REFRESH](player, { isNoCheck }) {
    player.send(Protocol.RES_CLANS_LIST_REFRESH, { clansInfoList: offers(player, isNoCheck) });
  },

  [Protocol.REQ_CLANS_SEARCH](player, { clansId }) {
    // An unknown id is not refused: find gives undefined and the reply goes out without a clan.
    const clansInfo = clanInfos(player.world).find((info) => info.clansId === clansId);
    player.send(Protocol.RES_CLANS_SEARCH, { clansInfo });
  },

  [Protocol.REQ_CLANS_RANK](player) {
    const rankList = clanInfos(player.world);
    // The attribute is a number and clansId a bigint, which === never treats as equal, hence the
    // conversion. If no entry matches, the player's rank is sent as 0.
    const selfClans = rankList.find(({ clansId }) => clansId === BigInt(player.attribute(RoleAttributeType.CLAN_ID)));
    player.send(Protocol.RES_CLANS_RANK, { selfRank: selfClans?.rank ?? 0, selfClans, rankList });
  },

  [Protocol.REQ_CLANS_CREATE](player, { clansName }) {
    const { createClanVipLv, createClanCost } = ClientComData;
    checkUnlocked(player);
    if (clanOf(player)) refuse(Reason.HAS_CLAN);
    // The attribute is one higher than the level it is compared with: if createClanVipLv were 2,
    // an attribute of 3 would pass (3 - 1 = 2) and 2 would be refused.
    if (player.attribute(RoleAttributeType.VIP) - 1 < createClanVipLv) refuse(Reason.VIP_TOO_LOW);
    const name = newName(player.world, clansName, MAX_NAME_LENGTH);
    // Payment comes after the checks above, so a refusal there costs no gems.
    pay(player, RoleAttributeType.GEMS, createClanCost);
    withdrawApplications(player);
    found(player, name);
    welcome(player, true);
  },

  [Protocol.REQ_CLANS_APPLY_JOIN](player, { clansId }) {
    checkUnlocked(player);
    const clan = need(clanById(player.world, Number(clansId)), Reason.NO_CLAN);
    checkJoin(player, clan);
    // A clan that checks its applicants only records the application, and the player stays
    // outside. Otherwise the player must be admitted before welcome, which reads the new
    // membership.
    if (clan.isCheckJoin) {
      applyForClan(player, clan);
      player.send(Protocol.RESP_OPREATE_SUCCESS, { code: APPLIED });
    } else {
      admit(player, clan);
      welcome(player);
    }
  },

  [Protocol.REQ_CLANS_QUIT](player) {
    clanWith(player, 'isQuit');
    leave(player);
    player.send(Protocol.RESP_OPREATE_SUCCESS, { code: LEFT });
  },

  [Protocol.REQ_CLANS_DELETE](player) {
    dissolve(player.world, clanWith(player, 'isDelete'));
    player.send(Protocol.RESP_OPREATE_SUCCESS, { code: DISSOLVED });
  },
};

function checkUnlocked(player: Player): void {
  if (!isUnlocked(player, ModuleRegister.clanApplyMediator)) refuse(Reason.NOT_OPEN);
}

/** A random selection of clans. */
function offers({ world }: Player, isNoCheck: boolean): ClansInfo[] {
  // With isNoCheck set, clans that check applicants are dropped; without it, all clans stay in.
  const open = clanInfos(world).filter(({ isCheckJoin }) => !(isNoCheck && isCheckJoin));
  // The draw comes before the sort, so the player sees a random set in order of rank, not the ten
  // best clans.
  return world.chance.some(open, OFFERED).sort((a, b) => a.rank - b.rank);
}

/**
 * Needs a player who is already in a clan, and refuses with NO_CLAN otherwise.
 */
function welcome(player: Player, isCreate = false): void {
  const clan = need(clanOf(player), Reason.NO_CLAN);
  player.send(Protocol.RES_CLANS_ENTER_INFO, {
    clansId: BigInt(clan.id),
    memberNum: membersOf(player.world, clan.id).length,
    isCreate,
    job: player.state.membership?.job,
    gx: player.state.membership?.gx,
    lv: clan.lv,
  });
}
