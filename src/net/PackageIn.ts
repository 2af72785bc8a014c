import type { ByteBuffer } from '../engine/platform/bytes';

const HEADER = 8;
/** Far above the longest fight log; whatever claims more is no frame. */
const MAX_FRAME_LENGTH = 4 * 1024 * 1024;

/** Reads frames of the server: length of what follows, message id, body. */
export class PackageIn {
  cmd = 0;
  /** A copy of its own; none in a frame without body. */
  body: Uint8Array | undefined;

  /** Takes the first frame off the buffer; false while it is not whole. Throws on a length that no frame has. */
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
