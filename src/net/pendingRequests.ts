import { now } from '../engine/clock';
import { Protocol } from './Protocol';

/** After this time a request counts as lost and may be repeated. */
const ANSWER_TIMEOUT_MS = 10_000;

interface Request {
  /** Message id and body, for comparing requests. */
  readonly key: string;
  readonly answers: readonly number[];
  readonly until: number;
}

let pending: readonly Request[] = [];

/**
 * Requests that must count only once and have not been answered yet. An identical request is rejected meanwhile, so a
 * double tap on a slow connection neither pays twice, nor at a price that has changed since, nor gets an error for a
 * reward already claimed.
 */
export const pendingRequests = {
  /** Adds a request that one of `answers` will settle. Returns false if an identical one is pending. */
  add(cmd: number, body: Uint8Array | undefined, answers: readonly number[]): boolean {
    const key = `${cmd} ${body ?? ''}`;
    pending = pending.filter(({ until }) => until > now());
    if (pending.some((request) => request.key === key)) return false;
    pending = [...pending, { key, answers, until: now() + ANSWER_TIMEOUT_MS }];
    return true;
  },

  /**
   * Removes the request that an answer settles: the oldest one, as the server answers in order. A refusal does not name
   * its request, so it clears them all.
   */
  settle(cmd: number): void {
    const settled = pending.find(({ answers }) => answers.includes(cmd));
    pending = cmd === Protocol.RESP_OPREATE_FAIL ? [] : pending.filter((request) => request !== settled);
  },

  clear(): void {
    pending = [];
  },
};
