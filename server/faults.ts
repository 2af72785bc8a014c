/** Faults that tests can inject into the server's answers. */
export interface Faults {
  /** Refuses the next request with this code. */
  refuse: number | undefined;
  /** Delay of all messages in milliseconds. */
  delay: number;
  /** Holds back all messages until it has settled. */
  until?: Promise<unknown> | undefined;
  /** Splits the sent data into messages of this many bytes; 0 for one message per frame. */
  split: number;
  /** Sends all frames of an answer in one message. */
  join: boolean;
  /** Number of following frames to drop. */
  drop: number;
  /** Number of following frames to send twice. */
  repeat: number;
}

export const noFaults = (): Faults => ({ refuse: undefined, delay: 0, split: 0, join: false, drop: 0, repeat: 0 });

/** Whether the fault applies to this frame. Decrements its counter. */
function appliesTo(faults: Faults, kind: 'drop' | 'repeat'): boolean {
  if (faults[kind] <= 0) return false;
  faults[kind]--;
  return true;
}

/** Applies the faults to the frames of an answer and returns the messages to send. */
export function applyFaults(frames: readonly Uint8Array[], faults: Faults): Uint8Array[] {
  const left = frames.filter(() => !appliesTo(faults, 'drop'));
  const sent = left.flatMap((frame) => (appliesTo(faults, 'repeat') ? [frame, frame] : [frame]));
  if (!faults.join && !faults.split) return sent;
  const stream = Buffer.concat(sent);
  const size = faults.split || stream.length || 1;
  return Array.from({ length: Math.ceil(stream.length / size) }, (_, at) =>
    stream.subarray(at * size, (at + 1) * size),
  );
}
