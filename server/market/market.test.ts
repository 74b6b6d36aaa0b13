/*
 * Plays the auction house from the outside: clients enter a test world, list lots, bid and buy
 * out, and the expectations compare result codes, purses and mailboxes. Money and goods move by
 * mail once a listing ends or a bid is beaten, so the checks add what lies in mail to what lies in
 * the bag. Time passes when a test shifts the world's clock, which is what lets the robots act and
 * auctions end. The last test runs the world in a child process instead, kills it in the middle of
 * trading and starts it again on the same data file.
 */
import { setTimeout as sleep } from 'node:timers/promises';
import { expect, test } from 'vitest';
import { GameConst } from '@/core/const/GameConst';
import { MaterialType, ResourceId } from '@/core/const/items';
import { MailId } from '@/core/const/social/mail';
import { TaskType } from '@/core/const/TaskType';
import { BuyType, MarketMail, MarketRefusal, MarketType } from '@/core/const/trade/market';
import { msgBag, msgMail, msgMarket, msgSect } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { DAY, HOUR } from '../kit/calendar';
import { totalOf } from '../ledger/progress';
import { forkWorld, passingDataFile } from '../testing/forkWorld';
import { openTestWorld } from '../testing/openTestWorld';
import { TestClient } from '../testing/TestClient';

/** 50 refining stones, from 84 ingots up to 210. */
const STONES = { lot: 210100004, item: 120000013, n: 50 };
const HELMET_LOT = 210300001;
const { Bid, BuyOut } = BuyType;
const marketType = MarketType.Server;

/**
 * Wraps a client in the questions and orders the tests repeat. `counts` picks the mails that enter
 * the sums; by default those of the market, so that a welcome gift doesn't blur the totals.
 */
function trader(client: TestClient, counts = (mailId: number) => mailId in MarketMail) {
  const lots = async () => (await client.ask(msgMarket.CSMarketQuery)).marketItems;
  const mails = async () => (await client.ask(msgMail.CSMailQuery)).mails.filter(mail => counts(mail.id));
  const purse = async () =>
    (await client.ask(msgBag.CSBagQuery)).items.find(({ id }) => id === ResourceId.Gold)!.n;
  // Adds up one kind of attachment over the counted mails. It reads the mails without claiming
  // them, so the purse stays as it was.
  const mailed = async (id: number) =>
    sum((await mails()).flatMap(mail => mail.awards.filter(award => award.id === id).map(({ n }) => n)));
  const give = (id: number, n: number) => client.gm('give', id, n);
  const mine = async () => (await client.ask(msgMarket.CSMarketMine)).goods;
  const buy = (goodsUid: number, buyType: BuyType, price: number) =>
    client.codeOf(msgMarket.CSMarketBuy, { marketType, goodsUid, buyType, price });
  const sell = (itemUid: number) => client.codeOf(msgMarket.CSMarketSell, { itemUid });

  // Puts up every lot in the bag, not just the new ones, and returns the numbers of all the
  // seller's listings. Refusals are ignored: a lot that no longer fits stays in the bag, and the
  // test of the full stall needs that.
  async function list(count: number): Promise<number[]> {
    await give(STONES.lot, count);
    for (const { uid } of await lots()) await sell(uid);
    return (await mine()).map(({ goodsUid }) => goodsUid);
  }
  // A refund arrives as mail and not in the purse, so only the sum of both tells what a trader
  // really lost.
  const ingots = async () => (await purse()) + (await mailed(ResourceId.Gold));
  return { client, lots, mails, purse, mailed, ingots, give, mine, buy, sell, list };
}

const sum = (numbers: number[]) => numbers.reduce((total, each) => total + each, 0);

async function openMarket() {
  const world = await openTestWorld();
  const [seller, first, second] = [
    trader(await TestClient.enter(world, 'new')),
    trader(await TestClient.enter(world, 'lv30')),
    trader(await TestClient.enter(world, 'rich')),
  ];
  return { world, seller, first, second };
}

