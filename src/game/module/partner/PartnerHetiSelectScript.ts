import { LocationIds } from '@/core/const/LocationIds';
import { GuideTrigger } from '@/core/events/GuideTrigger';
import { HeroServiceEvents } from '@/core/events/lineup/HeroServiceEvents';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { Label, Node, node } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { GuideManager } from '@/services/guide/GuideManager';
import { ServiceCenter } from '@/services/ServiceCenter';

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

/** Picks the partners for one cost slot. */
export class PartnerHetiSelectScript extends ViewScriptBase<PartnerSelectArgs> {
  candidates = node(CustomListScript<number>);
  labelCount = node(Label);
  btnOk = node(Node);

  override onAwake(): void {
    this.onClick(this.btnOk, this.#confirm);
  }

  override onEnable(): void {
    const { uids, selects, selectNum } = this.args;
    this.candidates.setParam(uids);
    this.candidates.setSelectMax(selectNum);
    this.candidates.setSelectHandler((index, uid) => this.#tap(index, uid));
    for (const [index, uid] of uids.entries())
      if (selects.includes(uid)) this.candidates.selectItem(index, false);
    this.#count(this.candidates.getSelectedIndexs().length);
  }

  override getGuideNode(index: number): Node | undefined {
    return index === 0 ? this.btnOk : this.candidates.getItemByIndex(index - 1);
  }

  /** Runs before the list toggles the cell. */
  #tap(index: number, uid: number): void {
    if (ServiceCenter.heroService.isAway(uid)) return;
    const chosen = this.candidates.getSelectedIndexs();
    if (chosen.includes(index)) {
      this.#count(chosen.length - 1);
      return;
    }
    if (chosen.length < this.args.selectNum) this.#count(chosen.length + 1);
    else Tips.shared.showTips(LANG('common.morethan'));
    GuideManager.getInstance().onTrigger(GuideTrigger.TriggerHeroHeTiSelectIcon, index);
  }

  #count(chosen: number): void {
    this.labelCount.text = `${chosen}/${this.args.selectNum}`;
  }

  #confirm(): void {
    const choice = { uids: this.candidates.getSelectedDatas(), index: this.args.index };
    ServiceCenter.heroService.dispatchEvent(HeroServiceEvents.HeroSelectEvent, choice);
    this.close();
  }
}
