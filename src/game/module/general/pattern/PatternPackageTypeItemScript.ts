import { SLOT_PICTURES } from '@/config/rows/pattern';
import { Image, node } from '@/engine';
import { ChoiceItemBase } from '../../kit/ChoiceItemBase';

/** A filter of the bag: a slot, or 0 for all. */
export class PatternPackageTypeItemScript extends ChoiceItemBase<number> {
  imageSign = node(Image);

  override updateItem(): void {
    this.imageSign.skin = this.data
      ? `atlas/general/tb_zwb${SLOT_PICTURES[this.data - 1]}.png`
      : 'atlas/general/tb_zwall.png';
  }
}
