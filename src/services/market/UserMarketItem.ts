import type { MarketDefine } from '@/config/rows/item';
import { type ItemRecord, UserMaterial } from '../bag/UserMaterial';

/** One owned item that can be traded. */
export class UserMarketItem extends UserMaterial<MarketDefine> {
  /** The server time until which it can be put up for sale. */
  endTime = 0;

  override parse(record: ItemRecord & { endTime?: number }): this {
    this.endTime = record.endTime ?? 0;
    return super.parse(record);
  }
}
