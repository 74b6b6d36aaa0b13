import { node } from '@/engine';
import type { UserPattern } from '@/services/pattern/UserPattern';
import { ChoiceItemBase } from '../../kit/ChoiceItemBase';
import { PatternItemScript } from './PatternItemScript';

/** The `itemStyle` of a grid whose cells can be ticked. */
export const SELECTING = 1;

/** A cell of the bag or of the decompose window. */
export class PatternPackageItemScript extends ChoiceItemBase<UserPattern | null> {
  cell = node(PatternItemScript);

  override updateItem(): void {
    this.selectEnabled = this.data !== null && this.itemStyle === SELECTING;
    this.cell.show(this.data);
  }
}
