import { SectBoxRowBase } from './SectBoxRowBase';

/** A box that the player has handed out. */
export class SectGiftItemScript extends SectBoxRowBase {
  override updateItem(): void {
    super.updateItem();
    this.labelNote.text = `获得${this.row.cfgData.score}积分`;
  }
}
