/*
 * Runs the auction markets: players turn lots from their bag into listings, browse them and bid
 * with ingots. Listings are shared by a whole server and belong either to the open market, where
 * sect is undefined, or to one sect. Since auctions end and traders bid as time goes by, handlers
 * call catchUp before they read the listings, directly or through enter. Prices, costs and goods
 * follow from the lot behind each listing.
 */
import { MaterialType, ResourceId } from '@/core/const/items';
import { TaskType } from '@/core/const/TaskType';
import { BuyType, MARKET_FUNCTION, MARKET_VISIT, MarketRefusal, MarketType } from '@/core/const/trade/market';
import { msgMarket } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { costOf, goodsOf } from '@/services/market/bids';
import { DAY, MINUTE } from '../../kit/calendar';
import { answer, feature } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { refuse } from '../../kit/refuse';
import { Pieces } from '../../ledger/equipment/Pieces';
import { requireFunction } from '../../ledger/functions';
import { grant, resource } from '../../ledger/grant';
import { did } from '../../ledger/progress';
import { setStack, stackCount } from '../../ledger/stacks';
import { type Listing, listingsOn, lotOf, putUp, takeBid } from '../../market/auctions';
import { catchUp, nextLook, restock } from '../../market/traders';

const AUCTION_TIME = 30 * MINUTE;
const MOST_OWN_LISTINGS = 20;
/** With these a market fits a frame. */
const MOST_LISTINGS = 300;

/**
 * Lots a player holds but has not put up. A fresh one can be sold for a day.
 */
const lots = new Pieces('marketItems', {
  kind: MaterialType.Market,
  fresh: role => ({ endTime: role.now + DAY }),
  push: (role, records) => role.push(msgMarket.SCMarketItemChange, { marketItems: records }),
});

/** Players sell to the whole server; a sect's market is stocked by robots. */
export default feature({
  requests: [
    answer(msgMarket.CSMarketQuery, role => ({ marketItems: lots.records(role) })),

    answer(msgMarket.CSMarketUse, (role, { itemUid }) => ({
      awards: grant(role, [goodsOf(lotOf(role, takeLot(role, itemUid).id))]),
    })),

    answer(msgMarket.CSMarketSell, (role, { itemUid }) => {
      enter(role);
      const { id, endTime } = takeLot(role, itemUid);
      // A lot whose end is exactly now has expired already.
      if (endTime <= role.now) refuse(MarketRefusal.LotExpired);
      // Counted before the new listing is added: with 19 own listings the twentieth is accepted,
      // with 20 the next is refused. The second limit covers the server's open and sect listings
      // together.
      if (ownListings(role).length >= MOST_OWN_LISTINGS || listingsOn(role).length >= MOST_LISTINGS)
        refuse(MarketRefusal.TooManyListings);
      // The auction gets its own half hour; what was left of the lot's day is not carried over. No
      // sect is set, so players' goods go to the open market only.
      putUp(role, {
        itemCid: id,
        seller: role.uid,
        endTime: role.now + AUCTION_TIME,
        lookAt: nextLook(role.now),
      });
      did(role, TaskType.MarketSell);
      return { goods: recordsOf(ownListings(role)) };
    }),

    answer(msgMarket.CSMarketShow, (role, { marketType }) => {
      enter(role);
      // Stocks the market before catching up, so new goods are brought up to date with the rest.
      // sectOf also refuses an unknown market type or a role without a sect before anything is
      // stocked.
      restock(role, sectOf(role, marketType));
      catchUp(role);
      did(role, MARKET_VISIT);
      return { goods: recordsOf(listingsIn(role, marketType)) };
    }),

    answer(msgMarket.CSMarketMine, role => {
      catchUp(role);
      return { goods: recordsOf(ownListings(role)) };
    }),

    answer(msgMarket.CSMarketGoods, (role, { goodsUids }) => {
      catchUp(role);
      // Uids no longer listed are simply absent from the answer, which tells the client that they
      // are gone.
      return { goods: recordsOf(listingsOn(role).filter(({ goodsUid }) => goodsUids.includes(goodsUid))) };
    }),

    answer(msgMarket.CSMarketBuy, (role, { marketType, goodsUid, buyType, price }) => {
      enter(role);
      // Searched only in the market named, so a listing of another sect is as good as gone.
      const listing =
        listingsIn(role, marketType).find(other => other.goodsUid === goodsUid) ?? refuse(MarketRefusal.Gone);
      const lot = lotOf(role, listing.itemCid);
      // The price comes from the client. No one may offer more than the lot's full price, not even
      // by mistake.
      if (!(buyType in BuyType) || price > lot.price) refuse(ResultCode.BadRequest);
      if (listing.seller === role.uid) refuse(MarketRefusal.OwnListing);
      // The highest bidder cannot raise his own bid, but may still buy the goods outright.
      if (listing.guest === role.uid && buyType === BuyType.Bid) refuse(MarketRefusal.AlreadyAhead);
      // What must be paid depends on the present offer, so a price that was enough when the list
      // was shown fails here if someone has bid since.
      if (price < costOf(lot, listing.offer, buyType)) refuse(MarketRefusal.Outbid);
      // The ingots are taken before the bid is placed, so every standing bid of a player is
      // covered.
      deposit(role, price);
      takeBid(role, listing, role.uid, price);
      return {};
    }),
  ],

  onLogin: catchUp,
  onTick(turn) {
    // Listings belong to a server, so one pass for each server with someone online is enough,
    // however many players it has.
    for (const sid of new Set(turn.onlinePlayers().map(role => role.sid))) catchUp({ turn, sid });
  },
});

function enter(role: Role): void {
  requireFunction(role, MARKET_FUNCTION);
  catchUp(role);
}

/**
 * The lot leaves the bag at once and is returned, so that the caller can still read its id and end
 * time.
 */
function takeLot(role: Role, uid: number) {
  const lot = lots.get(role, uid) ?? refuse(ResultCode.NotFound);
  lots.remove(role, lot);
  return lot;
}

/** Not `pay`: nobody was asked about diamonds, and the ingots may come back. */
function deposit(role: Role, ingots: number): void {
  // A stack is set to its new amount, not lowered by a difference: from 500 ingots a bid of 120
  // leaves a stack of 380, and a bid of 500 leaves 0.
  const left = stackCount(role, ResourceId.Gold) - ingots;
  if (left < 0) refuse(MarketRefusal.NotEnoughIngots);
  setStack(role, resource(ResourceId.Gold, left));
}

function sectOf(role: Role, marketType: MarketType): string | undefined {
  if (!(marketType in MarketType)) refuse(ResultCode.BadRequest);
  // Undefined stands for the open market. An empty sect name counts as having no sect, for which
  // || is needed instead of ??.
  return marketType === MarketType.Sect ? role.card.sect?.name || refuse(MarketRefusal.NoSect) : undefined;
}

function listingsIn(role: Role, marketType: MarketType): Listing[] {
  const sect = sectOf(role, marketType);
  // For the open market both sides are undefined, which keeps sect goods out of it.
  return listingsOn(role).filter(listing => listing.sect === sect);
}

function ownListings(role: Role): Listing[] {
  return listingsOn(role).filter(listing => listing.seller === role.uid);
}

/** What ends soonest comes first. */
function recordsOf(listings: readonly Listing[]) {
  // toSorted copies, so the shared listings keep their order. Seller, sect and lookAt are left out
  // of the record, so a buyer cannot see whose goods they are or when a trader looks next.
  return listings
    .toSorted((a, b) => a.endTime - b.endTime)
    .map(({ seller, sect, lookAt, ...record }) => record);
}
