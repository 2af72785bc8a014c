import { Protocol } from '../../src/net/Protocol.ts';
import type { Player } from '../Player.ts';

/** The giant beasts come at these hours of the server's clock, and stay for an hour. */
const HOURS = [12, 20];
const LENGTH = 3_600_000;
/** A row of `broadcast_info.xml`. */
const RAID_NOTICE = 7;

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
export function tellRaid(player: Player, from: number, to: number): void {
  const { begin } = nextRaid(to);
  if (begin <= from || begin > to) return;
  const notice = { id: BigInt(begin), configId: RAID_NOTICE, args: [], urlArgs: [] };
  player.send(Protocol.RES_CHAT_NOTICE, { notice });
}
