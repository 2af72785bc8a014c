import { NoticeKind } from '../../src/social/notice/NoticeKind.ts';
import type { World } from '../World.ts';
import { announce } from './chat.ts';

/** Hours at which the bosses appear. They stay for an hour. */
const HOURS = [12, 20];
const LENGTH = 3_600_000;

export interface Raid {
  /** Time in milliseconds. */
  begin: number;
  end: number;
}

/** The current raid, or the next one. */
export function nextRaid(now: number): Raid {
  const begins = [...HOURS, ...HOURS.map((hour) => hour + 24)].map((hour) => new Date(now).setHours(hour, 0, 0, 0));
  const begin = begins.find((one) => one + LENGTH > now) ?? now;
  return { begin, end: begin + LENGTH };
}

export const isOn = ({ begin }: Raid, now: number): boolean => begin <= now;

/** Announces a raid that has begun in this time span. */
export function announceRaid(world: World, from: number, to: number): void {
  const { begin } = nextRaid(to);
  if (begin > from && begin <= to) announce(world, NoticeKind.BEAST, []);
}
