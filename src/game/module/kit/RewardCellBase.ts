/*
 * Draws a list cell from what a subclass's `describe` makes of the entry. Drawing and claiming
 * each call `describe` afresh, so no claim is kept between them.
 */
import { Image, Label, Node, node } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import { MaterialIconSimpleScript } from '../material/MaterialIconSimpleScript';
import type { Claim } from './ClaimRowBase';
import { itemsIn, ROW_SKINS } from './claims';

export type CellClaim = Pick<Claim, 'title' | 'state' | 'reward' | 'claim'>;

/** The script of a `RewardCell`, which shows a reward's first item. A tap claims it when it is ready, else explains it. */
export abstract class RewardCellBase<Data> extends ListItemBase<Data> {
  imageRow = node(Image);
  labelTitle = node(Label);
  item = node(MaterialIconSimpleScript);
  boxDone = node(Node);
  btnClaim = node(Node);

  protected abstract describe(data: Data): CellClaim;

  override onAwake(): void {
    // Asks again at the tap, so the claim belongs to the entry that the cell holds then, not to
    // the one it held on awaking.
    this.onClick(this.btnClaim, () => this.describe(this.data).claim());
  }

  override updateItem(): void {
    const { title, state, reward } = this.describe(this.data);
    this.imageRow.skin = ROW_SKINS[state];
    this.labelTitle.text = title;
    this.item.setIsShowEffect(state !== 'done');
    // Further items of the reward aren't drawn in the cell.
    this.item.updataView(itemsIn(reward)[0]);
    this.boxDone.visible = state === 'done';
    // An open cell shows neither this nor the done mark.
    this.btnClaim.visible = state === 'ready';
  }
}
