import { ByteBuffer } from '../engine/platform/bytes';

/** XORed into every checksum. The servers use the same constant. */
export const FRAME_MASK = 0x5ad3_1c97;
export const OUT_HEADER = 12;

/** A frame to the server: total length, checksum, message id, body. */
export class PackageOut extends ByteBuffer {
  cmd = 0;

  /** `counter` is the sequence number of the frame on its connection, starting at 1. */
  pack(cmd: number, data: Uint8Array | undefined, counter: number): void {
    this.cmd = cmd;
    const length = OUT_HEADER + (data?.length ?? 0);
    this.writeInt32(length);
    this.writeInt32(counter ^ length ^ FRAME_MASK);
    this.writeInt32(cmd);
    if (data) this.append(data);
  }
}
