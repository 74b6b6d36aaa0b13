/*
 * Runs the fortune draw: it checks the price, asks the server for a sum, lets the reels roll to it
 * and then shows the awards. The record and the log may already hold the result while the reels
 * still turn, so draw holds back what would reveal it. That wait has two parts: #isAsking covers
 * the request, and the reels' isPlaying covers the roll. After both, a further draw brings the
 * view up to date.
 */
import { ActType } from '@/core/const/activity/activity';
import { OPENING_FEAST } from '@/core/const/activity/draws';
import type { ItemRef } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { Digits, Label, Node, node } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { LocationUtil } from '@/game/view/LocationUtil';
import type { msgActivity } from '@/generated/messages';
import { owns } from '@/services/activity/redRules';
import { ServiceCenter } from '@/services/ServiceCenter';
import { MaterialCostScript } from '../../material/MaterialCostScript';
import { type ActivityViewArgs, ActivityViewBase } from '../ActivityViewBase';
import { Act36AnimationScript } from './Act36AnimationScript';

/** The fortune draw: a cat for a sum of ingots. */
export class Act36MainScript extends ActivityViewBase {
  protected readonly actType = ActType.ActType36;

  fontMost = node(Digits);
  reels = node(Act36AnimationScript);
  logs = node(CustomListScript<msgActivity.DrawLog>);
  labelNote = node(Label);
  cost = node(MaterialCostScript);
  btnDraw = node(Node);

  /** The record comes before the reply, and its log would give the sum away. */
  #isAsking = false;

  override onAwake(): void {
    this.labelNote.text = LANG('activity.act36dec');
    this.onClick(this.btnDraw, this.#spend);
  }

  protected draw(): void {
    this.cost.updateMaterial(this.#next.cost[0]);
    // The cost above may change at once, as it doesn't tell the sum won. The top sum and the log
    // wait for the reels.
    if (this.#isAsking || this.reels.isPlaying) return;
    this.fontMost.value = String(this.#next.show);
    this.logs.updateView(this.record.act36?.logs.toReversed());
  }

  get #next() {
    return ServiceCenter.cfgService.activityContainer.getAct36DefineByNum(this.record.act36?.num, this.actId)!
      .cfgData;
  }

  async #spend(): Promise<void> {
    const { activityService } = ServiceCenter;
    if (!owns(this.#next.cost)) {
      Tips.shared.showTips(LANG('activity.act36tips'));
      // The cards are earned in the opening feast, so its tasks are offered only while that
      // activity is open.
      if (activityService.activityIsOpenByActId(OPENING_FEAST))
        LocationUtil.shared.showLocationView(LocationIds.Activity.Act35TaskMainView, {
          actId: OPENING_FEAST,
        });
      return;
    }
    this.#isAsking = true;
    const reply = await activityService.activityAct36Loot(this.actId);
    this.#isAsking = false;
    // #isAsking is already false here, so from now on the rolling reels must hold the log back.
    if (reply) this.#roll(reply.awards);
    // The reels of the last draw may have stopped meanwhile.
    else if (!this.destroyed) this.draw();
  }

  #roll(awards: readonly ItemRef[]): void {
    // The window may be gone by the time the reply comes. The awards are still announced, but
    // there are no reels left to roll.
    if (this.destroyed) {
      Tips.shared.showMaterials(awards);
      return;
    }
    // The reels also report when the window closes, so the awards are shown in any case, while the
    // redraw is bound to the view being enabled.
    const redraw = this.whileEnabled(this.draw);
    this.reels.play(awards[0]?.n ?? 0, () => {
      Tips.shared.showMaterials(awards);
      redraw();
    });
  }
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Activity.Act36MainView]: ActivityViewArgs;
  }
}
