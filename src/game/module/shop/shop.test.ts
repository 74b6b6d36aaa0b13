/*
 * Plays through the shops in a simulated game and checks stock, purses, guide and prices. Each
 * test starts its own game from a named player with play(), acts by tapping nodes found by path or
 * caption, and compares what is owned or shown. Expected amounts mostly come from the config
 * through firstGoods, while a few rows are spelled out in full.
 */
import { type Play, play } from '@test/support/play';
import { expect, test } from 'vitest';
import { LocationIds } from '@/core/const/LocationIds';
import { ShopType } from '@/core/const/trade/shop';
import { msgShop } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { guideSourceOf } from '@/services/guide/guideNodes';
import { ServiceCenter } from '@/services/ServiceCenter';
import { ShopMainScript } from './ShopMainScript';

const { ShopMain, ShopZhanwen } = LocationIds.Shop;
const LEADS_ON = 1000;
const { PropLackView, ShopBuyView } = LocationIds.Common;

const firstGoods = (shop: ShopType) => ServiceCenter.cfgService.shopContainer.getOffers(shop)[0].goodsDefine;

/**
 * The extra steps are tapped in the buying window, between its opening and the double tap on its
 * buy button.
 */
async function buyFirst(game: Play, ...steps: string[]): Promise<void> {
  await game.tap('ShopItem#0/购买');
  for (const step of steps) await game.tap(step);
  await game.doubleTap('CommonShoppingTips/buyButton');
}

test('each of the nine shops sells its first offer once for a double tap', async () => {
  const game = await play('rich');
  // Counts through the enum's numbers, so the types have to be consecutive, with XumiShop last;
  // that one has a window of its own.
  for (let shop = ShopType.CouponsShop; shop <= ShopType.XumiShop; shop++) {
    await game.open<number>(shop === ShopType.XumiShop ? ShopZhanwen : ShopMain, { tab: shop - 1 });
    const { goods, cost } = firstGoods(shop);
    // Reckoned before the purchase, since both amounts change with it. A second purchase from the
    // double tap would miss these sums.
    const expected = [game.owned(goods) + goods.n, game.owned(cost) - cost.n];
    await buyFirst(game);
    expect([game.owned(goods), game.owned(cost)], ShopType[shop]).toEqual(expected);
    await game.tap('btnClose');
  }
  expect(game.errors).toEqual([]);
});

test('a limit counts down to the stamp while the purse follows; a refusal changes neither', async () => {
  const game = await play('lv30');
  const coupons = game.owned(firstGoods(ShopType.CouponsShop).cost);
  await game.open(ShopMain);
  // The refusal is keyed by the command of the purchase. The window must then stay open and the
  // count at 3/3.
  game.world.switches.refuse[msgShop.CSCouponsshopBuy.command] = ResultCode.AtTheLimit;
  await buyFirst(game);
  expect(game.isOpen(ShopBuyView)).toBe(true);
  expect(game.read('ShopItem#0')).toEqual(['培元丹', '1', '60', '每日限购', '3/3', '购买']);

  // Lifts the refusal, so that the same purchase can now succeed.
  game.world.resetSwitches();
  await game.tap('cancelButton');
  // Asking for ten more meets the limit of 3, so exactly three are bought and the purse falls by 3
  // * 60 = 180.
  await buyFirst(game, '+10');
  // The buy button is hidden by now and its caption gone, which leaves the limit and the count as
  // the last two texts.
  expect(game.read('ShopItem#0').slice(-2)).toEqual(['每日限购', '0/3']);
  expect(game.find('ShopItem#0/imageSoldOut')).toBeDefined();
  expect(game.read('purses')).toContain(`${coupons - 3 * 60}`);
});

test('tabs change shelves and purses, and tell the guide', async () => {
  const game = await play('rich');
  const shop = (await game.open(ShopMain, { tab: 3 }))!.getComponent(ShopMainScript)!;
  const purses = () => shop.purses.filter(purse => purse.node.visible).map(purse => purse.labelLink!.text);
  await game.tap('魂晶');
  await game.tap('探宝');
  expect(purses()).toEqual(['获取道具', '获取道具', '获取道具']);
  await game.tap('道具');
  // The system shop shows no purse, and its first offer has no limit, so the row has no limit
  // texts.
  expect([purses(), game.read('ShopItem#0')]).toEqual([[], ['灵芝草', '1', '2', '购买']]);
  // Index 6 is the first one past the guided tabs and so means the first offer.
  expect(shop.getGuideNode(6)).toBe(game.find('ShopItem#0/buyButton'));
  await game.tap('宗门');
  // The first tap is on the tab that is already open, so one opening and four taps leave four
  // entries.
  expect(game.triggers.filter(told => told.includes('shop'))).toEqual(
    [3, 6, 5, 4].map(tab => `trigger_shop_tab_change ${tab}`),
  );

  await game.tap('获取贡献');
  expect([game.isOpen(PropLackView), game.tips()]).toEqual([true, []]);
});

test('the guide leads to the purchase, and out of an offer that the player can’t pay for', async () => {
  const game = await play('new');
  await game.open(ShopMain, { tab: ShopType.DiscountShop - 1 });
  const leads = [];
  // This player can't pay for offer 0, so the guide must point to cancel; offer 1 is affordable
  // and leads to buying.
  for (const offer of [0, 1]) {
    await game.tap(`ShopItem#${offer}/购买`);
    leads.push(guideSourceOf(ShopBuyView)!.getGuideNode(LEADS_ON)!.name);
    await game.tap('cancelButton');
  }
  expect(leads).toEqual(['cancelButton', 'buyButton']);
});

test('automatic buying finds the price of the system shop, in whatever shop it looks first', async () => {
  await play('new');
  const shops = ServiceCenter.cfgService.shopContainer;
  const SUMMON_CHARM = 120000028;
  for (const { goodsDefine } of shops.getSystemShops()) {
    // Looks the goods up by id alone, so the offer found may come from another shop and in another
    // quantity.
    const { goods, cost } = shops.getSystemShopInfoById(goodsDefine.goods.id)!;
    // Compares the price of a single piece, rounded up: 10 for 3 pieces counts as 4.
    if (goods.id !== SUMMON_CHARM)
      expect(Math.ceil(cost.n / goods.n), `${goods.id}`).toBe(goodsDefine.cost.n);
  }
});
