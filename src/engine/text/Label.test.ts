/*
 * Checks how a label breaks, shrinks and cuts its text, by reading the lines back from the Pixi
 * text inside it.
 */
import type { Text } from 'pixi.js';
import { expect, it } from 'vitest';
import { Label } from '../index';

/** Six Chinese characters wide. */
const wrapping = (text: string) => Object.assign(new Label(), { fontSize: 20, width: 120, wrap: true, text });
/**
 * The view is the label's first child, as its constructor adds it, and holds the text with its
 * line breaks already put in.
 */
const linesOf = (label: Label) => (label.children[0] as Text).text.split('\n');

it.each([
  ['keeps an indent', '　　天地玄黄宇宙', ['　　天地玄黄', '宇宙']],
  ['keeps leading blanks', '   天地玄黄宇宙', ['   天地玄黄宇', '宙']],
  ['fills the line behind a blank', '天 地玄黄宇宙洪荒', ['天 地玄黄宇', '宙洪荒']],
  ['leaves a number whole', '天地玄黄宇12345', ['天地玄黄宇', '12345']],
  ['begins no line with a comma', '天地玄黄宇宙，洪', ['天地玄黄宇', '宙，洪']],
  ['keeps empty lines', '天\\n\\n地', ['天', '', '地']],
  ['keeps a stretch of time whole', '每日12:30~12:50开启', ['每日', '12:30~12:50', '开启']],
])('%s when it wraps', (_, text, lines) => {
  expect(linesOf(wrapping(text))).toEqual(lines);
});

// Twelve characters, six to a line at first. At a width of 60 three fit, which makes four lines;
// with a spacing of 10 each takes 30, so four fit and make three. The precision of -1 allows just
// under 5 pixels of difference.
it.each<[Partial<Label>, number]>([
  [{ width: 60 }, 4],
  [{ fontSize: 30 }, 3],
  [{ letterSpacing: 10 }, 3],
  [{ wrap: false }, 1],
  [{ text: '天' }, 1],
])('breaks its lines anew with %o', (change, count) => {
  const label = Object.assign(wrapping('天地玄黄宇宙洪荒日月盈昃'), change);
  expect(label.height).toBeCloseTo(count * label.fontSize * 1.25, -1);
});

it('shrinks a line down to its least size, and then cuts it short', () => {
  const shownOf = (text: string) =>
    linesOf(Object.assign(new Label(), { fontSize: 20, width: 95, shrink: true, leastSize: 15, text }))[0];
  expect(shownOf('天地玄黄宇宙')).toBe('天地玄黄宇宙');
  // Ten characters would need a size of 9.5. Whether five or six remain depends on how wide the
  // font draws the ellipsis.
  expect(shownOf('天地玄黄宇宙洪荒日月')).toMatch(/^天地玄黄宇宙?…$/);
});
