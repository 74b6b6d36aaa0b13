/*
 * Lets the player pick how many times to refine surplus experience, shows the cost and sends the
 * request. The less, more and most buttons go through one setter, which bounds the count and
 * redraws both labels. The upper bound is worked out from the current surplus on each use and
 * isn't stored.
 */
import { GameConst } from '@/core/const/GameConst';
import { MaterialType, ResourceId } from '@/core/const/items';
import { onLacquer } from '@/core/const/palette';
import { GuideTrigger } from '@/core/events/GuideTrigger';
import { PlayerServiceEvent } from '@/core/events/PlayerServiceEvent';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { Label, Node, node } from '@/engine';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { GuideManager } from '@/services/guide/GuideManager';
import { ServiceCenter } from '@/services/ServiceCenter';
import { MaterialIconSimpleScript } from '../../material/MaterialIconSimpleScript';

const WAN = 10_000;

/** Turns the experience that a player at the level cap can't use into items. */
export class GeneralExpRefiningScript extends ViewScriptBase {
  product = node(MaterialIconSimpleScript);
  labelCount = node(Label);
  labelCost = node(Label);
  btnLess = node(Node);
  btnMore = node(Node);
  btnMost = node(Node);
  btnOk = node(Node);
  btnCancel = node(Node);

  #count = 1;

  override onAwake(): void {
    this.onClick(this.btnLess, () => this.#setCount(this.#count - 1));
    this.onClick(this.btnMore, () => this.#setCount(this.#count + 1));
    this.onClick(this.btnMost, () => this.#setCount(mostRefinings()));
    this.onClick(this.btnOk, this.#refine);
    this.onClick(this.btnCancel, this.close);
  }

  override onEnable(): void {
    this.listen(ServiceCenter.playerService, PlayerServiceEvent.PlayerExpRefineResp, () => this.#setCount(1));
    this.product.updataView({ t: MaterialType.Props, id: ResourceId.ExpRefine, n: 1 });
    this.#setCount(1);
  }

  protected override guideNodes() {
    return [this.btnMore, this.btnMost, this.btnOk];
  }

  #setCount(wanted: number): void {
    const most = mostRefinings();
    // The lower bound is applied last, so the count stays at least 1 even if nothing can be
    // refined. With most at 3, a wish for 5 gives 3; with most at 0 it gives 1, whose cost is then
    // drawn in the bad colour.
    this.#count = Math.max(1, Math.min(wanted, most));
    const cost = this.#count * GameConst.user_exp_refine;
    this.labelCount.text = this.#count;
    // A cost of 25000 is shown as 2.5 and the unit word, 9999 as it is.
    this.labelCost.text = cost >= WAN ? cost / WAN + LANG('Number.wang') : cost;
    this.labelCost.color = this.#count > most ? onLacquer.bad : onLacquer.accent;
  }

  async #refine(): Promise<void> {
    GuideManager.getInstance().onTrigger(GuideTrigger.TriggerExpRefiniClicked);
    // Needed because the count can be 1 with too little surplus, and the surplus may have changed
    // since the count was set.
    if (this.#count > mostRefinings()) {
      Tips.shared.showTips('炼制所需经验不足!');
      return;
    }
    const reply = await ServiceCenter.playerService.playerExpRefine(this.#count);
    if (reply?.awards.length) CommonViewUtil.showRewardPanel({ materials: reply.awards });
  }
}

function mostRefinings(): number {
  // Part refinings don't count: at a price of 100, a surplus of 250 allows 2. A negative surplus
  // gives 0.
  return Math.max(0, Math.floor(ServiceCenter.playerService.surplusExp / GameConst.user_exp_refine));
}
