import { node } from '@/engine';
import type { SpareFragment } from '@/services/attire/AttireUtil';
import { ChoiceItemBase } from '../kit/ChoiceItemBase';
import { MaterialIconSimpleScript } from '../material/MaterialIconSimpleScript';

/** One spare fragment, ticked while it is to be decomposed. */
export class FashionResolveItemScript extends ChoiceItemBase<SpareFragment> {
  item = node(MaterialIconSimpleScript);

  override updateItem(): void {
    this.item.updataView(this.data);
  }
}
