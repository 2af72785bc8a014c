import type { Player } from '../Player.ts';
import { worldSection } from '../sections.ts';
import type { World } from '../World.ts';
import type { Channel } from './chat.ts';
import { answersTo } from './chatWords.ts';

interface Answer {
  /** Time in milliseconds. */
  at: number;
  speakerId: bigint;
  line: string;
  /** The channel of the answer, or the friend who receives it. */
  channel?: Channel;
  friendId?: bigint;
}

/** Chance of an answer to a message, in ten-thousandths. */
const ANSWERED = 6000;

const answers = worldSection('chatAnswers', () => ({ waiting: [] as Answer[] }));

/** The time after a random delay, in seconds, for reading and typing. */
const pause = ({ chance, now }: World, least: number, most: number): number =>
  now() + 1000 * chance.between(least, most);

/** Lets a resident among `listeners` answer a chat message, by chance. */
export function answerByChance(world: World, listeners: readonly Player[], channel: Channel, said: string): void {
  const { chance } = world;
  const speaker = chance.pick(listeners.filter(({ isResident }) => isResident));
  const line = chance.pick(answersTo(said));
  if (!speaker || !line || !chance.happens(ANSWERED)) return;
  answers(world).waiting.push({ at: pause(world, 3, 9), speakerId: speaker.id, line, channel });
}

/** Residents always answer their friends. */
export function answerFriend(resident: Player, friend: Player, said: string): void {
  const { world } = resident;
  const line = world.chance.pick(answersTo(said)) ?? '';
  answers(world).waiting.push({ at: pause(world, 2, 6), speakerId: resident.id, friendId: friend.id, line });
}

/** Returns the answers that are due, and removes them. */
export function dueAnswers(world: World): Answer[] {
  const known = answers(world);
  const due = known.waiting.filter(({ at }) => at <= world.now());
  if (due.length > 0) known.waiting = known.waiting.filter(({ at }) => at > world.now());
  return due;
}
