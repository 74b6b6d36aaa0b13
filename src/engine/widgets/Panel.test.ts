/*
 * Moves a finger over a panel of 300 by 400 whose content is 2000 high, and checks where the
 * content ends up between 0 and 1600. Input comes from the shared `pointer` and time from the
 * shared `clock`, so a roll or a glide advances when a test lets time pass. `drag` turns a path
 * into a press, ten moves and a release, while `clicked` tells whether a touch also counted as a
 * click.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { Box, clock, List, Panel, pointer, timers } from '../index';

const box = (width: number, height: number) => Object.assign(new Box(), { width, height });
let panel: Panel;
let content: Box;
const clicked = vi.fn();

/** Drags in ten frames; without `thrown` the finger rests before it lifts. */
function drag(from: number[], by: number[], thrown = false): void {
  // Multiplies before it divides, so that whole pixels stay exact: step 4 of -30 is -12, just
  // enough to begin a drag.
  const at = (step: number) => [from[0] + (by[0] * step) / 10, from[1] + (by[1] * step) / 10] as const;
  pointer.press(...at(0));
  for (let step = 1; step <= 10; step++) {
    clock.step();
    pointer.move(...at(step));
  }
  // Longer than the 100 ms over which a throw is measured, so the speed at release is 0.
  if (!thrown) clock.pass(200);
  pointer.release(...at(10));
}

beforeEach(() => {
  const root = box(720, 1278);
  root.becomeStage();
  panel = root.addChild(Object.assign(new Panel(), { width: 300, height: 400 }));
  content = panel.addChild(box(300, 2000));
  content.onClick(root, clicked);
  clicked.mockClear();
  return () => root.destroy();
});

it('follows a drag, which is no click; a trembling tap is one', () => {
  drag([100, 350], [0, -200]);
  clock.pass(500);
  // The first move of 20 passes the threshold of 12 and only grabs the content; the other nine
  // count, 9 * 20 = 180.
  expect(panel.value).toBe(180);
  expect(clicked).not.toHaveBeenCalled();
  drag([100, 350], [3, -6]);
  expect(panel.value).toBe(180);
  expect(clicked).toHaveBeenCalledOnce();
});

it('begins to follow as early where it is shown enlarged', () => {
  panel.scale.set(2);
  drag([100, 350], [0, -30]);
  // The threshold is measured on the stage and reached at the fourth step of 3. The six steps left
  // make 18 there, which is 9 inside a panel of scale 2.
  expect(panel.value).toBe(9);
});

it('rolls on after a throw until a touch catches it', () => {
  drag([100, 350], [0, -200], true);
  clock.pass(200);
  pointer.tap(panel);
  const caught = panel.value;
  clock.pass(1000);
  expect(caught).toBeGreaterThan(300);
  expect(panel.value).toBe(caught);
  expect(clicked).not.toHaveBeenCalled();
});

it.each([
  ['a throw', 80, 90, true],
  ['a slower one', 150, 160, true],
  ['a finger that has rested', 80, 300, false],
])('tells %s by when it left, though a busy page hears of a single move', (_, moved, left, rolls) => {
  // The single move grabs the content where it ends, so the value is still 0 at release and passes
  // 300 only by rolling. The speed counts from the press, 200 / 90 or 200 / 160 pixels a
  // millisecond; after a rest of 220 ms it is 0.
  pointer.press(100, 350, 0, 0);
  pointer.move(100, 150, 0, moved);
  pointer.release(100, 150, 0, left);
  clock.pass(1000);
  expect(panel.value > 300).toBe(rolls);
});

it('lies still where a finger is taken away that has rested', () => {
  pointer.press(100, 350);
  pointer.move(100, 250);
  pointer.move(100, 150);
  clock.pass(200);
  pointer.cancel();
  clock.pass(1000);
  expect(panel.value).toBe(100);
});

it('stops under a finger at the slow end of a roll too, and that touch is a click', () => {
  drag([100, 350], [0, -200], true);
  clock.pass(700);
  // The roll has fallen below 0.3 pixels a millisecond, so the touch brakes it without grabbing.
  pointer.tap(panel);
  const caught = panel.value;
  clock.pass(1000);
  expect(panel.value).toBe(caught);
  expect(clicked).toHaveBeenCalledOnce();
});

it('does not leap when it is caught beyond an end', () => {
  drag([100, 50], [0, 300]);
  // Grabbed at 80 and dragged to 350, it is pulled by 270, of which 0.4 counts: -108. No frame
  // passes before the next press, so the glide back has not moved it yet.
  const pulled = panel.value;
  pointer.press(100, 200);
  pointer.move(100, 220);
  // The grab turns -108 back into a pull of -270, to which the same resistance gives -108 again.
  expect(panel.value).toBe(pulled);
  pointer.cancel();
});

it.each([
  ['pulled', 0, 200, false, 0],
  ['thrown', 1400, -200, true, 1600],
])('comes back to rest when %s beyond an end', (_, start, by, thrown, end) => {
  const pending = timers.pending;
  panel.value = start;
  drag([100, 250], [0, by], thrown);
  clock.pass(1500);
  expect(panel.value).toBe(end);
  // The timer that drives the roll must clear itself once both axes are at rest.
  expect(timers.pending).toBe(pending);
});

it('leaves a drag to the panel that can move that way', () => {
  const inner = content.addChild(Object.assign(new Panel(), { axis: 'horizontal', width: 300, height: 400 }));
  inner.addChild(box(900, 400));
  // The first step goes 20 across and 5 down, so the horizontal panel claims the drag.
  drag([250, 300], [-200, -50]);
  expect([inner.value, panel.value]).toEqual([180, 0]);
  drag([250, 300], [-50, -200]);
  expect([inner.value, panel.value]).toEqual([180, 180]);
});

it('takes no touches outside itself, and follows a content that shrinks', () => {
  expect(pointer.nodeAt(100, 450)).toBeUndefined();
  panel.value = 9999;
  expect(panel.value).toBe(1600);
  content.height = 500;
  clock.step();
  expect(panel.value).toBe(100);
});

it('turns whole pages of a list, also to a last one that is not full', () => {
  const props = { axis: 'horizontal', paging: true, columns: 3, rows: 2, width: 300, height: 200 };
  const list = content.addChild(Object.assign(new List(), props));
  for (let count = 0; count < 12; count++) list.addChild(box(100, 100));
  list.items = [...'abcdefg'];
  // The drag covers 117 of 300, which alone would round back to the first page. The throw adds
  // half a page, 0.39 + 0.5, and that rounds to the second.
  drag([250, 100], [-130, 0], true);
  clock.pass(1000);
  expect([list.value, list.maximum]).toEqual([300, 300]);
});
