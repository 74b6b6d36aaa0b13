/*
 * Puts single widgets on the engine's stage, drives them with a scripted pointer and a clock that
 * moves only when told, and checks widths, skins, scales, reported changes and child order. The
 * engine is started once for all tests and the stage is shared, so it is emptied after each. Steps
 * and pauses between the taps are part of what is tested, since several results depend on elapsed
 * frames or milliseconds.
 */
import { startEngine } from '@test/support/game';
import { afterEach, beforeAll, expect, test, vi } from 'vitest';
import { Box, Button, clock, type Node, pointer, stage } from '@/engine';
import { DisplaySortScript } from '../core/DisplaySortScript';
import { SceleImageRunTime } from '../runTime/SceleImageRunTime';
import { CustomButtonRadio } from './CustomButtonRadio';
import { CustomProgressBar } from './CustomProgressBar';
import { CustomRadioGroup } from './CustomRadioGroup';

/**
 * Size and place are set before the node joins its parent, and y is 100 for all. Tests that press
 * at fixed coordinates count on these defaults.
 */
function put<T extends Node>(node: T, parent: Node = stage, x = 100): T {
  node.setSize(50, 50);
  node.position.set(x, 100);
  return parent.addChild(node);
}

const LOOKS = {
  skinNomal: 'atlas/common/tab-off.png',
  skinSelect: 'atlas/common/tab-on.png',
  labelNomalColor: '#111111',
  labelSelectColor: '#222222',
};

beforeAll(startEngine);
// Most widgets stand at the same place, so one left over could lie under the next test's pointer.
afterEach(() => {
  for (const node of stage.nodes) node.destroy();
});

// The share is held between 0 and 1: 1.7 would give 340 but stops at 200, and 0 / 0, which is NaN,
// counts as empty.
test.for([
  [0.25, 50],
  [1.7, 200],
  [-1, 0],
  [0 / 0, 0],
])('a bar of 200 at %d is %i wide by the end of the frame', ([value, width]) => {
  const bar = put(new Box()).addScript(new CustomProgressBar(), { width: 200 });
  bar.value = value;
  clock.step();
  expect(bar.node.width).toBe(width);
});

test('a bar that runs full shows what it was told meanwhile only then', () => {
  const bar = put(new Box()).addScript(new CustomProgressBar(), { width: 200, value: 0.5 });
  bar.runFull(() => {});
  bar.value = 0.25;
  const widths = Array.from({ length: 16 }, () => {
    clock.step();
    return Math.round(bar.node.width);
  });
  // The set keeps the order but drops repeats, so how many frames a width lasts isn't checked. The
  // last 50 is 0.25 of 200.
  expect([...new Set(widths)]).toEqual([100, 120, 140, 160, 180, 200, 50]);
});

test('a radio by itself toggles on every tap', () => {
  const radio = put(new Button()).addScript(new CustomButtonRadio(), LOOKS);
  const states = [1, 2].map(() => {
    pointer.tap(radio.node);
    clock.step();
    return [radio.selected, radio.node.skin, radio.node.captionColor];
  });
  expect(states).toEqual([
    [true, LOOKS.skinSelect, '#222222'],
    [false, LOOKS.skinNomal, '#111111'],
  ]);
});

test('the second of two quick taps doesn’t switch a radio back', () => {
  const radio = put(new Button()).addScript(new CustomButtonRadio(), LOOKS);
  pointer.tap(radio.node);
  clock.pass(200);
  const { x, y } = pointer.position;
  pointer.press(x, y);
  pointer.release(x, y);
  expect(radio.selected).toBe(true);
});

test('a group keeps one radio selected, also when it is told before it wakes', () => {
  const bar = new Box();
  const tabs = [0, 100, 200].map(x => {
    const button = Object.assign(put(new Button(), bar, x), { skin: LOOKS.skinNomal });
    return button.addScript(new CustomButtonRadio(), { skinSelect: LOOKS.skinSelect });
  });
  const group = bar.addScript(new CustomRadioGroup());
  const changes: number[] = [];
  group.onChange(index => changes.push(index));
  // Tab 1 is asked for by code and by tap, and tab 2 is tapped twice, yet each is reported once.
  group.changeSelected(1);
  clock.step();
  stage.addChild(bar);
  for (const index of [1, 2, 2]) pointer.tap(tabs[index].node);
  clock.step();
  expect(changes).toEqual([1, 2]);
  expect(tabs.map(tab => tab.node.skin)).toEqual([LOOKS.skinNomal, LOOKS.skinNomal, LOOKS.skinSelect]);
});

test('a group shows the tab that was tapped last, however quickly the player looks through them', () => {
  const bar = new Box();
  const tabs = [0, 100].map(x => put(new Button(), bar, x).addScript(new CustomButtonRadio()));
  const group = bar.addScript(new CustomRadioGroup());
  stage.addChild(bar);
  clock.pass(1000);
  for (const { node } of [tabs[0], tabs[1], tabs[0]]) {
    const { x, y } = node.toGlobal({ x: 25, y: 25 });
    pointer.press(x, y);
    pointer.release(x, y);
    clock.pass(300);
  }
  expect(group.getSelectedIndex()).toBe(0);
});

test('a pressed picture swells, comes back as it was and rests after a click', () => {
  const image = put(new SceleImageRunTime());
  // A mirrored picture must swell away from zero, to -1.05, and keep its sign.
  image.scaleX = -1;
  image.setButtonCD(1000);
  const clicked = vi.fn();
  image.onClick(null, clicked);
  pointer.press(100, 100);
  clock.pass(100);
  expect(image.scaleX).toBe(-1.05);
  pointer.release(100, 100);
  clock.pass(40);
  // This tap comes 40 ms after the release, within the rest of 1000 ms, so it doesn't count. The
  // one after the pause does.
  pointer.tap(image);
  clock.pass(1000);
  expect([image.scaleX, clicked.mock.calls.length]).toEqual([-1, 1]);
  pointer.tap(image);
  expect(clicked).toHaveBeenCalledTimes(2);
});

test('the depth sorter orders by y on every 31st frame, equals as they were', () => {
  const scene = put(new Box());
  for (const [name, y] of Object.entries({ a: 30, b: 10, c: 30, d: 20 }))
    Object.assign(put(new Box(), scene), { name, y });
  scene.addScript(new DisplaySortScript());
  const order = () => scene.nodes.map(node => node.name).join('');
  for (let frame = 0; frame < 30; frame++) clock.step();
  expect(order()).toBe('abcd');
  // The 31st step sorts to b 10, d 20, then a and c, both 30, in the order they were added.
  clock.step();
  expect(order()).toBe('bdac');
});
