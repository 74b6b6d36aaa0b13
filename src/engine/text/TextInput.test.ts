/*
 * Checks, on a focused field that takes three digits, what typing lets through and when the page's
 * input element disappears.
 */
import { beforeEach, expect, it } from 'vitest';
import { Box, clock, type Node, pointer, TextInput } from '../index';

let root: Node;
let input: TextInput;
const field = () => document.querySelector('input');

beforeEach(() => {
  root = new Box();
  root.becomeStage();
  input = root.addChild(Object.assign(new TextInput(), { numeric: true, maxLength: 3 }));
  pointer.tap(input);
  clock.step();
  // The runner calls the returned function after each test, so no open field is left to the next
  // one.
  return () => root.destroy();
});

it('takes of what is typed or pasted only what it allows', () => {
  // Without the letter and the dash this is 1234, which the length of 3 cuts to 123.
  field()!.value = '1a2-34';
  field()!.dispatchEvent(new Event('input'));
  expect([input.text, field()!.value]).toEqual(['123', '123']);
});

it.each([
  ['covered', () => root.addChild(Object.assign(new Box(), { width: 720, height: 500, touch: 'catch' }))],
  ['hidden', () => Object.assign(root, { visible: false })],
  ['clipped away', () => Object.assign(root, { clip: { x: 0, y: 300, width: 720, height: 100 } })],
  ['taken off the stage', () => input.removeFromParent()],
  ['destroyed', () => input.destroy()],
])("takes the page's field away when it is %s", (_, change) => {
  expect(field()).not.toBeNull();
  change();
  // Covering, hiding and clipping are noticed only by the check that runs each frame.
  clock.step();
  expect(field()).toBeNull();
});
