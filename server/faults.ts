/** What a test can ask the server to do wrong. */
export interface Faults {
  /** Refuses the next request with this code. */
  refuse: number | undefined;
  /** Milliseconds that everything sent waits. */
  delay: number;
  /** Cuts what is sent into messages of so many bytes; 0 sends each frame as one message. */
  split: number;
  /** Puts the frames of one answer into one message. */
  join: boolean;
  /** Loses so many of the next frames. */
  drop: number;
  /** Sends so many of the next frames twice. */
  repeat: number;
}

export const noFaults = (): Faults => ({ refuse: undefined, delay: 0, split: 0, join: false, drop: 0, repeat: 0 });

/** Whether this frame is one of the next so many. */
function hits(faults: Faults, kind: 'drop' | 'repeat'): boolean {
  if (faults[kind] <= 0) return false;
  faults[kind]--;
  return true;
}

/** The messages that go out for the frames of one answer. */
export function spoil(frames: readonly Uint8Array[], faults: Faults): Uint8Array[] {
  const left = frames.filter(() => !hits(faults, 'drop'));
  const sent = left.flatMap((frame) => (hits(faults, 'repeat') ? [frame, frame] : [frame]));
  if (!faults.join && !faults.split) return sent;
  const stream = Buffer.concat(sent);
  const size = faults.split || stream.length || 1;
  return Array.from({ length: Math.ceil(stream.length / size) }, (_, at) =>
    stream.subarray(at * size, (at + 1) * size),
  );
}
