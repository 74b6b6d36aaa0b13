/*
 * Runs the feast's turntable for one draw or ten. A draw checks the price, lets the turntable ask
 * the server through send, and ends in settled, which draws the view again. While the turntable is
 * drawing, new draws are turned away and the log is held back. A player who can't pay is sent to
 * the task window, where the cards are earned.
 */
import { ActType } from '@/core/const/activity/activity';
import { LocationIds } from '@/core/const/LocationIds';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { Node, node } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { LocationUtil } from '@/game/view/LocationUtil';
import type { msgActivity } from '@/generated/messages';
import { owns } from '@/services/activity/redRules';
import { ServiceCenter } from '@/services/ServiceCenter';
import { MaterialCostScript } from '../../material/MaterialCostScript';
import { type ActivityViewArgs, ActivityViewBase } from '../ActivityViewBase';
import { TurntableScript } from '../draws/TurntableScript';

const tables = () => ServiceCenter.cfgService.activityContainer;

/** The turntable of the opening feast. */
export class Act35MainScript extends ActivityViewBase {
  protected readonly actType = ActType.ActType35;

  turntable = node(TurntableScript);
  btnTasks = node(Node);
  redTasks = node(Node);
  logs = node(CustomListScript<msgActivity.DrawLog>);
  btnOne = node(Node);
  btnTen = node(Node);
  redOne = node(Node);
  redTen = node(Node);
  costOne = node(MaterialCostScript);
  costTen = node(MaterialCostScript);

  override onAwake(): void {
    this.onClick(this.btnOne, this.#spend, false);
    this.onClick(this.btnTen, this.#spend, true);
    this.onClick(this.btnTasks, this.#showTasks);
  }

  override onEnable(): void {
    // The slots are filled in the order of the defines, and send later names one of them by its
    // index.
    this.turntable.show(
      tables()
        .getAct35TurntableDefines(this.actId)
        .map(row => row.reward),
    );
    super.onEnable();
  }

  protected draw(): void {
    const [one, ten] = [this.#priceOf(false), this.#priceOf(true)];
    this.costOne.updateMaterial(one);
    this.costTen.updateMaterial(ten);
    this.redOne.visible = owns(one);
    this.redTen.visible = owns(ten);
    this.redTasks.visible = ServiceCenter.activityService.checkAct35TaskRedState(this.actId);
    // The log would give the prize away.
    if (!this.turntable.isDrawing) this.logs.updateView(this.record.act35?.logs.toReversed());
  }

  /**
   * One draw and ten have prices of their own, so ten needn't cost ten times one. The activity
   * must have a row in the config.
   */
  #priceOf(isTen: boolean) {
    return tables().getAct35Define(this.actId)!.cfgData[isTen ? 'cost10' : 'cost1'][0];
  }

  /**
   * Serves both buttons and the turntable's again action, so a repeated draw passes the same
   * checks as the first.
   */
  #spend(isTen: boolean): void {
    if (this.turntable.isDrawing) return;
    if (!owns(this.#priceOf(isTen))) {
      // A repeated draw can get here with the reward panel still open, so that is closed before
      // the tasks are shown.
      LocationUtil.shared.removeLocationView(LocationIds.Common.RewardPanel2);
      this.#showTasks();
      Tips.shared.showTips(LANG('activity.act35tasktips'));
      return;
    }
    void this.turntable.draw({
      costMaterial: this.#priceOf(isTen),
      againBtnDes: LANG('activity.act35btndec', isTen ? 10 : 1),
      isSynEffect: true,
      send: async () => {
        const reply = await ServiceCenter.activityService.activityAct35Loot(this.actId, isTen);
        const row = tables().getAct35TurntableDefine(reply?.turntableIds[0]);
        // Orders count from 1 and slots from 0, so order 3 stops at slot 2, and a missing row at
        // slot 0. A draw of ten stops at the slot of its first id but hands over the awards of the
        // whole reply. Without a reply, nothing but the empty reply is passed on.
        return reply && { slot: (row?.cfgData.order ?? 1) - 1, awards: reply.awards };
      },
      again: () => this.#spend(isTen),
      // Fills in the log that draw held back. The turntable must have left its drawing state by
      // now, or the log would be skipped again.
      settled: () => this.draw(),
    });
  }

  #showTasks(): void {
    LocationUtil.shared.showLocationView(LocationIds.Activity.Act35TaskMainView, { actId: this.actId });
  }
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Activity.Act35MainView]: ActivityViewArgs;
  }
}
