/*
 * Checks where boxes end up once a parent, a text or a child's visibility has changed. Given sizes
 * and edges act at once, while boxes that measure themselves by their content settle when the
 * clock runs, so those tests move it before they look.
 */
import { expect, it } from 'vitest';
import { Box, clock, HBox, Label, VBox } from '../index';

const box = (props: Partial<Box>) => Object.assign(new Box(), props);

it('keeps edges when the parent grows, and stays put once they are cleared', () => {
  const parent = box({ width: 200, height: 100 });
  const child = parent.addChild(box({ height: 20, left: 10, right: 30, bottom: 5, anchorX: 0.5 }));
  parent.setSize(400, 300);
  // The width is 400 - 10 - 30 = 360. The anchor stands in the middle of it, so x is 10 + 180 =
  // 190, and y is 300 - 20 - 5 = 275.
  expect([child.x, child.y, child.width]).toEqual([190, 275, 360]);
  child.bottom = undefined;
  parent.height = 900;
  expect(child.y).toBe(275);
});

it('settles boxes within boxes in one frame when a text changes or a child hides', () => {
  const column = box({ width: 720, height: 500 }).addChild(
    Object.assign(new VBox(), { gap: 10, centerX: 0 }),
  );
  const banner = column.addChild(box({ width: 10, height: 40 }));
  const row = column.addChild(Object.assign(new HBox(), { gap: 4 }));
  const count = row.addChild(new Label());
  const icon = row.addChild(box({ width: 30, height: 30, anchorX: 0.5 }));
  clock.step();
  expect(row.y).toBe(50);

  count.text = '12345';
  banner.visible = false;
  clock.step();
  expect(count.width).toBeGreaterThan(40);
  expect(icon.x).toBeCloseTo(count.width + 4 + 15);
  expect([row.y, column.height]).toEqual([0, 30]);
  expect(column.x).toBeCloseTo((720 - count.width - 34) / 2);
});

it('does not let children that follow its size decide the size of a box', () => {
  const parent = new Box();
  // Held by opposite edges, it asks for no room, so its sibling alone makes the parent 100 by 50
  // and leaves it 100 - 5 - 5 = 90.
  const ground = parent.addChild(box({ left: 5, right: 5, top: 0, bottom: 0 }));
  parent.addChild(box({ width: 100, height: 50 }));
  clock.pass(100);
  expect([parent.width, ground.width, ground.height]).toEqual([100, 90, 50]);
});

it('shrinks a long text into its label and lets it grow again', () => {
  const label = Object.assign(new Label(), { shrink: true, width: 60, text: 'a very long name indeed' });
  expect(label.textWidth).toBeCloseTo(60);
  label.text = 'ab';
  expect(label.textHeight).toBe(25);
});

it('centres a box anew that was placed while empty and then filled as before', () => {
  const column = box({ width: 0, height: 0 }).addChild(new VBox());
  const content = column.addChild(box({ width: 100, height: 40 }));
  clock.step();
  content.visible = false;
  // Placing the column while it is 0 wide voids the width it last told. Being 100 wide again then
  // counts as a change and moves it to (0 - 100) / 2 = -50.
  column.centerX = 0;
  content.visible = true;
  clock.step();
  expect(column.x).toBe(-50);
});
