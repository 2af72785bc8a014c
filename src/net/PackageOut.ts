import { ByteBuffer } from '../engine/platform/bytes';

/** Mixed into every check word; the servers know the same number. */
export const FRAME_MASK = 0x5ad3_1c97;
export const OUT_HEADER = 12;

/** One frame to the server: length of the whole frame, check word, message id, body. */
export class PackageOut extends ByteBuffer {
  cmd = 0;

  /** `counter` is the frame's place in the order of sending on its connection, from 1. */
  pack(cmd: number, data: Uint8Array | undefined, counter: number): void {
    this.cmd = cmd;
    const length = OUT_HEADER + (data?.length ?? 0);
    this.writeInt32(length);
    this.writeInt32(counter ^ length ^ FRAME_MASK);
    this.writeInt32(cmd);
    if (data) this.append(data);
  }
}
