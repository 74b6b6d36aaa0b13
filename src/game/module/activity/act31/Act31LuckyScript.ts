/*
 * Runs a turntable paid in tokens, with a single and a tenfold draw. `draw` fills the wheel and
 * renews the token count and the costs, while `#spend` checks the tokens and hands the turntable a
 * set of callbacks. Through these the turntable sends the request, repeats the draw and has the
 * page redrawn once it has settled. A player short of tokens is sent to the tasks instead.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { AlertStyle } from '@/core/const/views';
import { ActivityServiceEvents } from '@/core/events/activity/ActivityServiceEvents';
import { LANG } from '@/core/text/LANG';
import { Image, Label, Node, node } from '@/engine';
import { AlertUtil } from '@/game/view/AlertUtil';
import { LocationUtil } from '@/game/view/LocationUtil';
import { owns } from '@/services/activity/redRules';
import { MaterialUtil } from '@/services/bag/MaterialUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { MaterialCostScript } from '../../material/MaterialCostScript';
import { ActivityBaseScript } from '../ActivityBaseScript';
import { TurntableScript } from '../draws/TurntableScript';

const tables = () => ServiceCenter.cfgService.activityContainer;

/** The carnival's turntable. */
export class Act31LuckyScript extends ActivityBaseScript {
  turntable = node(TurntableScript);
  labelDes = node(Label);
  imageToken = node(Image);
  labelTokens = node(Label);
  btnAdd = node(Node);
  btnOne = node(Node);
  btnTen = node(Node);
  costOne = node(MaterialCostScript);
  costTen = node(MaterialCostScript);

  /**
   * The slots are set at the first drawing only; later ones, which follow each change of the
   * activities, renew just the token count and the costs.
   */
  #isFilled = false;

  override onAwake(): void {
    this.labelDes.text = LANG('activity.act31dec2');
    this.onClick(this.btnOne, this.#spend, false);
    this.onClick(this.btnTen, this.#spend, true);
    this.onClick(this.btnAdd, this.#showTasks);
  }

  protected override draw(): void {
    if (!this.#isFilled)
      this.turntable.show(
        tables()
          .getAct31TurntableDefines(this.actId)
          .map(row => row.reward),
      );
    this.#isFilled = true;
    const token = this.#priceOf(false);
    this.imageToken.skin = MaterialUtil.getMaterialCfg(token)?.iconPath;
    this.labelTokens.text = MaterialUtil.getMeterialCount(token);
    this.costOne.updateMaterial(token);
    this.costTen.updateMaterial(this.#priceOf(true));
  }

  #priceOf(isTen: boolean) {
    // Only the first item of a cost is used. The activity must have a cost row, or this throws.
    return tables().getAct31CostDefine(this.actId)!.cfgData[isTen ? 'cost10' : 'cost1'][0];
  }

  #spend(isTen: boolean): void {
    // Clicks during a running draw are dropped, so a second request can't overlap the first.
    if (this.turntable.isDrawing) return;
    // A repeated draw comes through here too, so it can end in this alert once the tokens have run
    // out.
    if (!owns(this.#priceOf(isTen))) {
      AlertUtil.show(LANG('activity.act31dec5'), {
        style: AlertStyle.SingleButton,
        handler: this.whileEnabled(this.#showTasks),
      });
      return;
    }
    void this.turntable.draw({
      costMaterial: this.#priceOf(isTen),
      againBtnDes: LANG('activity.act31dec6', isTen ? 10 : 1),
      isSynEffect: true,
      // The wheel stops by the first id in the reply, even for a tenfold draw. `order` counts from
      // 1 and slots from 0, so order 3 is slot 2, and an unknown row falls back to slot 0. An
      // empty reply is passed on without a slot.
      send: async () => {
        const reply = await ServiceCenter.activityService.activityAct31Loot(this.actId, isTen);
        const row = tables().getAct31TurntableDefine(reply?.turntableIds[0]);
        return reply && { slot: (row?.cfgData.order ?? 1) - 1, awards: reply.awards };
      },
      again: () => this.#spend(isTen),
      settled: () => this.redraw(),
    });
  }

  #showTasks(): void {
    // The tasks can be called for while this panel is still up, so it is closed before the event
    // goes out.
    LocationUtil.shared.removeLocationView(LocationIds.Common.RewardPanel2);
    this.node.send(ActivityServiceEvents.Act31ClickLuckyGo);
  }
}
