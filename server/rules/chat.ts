import { RoleAttributeType as Attribute } from '../../src/core/enums/RoleAttributeType.ts';
import type { ChatInfo, NoticeInfo } from '../../src/net/messages.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import type { Player } from '../Player.ts';
import { need, Reason } from '../Refusal.ts';
import { worldSection } from '../sections.ts';
import type { World } from '../World.ts';
import { frameOf } from '../wire.ts';

export enum Channel {
  WORLD = 1,
  CLAN = 2,
}

/** Number of messages kept for players who log in later. */
const KEPT = 70;
/** Fewer notices are kept: after a login, each takes 15 seconds to pass over the screen. */
const NOTICES_KEPT = 10;

/** Chat history, newest first. */
const history = worldSection('chat', () => ({
  world: [] as ChatInfo[],
  /** By clan id. */
  clans: {} as Record<string, ChatInfo[]>,
  notices: [] as NoticeInfo[],
  /** Total number of notices. */
  told: 0n,
}));

const keep = <T>(list: T[], entry: T, count = KEPT): void =>
  void list.splice(0, list.length, ...[entry, ...list].slice(0, count));

const accepts = (listener: Player, speakerId: bigint): boolean => !listener.state.blocked.includes(speakerId);

/** Sends a chat message to all players, or to the speaker's clan. */
export function say(speaker: Player, type: Channel, content: string): void {
  const { world, state } = speaker;
  const clan = speaker.attribute(Attribute.CLAN_ID);
  const chatInfo: ChatInfo = {
    playerId: speaker.id,
    playerName: state.name,
    fashionBody: speaker.attribute(Attribute.FASHION_BODY),
    fashionBorder: speaker.attribute(Attribute.FASHION_BORDER),
    vipLv: speaker.attribute(Attribute.VIP),
    content,
    gender: state.gender,
  };
  if (type === Channel.WORLD) keep(history(world).world, chatInfo);
  else {
    const { clans } = history(world);
    clans[need(clan, Reason.NO_CLAN)] ??= [];
    keep(clans[clan] ?? [], chatInfo);
  }
  const frame = frameOf(Protocol.RES_CHAT, { type, chatInfo });
  for (const one of world.online) {
    if (type === Channel.CLAN && one.attribute(Attribute.CLAN_ID) !== clan) continue;
    if (accepts(one, speaker.id)) one.sendFrame(frame);
  }
}

/** Deletes the chat history of a dissolved clan. */
export function forgetClan(world: World, clanId: number): void {
  delete history(world).clans[clanId];
}

/** Sends the chat history after a login. */
export function recall(player: Player): void {
  const { world, clans, notices } = history(player.world);
  const allowed = (lines: readonly ChatInfo[]) => lines.filter(({ playerId }) => accepts(player, playerId));
  player.send(Protocol.RES_CHAT_RECORD, {
    worldChatList: allowed(world),
    clanChatList: allowed(clans[player.attribute(Attribute.CLAN_ID)] ?? []),
    noticeList: notices,
  });
}

/**
 * Sends a system notice to all players. `configId` is a row of `broadcast_info.xml`, or 0 for free text; `urlArgs` are
 * the ids that each argument links to.
 */
export function announce(world: World, configId: number, args: string[], urlArgs: string[] = []): void {
  const known = history(world);
  known.told++;
  const notice: NoticeInfo = { id: known.told, configId, args, urlArgs };
  keep(known.notices, notice, NOTICES_KEPT);
  const frame = frameOf(Protocol.RES_CHAT_NOTICE, { notice });
  for (const one of world.online) one.sendFrame(frame);
}
