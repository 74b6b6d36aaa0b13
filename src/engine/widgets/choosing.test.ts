/*
 * Checks how tabs, view stacks, lists and nested panels settle which child is chosen or takes the
 * input. Each test builds its widgets under a fresh `root`, acts through `pointer` or a setter,
 * and compares the state with the events sent. `heard` collects the data of those events in an
 * array that goes on filling after it is returned.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { Box, Button, clock, List, type Node, Panel, pointer, Tab, ViewStack } from '../index';

const box = (width: number, height: number) => Object.assign(new Box(), { width, height });
let root: Node;

function heard(node: Node, type: string): unknown[] {
  const data: unknown[] = [];
  node.on(type, event => data.push(event.data));
  return data;
}

function listOf(cells: number, props: Partial<List<string>>): List<string> {
  const list = root.addChild(new List<string>());
  for (let index = 0; index < cells; index++) list.addChild(box(50, 50));
  // The properties come after the cells, so `items` meets a list that already has cells to show
  // them in.
  return Object.assign(list, props);
}

beforeEach(() => {
  root = box(720, 1278);
  root.becomeStage();
  return () => root.destroy();
});

it('lights one tab and shows one page, chosen by a tap or by code', () => {
  // The index is set before there are buttons; each button added later is marked against it.
  const tab = root.addChild(Object.assign(new Tab(), { selectedIndex: 0 }));
  const stack = root.addChild(Object.assign(new ViewStack(), { y: 100 }));
  const buttons = [0, 100].map(x => tab.addChild(Object.assign(new Button(), { x, width: 90, height: 40 })));
  const pages = buttons.map(() => stack.addChild(box(200, 200)));
  // Listens only now, so the change from -1 to 0 above is not among the recorded ones.
  const changes = heard(tab, 'change');
  tab.on('change', () => Object.assign(stack, { selectedIndex: tab.selectedIndex }));
  const chosen = () => [buttons.findLastIndex(each => each.selected), pages.filter(page => page.visible)];

  expect(chosen()).toEqual([0, [pages[0]]]);
  pointer.tap(buttons[1]);
  // A second tap on the chosen tab sets the same index, which sends nothing.
  pointer.tap(buttons[1]);
  expect(chosen()).toEqual([1, [pages[1]]]);
  tab.selectedIndex = -1;
  expect(chosen()).toEqual([-1, []]);
  expect(changes).toEqual([1, -1]);
});

it('redraws the two cells that a selection changes, and drops a selection beyond its items', () => {
  const render = vi.fn();
  const list = listOf(3, { width: 50, height: 150, selectable: true, render, items: ['a', 'b', 'c'] });
  const selections = heard(list, 'select');
  pointer.tap(list.nodes[0]);
  // Forgets the drawing so far, so that the calls below come from the second selection alone: cell
  // 0 loses it and cell 2 gains it.
  render.mockClear();
  pointer.tap(list.nodes[2]);
  expect(render.mock.calls.map(([, index]) => index)).toEqual([0, 2]);

  list.items = ['a'];
  pointer.tap(list.nodes[1]);
  // Neither the dropped selection nor the tap on a cell without an item adds a "select" event.
  expect([list.selectedIndex, selections]).toEqual([-1, [0, 2]]);
});

it('keeps its pages a width apart when that changes', () => {
  const paged = { axis: 'horizontal', paging: true, rows: 1, columns: 2, width: 100, height: 50 } as const;
  const list = listOf(3, { ...paged, items: ['a', 'b', 'c'] });
  list.width = 140;
  clock.step();
  // Two columns fill a page, so the third cell opens the second page, which begins at the new
  // width of 140 and not at 2 * 50.
  expect(list.nodes.map(cell => cell.x)).toEqual([0, 50, 140]);
});

it.each([
  [true, [30, 0]],
  [false, [0, 30]],
])('gives the wheel to the innermost panel that takes it (inner: %s)', (wheel, values) => {
  const outer = root.addChild(Object.assign(new Panel(), { width: 300, height: 300 }));
  outer.addChild(box(300, 900));
  const inner = outer.addChild(Object.assign(new Panel(), { width: 100, height: 100, wheel }));
  inner.addChild(box(100, 900));
  // Both panels lie under this point and can scroll. The inner one stops the event when it takes
  // it; with `wheel` off it returns before that, and the event reaches the outer one.
  pointer.wheel(50, 50, 30);
  expect([inner.value, outer.value]).toEqual(values);
});
