/*
 * Makes residents talk on their own, once per tick of the world. Answers that have become due are
 * delivered first, then independent chance rolls decide on small talk, dragon news and private
 * greetings. Speakers, listeners and lines are drawn at random, and a draw that finds nobody
 * suitable simply produces no message.
 */
import { RoleAttributeType as Attribute } from '../../src/core/enums/RoleAttributeType.ts';
import { NoticeKind } from '../../src/social/notice/NoticeKind.ts';
import type { Player } from '../Player.ts';
import { Channel, say } from '../rules/chat.ts';
import { dueAnswers } from '../rules/chatAnswers.ts';
import { announceDragon } from '../rules/chatNotices.ts';
import { whisper } from '../rules/chatPrivate.ts';
import { greetings, smallTalk } from '../rules/chatWords.ts';
import type { World } from '../World.ts';

/** Average seconds between messages of each kind. */
const TALK_PAUSE = 90;
/**
 * Longer than for world chat, so clans are quieter.
 */
const CLAN_PAUSE = 180;
const NEWS_PAUSE = 150;
const FRIEND_PAUSE = 900;

/** Residents chat while players are online, and send their delayed answers. */
export function tickWorld(world: World): void {
  const present = world.online;
  // Due answers are handled before the test for present players, so they are not held back when
  // everybody has left. An answer whose speaker no longer exists is dropped.
  for (const { speakerId, channel, friendId, line } of dueAnswers(world)) {
    const speaker = world.edit(speakerId);
    const friend = friendId === undefined ? undefined : world.edit(friendId);
    if (speaker && friend) whisper(speaker, friend, line);
    else if (speaker && channel) say(speaker, channel, line);
  }
  if (present.length === 0) return;
  const { chance } = world;
  // The rolls are independent, so one tick can bring several messages or none.
  if (chance.onceIn(TALK_PAUSE)) chat(world, Channel.WORLD, present);
  if (chance.onceIn(CLAN_PAUSE)) chat(world, Channel.CLAN, present);
  if (chance.onceIn(NEWS_PAUSE)) announceResidentDragon(world);
  // Rolled for each player separately, so the number of greetings grows with the players online.
  for (const player of present) if (chance.onceIn(FRIEND_PAUSE)) sendGreeting(player);
}

function chat(world: World, channel: Channel, present: readonly Player[]): void {
  const { chance } = world;
  // A present player is drawn first, so that clan talk happens in a clan where somebody can read
  // it.
  const listener = chance.pick(present);
  const clan = listener?.attribute(Attribute.CLAN_ID);
  // For clan talk a listener without a clan matches nobody, and the roll passes without a message.
  const isNear = (one: Player) => channel === Channel.WORLD || (clan && one.attribute(Attribute.CLAN_ID) === clan);
  const speaker = chance.pick(world.all.filter((one) => one.isResident && isNear(one)));
  const line = chance.pick(smallTalk)?.replace('{name}', listener?.state.name ?? '');
  if (speaker && line) say(speaker, channel, line);
}

/** Announces a dragon of a resident, which players can look at. */
function announceResidentDragon(world: World): void {
  const { chance } = world;
  const owner = chance.pick(world.all.filter((one) => one.isResident));
  const pet = chance.pick(owner?.state.pets ?? []);
  // The kind of news is drawn independently of how the resident really got the dragon.
  const kind = chance.pick([NoticeKind.DRAWN, NoticeKind.HATCHED, NoticeKind.REGISTERED] as const);
  if (owner && pet && kind) announceDragon(owner, kind, pet);
}

/** A resident sends a message to a befriended player. */
function sendGreeting(player: Player): void {
  const { world } = player;
  // Only residents on the player's own friend list may write.
  const friends = world.all.filter((one) => one.isResident && player.state.friends.some(({ id }) => id === one.id));
  const friend = world.chance.pick(friends);
  const line = world.chance.pick(greetings);
  const listener = world.edit(player.id);
  if (friend && listener && line) whisper(friend, listener, line);
}
