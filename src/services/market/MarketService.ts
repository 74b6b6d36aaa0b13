/*
 * Manages the player's lots through its base class, and beside them three lists of listings: the
 * market on show, the player's own and the last look-up. Replies replace these lists whole, after
 * `#known` has dropped what can't be drawn. Lots that a notice brings may also join a queue, which
 * `#present` shows when no lot window is open and the player is outside a copy. It is tried when
 * the notice comes and again on each scene change.
 */
import { MaterialType } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { BuyType, MarketFilter, MarketType } from '@/core/const/trade/market';
import { MapEventNames } from '@/core/events/adventure/MapEventNames';
import { MarketServiceEvents } from '@/core/events/trade/MarketServiceEvents';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { msgMarket } from '@/generated/messages';
import { OwnedItemService } from '../bag/OwnedItemService';
import { registerService, ServiceCenter } from '../ServiceCenter';
import { windows } from '../windows';
import { UserMarketItem } from './UserMarketItem';

const { MarketItem, MarketUseTips } = LocationIds.Market;

type Listings = readonly msgMarket.GoodsItem[];

/** The owned lots, and the auction house in which they are traded. */
export class MarketService extends OwnedItemService<UserMarketItem> {
  readonly materialType = MaterialType.Market;
  protected readonly changeEvent = MarketServiceEvents.NotifyMarketItemUpdate;

