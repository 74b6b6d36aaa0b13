/*
 * Lets the player tick candidates for one cost slot and sends the choice back as an event on the
 * hero service, not as a return value. The slot's index travels through unchanged, so the listener
 * can tell where the uids belong. The guide can ask for a fixed node or for whichever press comes
 * next.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { GuideTrigger } from '@/core/events/GuideTrigger';
import { HeroServiceEvents } from '@/core/events/lineup/HeroServiceEvents';
import type { Node } from '@/engine';
import { GuideManager } from '@/services/guide/GuideManager';
import { ServiceCenter } from '@/services/ServiceCenter';
import { ChoiceViewBase } from '../kit/ChoiceViewBase';

export interface PartnerSelectArgs {
  /** The candidates. */
  uids: readonly number[];
  /** Those of them that are chosen already. */
  selects: readonly number[];
  selectNum: number;
  /** The cost slot; it comes back with the choice. */
  index: number;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Partner.PartnerHetiSelectView]: PartnerSelectArgs;
  }
}

const LEADS_ON = 1000;

/** Picks the partners for one cost slot. */
export class PartnerHetiSelectScript extends ChoiceViewBase<number, PartnerSelectArgs> {
  override onEnable(): void {
    const { uids, selects, selectNum } = this.args;
    this.offer(uids, uid => selects.includes(uid), selectNum);
  }

  /**
   * Index 0 is the confirm button and candidates count from 1, so 3 gives the list item at index
   * 2. LEADS_ON is tested first, or it would be taken for a list index.
   */
  override getGuideNode(index: number): Node | undefined {
    if (index === LEADS_ON) return this.#nextPress;
    return index === 0 ? this.btnOk : this.candidates.getItemByIndex(index - 1);
  }

  /** The next partner to tick, and then the button. */
  get #nextPress(): Node | undefined {
    const { candidates } = this;
    const chosen = candidates.getSelectedIndexs();
    // An index without an item script is passed over, as are items that can't be selected or are
    // ticked already.
    const next = candidates
      .getDataSource()
      .map((_, index) => candidates.getItemListScriptByIndex(index))
      .find((item, index) => item?.selectEnabled && !chosen.includes(index));
    // With a selectMax of 2 and only item 0 ticked, this leads to the next selectable item; once 2
    // are ticked, or nothing is left to tick, it leads to the button.
    return (chosen.length < candidates.selectMax && next?.node) || this.btnOk;
  }

  /**
   * The trigger gets the zero-based list index, one less than getGuideNode uses for the same item.
   */
  protected override onPick(index: number): void {
    GuideManager.getInstance().onTrigger(GuideTrigger.TriggerHeroHeTiSelectIcon, index);
  }

  protected confirm(): void {
    const choice = { uids: this.candidates.getSelectedDatas(), index: this.args.index };
    ServiceCenter.heroService.dispatchEvent(HeroServiceEvents.HeroSelectEvent, choice);
    this.close();
  }
}
