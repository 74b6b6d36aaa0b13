/*
 * Plays the market from the player's side against a test world and compares texts, tips, open
 * windows and ingots before and after. The bidding tests begin with openWithStones, where one
 * further client lists a lot and another is ready to outbid the player. The later tests follow
 * lots from their arrival in the bag to their use or sale.
 */
import { HOME_SID } from '@server/gate/servers';
import { listingsOn } from '@server/market/auctions';
import { TestClient } from '@server/testing/TestClient';
import { type Play, play } from '@test/support/play';
import { expect, test, vi } from 'vitest';
import { MaterialType, ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { BuyType, MarketFilter, MarketType } from '@/core/const/trade/market';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { msgMarket } from '@/generated/messages';
import { RedBallTree } from '@/services/redball/RedBallTree';
import { ServiceCenter } from '@/services/ServiceCenter';

const { MarketMainView, MarketTips, MarketUseTips, MarketItem } = LocationIds.Market;
const STONES_LOT = 210100004;
const CHARMS_LOT = 210100002;
const STONES = { t: MaterialType.Props, id: 120000013 };
const INGOTS = { t: MaterialType.Resource, id: ResourceId.Gold };
/** Sooner than any robot bids, or any of their lots ends. */
const SOON_MS = 55_000;
const TOP = 'ImageQfpmItem#0';

/** Another player lists stones, from 84 up to 210 ingots; they end soon enough to stand on top. */
async function openWithStones(game: Play) {
  const [seller, rival] = [
    await TestClient.enter(game.world, 'new'),
    await TestClient.enter(game.world, 'lv30'),
  ];
  await seller.gm('give', STONES_LOT, 1);
  const [{ uid: itemUid }] = (await seller.ask(msgMarket.CSMarketQuery)).marketItems;
  const [{ goodsUid }] = (await seller.ask(msgMarket.CSMarketSell, { itemUid })).goods;
  // The end is moved before the market opens, so that the first list drawn already has the lot at
  // the top.
  endIn(game, SOON_MS);
  await game.open(MarketMainView);
  // The rival bids through his own client, at a price that the test picks, and passes none of the
  // player's windows.
  return (price: number) =>
    rival.ask(msgMarket.CSMarketBuy, {
      marketType: MarketType.Server,
      goodsUid,
      buyType: BuyType.Bid,
      price,
    });
}

function endIn({ world }: Play, ms: number): void {
  world.turn(turn => {
    // Takes whichever listing comes first on the home server, so callers depend on theirs standing
    // there.
    listingsOn({ turn, sid: HOME_SID })[0].endTime = turn.now + ms;
  });
}

test('a bid follows the rival up to the buy-out price, and no further', async () => {
  const game = await play('rich');
  const outbid = await openWithStones(game);
  const before = game.owned(INGOTS);
  await game.tap(`${TOP}/btnBid`);
  expect(game.texts()).toContain('是否花费84元宝参与精炼石竞价？');
  await game.tap('确定');
  // What is hidden is not found: labelBidding goes away although the offer is above 0, because the
  // player leads.
  expect([game.read(`${TOP}/labelNextBid`), game.find(`${TOP}/labelBidding`)]).toEqual([['101'], undefined]);
  expect([game.find(`${TOP}/imageOwnBids`) !== undefined, game.tips()]).toEqual([true, []]);

  await game.tap(`${TOP}/btnBid`);
  expect([game.isOpen(MarketTips), game.tips()]).toEqual([false, ['你已是出价最高的人']]);

  // The row still shows the player ahead, so the next tap has to learn of the 202 from the service
  // before the question can open. The bid after that is held at the buy-out price of 210.
  await outbid(202);
  await game.tap(`${TOP}/btnBid`);
  expect([game.read('labelMoney'), game.read(`${TOP}/labelBidding`)]).toEqual([['210'], ['竞价中...']]);
  await game.tap('确定');
  // Both bids have been paid in full at this point, 84 + 210 = 294; the first is not set off
  // against the second.
  expect([before - game.owned(INGOTS), game.errors]).toEqual([84 + 210, []]);
});

test('no question follows a player who has closed the market before it was known that a rival leads', async () => {
  const game = await play('rich');
  const outbid = await openWithStones(game);
  for (const target of [`${TOP}/btnBid`, '确定']) await game.tap(target);
  await outbid(202);
  // Both taps fall before the server's answers: the bid is still asking whether the player leads
  // when the market closes.
  await game.beforeAnswers(async () => {
    for (const target of [`${TOP}/btnBid`, 'btnClose']) await game.tap(target);
  });
  expect([game.isOpen(MarketMainView), game.isOpen(MarketTips)]).toEqual([false, false]);
});

test('a sold lot says so and costs nothing; with the tick set, a double tap buys once without a question', async () => {
  const game = await play('rich');
  const outbid = await openWithStones(game);
  const before = game.owned(INGOTS);
  await game.tap(`${TOP}/btnBuyOut`);
  // A bid of 210 reaches the buy-out price, so the lot is gone while the player's question is
  // still open.
  await outbid(210);
  // The tick takes effect although this purchase fails, since MarketTips stores it as soon as the
  // purchase is sent.
  await game.tap('tick');
  await game.tap('确定');
  expect([game.tips(), game.owned(INGOTS)]).toEqual([['该拍品已售出或已下架'], before]);

  // Another lot has moved up to the top by now, and its price must leave the purse exactly once.
  const price = Number(game.read(`${TOP}/labelPrice`));
  await game.doubleTap(`${TOP}/btnBuyOut`);
  await game.pass(600);
  expect([game.isOpen(MarketTips), before - game.owned(INGOTS)]).toEqual([false, price]);
  expect(game.tips().at(-1)).toContain('商品已通过邮件发送');
});

// Each row of the table holds one argument, a list of extra taps: none in the first run, the tick
// in the second.
test.each([[[]], [['tick']]])(
  'an impatient finger on 确定 bids, and buys no other lot (%s)',
  async choices => {
    const game = await play('rich');
    await openWithStones(game);
    const before = game.owned(INGOTS);
    for (const target of [`${TOP}/btnBid`, ...choices]) await game.tap(target);
    await game.tapHastily('确定');
    // The next lot moves under the finger once the window has closed; a purchase there would make
    // the difference larger than 84.
    expect(before - game.owned(INGOTS)).toBe(84);
  },
);

test('a listing that ends asks again once and is gone; filters and the sect tab leave the rest alone', async () => {
  const game = await play('rich');
  // Without a sect the tap on the sect's tab further down is refused.
  ServiceCenter.sectService.sectDismiss();
  await openWithStones(game);
  // The client's clock is set 55 seconds ahead and stands still there, and the world's is shifted
  // by as much, so the listing has ended for both.
  vi.spyOn(ServerTimeUtil, 'now').mockReturnValue(ServerTimeUtil.now() + SOON_MS);
  game.world.shiftClock(SOON_MS);
  await game.pass(3000, 250);
  expect(game.read(`${TOP}/time`)).not.toEqual(['00:00:00后结束']);
  // One request comes from opening the market and one from the countdown's end. A row that went on
  // reporting its end would add more.
  expect(game.sent(msgMarket.CSMarketShow)).toHaveLength(2);

  await game.tap('btnFilter');
  await game.tap('装备');
  await game.tap('宗门拍卖');
  const { marketService } = ServiceCenter;
  // The refused tab must leave the market and the filter as they were, so the top row is still the
  // first piece of equipment.
  const first = marketService.getMaterialById(marketService.getGoodsList(MarketFilter.Equips)[0].itemCid)!;
  expect([game.tips(), game.read(`${TOP}/labelName`), first.stype]).toEqual([
    ['未加入宗门'],
    [first.name],
    MaterialType.Equip,
  ]);
});

test('of quick turns between the markets the last one counts', async () => {
  const game = await play('rich');
  const { marketService } = ServiceCenter;
  await marketService.showMarket(MarketType.Server);
  const listed = marketService.getGoodsList(MarketFilter.All);
  // None of the three is awaited. The last asks for the same market as the list kept above, so a
  // sect answer that won would show as a difference.
  for (const type of [MarketType.Server, MarketType.Sect, MarketType.Server])
    void marketService.showMarket(type);
  await game.settle();
  expect(marketService.getGoodsList(MarketFilter.All)).toEqual(listed);
});

test('new lots light the bag and are presented in turn; one is used, one is sold and cannot be bid on', async () => {
  const game = await play('lv30', { mainScreen: true });
  const stones = game.owned(STONES);
  const isBagLit = async () => {
    await game.pass(700, 100);
    return RedBallTree.shared.getCoreNode(200202)!.active;
  };
  expect(await isBagLit()).toBe(false);
  await game.gm('give', STONES_LOT, 3);
  expect(await isBagLit()).toBe(true);
  await game.tap('使用');
  await game.doubleTap('自己使用');
  // The double tap uses up a single lot, which is worth 50 stones.
  expect([game.owned(STONES) - stones, game.isOpen(MarketUseTips)]).toEqual([50, false]);
  await game.tap('使用');
  await game.tap('拿去拍卖');
  expect(game.tips().at(-1)).toBe('已上架拍卖行');
  await game.tap('btnDecline');
  // Of three lots one was used, one put up for sale and one declined; declining leaves it in the
  // bag.
  expect([game.isOpen(MarketItem), ServiceCenter.marketService.getAllUserMarketItems().length]).toEqual([
    false,
    1,
  ]);

  // Now the player's own listing is on top, and #purchase has to refuse the bid before any
  // question opens.
  endIn(game, SOON_MS);
  await game.open(MarketMainView);
  await game.tap(`${TOP}/btnBid`);
  expect([game.tips().at(-1), game.isOpen(MarketTips)]).toEqual(['不可以对自己上架的拍品出价哟', false]);
  await game.tap('我的拍卖');
  // Nobody has bid, so the floor of 84 stands in for the offer and the income is 0.
  expect(game.read('ImageMyAucItem#0').slice(-3)).toEqual(['无人竞价', '84', '0']);
});

test('lots that come while one is presented have their turn after its sale, unless they have been used by then', async () => {
  const game = await play('lv30');
  const { marketService } = ServiceCenter;
  // The first lot is presented at once, and the other two arrive while it is on show.
  for (const lot of [STONES_LOT, CHARMS_LOT, STONES_LOT]) await game.gm('give', lot, 1);
  const presented = () => game.isOpen(MarketItem) && game.read('goods')[0];
  const seen = [presented()];
  await marketService.useMarket(marketService.getAllUserMarketItems()[1].uid);
  for (const step of ['使用', '拿去拍卖', 'btnDecline']) {
    await game.tap(step);
    seen.push(presented());
  }
  // The first stones give way to the choice between use and sale. After the sale come the second
  // stones, as the charms are used up, and declining those leaves nothing.
  expect(seen).toEqual(['精炼石', false, '精炼石', false]);
});
