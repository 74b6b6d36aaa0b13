import { DecodeError } from './errors';
import { SHORT_TEXT, TWO_TO_32, WireType } from './wire';

const decoder = new TextDecoder('utf-8', { ignoreBOM: true });
const scratch = new DataView(new ArrayBuffer(8));

/** Reads wire values. No length is believed before its bytes are known to be there. */
export class ByteReader {
  position = 0;
  /** The upper half of the last long number. */
  #high = 0;

  constructor(private readonly bytes: Uint8Array) {}

  /** A number of any length, cut to its low 32 bits. */
  int32(): number {
    const first = this.bytes[this.position];
    // Behind the end the byte is undefined, which fails this test too.
    if (!(first < 128)) return this.#varint();
    this.position += 1;
    return first;
  }

  /** Exact up to 2^53, as all 64-bit numbers here. */
  int64(): number {
    const low = this.#varint();
    return this.#high === 0 ? low >>> 0 : this.#high * TWO_TO_32 + (low >>> 0);
  }

  uint64(): number {
    const low = this.#varint();
    return (this.#high >>> 0) * TWO_TO_32 + (low >>> 0);
  }

  float(): number {
    return this.#copyToScratch(4).getFloat32(0, true);
  }

  double(): number {
    return this.#copyToScratch(8).getFloat64(0, true);
  }

  /** Reads a length; returns where the value that it announces ends. */
  endOfValue(): number {
    const length = this.int32();
    return this.#endAfter(length);
  }

  /** A copy, so that it doesn't keep all that arrived with it alive. */
  raw(): Uint8Array {
    const end = this.endOfValue();
    const start = this.position;
    this.position = end;
    return new Uint8Array(this.bytes.subarray(start, end));
  }

  string(): string {
    const end = this.endOfValue();
    const start = this.position;
    this.position = end;
    const text = end - start <= SHORT_TEXT ? plainText(this.bytes, start, end) : undefined;
    return text ?? decoder.decode(this.bytes.subarray(start, end));
  }

  /** Passes over a field that this side doesn't know. */
  skip(wireType: number): void {
    if (wireType === WireType.Varint) this.#varint();
    else if (wireType === WireType.Delimited) this.position = this.endOfValue();
    else if (wireType === WireType.Bits64) this.position = this.#endAfter(8);
    else if (wireType === WireType.Bits32) this.position = this.#endAfter(4);
    else throw new DecodeError(`unknown wire type ${wireType}`);
  }

  /** Returns the low half and keeps the high one. */
  #varint(): number {
    const { bytes } = this;
    let position = this.position;
    let low = 0;
    let high = 0;
    for (let shift = 0; shift < 70 && position < bytes.length; shift += 7) {
      const byte = bytes[position++];
      const bits = byte & 127;
      if (shift < 32) low |= bits << shift;
      if (shift >= 28) high |= shift === 28 ? bits >> 4 : bits << (shift - 32);
      if (byte < 128) {
        this.position = position;
        this.#high = high;
        return low;
      }
    }
    throw new DecodeError('a number has no end');
  }

  #endAfter(count: number): number {
    const end = this.position + count;
    if (count < 0 || end > this.bytes.length) throw new DecodeError('the message is cut short');
    return end;
  }

  #copyToScratch(count: number): DataView {
    const start = this.position;
    this.position = this.#endAfter(count);
    for (let index = 0; index < count; index++) scratch.setUint8(index, this.bytes[start + index]);
    return scratch;
  }
}

/** Decodes what names are made of, ASCII and well-formed three-byte characters; gives up at anything else. */
function plainText(bytes: Uint8Array, start: number, end: number): string | undefined {
  let text = '';
  for (let at = start; at < end; at++) {
    let unit = bytes[at];
    if (unit >= 128) {
      const isThreeBytes = unit > 0xe0 && unit < 0xed && at + 2 < end;
      if (!isThreeBytes || bytes[at + 1] >> 6 !== 2 || bytes[at + 2] >> 6 !== 2) return undefined;
      unit = ((unit & 15) << 12) | ((bytes[at + 1] & 63) << 6) | (bytes[at + 2] & 63);
      at += 2;
    }
    text += String.fromCharCode(unit);
  }
  return text;
}