test('a bid is held, comes back when it is beaten, and a buy-out pays the seller', async () => {
  const { world, seller, first, second } = await openMarket();
  const [listing] = await seller.list(1);
  const [firstPurse, secondPurse] = [await first.purse(), await second.purse()];
  // The order matters, as each bid meets what the ones before it left behind. The first accepted
  // bid of 84 raises the least next one to 101, so 100 is refused and 101 is taken. A buy-out
  // needs the full 210, and after it the listing is gone.
  const bids = [
    [seller, Bid, 84, MarketRefusal.OwnListing],
    [first, Bid, 83, MarketRefusal.Outbid],
    [first, Bid, 84, 0],
    [first, Bid, 101, MarketRefusal.AlreadyAhead],
    [second, Bid, 100, MarketRefusal.Outbid],
    [second, Bid, 101, 0],
    [first, BuyOut, 209, MarketRefusal.Outbid],
    [first, Bid, 219, ResultCode.BadRequest],
    [first, BuyOut, 210, 0],
    [second, BuyOut, 210, MarketRefusal.Gone],
  ] as const;
  // The price stands on both sides so that a failure shows which bid it was.
  for (const [who, type, price, code] of bids)
    expect([price, await who.buy(listing, type, price)]).toEqual([price, code]);

  // The purse has paid 84 and 210, but the beaten 84 lies in the mail again, so the whole loss is
  // 210.
  expect([await first.purse(), await first.ingots()]).toEqual([firstPurse - 84 - 210, firstPurse - 210]);
  expect([await first.mailed(STONES.item), await second.ingots()]).toEqual([STONES.n, secondPurse]);
  expect([await seller.mailed(ResourceId.Gold), await seller.mine()]).toEqual([210, []]);
  // A held bid doesn't count as spending: the first buyer has 210 on record and not 294, and the
  // second, who got his 101 back, has 0.
  const spent = world.turn(turn =>
    [first, second].map(({ client }) => totalOf(turn.role(client.role.uid)!, TaskType.IngotsSpent)),
  );
  expect(spent).toEqual([210, 0]);
});

test('robots bid on, buy out or pass over what a player lists, also while he is away', async () => {
  const { world, seller } = await openMarket();
  await seller.list(18);
  seller.client.close();
  world.shiftClock(HOUR);
  const back = trader(await TestClient.enter(world, 'new'));
  const mails = await back.mails();
  const proceeds = mails.filter(({ id }) => id === MarketMail.Sold).map(({ awards }) => awards[0].n);
  // An unsold lot comes back opened, as 50 stones, so dividing by 50 gives the number of lots.
  const unsold = (await back.mailed(STONES.item)) / STONES.n;
  // Each of the 18 listings has to end in exactly one mail, with either ingots or stones.
  expect([mails.length, proceeds.length + unsold, await back.mine()]).toEqual([18, 18, []]);
  // A robot's limit is 0.3 to 1.15 times the price, drawn from the listing's number. A draw of 0.1
  // makes 210 × 0.385 = 80.85, below the opening 84, so nobody bids. The 18 listings must show all
  // three endings: unsold, sold for a bid, and bought out at 210.
  expect([
    unsold > 0,
    Math.min(...proceeds) >= 84,
    Math.min(...proceeds) < 210,
    Math.max(...proceeds),
  ]).toEqual([true, true, true, 210]);
});

test("a player's bids on the robots' lots each end in goods or a refund, and the stock is renewed", async () => {
  const { world, second: buyer } = await openMarket();
  const show = async () => (await buyer.client.ask(msgMarket.CSMarketShow, { marketType })).goods;
  const before = await buyer.purse();
  const offered = await show();
  for (const { goodsUid, itemCid } of offered) {
    const { price } = world.tables.materialContainer.getMarketDefine(itemCid)!;
    // At 0.7 of the price the bid is above the opening one, yet below what keen robots pay, so
    // some lots are won and others are lost to them.
    expect(await buyer.buy(goodsUid, Bid, Math.ceil(0.7 * price))).toBe(0);
  }
  // `restock` gives robots' lots 5 to 45 minutes, so an hour sees all the offered ones end.
  world.shiftClock(HOUR);
  const mails = await buyer.mails();
  const paid = mails.filter(({ id }) => id === MarketMail.Won).map(({ params }) => Number(params[1]));
  expect([mails.length, paid.length > 0, paid.length < offered.length]).toEqual([offered.length, true, true]);
  // Only the prices named in the mails about won lots may be missing; every other bid must have
  // come back in full.
  expect(await buyer.ingots()).toBe(before - sum(paid));
  expect((await show()).filter(({ endTime }) => endTime > offered.at(-1)!.endTime)).toHaveLength(
    offered.length,
  );
});

