/** What the robots do in the auction house. Their choices follow from a listing's number, not from when anybody looks. */
import { MaterialType } from '@/core/const/items';
import { nextBid } from '@/services/market/bids';
import { MINUTE } from '../kit/calendar';
import { pick, seededRandom } from '../kit/random';
import type { Server } from '../kit/state';
import { sectsOn } from '../ledger/sect/sects';
import { robotByUid, robotsOn } from '../robots/robots';
import { knockDown, type Listing, listingsOn, lotOf, putUp, takeBid } from './auctions';

const { Props, Gift, Equip, Pet } = MaterialType;

/** The kinds of goods that robots keep on offer. */
const STOCK = {
  server: [Props, Equip, Props, Gift, Equip, Props, Pet, Equip, Props, Gift, Equip, Props],
  sect: [Props, Equip, Gift, Props, Equip, Props],
};

/** What the keenest robot would pay, as a share of the buy-out price: below 0.4 none bids, from 1 on one buys. */
const WORTH = { least: 0.3, most: 1.15 };

const minutes = (from: number, to: number, random: () => number) =>
  Math.round((from + (to - from) * random()) * MINUTE);

/** When robots look at a listing again. */
export function nextLook(after: number): number {
  return after + minutes(1, 4, seededRandom(`look ${after}`));
}

/** Fills the robots' part of a market up. */
export function restock(server: Server, sect: string | undefined): void {
  const { turn, sid } = server;
  const lots = turn.world.tables.materialContainer.getAllMarketDefines();
  const robots = robotsOn(sid);
  const members =
    sectsOn(server)
      .find(({ name }) => name === sect)
      ?.members.filter(({ uid }) => robotByUid(uid)) ?? [];
  const offered = listingsOn(server)
    .filter(listing => listing.sect === sect && robotByUid(listing.seller))
    .map(listing => lotOf(server, listing.itemCid));
  const stock = sect ? STOCK.sect : STOCK.server;
  const random = seededRandom(`stock ${sect} ${turn.now}`);
  for (const [place, kind] of stock.entries()) {
    const wanted = stock.slice(0, place + 1).filter(other => other === kind).length;
    if (offered.filter(lot => lot.stype === kind).length >= wanted) continue;
    const lot = pick(
      lots.filter(other => other.stype === kind && !offered.includes(other)),
      random,
    );
    const seller = pick<{ uid: string }>(members.length > 0 ? members : robots, random).uid;
    offered.push(lot);
    putUp(server, {
      itemCid: lot.id,
      seller,
      sect,
      endTime: turn.now + minutes(5, 45, random),
      lookAt: turn.now + minutes(-2, 4, random),
    });
  }
}

/** Lets all happen that is due by now: the robots' bids in their order, then the ends of auctions. */
export function catchUp(server: Server): void {
  const { now } = server.turn;
  const isListed = (listing: Listing) => listingsOn(server).includes(listing);
  for (const listing of listingsOn(server)) {
    while (listing.lookAt <= Math.min(now, listing.endTime - 1) && isListed(listing)) look(server, listing);
    if (listing.endTime <= now && isListed(listing)) knockDown(server, listing);
  }
}

function look(server: Server, listing: Listing): void {
  const lot = lotOf(server, listing.itemCid);
  const share = seededRandom(`worth ${server.sid} ${listing.goodsUid}`)();
  const worth = lot.price * (WORTH.least + (WORTH.most - WORTH.least) * share);
  const rivals = robotsOn(server.sid).filter(({ uid }) => uid !== listing.seller && uid !== listing.guest);
  const bid = nextBid(lot, listing.offer);
  listing.lookAt = nextLook(listing.lookAt);
  if (bid <= worth) takeBid(server, listing, pick(rivals, seededRandom(`bidder ${listing.lookAt}`)).uid, bid);
}
