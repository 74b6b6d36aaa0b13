import { MaterialType } from '@/core/const/items';
import { MarketServiceEvents } from '@/core/events/MarketServiceEvents';
import { msgMarket } from '@/generated/messages';
import { OwnedItemService } from '../bag/OwnedItemService';
import { registerService } from '../ServiceCenter';
import { UserMarketItem } from './UserMarketItem';

/** The owned items that can be traded. */
export class MarketService extends OwnedItemService<UserMarketItem> {
  readonly materialType = MaterialType.Market;
  protected readonly changeEvent = MarketServiceEvents.NotifyMarketItemUpdate;

  override init(): void {
    super.init();
    this.onNotice('SCMarketItemChange', ({ marketItems }) => this.update(marketItems));
    this.startQuery(msgMarket.CSMarketQuery, {}, ({ marketItems }) => this.fill(marketItems));
  }

  getAllUserMarketItems(): UserMarketItem[] {
    return this.getUserMaterials();
  }

  getUserMarketItem(uid: number): UserMarketItem | null {
    return this.getUserMaterialByUnique(uid);
  }

  protected createItem(): UserMarketItem {
    return new UserMarketItem();
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    marketService: MarketService;
  }
}
registerService('marketService', MarketService, { place: 16 });
