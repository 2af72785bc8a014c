/** Growable big-endian byte buffer. Bytes are appended at the end and removed from the front. */
export class ByteBuffer {
  private data: Uint8Array;
  private view: DataView;
  private start = 0;
  private end = 0;

  constructor(capacity = 64) {
    this.data = new Uint8Array(capacity);
    this.view = new DataView(this.data.buffer);
  }

  get length(): number {
    return this.end - this.start;
  }

  writeInt32(value: number): void {
    this.reserve(4);
    this.view.setInt32(this.end, value);
    this.end += 4;
  }

  /** Reads a signed 32-bit integer at an offset from the front without removing it. */
  readInt32(at = 0): number {
    if (at < 0 || at + 4 > this.length) throw new RangeError(`no 32-bit integer at ${at} of ${this.length} bytes`);
    return this.view.getInt32(this.start + at);
  }

  append(bytes: Uint8Array): void {
    this.reserve(bytes.length);
    this.data.set(bytes, this.end);
    this.end += bytes.length;
  }

  /** Removes `count` bytes from the front. */
  cut(count: number): void {
    this.start = Math.min(this.start + count, this.end);
    if (this.start === this.end) this.clear();
  }

  /** Copies the bytes from `from` up to `to`, as offsets from the front. */
  copy(from = 0, to = this.length): Uint8Array {
    return this.data.slice(this.start + from, Math.min(this.start + to, this.end));
  }

  clear(): void {
    this.start = 0;
    this.end = 0;
  }

  private reserve(count: number): void {
    if (this.end + count <= this.data.length) return;
    const kept = this.length;
    const target = kept + count > this.data.length / 2 ? new Uint8Array((kept + count) * 2) : this.data;
    target.set(this.data.subarray(this.start, this.end));
    if (target !== this.data) this.view = new DataView(target.buffer);
    this.data = target;
    this.start = 0;
    this.end = kept;
  }
}
