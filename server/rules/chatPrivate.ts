import { Protocol } from '../../src/net/Protocol.ts';
import type { Player } from '../Player.ts';

/** Sends a private message to both players, as both show it in the conversation. */
export function whisper(speaker: Player, friend: Player, msg: string): void {
  for (const one of [friend, speaker])
    one.send(Protocol.RES_FRIEND_CHAT, { sendPlayerId: speaker.id, toPlayerId: friend.id, msg });
}
