/*
 * Lists the configured worship reward and lets the player worship through the rank service. The
 * button is redrawn on showing, after a worship that succeeds, and whenever the rank service
 * renews its records, always from that service's isWorship.
 */
import { GameConst } from '@/core/const/GameConst';
import { Button, node } from '@/engine';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { ServiceEvents } from '@/services/ServiceBase';
import { ServiceCenter } from '@/services/ServiceCenter';
import { MaterialListScript } from '../material/MaterialListScript';

/** The champion, who can be worshipped as the first of a rank list is. */
export class WudaohuiChampionScript extends ViewScriptBase {
  rewards = node(MaterialListScript);
  btnWorship = node(Button);

  override onAwake(): void {
    this.onClick(this.btnWorship, this.#worship);
    this.listen(ServiceCenter.rankService, ServiceEvents.RecordsRenewed, this.#drawButton);
  }

  override onEnable(): void {
    this.rewards.updateReward(GameConst.wudaohui_worship_reward);
    this.#drawButton();
  }

  async #worship(): Promise<void> {
    // A falsy answer, as when the request yields nothing, leaves the button as it was, so the
    // player can try again.
    if (await this.whileEnabled(ServiceCenter.rankService.rankWorship())) this.#drawButton();
  }

  #drawButton(): void {
    this.btnWorship.disabled = this.btnWorship.grey = ServiceCenter.rankService.isWorship;
  }
}
