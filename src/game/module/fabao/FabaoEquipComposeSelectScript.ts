/*
 * Offers the candidate uids through the shared choice view and returns the selected ones to the
 * caller's callback.
 */
import type { LocationIds } from '@/core/const/LocationIds';
import { ChoiceViewBase } from '../kit/ChoiceViewBase';

interface ComposeSelectArgs {
  /** The candidates. */
  eUids: readonly number[];
  /**
   * The number that the price entry asks for; selectUids are the pieces that fill it at present.
   */
  selectNum: number;
  selectUids: readonly number[];
  cb(uids: number[]): void;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.General.FabaoEquipComposeSelectView]: ComposeSelectArgs;
  }
}

/** Picks the pieces for one entry of a compose price. */
export class FabaoEquipComposeSelectScript extends ChoiceViewBase<number, ComposeSelectArgs> {
  override onEnable(): void {
    const { eUids, selectNum, selectUids } = this.args;
    // The test marks the pieces that already fill the entry.
    this.offer(eUids, uid => selectUids.includes(uid), selectNum);
  }

  protected confirm(): void {
    this.args.cb(this.candidates.getSelectedDatas());
    this.close();
  }
}
