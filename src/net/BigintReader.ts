import { Reader } from 'protobufjs';

/** The parts of the library's reader used here. Its own declaration does not allow 64-bit fields as bigint. */
interface PlainReader {
  buf: Uint8Array;
  pos: number;
  len: number;
  discardUnknown: boolean;
  fixed32(): number;
}

const LibraryReader = Reader as unknown as new (bytes: Uint8Array) => PlainReader;

/** Reads 64-bit fields as bigint. The library's reader returns objects of its own type. */
export class BigintReader extends LibraryReader {
  override discardUnknown = true;

  fixed64(): bigint {
    const low = this.fixed32();
    const high = this.fixed32();
    // A number is exact up to 53 bits, and much faster than bigint arithmetic.
    return high < 2 ** 21 ? BigInt(high * 2 ** 32 + low) : (BigInt(high) << 32n) | BigInt(low);
  }

  int64(): bigint {
    let low = 0;
    for (let weight = 1; weight < 2 ** 49; weight *= 128) {
      const byte = this.next();
      low += (byte & 127) * weight;
      if (byte < 128) return BigInt(low);
    }
    let value = BigInt(low);
    for (let shift = 49n; shift < 70n; shift += 7n) {
      const byte = this.next();
      value |= BigInt(byte & 127) << shift;
      if (byte < 128) return BigInt.asIntN(64, value);
    }
    throw new RangeError('a 64-bit integer does not end');
  }

  private next(): number {
    const byte = this.buf[this.pos];
    if (byte === undefined || this.pos >= this.len) throw new RangeError('the message ends within an integer');
    this.pos++;
    return byte;
  }
}
