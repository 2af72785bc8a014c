import { now } from '../engine/clock';
import { Protocol } from './Protocol';

/** An answer that has not come by then won't. */
const PATIENCE = 10_000;

interface Purchase {
  /** The request as it was sent. */
  readonly text: string;
  readonly answers: readonly number[];
  readonly until: number;
}

let open: readonly Purchase[] = [];

/**
 * What the player has asked to pay for, until the server answers. The same thing is not asked for again meanwhile: who taps
 * twice on a slow line pays once, and no other price than he saw.
 */
export const purchases = {
  /** Notes a request that one of `answers` will answer; not if it is open already. */
  begin(cmd: number, body: Uint8Array | undefined, answers: readonly number[]): boolean {
    const text = `${cmd} ${body ?? ''}`;
    open = open.filter(({ until }) => until > now());
    if (open.some((purchase) => purchase.text === text)) return false;
    open = [...open, { text, answers, until: now() + PATIENCE }];
    return true;
  },

  /** The server answers in the order in which it was asked, and does not say what it refuses. */
  hear(cmd: number): void {
    const first = open.find(({ answers }) => answers.includes(cmd));
    open = cmd === Protocol.RESP_OPREATE_FAIL ? [] : open.filter((purchase) => purchase !== first);
  },

  clear(): void {
    open = [];
  },
};
