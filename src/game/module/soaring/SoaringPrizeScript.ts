/*
 * Shows one reward item with at most one mark, chosen by its state: a lock for 'open', a glow for
 * 'ready', a tick box for 'done'.
 */
import type { ItemRef } from '@/core/const/items';
import { Node, node, Script } from '@/engine';
import type { ClaimState } from '../kit/claims';
import { MaterialIconSimpleScript } from '../material/MaterialIconSimpleScript';

/** One item of a level's reward. */
export class SoaringPrizeScript extends Script {
  item = node(MaterialIconSimpleScript);
  imageReady = node(Node);
  imageLock = node(Node);
  boxDone = node(Node);

  show(item: ItemRef | undefined, state: ClaimState, glows: boolean): void {
    // Without an item the whole cell is hidden and its icon left as it was.
    this.node.visible = item !== undefined;
    if (item) this.item.updataView(item);
    this.imageLock.visible = state === 'open';
    // A ready cell lights up only if its caller wants that; otherwise it shows no mark.
    this.imageReady.visible = glows && state === 'ready';
    this.boxDone.visible = state === 'done';
  }
}
