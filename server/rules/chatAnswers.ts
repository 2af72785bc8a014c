import type { Player } from '../Player.ts';
import { worldSection } from '../sections.ts';
import type { World } from '../World.ts';
import { type Channel, isResident } from './chat.ts';
import { answersTo } from './chatWords.ts';

interface Answer {
  /** In milliseconds. */
  at: number;
  speakerId: bigint;
  line: string;
  /** Where it is said, or whom it is written to. */
  channel?: Channel;
  friendId?: bigint;
}

/** Of ten thousand lines so many get an answer. */
const ANSWERED = 6000;

const thoughts = worldSection('chatAnswers', () => ({ waiting: [] as Answer[] }));

/** Seconds to read, think and type. */
const pause = ({ chance, now }: World, least: number, most: number): number =>
  now() + 1000 * chance.between(least, most);

/** Somebody among these may have an answer to what was said on a channel. */
export function inspire(world: World, hearers: readonly Player[], channel: Channel, said: string): void {
  const { chance } = world;
  const speaker = chance.pick(hearers.filter(isResident));
  const line = chance.pick(answersTo(said));
  if (!speaker || !line || !chance.happens(ANSWERED)) return;
  thoughts(world).waiting.push({ at: pause(world, 3, 9), speakerId: speaker.id, line, channel });
}

/** A friend who lives here always answers. */
export function answerFriend(resident: Player, friend: Player, said: string): void {
  const { world } = resident;
  const line = world.chance.pick(answersTo(said)) ?? '';
  thoughts(world).waiting.push({ at: pause(world, 2, 6), speakerId: resident.id, friendId: friend.id, line });
}

/** What is ready to be said now; it is asked for once. */
export function dueAnswers(world: World): Answer[] {
  const known = thoughts(world);
  const due = known.waiting.filter(({ at }) => at <= world.now());
  if (due.length > 0) known.waiting = known.waiting.filter(({ at }) => at > world.now());
  return due;
}
