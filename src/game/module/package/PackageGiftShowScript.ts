/*
 * Binds the counted use to gifts: as many can be opened as are owned.
 */
import type { ItemDefine } from '@/config/rows/ItemDefine';
import { ServiceCenter } from '@/services/ServiceCenter';
import { CountedUseBase } from './CountedUseBase';

/** Opens gifts that leave no choice. */
export class PackageGiftShowScript extends CountedUseBase {
  protected override describe(define: ItemDefine): void {
    super.describe(define);
    // Starts at one gift, or at 0 through the clamp if none is owned.
    this.setCount(1);
  }

  protected get most(): number {
    return this.owned;
  }

  protected use(count: number) {
    return ServiceCenter.giftService.giftUse(this.item.id, count);
  }
}
