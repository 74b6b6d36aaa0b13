/*
 * Drives a list as a player would, by data, taps, scrolling and passing time, and checks which
 * items stand where, what is selected and what the handler heard. `listOf` builds each list in a
 * panel of its own, and its helpers read the items anew at every call, since scrolling and new
 * data change them. The tests share one engine, one stage and one pool, so the stage and the pool
 * are emptied after each test.
 */
import { startEngine } from '@test/support/game';
import { afterEach, beforeAll, describe, expect, test, vi } from 'vitest';
import { GamePool } from '@/core/GamePool';
import { Box, clock, Panel, pointer, registry, stage, Template } from '@/engine';
import { CustomListScript } from './CustomListScript';
import { ListItemBase } from './ListItemBase';

class Item extends ListItemBase<string> {
  folded = 0;

  override updateItem(): void {
    // Gives the tests one entry that can be tapped but not selected.
    this.selectEnabled = this.data !== 'locked';
  }

  override recoverItemSize(): void {
    // Counted, so that a test can tell whether and how often a row was folded.
    this.folded += 1;
  }
}

const SIGN = 'test/Item.prefab';
const itemPrefab = new Template(SIGN, {
  requires: [],
  root: { type: 'Box', child: [{ type: 'Script', runtime: 'test/Item' }] },
});
const rows = (count: number) => Array.from({ length: count }, (_, index) => `row ${index}`);

/** A list in a panel of 500 by 500, with items of 100 by 100 and gaps of 10 unless `props` say otherwise. */
function listOf(data: string[], props: Partial<CustomListScript> = {}) {
  const panel = new Panel();
  panel.setSize(500, 500);
  panel.addChild(new Box()).name = 'containerBox';
  const list = panel.addScript(new CustomListScript<string>(), {
    itemPrefab,
    itemWidth: 100,
    itemHeight: 100,
    ...props,
  });
  list.setParam(data);
  stage.addChild(panel);
  const items = () =>
    list.containerBox.nodes.map(node => node.getComponent(Item)!).sort((a, b) => a.itemIndex - b.itemIndex);
  return {
    list,
    panel,
    items,
    placed: () => items().map(item => item.itemIndex),
    // Sees only items that exist now: a selected entry out of sight is missing here, though
    // `getSelectedIndexs` still has it.
    lit: () => items().flatMap(item => (item.getSelected() ? item.itemIndex : [])),
    // The index must have an item at this moment; one that is scrolled out of sight can't be
    // tapped.
    tap: (index: number) => pointer.tap(list.getItemByIndex(index)!),
    scroll(value: number) {
      panel.value = value;
      // Gives the list a frame in which to follow the new value.
      clock.step();
    },
  };
}

beforeAll(async () => {
  await startEngine();
  // The prefab names its script by this key, so the class must be known before the first list
  // makes an item.
  registry.register('test/Item', Item);
});

afterEach(() => {
  for (const node of stage.nodes) node.destroy();
  // Items left in the pool would turn up in the next test and spoil its counts.
  GamePool.shared.clear();
});

describe('layout', () => {
  test('a grid', () => {
    const { list } = listOf(rows(7), { rowNum: 3, itemHeight: 80, top: 5, buttom: 5 });
    // Seven items in rows of three make three rows: 5 + 3 * 80 + 2 * 10 + 5 = 270. Item 4 is the
    // second of the second row, at x 110 and y 5 + 90.
    expect(list.containerBox.height).toBe(270);
    expect(list.getItemByIndex(4)?.position).toMatchObject({ x: 110, y: 95 });
  });

  test('a row', () => {
    const { list } = listOf(rows(5), { direction: 'horizontal', left: 7, right: 3 });
    // 7 + 5 * 100 + 4 * 10 + 3 = 550, and item 2 begins at 7 + 220. Without entries the two
    // margins remain, hence 10 below.
    expect([list.containerBox.width, list.getItemByIndex(2)?.x]).toEqual([550, 227]);
    list.setParam([]);
    expect(list.containerBox.width).toBe(10);
  });

  // Both edges count as in sight. At 50, item 5 begins exactly at the lower edge, 550, and is
  // held; at 100, item 0 ends exactly at the upper edge and is held, and one further it is gone.
  test.for([
    [0, [0, 1, 2, 3, 4]],
    [50, [0, 1, 2, 3, 4, 5]],
    [100, [0, 1, 2, 3, 4, 5]],
    [101, [1, 2, 3, 4, 5]],
    [55_000, [500, 501, 502, 503, 504]],
  ] as const)('scrolled to %i it holds the items %j', ([value, expected]) => {
    const { placed, scroll, items } = listOf(rows(1000));
    scroll(value);
    expect(placed()).toEqual(expected);
    expect(items().map(item => item.data)).toEqual(expected.map(index => `row ${index}`));
  });

  test('short data after long data is drawn at once, and a panel that grows is filled', () => {
    const { list, panel, placed, scroll } = listOf(rows(100));
    scroll(9000);
    list.setParam(rows(8));
    // Eight rows are 870 high, so the place falls back from 9000 to 370, where item 2 has ended at
    // 320. No clock step comes before this check, nor before the one after the panel has grown.
    expect(placed()).toEqual([3, 4, 5, 6, 7]);
    scroll(0);
    panel.height = 700;
    expect(placed()).toEqual([0, 1, 2, 3, 4, 5, 6]);
  });

  // An item goes to the upper edge, less the items that are to stay before it: (5 - 2) * 110 =
  // 330. The list is 1100 high with its lower margin, so the place is kept between 0 and 600.
  test.for([
    [5, 0, 550],
    [9, 0, 600],
    [20, 0, 600],
    [-3, 0, 0],
    [5, 2, 330],
  ])('scrolling to item %i with %i before it goes to %i', ([index, before, value]) => {
    const { list, panel } = listOf(rows(10), { buttom: 10 });
    list.scrollToItemMiddle(index, before);
    expect(panel.value).toBeCloseTo(value);
  });

  test('a throw rolls on and selects nothing', () => {
    const { list, panel } = listOf(rows(1000));
    pointer.press(50, 400);
    // A step before each move spreads the drag over frames, which gives the throw a speed to roll
    // on with.
    for (let y = 370; y > 100; y -= 30) {
      clock.step();
      pointer.move(50, y);
    }
    pointer.release(50, 130);
    const letGoAt = panel.value;
    clock.pass(2000);
    expect(panel.value).toBeGreaterThan(letGoAt + 200);
    expect(list.getSelectedIndexs()).toEqual([]);
    // Items in use and in the pool together stay few, so rows that roll in take the nodes of those
    // that left.
    expect(list.containerBox.nodes.length + GamePool.shared.getPoolBySign(SIGN).length).toBeLessThan(8);
  });
});