test('an empty purse, a full stall, an old lot and a full bag are refused, and nothing is lost', async () => {
  const { world, seller, first } = await openMarket();
  const [listing] = await seller.list(21);
  const [kept] = await seller.lots();
  expect(await seller.sell(kept.uid)).toBe(MarketRefusal.TooManyListings);

  // The amount is negative for a purse above 83. It leaves exactly 83, one short of the opening
  // bid, and the diamonds given next must not make up for it.
  await first.give(ResourceId.Gold, 83 - (await first.purse()));
  await first.give(ResourceId.Diamond, 1000);
  expect([await first.buy(listing, Bid, 84), await first.purse()]).toEqual([
    MarketRefusal.NotEnoughIngots,
    83,
  ]);
  await first.client.ask(msgSect.CSSectQuit);
  expect(await first.client.codeOf(msgMarket.CSMarketShow, { marketType: MarketType.Sect })).toBe(
    MarketRefusal.NoSect,
  );

  // After a day the lot can no longer be put up, but it can still be opened for its 50 stones.
  world.shiftClock(DAY);
  expect(await seller.sell(kept.uid)).toBe(MarketRefusal.LotExpired);
  const { awards } = await seller.client.ask(msgMarket.CSMarketUse, { itemUid: kept.uid });
  expect(awards).toMatchObject([{ t: MaterialType.Props, id: STONES.item, n: STONES.n }]);

  const helmet = world.tables.materialContainer.getMarketDefine(HELMET_LOT)!.item;
  // The lot goes in first, while the bag still has room for it.
  await seller.give(HELMET_LOT, 1);
  // Fills the bag in ever smaller steps, each repeated until it is refused. Room for 137 would
  // take one hundred, three tens and seven ones.
  for (const n of [100, 10, 1]) while (await seller.give(helmet, n).catch(() => false));
  const [{ uid: itemUid }] = await seller.lots();
  expect(await seller.client.codeOf(msgMarket.CSMarketUse, { itemUid })).toBe(ResultCode.BagFull);
  expect(await seller.lots()).toHaveLength(1);
});

test('ingots and goods add up in a world that is killed while two players trade', async () => {
  const LOTS = 400;
  const dataFile = passingDataFile();

  // A box that runs over merges its oldest mail, the welcome gift too, into one of another kind.
  const counts = (id: number) => id in MarketMail || id === MailId.Welcome || id === MailId.Salvaged;

  async function start() {
    const { child, enter } = await forkWorld(dataFile);
    return { child, pair: [trader(await enter('new'), counts), trader(await enter('lv30'), counts)] };
  }
  type Trader = ReturnType<typeof trader>;

  // Counts what trading may move but not change. A held bid is in neither purse nor mail, so it is
  // taken from the `offer` of its listing. A lot is in the bag, on the stall, or has become 50
  // mailed stones.
  async function countUp(pair: Trader[]) {
    const total = { ingots: 0, lots: 0 };
    for (const each of pair) {
      const listings = await each.mine();
      total.ingots += (await each.ingots()) + sum(listings.map(({ offer }) => offer));
      total.lots +=
        (await each.lots()).length + listings.length + (await each.mailed(STONES.item)) / STONES.n;
    }
    return total;
  }

  /** Goes on until the line ends. */
  async function trade(seller: Trader, buyer: Trader, onDeal: () => void): Promise<void> {
    for (const { uid: itemUid } of await seller.lots()) {
      const { goodsUid } = (await seller.client.ask(msgMarket.CSMarketSell, { itemUid })).goods.at(-1)!;
      // The bid before the buy-out makes each deal hold 84, return it and take 210, which gives
      // the kill more half-done states to hit.
      await buyer.buy(goodsUid, Bid, 84);
      if ((await buyer.buy(goodsUid, BuyOut, 210)) === 0) onDeal();
    }
  }

  let { child, pair } = await start();
  for (const each of pair) {
    await each.client.gm('task', 0);
    await each.give(STONES.lot, LOTS);
    // A deal takes 84 + 210 = 294 from the purse, since the 84 returns by mail. 300 a lot
    // therefore lasts for all 400.
    await each.give(ResourceId.Gold, 300 * LOTS);
  }
  const expected = await countUp(pair);
  // By the second time both mailboxes have run over.
  for (const [afterDeals, afterMs] of [
    [5, 3],
    [GameConst.mail_max, 11],
  ]) {
    // `child` is reassigned below, so the callback keeps hold of the process of its own round.
    const running = child;
    let deals = 0;
    // Both traders share the counter, and the equality lets the kill be set off just once. Trading
    // goes on during the short wait, so the process dies at work.
    const onDeal = () => ++deals === afterDeals && void sleep(afterMs).then(() => running.kill('SIGKILL'));
    // Requests fail when the process dies, so rejections are expected here and must not end the
    // test.
    await Promise.allSettled([trade(pair[0], pair[1], onDeal), trade(pair[1], pair[0], onDeal)]);
    ({ child, pair } = await start());
    // `killed` proves that the round was cut off; without it, a round with too few deals would
    // pass unnoticed.
    expect([running.killed, await countUp(pair)]).toEqual([true, expected]);
  }
});
