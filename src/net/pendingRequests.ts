import { Protocol } from './Protocol';

interface Request {
  /** Requests with the same key exclude each other. */
  readonly key: string;
  readonly answers: readonly number[];
}

/** Marks when a heartbeat was sent. */
const HEARTBEAT: Request = { key: 'heartbeat', answers: [Protocol.RESP_SERV_HERT] };

/** Identical requests exclude each other, and so do all fights, whatever their kind and opponent. */
const keyOf = (cmd: number, body: Uint8Array | undefined, answers: readonly number[]): string =>
  answers.includes(Protocol.RES_TRUE_FIGHT_LOG_INFO) ? 'fight' : `${cmd} ${body ?? ''}`;

/** In the order in which they were sent. */
let pending: readonly Request[] = [];

/**
 * Requests that must count only once and have not been answered yet. An identical request is rejected meanwhile, so a
 * double tap on a slow connection neither pays twice, nor at a price that has changed since, nor gets an error for a
 * reward already claimed. Nor can a second fight be requested before the first has begun.
 */
export const pendingRequests = {
  /** Adds a request that one of `answers` will settle. Returns false if a pending one excludes it. */
  add(cmd: number, body: Uint8Array | undefined, answers: readonly number[]): boolean {
    const key = keyOf(cmd, body, answers);
    if (pending.some((request) => request.key === key)) return false;
    pending = [...pending, { key, answers }];
    return true;
  },

  addHeartbeat(): void {
    pending = [...pending, HEARTBEAT];
  },

  /**
   * Removes the request that an answer settles: the oldest one, as the server answers in order. For the same reason, the
   * answer to a heartbeat settles all requests sent before it, even if they got no answer. A refusal does not name its
   * request, so it clears them all.
   */
  settle(cmd: number): void {
    const settled = pending.findIndex(({ answers }) => answers.includes(cmd));
    if (cmd === Protocol.RESP_SERV_HERT) pending = pending.slice(settled + 1);
    else if (cmd === Protocol.RESP_OPREATE_FAIL) pending = pending.filter((request) => request === HEARTBEAT);
    else pending = pending.filter((_, i) => i !== settled);
  },

  clear(): void {
    pending = [];
  },
};
