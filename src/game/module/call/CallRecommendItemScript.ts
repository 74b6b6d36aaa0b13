import type { TuiJianDefine } from '@/config/rows/hero';
import { GuideTrigger } from '@/core/events/GuideTrigger';
import { CallServiceEvents } from '@/core/events/lineup/CallServiceEvents';
import { Label, Node, node, timers } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import { GuideManager } from '@/services/guide/GuideManager';
import { ServiceCenter } from '@/services/ServiceCenter';
import { MaterialListScript } from '../material/MaterialListScript';

const DETAILS_HEIGHT = 155;
const DETAILS_DELAY_MS = 300;
/** The caption stands in it. */
const LEAD = ' '.repeat(18);

/** A recommended line-up, which unfolds to tell its tactic. */
export class CallRecommendItemScript extends ListItemBase<TuiJianDefine> {
  labelTitle = node(Label);
  labelCore = node(Label);
  members = node(MaterialListScript);
  btnSearch = node(Node);
  boxDetails = node(Node);
  labelTactic = node(Label);

  #isOpen = false;

  override onEnable(): void {
    this.onClick(this.btnSearch, this.#toggle);
    this.listen(ServiceCenter.callService, CallServiceEvents.ChangeCallRecommendItemSize, ({ data }) => {
      if (data.index !== this.itemIndex) this.recoverItemSize();
    });
  }

  override updateItem(): void {
    const { title, des1, des2, hero } = this.data.cfgData;
    this.labelTitle.text = title;
    this.labelCore.text = des1;
    this.labelTactic.text = LEAD + des2;
    this.members.updataMaterials(hero);
  }

  override recoverItemSize(): void {
    timers.clear(this, this.#showDetails);
    this.#isOpen = this.boxDetails.visible = false;
  }

  override recover(): void {
    super.recover();
    this.recoverItemSize();
  }

  #toggle(): void {
    this.#isOpen = !this.#isOpen;
    if (this.#isOpen) timers.once(this, DETAILS_DELAY_MS, this.#showDetails);
    else this.recoverItemSize();
    const change = { index: this.itemIndex, size: this.#isOpen ? DETAILS_HEIGHT : 0 };
    ServiceCenter.callService.dispatchEvent(CallServiceEvents.ChangeCallRecommendItemSize, change);
    GuideManager.getInstance().onTrigger(GuideTrigger.TriggerZhaoHuanSeachClick);
  }

  #showDetails(): void {
    this.boxDetails.visible = true;
  }
}
