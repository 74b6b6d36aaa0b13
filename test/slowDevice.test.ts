/** On a slow device a window is built, and its list filled, a little at a time. */
import { expect, test, vi } from 'vitest';
import { LocationIds } from '@/core/const/LocationIds';
import { clock, host, type Node } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { LocationUtil } from '@/game/view/LocationUtil';
import { play } from './support/play';

const SHOP = LocationIds.Shop.ShopMain;

const listAbove = (node: Node): CustomListScript =>
  node.getComponent(CustomListScript) ?? listAbove(node.parent as Node);

/** Every look at the clock finds it 8 ms on, and frames go by in the pauses. */
function slowDown() {
  let now = 0;
  vi.spyOn(host, 'now').mockImplementation(() => (now += 8));
  return vi.spyOn(host, 'pause').mockImplementation(async () => clock.step(0));
}

test('a window ends up as on a fast device, and an item that is asked for is there at once', async () => {
  const game = await play('rich');
  await game.open(SHOP);
  await game.pass(500, 50);
  const whole = game.texts().toSorted();
  LocationUtil.shared.removeLocationView(SHOP);

  const pauses = slowDown();
  await game.open(SHOP);
  expect([pauses.mock.calls.length > 1, game.texts().length < whole.length]).toEqual([true, true]);
  await game.pass(500, 50);
  expect(game.texts().toSorted()).toEqual(whole);

  const list = listAbove(game.find('ShopItem')!);
  list.setParam(list.getDataSource());
  expect(list.containerBox.nodes.length).toBeLessThan(5);
  expect(list.getItemByIndex(5)).toBeDefined();
});