describe('selection', () => {
  test('quick taps go on where the entry still stands, and not on another that has taken its place', () => {
    const { list, tap } = listOf(rows(3));
    const heard: string[] = [];
    list.setSelectHandler((_, data) => heard.push(data));
    tap(0);
    // With the first tap, three are heard. The first two rounds find "row 0" still in place;
    // "dearer" has taken its place in the third, and in the fourth "row 0" has only just come
    // back, so neither tap counts.
    for (const entry of ['row 0', 'row 0', 'dearer', 'row 0']) {
      list.setParam([entry, 'row 1', 'row 2']);
      pointer.press(50, 50);
      pointer.release(50, 50);
    }
    expect(heard).toEqual(['row 0', 'row 0', 'row 0']);
  });

  test('an entry keeps its item, also once the list has been scrolled there and back', () => {
    const { list, scroll } = listOf(rows(20));
    const firstItems = () => [0, 1, 2, 3].map(index => list.getItemByIndex(index));
    for (const place of [150, 0]) scroll(place);
    const placed = firstItems();
    list.setParam(rows(20));
    // Compares the nodes themselves, not their texts: each index must still show the very node it
    // had before the same rows were fed again.
    expect(firstItems().map(item => placed.indexOf(item))).toEqual([0, 1, 2, 3]);
  });

  test('single: the handler hears every tap, before anything changes', () => {
    const { list, tap, lit, scroll } = listOf(['a', 'b', 'locked', ...rows(20)]);
    const heard: unknown[] = [];
    // Reads the selection inside the handler, which shows that it runs before the change: the
    // first tap on 1 still finds 0 selected. "locked" is heard too, but 1 stays selected.
    list.setSelectHandler((index, data) => heard.push([index, data, list.getSelectedIndexs()]));
    for (const index of [0, 1, 1, 2]) tap(index);
    expect(heard).toEqual([
      [0, 'a', []],
      [1, 'b', [0]],
      [1, 'b', [1]],
      [2, 'locked', [1]],
    ]);
    scroll(1500);
    expect(lit()).toEqual([]);
    scroll(0);
    expect(lit()).toEqual([1]);
  });

  test('multiple: up to the limit, and a second tap takes back', () => {
    const { list, tap, lit } = listOf(rows(9), { selectType: 'multiple', selectMax: 2 });
    for (const index of [3, 0, 1]) tap(index);
    // The third tap is refused at the limit of 2, and the entries come in the order of the list,
    // not of the taps.
    expect(list.getSelectedDatas()).toEqual(['row 0', 'row 3']);
    tap(3);
    expect(lit()).toEqual([0]);
  });

  test('an index without an item is only recorded, and new data forgets the record', () => {
    const { list, tap, placed, lit } = listOf(rows(20));
    tap(1);
    list.selectItem(15);
    // 15 joins 1 in the record although the choice is single, while the light on item 1 goes out.
    expect([list.getSelectedIndexs(), lit()]).toEqual([[1, 15], []]);
    list.updateView(['x', 'y']);
    expect([placed(), list.getSelectedIndexs(), list.getItemListScriptByIndex(1)?.data]).toEqual([
      [0, 1],
      [],
      'y',
    ]);
  });

  test('a pooled item answers only the list it stands in now', () => {
    const first = listOf(rows(3));
    const handler = vi.fn();
    first.list.setSelectHandler(handler);
    // Emptying the first list gives its items back to the pool, from which the second, with the
    // same prefab, can take them.
    first.list.setParam([]);
    listOf(rows(3), { selectType: 'none' }).tap(0);
    expect(handler).not.toHaveBeenCalled();
  });
});

