import type { MarketDefine } from '@/config/rows/item';
import { type ItemRecord, UserMaterial } from '../bag/UserMaterial';

/** One owned item that can be traded. */
export class UserMarketItem extends UserMaterial<MarketDefine> {
  /** The server time at which it leaves the market. */
  endTime = 0;

  override parse(record: ItemRecord & { endTime?: number }): this {
    this.endTime = record.endTime ?? 0;
    return super.parse(record);
  }
}
