import { BattleType } from '../../src/core/enums/BattleType.ts';
import { RoleAttributeType as Attribute } from '../../src/core/enums/RoleAttributeType.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import type { Player } from '../Player.ts';
import { need, Reason } from '../Refusal.ts';
import type { ServerModule } from '../registry.ts';
import type { Requests } from '../requests.ts';
import {
  accept,
  announceOutcome,
  cancel,
  closeLate,
  invitationTo,
  invite,
  isBusy,
  Stake,
  settle,
  TIME,
} from '../rules/duels.ts';

/** Average seconds until a resident answers an invitation. */
const ANSWER_SECONDS = 5;
/** Average seconds between two invitations by a resident. All residents together send one every half an hour. */
const INVITATION_SECONDS = 43_200;
/** Players who have not reached this gate are not invited. */
const FIRST_GATE = 10016;

/** Duels between players. */
export const requests: Requests = {
  [Protocol.REQ_PK_APPLY](player, { toPlayerId, pkType }) {
    invite(player, need(player.world.edit(toPlayerId), Reason.NO_PLAYER), pkType);
    player.send(Protocol.RES_PK_APPLY, { time: TIME });
  },

  [Protocol.REQ_PK_CANCEL](player, { playerId }) {
    cancel(player, playerId);
  },

  [Protocol.REQ_PK_FIGHT](player, { playerId }) {
    accept(player, playerId);
  },
};

export const fightEndings: ServerModule['fightEndings'] = {
  [BattleType.PVP_PK](player, { isWin, about }) {
    const { stake, rival } = about;
    player.send(Protocol.RES_PK_FIGHT_RESULT, { isWin, goodsList: settle(player, stake, isWin) });
    announceOutcome(player, rival, stake, isWin);
  },
};

/** Withdraws an invitation from before a lost connection: a duel can't be shown while the game is loading. */
export function onLogin(player: Player): void {
  cancel(player, player.id);
}

export const tickWorld = closeLate;

/** Residents accept all duels, and sometimes invite a player who is online. */
export function tickResident(resident: Player): void {
  const { world } = resident;
  const invitation = invitationTo(resident);
  if (invitation && world.chance.onceIn(ANSWER_SECONDS)) accept(resident, invitation.challenger);
  if (!world.chance.onceIn(INVITATION_SECONDS)) return;
  const open = world.all.filter(
    (one) =>
      one.connection &&
      !one.state.isRejectPk &&
      !isBusy(one) &&
      one.attribute(Attribute.MAP_SCENE_MAX_ID) >= FIRST_GATE,
  );
  const invited = world.chance.pick(open)?.edit();
  if (invited && !isBusy(resident)) invite(resident, invited, Stake.NOTHING);
}