describe('removal', () => {
  test('the item slides out, the others move up with their selection, and the next comes in', () => {
    const { list, items, tap } = listOf([]);
    list.setParam(rows(20), true);
    tap(3);
    // Nothing is placed at 15, so this call changes nothing: 19 of the 20 entries remain at the
    // end, not 18.
    list.removeItemByIndex(15);
    list.removeItemByIndex(1);
    clock.pass(550);
    expect(items().map(item => [item.data, item.node.x, item.node.y])).toEqual(
      [0, 2, 3, 4, 5].map((row, index) => [`row ${row}`, 0, index * 110]),
    );
    expect([list.getDataSource().length, list.getSelectedDatas()]).toEqual([19, ['row 3']]);
  });

  test('a tap during the slide tells the entry that is seen', () => {
    const data = rows(4);
    const { list, tap } = listOf(data);
    const heard = vi.fn();
    list.setSelectHandler(heard);
    // The caller's own array is cut as well, before the list is told.
    data.splice(1, 1);
    list.removeItemByIndex(1);
    // Index 2 already means "row 3" while the slide is still on.
    tap(2);
    clock.pass(550);
    tap(1);
    expect(heard.mock.calls).toEqual([
      [2, 'row 3'],
      [1, 'row 2'],
    ]);
  });

  test('a second row leaves before the first has gone', () => {
    const data = rows(9);
    const { list, items } = listOf(data);
    // The second round comes 100 later, within the first slide, and index 1 by then means "row 2";
    // so rows 1 and 2 both go.
    for (const _ of [1, 2]) {
      data.splice(1, 1);
      list.removeItemByIndex(1);
      clock.pass(100);
    }
    clock.pass(600);
    expect(items().map(item => [item.data, item.node.y])).toEqual(
      [0, 3, 4, 5, 6].map((row, index) => [`row ${row}`, index * 110]),
    );
  });

  test.for(['setParam', 'updateView'] as const)('%s during the slide ends it first', feed => {
    const { list, items } = listOf(rows(4));
    list.removeItemByIndex(1);
    clock.pass(100);
    list[feed](['a', 'b', 'c', 'd']);
    clock.pass(600);
    expect(items().map(item => [item.data, item.node.x, item.node.y])).toEqual(
      ['a', 'b', 'c', 'd'].map((data, index) => [data, 0, index * 110]),
    );
    // Four entries need all four items, so the one that was sliding out must be in use again and
    // not have been given back late.
    expect(GamePool.shared.getPoolBySign(SIGN)).toEqual([]);
  });
});

describe('expanding rows', () => {
  test('one row grows; the next waits until it has folded', () => {
    const { list } = listOf(rows(10));
    const third = list.getItemByIndex(3)!;
    list.changeItemSizeByIndex(2, 160);
    clock.pass(210);
    // The size is added to the row's own: 1090 + 160 = 1250, and item 3 moves from 330 to 490.
    expect([list.containerBox.height, third.y]).toEqual([1250, 490]);
    list.changeItemSizeByIndex(0, 50);
    clock.pass(150);
    // Row 2 has folded, and row 0 hasn't begun to grow; its 50 come only after that.
    expect(list.containerBox.height).toBe(1090);
    clock.pass(300);
    expect([list.containerBox.height, third.y]).toEqual([1140, 380]);
  });

  test('a step that waits does not move new data', () => {
    const { list } = listOf(rows(10));
    list.changeItemSizeByIndex(2, 160);
    list.changeItemSizeByIndex(0, 50);
    // Row 0 is still waiting for its turn here. The new data drops that step, so the height stays
    // at 1090.
    list.setParam(rows(10));
    clock.pass(500);
    expect([list.containerBox.height, list.getItemByIndex(3)?.y]).toEqual([1090, 330]);
  });

  test('a row that is scrolled away folds, and the selection goes with it', () => {
    const { list, tap, items, scroll } = listOf(rows(30));
    // Kept from the start, because after folding this item no longer stands for index 0.
    const [opened] = items();
    tap(0);
    list.changeItemSizeByIndex(0, 160);
    // The open row is 100 + 160 high, so at 260 it ends exactly at the upper edge and still counts
    // as in sight.
    scroll(260);
    expect(opened.folded).toBe(0);
    scroll(261);
    expect([opened.folded, list.getSelectedIndexs(), list.getItemByIndex(3)?.y]).toEqual([1, [], 330]);
  });
});
