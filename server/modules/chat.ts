/*
 * Receives chat lines and requests to look at linked dragons or equipment. A line is checked
 * first, then spoken through `say` or `whisper`, and only then can residents answer it, so an
 * answer never precedes its cause. Looking at a link reads the owner's current state, so it fails
 * once the dragon or piece is gone.
 */
import { Protocol } from '../../src/net/Protocol.ts';
import type { Player } from '../Player.ts';
import { need, Reason, refuse } from '../Refusal.ts';
import type { Requests } from '../requests.ts';
import { Channel, recall, say } from '../rules/chat.ts';
import { answerByChance, answerFriend } from '../rules/chatAnswers.ts';
import { announceChampion } from '../rules/chatNotices.ts';
import { whisper } from '../rules/chatPrivate.ts';
import { clanOf, membersOf } from '../rules/clans.ts';
import { friendOf } from '../rules/friendship.ts';

/** Enough for forty characters with many emoticons and a link. */
const MAX_LENGTH = 500;

/** World and clan chat, linked dragons and equipment, and messages between friends. */
export const requests: Requests = {
  [Protocol.REQ_CHAT](player, { type, contents }) {
    checkLine(contents);
    // Every type other than the world channel goes through `clanMates`, which refuses all but clan
    // chat and players without a clan. It must therefore run before `say`.
    const listeners = type === Channel.WORLD ? player.world.all : clanMates(player, type);
    say(player, type, contents);
    answerByChance(player.world, listeners, type, contents);
  },

  [Protocol.REQ_FRIEND_CHAT](player, { toPlayerId, msg }) {
    checkLine(msg);
    if (!friendOf(player, toPlayerId)) refuse(Reason.NO_FRIEND);
    const friend = need(player.world.edit(toPlayerId), Reason.NO_PLAYER);
    // Residents have no connection but can still answer, so only real players who are offline lead
    // to the failure reply, which tells when they left.
    if (!friend.connection && !friend.isResident) {
      player.send(Protocol.RES_FRIEND_CHAT_FAIL, { toPlayerId, time: friend.state.leftAt });
      return;
    }
    whisper(player, friend, msg);
    if (friend.isResident) answerFriend(friend, player, msg);
  },

  [Protocol.REQ_CHAT_LOOK_PET](player, { toPlayerId, petId }) {
    const owner = need(player.world.edit(toPlayerId), Reason.NO_PLAYER);
    const petInfo = need(
      owner.state.pets.find((pet) => pet.petId === petId),
      Reason.NO_DRAGON,
    );
    player.send(Protocol.RES_CHAT_LOOK_PET, { petInfo });
  },

  [Protocol.REQ_CHAT_LOOK_EQUIP](player, { toPlayerId, equipId }) {
    const { pets, equips } = need(player.world.edit(toPlayerId), Reason.NO_PLAYER).state;
    // A linked piece may be worn by a dragon or lie unused, so both places are searched.
    const all = [...pets.flatMap(({ equipList }) => equipList), ...equips];
    const equip = need(
      all.find((piece) => piece.equipId === equipId),
      Reason.NO_EQUIPMENT,
    );
    player.send(Protocol.RES_CHAT_LOOK_EQUIP, { equip });
  },
};

/** The champion is announced after the chat history, which would otherwise contain the announcement. */
export function onLogin(player: Player): void {
  recall(player);
  announceChampion(player);
}

function checkLine(line: string): void {
  // Length counts UTF-16 units, so many emoji count twice: 500 units pass, while 501 or an empty
  // line are refused.
  if (!line || line.length > MAX_LENGTH) refuse(Reason.BAD_REQUEST);
}

function clanMates(player: Player, type: number): Player[] {
  if (type !== Channel.CLAN) refuse(Reason.BAD_REQUEST);
  return membersOf(player.world, need(clanOf(player), Reason.NO_CLAN).id);
}
