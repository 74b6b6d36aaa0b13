/*
 * Fills the details window of one activity from its config row. The arguments carry an id and a
 * type, from which #row is looked up afresh at each read; prepare uses it to refuse an unknown
 * activity, onEnable to fill the labels.
 */
import type { LocationIds } from '@/core/const/LocationIds';
import { Label, Node, node } from '@/engine';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { ServiceCenter } from '@/services/ServiceCenter';
import { MaterialListScript } from '../material/MaterialListScript';

export enum TipsType {
  Daily = 1,
  Timed = 2,
}

interface TipsArgs {
  id: number;
  type: TipsType;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.DailyTask.DailyTaskTipsView]: TipsArgs;
  }
}

/** When an activity takes place, who may join, and what it yields. */
export class DailyTaskTips extends ViewScriptBase<TipsArgs> {
  labelTitle = node(Label);
  labelTime = node(Label);
  labelOpen = node(Label);
  labelDes = node(Label);
  boxRewards = node(Node);
  rewards = node(MaterialListScript);

  /**
   * onEnable reads the row without a check, so it relies on this answer being false for an id
   * without a row.
   */
  protected override prepare(): boolean {
    return this.#row !== undefined;
  }

  override onEnable(): void {
    const { name, time = '', dailyDes1 = '', dailyDes2 = '', reward = [] } = this.#row!.cfgData;
    this.labelTitle.text = name;
    this.labelTime.text = time;
    this.labelOpen.text = dailyDes1;
    this.labelDes.text = dailyDes2;
    this.boxRewards.visible = reward.length > 0;
    this.rewards.updataMaterials(reward);
  }

  get #row() {
    const { dailyTaskMap, dailyTaskTimeMap } = ServiceCenter.cfgService.dailyTaskContainer;
    // The type picks the map, and whatever isn't Timed falls to the daily tasks.
    return (this.args.type === TipsType.Timed ? dailyTaskTimeMap : dailyTaskMap).get(this.args.id);
  }
}
