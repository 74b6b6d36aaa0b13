/*
 * Starts a session and sends two purchases of the same shop entry together, one of 2 and one of
 * 9000, then compares the bag with the prices from the configuration.
 */
import { startSession } from '@test/support/services';
import { expect, test } from 'vitest';
import { MaterialUtil } from '../bag/MaterialUtil';
import { ServiceCenter } from '../ServiceCenter';

test('a quick purchase has changed the bag when its answer comes; a refused one changes nothing and has none', async () => {
  const session = await startSession();
  const { cfgService, shopService } = ServiceCenter;
  const { getSystemShopDefine, getGoodsDefine } = cfgService.shopContainer;
  const { goods, cost } = getGoodsDefine(getSystemShopDefine(7)!.cfgData.goodsid)!;
  const held = () => [goods, cost].map(MaterialUtil.getMeterialCount);
  // Only the money is noted, so the sums below count on a bag that holds none of the goods at
  // first.
  const [, purse] = held();
  // The bag is read as soon as the answer is there; a refusal passes its undefined through the
  // `&&`.
  const buy = async (count: number) => (await shopService.systemShopBuy(7, count)) && held();
  const answers = Promise.all([buy(2), buy(9000)]);
  await session.settle();
  expect(await answers).toEqual([[2 * goods.n, purse - 2 * cost.n], undefined]);
  expect(held()).toEqual([2 * goods.n, purse - 2 * cost.n]);
});
