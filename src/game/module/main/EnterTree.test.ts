/*
 * Feeds table rows through an EnterTree and checks where the icons land. The box is 100 by 50 at
 * 300, 500 and the steps are 10 and 20, so each expected point can be worked out by hand.
 */
import { containersOf } from '@test/support/tables';
import { expect, test } from 'vitest';
import { EnterLayout } from '@/core/const/adventure/map';
import { EnterTree } from './EnterTree';

/**
 * Entrances go in back to front, so the order that comes out is owed to the tree's sorting and not
 * to insertion.
 */
function laidOut(layout: EnterLayout, rows: { id: number; sort: number }[]) {
  const tree = new EnterTree({ x: 300, y: 500, width: 100, height: 50 }, layout, [10, 20]);
  const defines = containersOf({ cfgMainEnter: rows }).coreContainer.getAllEnters();
  for (const cfg of defines.toReversed()) tree.add({ layout, cfg, x: 0, y: 0 });
  tree.layout();
  return tree.getEnters();
}

test.for([
  { layout: EnterLayout.LeftTop, first: [300, 500], second: [310, 500], seventh: [310, 520] },
  { layout: EnterLayout.LeftUp, first: [300, 500], second: [300, 520], seventh: [310, 520] },
  { layout: EnterLayout.LeftDown, first: [300, 550], second: [300, 530], seventh: [310, 530] },
  { layout: EnterLayout.RightTop, first: [300, 500], second: [290, 500], seventh: [300, 520] },
  { layout: EnterLayout.RightUp, first: [300, 500], second: [300, 520], seventh: [290, 520] },
  { layout: EnterLayout.RightDown, first: [400, 550], second: [400, 530], seventh: [390, 530] },
])('corner $layout fills its lines away from the edge', ({ layout, first, second, seventh }) => {
  // Seven icons pass both line lengths, 5 and 6. In LeftTop the seventh has index 6, which is
  // column 1 of row 1: 310, 520.
  const rows = [1, 2, 3, 4, 5, 6, 7].map(id => ({ id, sort: id }));
  const places = laidOut(layout, rows).map(({ x, y }) => [x, y]);
  expect([places[0], places[1], places[6]]).toEqual([first, second, seventh]);
});

test('entrances stand by their sort, and equal ones by id', () => {
  const rows = [9, 9, 1].map((sort, index) => ({ id: index + 1, sort }));
  expect(laidOut(EnterLayout.LeftUp, rows).map(({ cfg }) => cfg.cfgData.id)).toEqual([3, 1, 2]);
});
