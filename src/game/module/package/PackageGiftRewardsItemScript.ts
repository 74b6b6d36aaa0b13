import { node } from '@/engine';
import { ChoiceItemBase } from '../kit/ChoiceItemBase';
import { itemsIn } from '../kit/claims';
import { MaterialIconSimpleScript } from '../material/MaterialIconSimpleScript';

/** One choice of a gift: a reward, shown by its first item. */
export class PackageGiftRewardsItemScript extends ChoiceItemBase<number> {
  reward = node(MaterialIconSimpleScript);

  override updateItem(): void {
    const [item] = itemsIn(this.data);
    this.reward.node.visible = item !== undefined;
    if (item) this.reward.updataView(item);
  }
}
