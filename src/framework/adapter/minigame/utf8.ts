const REPLACEMENT = 0xfffd;
const BYTE_ORDER_MARK = '\ufeff';
/** The least code that needs so many bytes after the first. */
const LEAST_CODE = [0, 0x80, 0x800, 0x10000];
const FIRST_BYTE_MARK = [0, 0xc0, 0xe0, 0xf0];
/** Calls take only so many arguments. */
const CODES_AT_ONCE = 4096;

const isSurrogate = (code: number) => code >= 0xd800 && code <= 0xdfff;

/** The part of `TextEncoder` that the game uses. */
export class Utf8Encoder {
  encode(text = ''): Uint8Array {
    const bytes = new Uint8Array(text.length * 3);
    let written = 0;
    for (const character of text) {
      const given = character.codePointAt(0)!;
      const code = isSurrogate(given) ? REPLACEMENT : given;
      let following = LEAST_CODE.findLastIndex(least => code >= least);
      bytes[written++] = FIRST_BYTE_MARK[following] | (code >> (6 * following));
      while (following-- > 0) bytes[written++] = 0x80 | ((code >> (6 * following)) & 0x3f);
    }
    return bytes.slice(0, written);
  }
}

/** The part of `TextDecoder` that the game uses. Broken sequences become replacement characters. */
export class Utf8Decoder {
  readonly #keepsMark: boolean;

  constructor(_encoding = 'utf-8', { ignoreBOM = false } = {}) {
    this.#keepsMark = ignoreBOM;
  }

  decode(input: ArrayBuffer | Uint8Array = new Uint8Array()): string {
    const bytes = 'buffer' in input ? input : new Uint8Array(input);
    const codes: number[] = [];
    let text = '';
    for (let at = 0; at < bytes.length; ) {
      at = readCode(bytes, at, codes);
      if (codes.length === CODES_AT_ONCE) text += String.fromCodePoint(...codes.splice(0));
    }
    text += String.fromCodePoint(...codes);
    return !this.#keepsMark && text.startsWith(BYTE_ORDER_MARK) ? text.slice(1) : text;
  }
}

/** Adds the code that begins at `start`; answers with where the next begins. */
function readCode(bytes: Uint8Array, start: number, codes: number[]): number {
  const first = bytes[start];
  if (first < 0xc0 || first >= 0xf8) {
    codes.push(first < 0x80 ? first : REPLACEMENT);
    return start + 1;
  }
  const following = first < 0xe0 ? 1 : first < 0xf0 ? 2 : 3;
  let code = first - FIRST_BYTE_MARK[following];
  let at = start + 1;
  while (at <= start + following && (bytes[at] & 0xc0) === 0x80) code = (code << 6) | (bytes[at++] & 0x3f);
  const isSound = at > start + following && code >= LEAST_CODE[following] && code <= 0x10ffff;
  codes.push(isSound && !isSurrogate(code) ? code : REPLACEMENT);
  return at;
}
