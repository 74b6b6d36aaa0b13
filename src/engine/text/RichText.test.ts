/*
 * Checks reading, wrapping, measuring and link clicks of rich text through a node's public
 * getters. The tables compare `plainText`, where lines are joined by a newline, so one string
 * shows both what was read and where it broke. The last test needs a stage, a stepped clock and
 * the pointer, since link areas exist only after a layout.
 */
import { expect, it } from 'vitest';
import { Box, clock, escapeMarkup, pointer, RichText } from '../index';

const rich = (text: string, props: Partial<RichText> = {}) => Object.assign(new RichText(), { text }, props);

it.each([
  ['paragraphs', 'a<p>b</p><p>c</p>d', 'a\nb\nc\nd'],
  ['breaks of every kind', 'a<br/><br>b\nc\\nd', 'a\n\nb\nc\nd'],
  ['unknown tags as text', '<script>1 < 2</script>', '<script>1 < 2</script>'],
  ['stray and unclosed tags', "</span>a<span style='color:nonsense;font-size:x'>b", 'ab'],
  ['entities once only', '&amp;lt; &#39;', "&lt; '"],
])('reads %s', (_, markup, shown) => {
  expect(rich(markup).plainText).toBe(shown);
});

it('shows what a player typed as it is, between tags and in attributes', () => {
  // Holds a quote and a bracket that would end the attribute, an entity, and backslash-n, which
  // would turn into a line break if its backslash were not escaped.
  const typed = `'><img src="x"/>&amp;\\n`;
  expect(rich(`<span href='${escapeMarkup(typed)}'>${escapeMarkup(typed)}</span>`).plainText).toBe(typed);
});

it.each([
  ['between characters, across spans', '一二<b>三四</b>五', '一二三\n四五'],
  ['never before a closing mark', '一二三，四', '一二\n三，四'],
  ['before a number, not in it', '一二1234', '一二\n1234'],
])('wraps %s', (_, markup, shown) => {
  // Room for three Chinese characters but not four. The mark in `三，` clings to its character, so
  // both move to the next line together.
  const width = rich('一二三').width + 2;
  expect(rich(markup, { width }).plainText).toBe(shown);
});

it('cuts a word that no line can hold', () => {
  expect(rich('w'.repeat(60), { width: 100 }).textWidth).toBeLessThanOrEqual(100);
});

it('keeps whole what is drawn as one sign, however narrow the line', () => {
  // At width 5 even one sign is too wide, but a word that is a single sign is placed without being
  // cut further.
  const signs = ['👨‍👩‍👧', '🇨🇳', '👍🏽', '1️⃣'];
  expect(rich(signs.join(''), { width: 5 }).plainText.split('\n')).toEqual(signs);
});

it('tells its height at once, each line by its highest part', () => {
  const text = rich("a<br/><span style='font-size:40px'>b</span><br/><img src='' width='9' height='60'/>");
  text.leading = 5;
  expect(text.height).toBe(25 + 50 + 60 + 2 * 5);
});

it('sends a link before the click of what lies around it', () => {
  const heard: unknown[] = [];
  const row = new Box();
  row.becomeStage();
  row.onClick(heard, () => heard.push('row'));
  const text = row.addChild(rich("一<span href='7|甲'>二</span>三"));
  text.on('link', event => heard.push(event.data));
  clock.step();
  pointer.tap(text);
  clock.pass(400);
  // x = 2 lies in the first character, outside the link, so only the row hears this click.
  pointer.press(2, 10);
  pointer.release(2, 10);
  expect(heard).toEqual(['7|甲', 'row', 'row']);
});
