import { node } from '@/engine';
import { ChoiceItemBase } from '../../kit/ChoiceItemBase';
import { itemsIn } from '../../kit/claims';
import { MaterialIconSimpleScript } from '../../material/MaterialIconSimpleScript';

/** One of the rewards to choose from, by its id. */
export class Activity34Item extends ChoiceItemBase<number> {
  item = node(MaterialIconSimpleScript);

  override updateItem(): void {
    this.item.updataView(itemsIn(this.data)[0]);
  }
}
