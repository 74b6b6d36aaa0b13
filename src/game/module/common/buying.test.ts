/*
 * Tests the two popups that buy things, ShopBuyView and PropLackView, by tapping through an opened
 * game and reading the labels. Limits are tried on an offer made up by openLimitedOffer, while the
 * other purchases run against the local world and are checked by what the player holds afterwards.
 * Spies stand in for single services, and the order matters: some must be set before a popup
 * opens, others only after the setup has used the real method.
 */
import { type Game, openGame } from '@test/support/game';
import { expect, test, vi } from 'vitest';
import { ShopDefine } from '@/config/rows/shop';
import { LocationIds } from '@/core/const/LocationIds';
import { ShopType } from '@/core/const/trade/shop';
import type { Label } from '@/engine';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { LocationUtil } from '@/game/view/LocationUtil';
import { msgShop } from '@/generated/messages';
import { NetManager } from '@/net/NetManager';
import { ResultCode } from '@/net/ResultCode';
import { MaterialUtil } from '@/services/bag/MaterialUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { sampleItems } from '../material/testing/sampleItems';

const { PropLackView, ShopBuyView } = LocationIds.Common;
const { ingots, net, stones } = sampleItems;
const NET_OFFER = 8;
const NET_PRICE = 120;
const LIMITED_SHOPS = {
  couponsShop: ShopType.CouponsShop,
  discountShop: ShopType.DiscountShop,
  honorShop: ShopType.HonorShop,
  soulShop: ShopType.SoulShop,
  gangsShop: ShopType.GangsShop,
};
type LimitedShop = keyof typeof LIMITED_SHOPS;

const start = () => openGame('rich', { mainScreen: false });
const read = (game: Game, name: string) => Number((game.find(name) as Label).text);

/** The count after each press. */
async function press(game: Game, steps: readonly string[]): Promise<number[]> {
  const counts = [];
  for (const step of steps) {
    await game.tap(step);
    counts.push(read(game, 'buyNumLabel'));
  }
  return counts;
}

/** The offer is put into the tables and a first purchase answered here, so that any limit can be tried in any shop. */
async function openLimitedOffer(
  limit: number,
  bought: number,
  shop: LimitedShop = 'soulShop',
): Promise<Game> {
  const game = await start();
  const { cfgService, shopService } = ServiceCenter;
  const { cfg, shopContainer } = cfgService;
  const type = LIMITED_SHOPS[shop];
  // The offer below points to this row by its goodsid of 14001, while purchases are counted under
  // the offer's own id, 3.
  shopContainer.goodsMap.fill([{ id: 14001, goods: stones, cost: ingots, limit }], cfg);
  const receipt = { awards: [], [shop]: { goodsDict: { 3: bought } } };
  // Answers one request only, the shopBuy below, with a receipt that says how many were already
  // bought. It has to be in place before that call, and the call has to come before the popup
  // opens, so that the limit is already partly used.
  vi.spyOn(NetManager.getInstance().socketClient, 'request').mockImplementationOnce((request, _, handlers) =>
    handlers?.onResult?.({ data: request.reply?.create(receipt) } as never),
  );
  shopService.shopBuy(3, bought, type);
  await game.open(ShopBuyView, { shopData: new ShopDefine({ id: 3, type, goodsid: 14001 }, cfg) });
  return game;
}

test.for(Object.keys(LIMITED_SHOPS) as LimitedShop[])(
  'what was bought in the %s counts against its limit',
  async shop => {
    // The count starts at 1; +10 would make 11, but 5 - 2 = 3 are left.
    expect(await press(await openLimitedOffer(5, 2, shop), ['+10'])).toEqual([3]);
  },
);

// In the first row 2 are left: +10 and +1 both stop at 2, -1 gives 1, and a further -1 would give
// 0 and is ignored. In the second, -10 from 5 is ignored as a whole instead of going down to 1. A
// limit of 0 is no limit, so the third row runs freely. With more bought than allowed the count
// stays at 0.
test.for([
  [5, 3, ['+10', '+1', '-1', '-1'], [2, 2, 1, 1]],
  [5, 0, ['+10', '-10'], [5, 5]],
  [0, 3, ['+10', '+10', '-10'], [11, 21, 11]],
  [5, 7, ['+1', '-1'], [0, 0]],
] as const)('with a limit of %i and %i bought, %j give %j', async ([limit, bought, steps, counts]) => {
  const game = await openLimitedOffer(limit, bought);
  expect(await press(game, steps)).toEqual(counts);
  expect(read(game, 'costNumLabel')).toBe(ingots.n * counts.at(-1)!);
});

