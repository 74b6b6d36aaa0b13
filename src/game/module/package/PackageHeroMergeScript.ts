/*
 * Binds the counted use to merging fragments, where the count is the number of merges and not of
 * fragments. It starts at the most that the stack pays for.
 */
import type { ItemDefine } from '@/config/rows/ItemDefine';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { ServiceCenter } from '@/services/ServiceCenter';
import { CountedUseBase } from './CountedUseBase';

/** Merges fragments. */
export class PackageHeroMergeScript extends CountedUseBase {
  protected override describe(define: ItemDefine): void {
    super.describe(define);
    this.setCount(this.most);
  }

  protected get most(): number {
    const fusion = ServiceCenter.cfgService.recoveryContainer.getFusionDefine(this.item.id);
    // 120 fragments at a cost of 50 give 2 merges and leave 20. An item without a fusion row gives
    // 0.
    return fusion ? Math.floor(this.owned / fusion.cfgData.cost) : 0;
  }

  protected override step(by: number): void {
    // The tip comes on top of the clamp, which still moves the count as far as it can go.
    if (by > 0 && this.count + by > this.most) Tips.shared.showTips(LANG('common.shuliangbuzu'));
    super.step(by);
  }

  protected use(count: number) {
    return ServiceCenter.heroService.heroFusionMerge(this.item.id, count);
  }
}
