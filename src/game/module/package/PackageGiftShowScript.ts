import { ServiceCenter } from '@/services/ServiceCenter';
import { CountedUseBase } from './CountedUseBase';

/** Opens gifts that leave no choice. */
export class PackageGiftShowScript extends CountedUseBase {
  override onEnable(): void {
    this.setCount(1);
  }

  protected get most(): number {
    return this.owned;
  }

  protected use(count: number) {
    return ServiceCenter.giftService.giftUse(this.item.id, count);
  }
}
