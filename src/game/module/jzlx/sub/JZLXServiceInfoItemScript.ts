/*
 * Shows an island as a slot of the overview, with its name, score and a red dot, and opens the
 * island's city view on a tap. updateView stores the island, and both the dot and the tap read it
 * from there. Events of the war service redraw the dot alone, between two calls of updateView.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { JZLXServiceEvents } from '@/core/events/sect/JZLXServiceEvents';
import { Label, Node, node, optional, Script } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import type { msgJuezhanlingxiao } from '@/generated/messages';
import { JzlxUtil } from '@/services/jzlx/JzlxUtil';
import { ServiceCenter } from '@/services/ServiceCenter';

/** One server in the overview. A slot without an island is empty sky. */
export class JZLXServiceInfoItemScript extends Script {
  imageCityIcon = node(Node);
  labServiceName = node(Label);
  labScore = node(Label);
  imageRed = node(Node);
  boxBattleEffect = optional(Node);

  /**
   * Undefined for an empty slot. The dot then stays dark and a tap leads nowhere.
   */
  #island: msgJuezhanlingxiao.Island | undefined;

  override onEnable(): void {
    const { JuezhanlingxiaoMassChange, JuezhanlingxiaobossChange } = JZLXServiceEvents;
    this.onClick(this.imageCityIcon, this.#visit);
    // A change in the masses or the boss can alter the red state without a new island being handed
    // over, so the dot asks the service again.
    for (const event of [JuezhanlingxiaoMassChange, JuezhanlingxiaobossChange])
      this.listen(ServiceCenter.jzlxService, event, this.#drawDot);
  }

  updateView(island: msgJuezhanlingxiao.Island | undefined): void {
    this.#island = island;
    this.node.visible = island !== undefined;
    this.labServiceName.text = island?.sid ?? '';
    this.labScore.text = island?.boom ?? '';
    this.#drawDot();
  }

  #drawDot(): void {
    const isLit =
      this.#island !== undefined && ServiceCenter.jzlxService.checkJZLXServiceRedState(this.#island.sid);
    this.imageRed.visible = isLit;
    // Not every layout has this box. Where it exists, it follows the dot.
    if (this.boxBattleEffect) this.boxBattleEffect.active = isLit;
  }

  #visit(): void {
    if (JzlxUtil.needSect() && this.#island)
      LocationUtil.shared.showLocationView(LocationIds.JZLX.JZLXCityMainView, { sid: this.#island.sid });
  }
}
