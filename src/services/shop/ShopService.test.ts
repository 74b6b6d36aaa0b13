import { startSession } from '@test/support/services';
import { expect, test, vi } from 'vitest';
import { MaterialUtil } from '../bag/MaterialUtil';
import { ServiceCenter } from '../ServiceCenter';

test('a quick purchase has changed the bag when its handler runs; a refused one changes and runs nothing', async () => {
  const session = await startSession();
  const { cfgService, shopService } = ServiceCenter;
  const { getSystemShopDefine, getGoodsDefine } = cfgService.shopContainer;
  const { goods, cost } = getGoodsDefine(getSystemShopDefine(7)!.cfgData.goodsid)!;
  const held = () => [goods, cost].map(MaterialUtil.getMeterialCount);
  const [, purse] = held();
  const onDone = vi.fn(held);
  shopService.systemShopBuy(7, 2, onDone);
  shopService.systemShopBuy(7, 9000, onDone);
  await session.settle();
  expect(onDone.mock.results.map(result => result.value)).toEqual([[2 * goods.n, purse - 2 * cost.n]]);
  expect(held()).toEqual([2 * goods.n, purse - 2 * cost.n]);
});