test('with nothing left to buy no request is sent', async () => {
  const game = await openLimitedOffer(5, 5);
  // Set only now, because openLimitedOffer calls shopBuy itself.
  const shopBuy = vi.spyOn(ServiceCenter.shopService, 'shopBuy');
  await game.tap('buyButton');
  await game.pass(600);
  // Tries again after a step up, since the first tap bought with the count set at opening.
  await game.tap('+1');
  await game.tap('buyButton');
  expect(shopBuy).not.toHaveBeenCalled();
  expect(game.tips()).toContain('已达购买上限');
});

test('a refused purchase leaves the popup open; one that succeeds is paid, calls back and closes', async () => {
  const game = await start();
  const held = () => [net, ingots].map(MaterialUtil.getMeterialCount);
  const [nets, purse] = held();
  const buyCb = vi.fn();
  const shopData = ServiceCenter.cfgService.shopContainer.getSystemShopDefine(NET_OFFER)!;
  await game.open(ShopBuyView, { shopData, buyNum: 3, buyCb });
  // The refusal must change nothing: the popup is still open and buyCb hasn't run.
  game.world.switches.refuse[msgShop.CSSystemShopBuy.command] = ResultCode.Maintenance;
  await game.tap('buyButton');
  expect([LocationUtil.shared.openIds, buyCb.mock.calls]).toEqual([[ShopBuyView], []]);

  game.world.resetSwitches();
  await game.pass(600);
  await game.tap('buyButton');
  expect([LocationUtil.shared.openIds, buyCb.mock.calls]).toEqual([[], [[]]]);
  // Three nets more and 3 * 120 = 360 ingots less; the refused attempt cost nothing.
  expect(held()).toEqual([nets + 3, purse - 3 * NET_PRICE]);
});

test('the quick buy counts from what is missing, and asks before diamonds stand in for ingots', async () => {
  const game = await start();
  // Read before the spy on the next line makes every count 0. For the same reason the check in the
  // loop asks the itemService instead.
  const nets = MaterialUtil.getMeterialCount(net);
  vi.spyOn(MaterialUtil, 'getMeterialCount').mockReturnValue(0);
  await game.open(PropLackView, { material: net, num: 4 });
  // Starts at the 4 that are missing. Here -10 goes down to 1, unlike in the shop popup, where
  // such a step is ignored.
  expect(await press(game, ['-10', '+10', '-1'])).toEqual([1, 11, 10]);
  expect(read(game, 'costNumLabel')).toBe(10 * NET_PRICE);

  // Cancelling leaves the popup open with its count of 10, so the second round can buy from it.
  for (const [answer, bought] of [
    ['btnCancel', 0],
    ['btnOk', 10],
  ] as const) {
    await game.tap('buyButton');
    await game.pass(600);
    await game.tap(answer);
    expect(ServiceCenter.itemService.getUserCountById(net.id)).toBe(nets + bought);
  }
  expect(LocationUtil.shared.openIds).toEqual([]);
});

test('the sources of a missing item stand best first, and each leads to its own place', async () => {
  const game = await start();
  // Set before the popup opens, because each entry takes hold of the function when it is built.
  const jump = vi.spyOn(CommonViewUtil, 'jumpToView').mockResolvedValue();
  const define = MaterialUtil.getMaterialCfg(stones)!;
  // The icons of the first opening come back from the pool in the second.
  await game.open(PropLackView, { material: stones });
  await game.tap('closeImage');
  vi.spyOn(define.cfgData, 'jump', 'get').mockReturnValue({ 2: 5, 8: 11, 33: 5 });
  await game.open(PropLackView, { material: stones });
  const sources = game.find('accessBox')!.nodes;
  for (const source of sources) await game.tap(source);
  // Weight 11 puts 8 first; 2 and 33 tie at 5 and keep their order. Only 11 reaches the 10 that
  // earns the mark.
  expect(jump.mock.calls).toEqual([[8], [2], [33]]);
  expect(sources.map(source => source.child('recommendIcon')!.visible)).toEqual([true, false, false]);
  expect(game.find('buyButton')).toBeUndefined();
});
