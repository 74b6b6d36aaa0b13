/** The auction house of one server. A bid's ingots and a listed lot are the house's until its mail hands them on. */
import type { MarketDefine } from '@/config/rows/item';
import { ResourceId } from '@/core/const/items';
import { TaskType } from '@/core/const/TaskType';
import { MarketMail } from '@/core/const/trade/market';
import { goodsOf } from '@/services/market/bids';
import { type Server, serverState } from '../kit/state';
import { resource } from '../ledger/grant';
import { did } from '../ledger/progress';
import { type Letter, sendMail } from '../ledger/social/mail';

export interface Listing {
  goodsUid: number;
  itemCid: number;
  seller: string;
  /** The sect whose market it is in; none for the market of the whole server. */
  sect?: string;
  offer: number;
  offerNum: number;
  guest?: string;
  endTime: number;
  /** When a robot next looks at it. */
  lookAt: number;
}

const house = serverState('market', () => ({ lastUid: 0, listings: [] as Listing[] }));

export function listingsOn(server: Server): readonly Listing[] {
  return house(server).listings;
}

export function lotOf({ turn }: Server, itemCid: number): MarketDefine {
  return turn.world.tables.materialContainer.getMarketDefine(itemCid)!;
}

export function putUp(server: Server, terms: Omit<Listing, 'goodsUid' | 'offer' | 'offerNum'>): void {
  house(server).listings.push({ ...terms, goodsUid: ++house(server).lastUid, offer: 0, offerNum: 0 });
}

/** Takes a bid that has been paid, and returns the one before. The buy-out price ends the auction. */
export function takeBid(server: Server, listing: Listing, guest: string, offer: number): void {
  const { name, price } = lotOf(server, listing.itemCid);
  if (listing.guest) {
    const refund = [resource(ResourceId.Gold, listing.offer)];
    write(server, listing.guest, { id: MarketMail.Outbid, params: [name, listing.offer], awards: refund });
  }
  Object.assign(listing, { guest, offer, offerNum: listing.offerNum + 1 });
  if (offer >= price) knockDown(server, listing);
}

/** Ends an auction: goods to the highest bidder and his ingots to the seller, or the goods back. */
export function knockDown(server: Server, listing: Listing): void {
  const { seller, guest, offer } = listing;
  const lot = lotOf(server, listing.itemCid);
  const [params, goods] = [[lot.name, offer], [goodsOf(lot)]];
  house(server).listings = house(server).listings.filter(other => other !== listing);
  if (!guest) {
    write(server, seller, { id: MarketMail.Unsold, params, awards: goods });
    return;
  }
  write(server, guest, { id: MarketMail.Won, params, awards: goods });
  write(server, seller, { id: MarketMail.Sold, params, awards: [resource(ResourceId.Gold, offer)] });
  // Only now are they spent: a bid that comes back must not count for tasks.
  const buyer = server.turn.role(guest)!;
  did(buyer, TaskType.IngotsSpent, offer);
  did(buyer, TaskType.MarketBuy);
}

function write({ turn }: Server, uid: string, letter: Letter): void {
  sendMail(turn.role(uid)!, letter);
}
