import { NoticeKind } from '../../src/social/notice/NoticeKind.ts';
import type { World } from '../World.ts';
import { announce } from './chat.ts';

/** The giant beasts come at these hours of the server's clock, and stay for an hour. */
const HOURS = [12, 20];
const LENGTH = 3_600_000;

export interface Raid {
  /** In milliseconds. */
  begin: number;
  end: number;
}

/** The raid that is on, or the next one. */
export function nextRaid(now: number): Raid {
  const begins = [...HOURS, ...HOURS.map((hour) => hour + 24)].map((hour) => new Date(now).setHours(hour, 0, 0, 0));
  const begin = begins.find((one) => one + LENGTH > now) ?? now;
  return { begin, end: begin + LENGTH };
}

export const isOn = ({ begin }: Raid, now: number): boolean => begin <= now;

/** Announces a raid that begins between two moments. */
export function tellRaid(world: World, from: number, to: number): void {
  const { begin } = nextRaid(to);
  if (begin > from && begin <= to) announce(world, NoticeKind.BEAST, []);
}
