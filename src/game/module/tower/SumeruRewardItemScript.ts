/*
 * Hands the reward of a list row to the icon that draws it, and keeps no state of its own.
 */
import type { ItemRef } from '@/core/const/items';
import { node } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import { MaterialIconSimpleScript } from '../material/MaterialIconSimpleScript';

/** One reward of the sumeru tower. */
export class SumeruRewardItemScript extends ListItemBase<ItemRef> {
  boxReward = node(MaterialIconSimpleScript);

  override updateItem(): void {
    this.boxReward.updataView(this.data);
  }
}
