/*
 * Shows one day of the seven-day reward as its parent hands it over: skin, name, first reward item
 * and red dot all follow from the given state, and the box itself keeps none.
 */
import { Image, Label, Node, node, Script } from '@/engine';
import { type ClaimState, itemsIn, ROW_SKINS } from '../../kit/claims';
import { MaterialIconSimpleScript } from '../../material/MaterialIconSimpleScript';

/** One of the seven days, with the best of its reward. */
export class SevenDayBoxScript extends Script {
  imageRow = node(Image);
  labelDay = node(Label);
  item = node(MaterialIconSimpleScript);
  imageSelect = node(Node);
  imageRed = node(Node);

  show(name: string, reward: number, state: ClaimState): void {
    this.imageRow.skin = ROW_SKINS[state];
    this.labelDay.text = name;
    // The flag `f` becomes 1 for a claimed day and 0 for any other state.
    this.item.updataView({ ...itemsIn(reward)[0], f: Number(state === 'done') });
    this.imageRed.visible = state === 'ready';
  }
}
