/*
 * Shows one pill by name, quality colour and stock, and remembers its id for whoever holds the
 * cell. updateView may run again for another pill and leaves the selection mark as it was.
 */
import { onLacquer } from '@/core/const/palette';
import { Label, Node, node, Script } from '@/engine';
import { MaterialUtil } from '@/services/bag/MaterialUtil';
import { pillItem } from '@/services/pill/pills';
import { ServiceCenter } from '@/services/ServiceCenter';
import { MaterialIconSimpleScript } from '../../material/MaterialIconSimpleScript';

/** One pill, with the number in the bag. */
export class DanYaoIconScript extends Script {
  item = node(MaterialIconSimpleScript);
  labelOwned = node(Label);
  labelPillName = node(Label);
  imageSelect = node(Node);

  #pillId = 0;

  updateView(pillId: number): void {
    const item = pillItem(ServiceCenter.cfgService, pillId);
    // The pill's item must have a configuration row; a missing one would throw here.
    const { name, qual } = MaterialUtil.getMaterialCfg(item)!.cfgData;
    const owned = MaterialUtil.getMeterialCount(item);
    this.#pillId = pillId;
    this.item.updataView(item);
    this.labelPillName.text = name;
    this.labelPillName.color = onLacquer.quality[qual];
    this.labelOwned.text = owned;
    // A stock of 0 is written in the warning colour, 1 or more in the plain one.
    this.labelOwned.color = owned > 0 ? onLacquer.text : onLacquer.bad;
  }

  setSelect(selected: boolean): void {
    this.imageSelect.visible = selected;
  }

  getSelect(): boolean {
    // The mark itself holds the state, so there is no second flag to keep in step.
    return this.imageSelect.visible;
  }

  getDanYaoId(): number {
    return this.#pillId;
  }
}
