/*
 * Holds the coder against the built-in `TextEncoder` and `TextDecoder`, then feeds it broken
 * bytes.
 */
import { expect, test } from 'vitest';
import { Utf8Decoder, Utf8Encoder } from './utf8';

test.each([
  ['nothing', ''],
  ['every length of code', 'a\x7f\x80é\u07ff\u0800云海\uffff😀\u{10ffff}'],
  ['half a pair', 'a\ud83db'],
  ['a byte order mark', '\ufeff{}'],
  ['more than one call takes', '仙😀'.repeat(100_000)],
])('%s is coded as a page would', (_name, text) => {
  const bytes = new TextEncoder().encode(text);
  expect(Buffer.compare(new Utf8Encoder().encode(text), bytes)).toBe(0);
  for (const ignoreBOM of [false, true]) {
    const expected = new TextDecoder('utf-8', { ignoreBOM }).decode(bytes);
    expect(new Utf8Decoder('utf-8', { ignoreBOM }).decode(bytes.slice().buffer)).toBe(expected);
  }
});

test('broken bytes cost neither an error nor the letters after them', () => {
  // In turn: a stray following byte, a sequence cut short by "b", an overlong "/", a code above
  // 0x10ffff, and a first byte at the very end.
  const bytes = Uint8Array.of(0x80, 0x61, 0xe4, 0xba, 0x62, 0xc0, 0xaf, 0x63, 0xf7, 0xbf, 0xbf, 0xbf, 0xe4);
  // Runs are folded, so the number of replacement characters per fault isn't tested.
  expect(new Utf8Decoder().decode(bytes).replace(/\ufffd+/g, '?')).toBe('?a?b?c?');
});
