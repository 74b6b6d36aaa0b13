/*
 * Checks the chat column in a panel of 500 by 500: where items stand, which of them exist and how
 * the list moves to its end. `listOf` puts a fed list on the stage, and the tests then step the
 * clock by hand and read the items anew.
 */
import { startEngine } from '@test/support/game';
import { afterEach, beforeAll, expect, test } from 'vitest';
import { Box, clock, Panel, registry, stage, Template } from '@/engine';
import { ChatSystemListScript } from './ChatSystemListScript';
import { ListItemBase } from './ListItemBase';

class Line extends ListItemBase {}

const itemPrefab = new Template('test/Line.prefab', {
  requires: [],
  root: { type: 'Box', child: [{ type: 'Script', runtime: 'test/Line' }] },
});
const entriesOf = (heights: number[]) => heights.map(height => ({ size: { height } }));
let panel: Panel;

function listOf(entries: ReturnType<typeof entriesOf>) {
  panel = new Panel();
  panel.setSize(500, 500);
  panel.addChild(new Box()).name = 'containerBox';
  const list = panel.addScript(new ChatSystemListScript(), { itemPrefab });
  stage.addChild(panel);
  list.setParam(entries);
  // Children stand in the order they were added, which after scrolling up isn't their order in the
  // column.
  const items = () =>
    list.containerBox.nodes.map(node => node.getComponent(Line)!).sort((a, b) => a.node.y - b.node.y);
  return { list, items, placed: () => items().map(item => item.itemIndex) };
}

beforeAll(async () => {
  await startEngine();
  registry.register('test/Line', Line);
});
afterEach(() => panel.destroy());

test('stacks items by their own heights, and is nothing without entries', () => {
  const { list, items } = listOf(entriesOf([80, 120, 80]));
  // 80 + 10 puts the second at 90, and 90 + 120 + 10 the third at 220. No gap follows the last, so
  // the height is 300.
  expect([items().map(item => item.node.y), list.containerBox.height]).toEqual([[0, 90, 220], 300]);
  list.setParam([]);
  expect([items(), list.containerBox.height]).toEqual([[], 0]);
});

test('opens at its end and has nodes only for what is in sight', () => {
  const { placed } = listOf(entriesOf(Array(200).fill(100)));
  // 200 entries are 21990 high, so the end is at 21490. Item 195 begins at 21450 and is partly in
  // sight; item 194 ended at 21440.
  expect(placed()).toEqual([195, 196, 197, 198, 199]);
  panel.value = 0;
  clock.step();
  expect(placed()).toEqual([0, 1, 2, 3, 4]);
});

test('glides to a new line in ten frames, and items stay with their entries when the oldest drops out', () => {
  const entries = entriesOf(Array(20).fill(100));
  const { list, items, placed } = listOf(entries);
  const last = items().at(-1)!;
  list.setParam([...entries.slice(1), ...entriesOf([100, 100])], true);
  expect([last.data === entries[19], last.itemIndex, last.node.y]).toEqual([true, 18, 1980]);
  // One entry more makes the column 110 higher, which is 11 a frame for ten frames.
  for (let frame = 0; frame < 10; frame++) {
    expect(panel.value).toBeLessThan(panel.maximum);
    clock.step();
  }
  expect([panel.value, placed().at(-1)]).toEqual([panel.maximum, 20]);
});
