/*
 * Lists the suits of one seat's set in two groups of blocks, as they are and as they would be at
 * the next level. It is drawn once on opening, from the set found by kind and seat.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { Node, node, nodes } from '@/engine';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { type SetKind, SUITS, TOP_GRADE } from '@/services/partset/PartSet';
import { setOfSeat } from '@/services/partset/seatSets';
import { SuitBlockScript } from './SuitBlockScript';

interface SuitArgs {
  /** The seat. */
  id: number;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.General.GeneralLxEquipSuitView]: SuitArgs;
    [LocationIds.General.GeneralLmEquipSuitView]: SuitArgs;
  }
}

/** The suits of a seat's set as they are, and those that are complete at their next level. */
export class SetSuitViewScript extends ViewScriptBase<SuitArgs> {
  blocksNow = nodes(SuitBlockScript);
  blocksNext = nodes(SuitBlockScript);
  boxNext = node(Node);

  kind: SetKind = 'lingxiao';

  override onEnable(): void {
    const set = setOfSeat(this.kind, this.args.id);
    // A suit at the top level must also be complete to count here.
    const isAtTop = SUITS.every(suit => set.isSuitComplete(suit) && set.suitLevel(suit) === TOP_GRADE);
    for (const block of this.blocksNow) block.show(set, false);
    for (const block of this.blocksNext) {
      // The first suit decides for the whole block: while it is incomplete, no next level is
      // promised.
      block.node.visible = set.isSuitComplete(block.suits[0]);
      block.show(set, true);
    }
    // The frame goes as well when no block in it is left to show.
    this.boxNext.visible = !isAtTop && this.blocksNext.some(block => block.node.visible);
  }
}
