import { now } from '../engine/clock';
import { Protocol } from './Protocol';

/** An answer that has not come by then won't. */
const ANSWER_TIMEOUT_MS = 10_000;

interface Request {
  /** As it was sent. */
  readonly text: string;
  readonly answers: readonly number[];
  readonly until: number;
}

let open: readonly Request[] = [];

/**
 * Requests that count once, until the server answers. The same is not asked for again meanwhile: who taps twice on a slow
 * line pays once, and no other price than he saw, and is not told that what he has just been given is gone.
 */
export const pendingRequests = {
  /** Notes a request that one of `answers` will answer; not if it is open already. */
  add(cmd: number, body: Uint8Array | undefined, answers: readonly number[]): boolean {
    const text = `${cmd} ${body ?? ''}`;
    open = open.filter(({ until }) => until > now());
    if (open.some((request) => request.text === text)) return false;
    open = [...open, { text, answers, until: now() + ANSWER_TIMEOUT_MS }];
    return true;
  },

  /** The server answers in the order in which it was asked, and does not say what it refuses. */
  settle(cmd: number): void {
    const first = open.find(({ answers }) => answers.includes(cmd));
    open = cmd === Protocol.RESP_OPREATE_FAIL ? [] : open.filter((request) => request !== first);
  },

  clear(): void {
    open = [];
  },
};
