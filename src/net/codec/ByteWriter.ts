import { SHORT_TEXT, TWO_TO_32 } from './wire';

const encoder = new TextEncoder();

/** Writes wire values into one growing buffer, which serves message after message. */
export class ByteWriter {
  length = 0;
  #bytes = new Uint8Array(1024);
  #view = new DataView(this.#bytes.buffer);

  uint32(value: number): void {
    this.#reserve(5);
    this.length = this.#varintAt(this.length, value);
  }

  /** A field with a whole number of at most 32 bits. */
  small(tag: number, value: number): void {
    this.#reserve(10);
    this.length = this.#varintAt(this.#varintAt(this.length, tag), value);
  }

  /** Any whole number up to 64 bits; a negative one always takes ten bytes. */
  int64(value: number): void {
    let low = value >>> 0;
    let high = Math.floor(value / TWO_TO_32) >>> 0;
    this.#reserve(10);
    while (high !== 0 || low > 127) {
      this.#bytes[this.length++] = (low & 127) | 128;
      low = ((low >>> 7) | (high << 25)) >>> 0;
      high >>>= 7;
    }
    this.#bytes[this.length++] = low;
  }

  float(value: number): void {
    this.#reserve(4);
    this.#view.setFloat32(this.length, value, true);
    this.length += 4;
  }

  double(value: number): void {
    this.#reserve(8);
    this.#view.setFloat64(this.length, value, true);
    this.length += 8;
  }

  raw(bytes: Uint8Array): void {
    this.uint32(bytes.length);
    this.#reserve(bytes.length);
    this.#bytes.set(bytes, this.length);
    this.length += bytes.length;
  }

  string(text: string): void {
    if (text.length > SHORT_TEXT || !this.#plainText(text)) this.raw(encoder.encode(text));
  }

  /** Begins a value whose length is not yet known; hand the result to `endValue`. */
  beginValue(): number {
    this.#reserve(1);
    return ++this.length;
  }

  /** One byte was left for the length, which is enough for most records; longer ones move up. */
  endValue(start: number): void {
    const size = this.length - start;
    if (size > 127) {
      const moreBytes = Math.floor((31 - Math.clz32(size)) / 7);
      this.#reserve(moreBytes);
      this.#bytes.copyWithin(start + moreBytes, start, this.length);
      this.length += moreBytes;
    }
    this.#varintAt(start - 1, size);
  }

  /** A copy of what is written. */
  finish(): Uint8Array {
    return this.#bytes.slice(0, this.length);
  }

  #varintAt(start: number, value: number): number {
    const bytes = this.#bytes;
    let at = start;
    let rest = value;
    for (; rest > 127; rest >>>= 7) bytes[at++] = (rest & 127) | 128;
    bytes[at] = rest;
    return at + 1;
  }

  /** Writes a short text of ASCII and three-byte characters; at any other it writes nothing and returns false. */
  #plainText(text: string): boolean {
    this.#reserve(1 + text.length * 3);
    const bytes = this.#bytes;
    let at = this.length + 1;
    for (let index = 0; index < text.length; index++) {
      const unit = text.charCodeAt(index);
      if (unit < 128) {
        bytes[at++] = unit;
        continue;
      }
      if (unit < 0x800 || unit >= 0xd800) return false;
      bytes[at++] = 0xe0 | (unit >> 12);
      bytes[at++] = 0x80 | ((unit >> 6) & 63);
      bytes[at++] = 0x80 | (unit & 63);
    }
    bytes[this.length] = at - this.length - 1;
    this.length = at;
    return true;
  }

  #reserve(count: number): void {
    if (this.length + count > this.#bytes.length) this.#grow(this.length + count);
  }

  #grow(needed: number): void {
    const larger = new Uint8Array(needed * 2);
    larger.set(this.#bytes);
    this.#bytes = larger;
    this.#view = new DataView(larger.buffer);
  }
}
