import type { ByteBuffer } from '../engine/platform/bytes';

const HEADER = 8;
/** Far above the longest fight log. A longer frame means that the stream is corrupt. */
const MAX_FRAME_LENGTH = 4 * 1024 * 1024;

/** Parses frames from the server: length of the rest, message id, body. */
export class PackageIn {
  cmd = 0;
  /** A copy, independent of the buffer. Undefined if the frame has no body. */
  body: Uint8Array | undefined;

  /** Removes the first frame from the buffer. Returns false while it is incomplete; throws if its length is invalid. */
  read(buffer: ByteBuffer): boolean {
    if (buffer.length < HEADER) return false;
    const length = buffer.readInt32();
    if (length < 4 || length > MAX_FRAME_LENGTH) throw new RangeError(`a frame cannot be ${length} bytes long`);
    const end = length + 4;
    if (buffer.length < end) return false;
    this.cmd = buffer.readInt32(4);
    this.body = end > HEADER ? buffer.copy(HEADER, end) : undefined;
    buffer.cut(end);
    return true;
  }
}