  /**
   * The listings are replaced, never edited, but `unpresented` is one array that `auctionNotify`
   * pushes to and `#present` empties.
   */
  readonly #state = this.perLogin(() => ({
    goodsList: [] as Listings,
    mineGoodsList: [] as Listings,
    goods: [] as Listings,
    unpresented: [] as msgMarket.MarketItem[],
    completeTips: false,
    ctype: MarketType.Server,
  }));

  /** Bids and buy-outs go out without a question. */
  get completeTips(): boolean {
    return this.#state.completeTips;
  }
  set completeTips(skips: boolean) {
    this.#state.completeTips = skips;
  }

  /** The market that was opened last. */
  get ctype(): MarketType {
    return this.#state.ctype;
  }
  set ctype(type: MarketType) {
    this.#state.ctype = type;
  }

  override init(): void {
    super.init();
    this.onNotice('SCMarketItemChange', notice => this.auctionNotify(notice));
    // Gives another chance to lots that stayed queued because the player was in a copy.
    this.listen(ServiceCenter.mapService, MapEventNames.SceneChange, this.#present);
    this.startQuery(msgMarket.CSMarketQuery, {}, ({ marketItems }) => this.fill(marketItems));
  }

  getAllUserMarketItems(): UserMarketItem[] {
    return this.getUserMaterials();
  }

  getUserMarketItem(uid: number): UserMarketItem | null {
    return this.getUserMaterialByUnique(uid);
  }

  getGoodsList(filter: MarketFilter): Listings {
    const { goodsList } = this.#state;
    if (filter === MarketFilter.All) return goodsList;
    const isEquip = (listing: msgMarket.GoodsItem) =>
      this.getMaterialById(listing.itemCid)?.stype === MaterialType.Equip;
    // Each filter other than `All` and `Equips` yields what isn't equipment: for an equipment
    // listing the test is then true === false, and it drops out.
    return goodsList.filter(listing => isEquip(listing) === (filter === MarketFilter.Equips));
  }

  getMineGoodsList(): Listings {
    return this.#state.mineGoodsList;
  }

  /** The listings of the last look-up. */
  getMarketGood(): Listings {
    return this.#state.goods;
  }

  auctionNotify({ marketItems }: msgMarket.SCMarketItemChange): void {
    // The first entry decides for the whole batch. With an empty list the comparison is `undefined
    // > 0`, which is false, so nothing is queued.
    if (marketItems[0]?.n > 0) {
      this.#state.unpresented.push(...marketItems);
      // May start before `update` below, since it awaits at least once before it looks the lots
      // up; by then `update` has been called.
      void this.#present();
    }
    this.update(marketItems);
  }

  sellMarket(itemUid: number) {
    const keep = ({ goods }: msgMarket.SCMarketSell) => {
      this.#state.mineGoodsList = this.#known(goods);
      Tips.shared.showTips(LANG('market.listed'));
    };
    // Selling and using a lot pass the same key, while a purchase says 'listing', so equal uids of
    // a lot and a listing stay apart.
    return this.ask(msgMarket.CSMarketSell, { itemUid }, keep, ['lot', itemUid]);
  }

  useMarket(itemUid: number) {
    const show = ({ awards }: msgMarket.SCMarketUse) => Tips.shared.showMaterials(awards);
    return this.ask(msgMarket.CSMarketUse, { itemUid }, show, ['lot', itemUid]);
  }

  /** Of quick turns between the markets the last counts, whichever answer comes last. */
  showMarket(marketType: MarketType) {
    this.ctype = marketType;
    return this.ask(msgMarket.CSMarketShow, { marketType }, ({ goods }) => {
      // If market A is opened and then B, A's answer finds `ctype` at B: its goods are dropped and
      // B is asked for again. Storing them would show A's goods under B.
      if (marketType !== this.ctype) return void this.showMarket(this.ctype);
      this.#state.goodsList = this.#known(goods);
      this.dispatchEvent(MarketServiceEvents.MarketChange);
    });
  }

  buyMarket(marketType: MarketType, goodsUid: number, buyType: BuyType, price: number) {
    // A bid that succeeds shows no message here, and neither kind of purchase changes the stored
    // lists.
    const keep = () => {
      if (buyType === BuyType.BuyOut) Tips.shared.showTips(LANG('market.success'));
    };
    const fields = { buyType, marketType, goodsUid, price };
    return this.ask(msgMarket.CSMarketBuy, fields, keep, ['listing', goodsUid]);
  }

  mineMarket() {
    return this.ask(msgMarket.CSMarketMine, {}, ({ goods }) => {
      this.#state.mineGoodsList = this.#known(goods);
      this.dispatchEvent(MarketServiceEvents.MyMarketRefresh);
    });
  }

  goodsMarket(goodsUids: number[]) {
    return this.ask(msgMarket.CSMarketGoods, { goodsUids }, ({ goods }) => {
      // Kept apart from `goodsList`, so that a look-up leaves the market on show as it is.
      this.#state.goods = this.#known(goods);
      this.dispatchEvent(MarketServiceEvents.MarketSearch);
    });
  }

  /**
   * Once the player has seen those that came before, and said what becomes of them. A boss pays before its last fight is
   * shown, so what is won on a field waits until he is back.
   */
  async #present(): Promise<void> {
    // One after the other, as the tips may still be open when the item window has closed.
    for (const id of [MarketItem, MarketUseTips]) await windows()?.untilClosed(id);
    // Has to come before the `splice`, so that the lots stay queued for the next try.
    if (windows()?.isInCopy) return;
    // Emptying the queue in one step keeps two waiting calls from showing a lot twice: the second
    // finds nothing. Lots no longer owned are left out, so of three queued with one used
    // meanwhile, two are shown.
    const lots = this.#state.unpresented.splice(0).filter(({ uid }) => this.getUserMarketItem(uid));
    if (lots.length > 0) windows()?.showLocationView(MarketItem, lots);
  }

  /** A listing whose lot the tables lack could not be drawn. */
  #known(listings: Listings): Listings {
    return listings.filter(listing => this.hasMaterial(listing.itemCid));
  }

  protected createItem(): UserMarketItem {
    return new UserMarketItem();
  }
}

/**
 * Only adds the type of `ServiceCenter.marketService`; the registration below is what runs, as
 * soon as the module is loaded.
 */
declare module '@/services/ServiceCenter' {
  interface Services {
    marketService: MarketService;
  }
}
registerService('marketService', MarketService, { place: 16 });
