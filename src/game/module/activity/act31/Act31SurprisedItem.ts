/*
 * Draws one task with its icon, its title, the completions left and the tokens it gives, and a
 * button that jumps to the task's place. The row's data is plain configuration, so progress is
 * read from the activity's record at each drawing.
 */
import type { Act31SurpriseDefine } from '@/config/rows/activityTypes';
import { onPaper } from '@/core/const/palette';
import { LANG } from '@/core/text/LANG';
import { Image, Label, Node, node } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { MaterialUtil } from '@/services/bag/MaterialUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { itemsIn } from '../../kit/claims';

/**
 * Takes the first item of the reward as the tokens, so a task's reward must not be empty:
 * `updateItem` reads the count from it.
 */
export const tokensOf = (task: Act31SurpriseDefine) => itemsIn(task.cfgData.reward)[0];

/**
 * Gives 0 where the activity, its `act31` part or the task's entry is absent, so an untouched task
 * shows its full number of times.
 */
export const completionsOf = ({ cfgData: { id, actid } }: Act31SurpriseDefine) =>
  ServiceCenter.activityService.getActivityDataByActId(actid)?.act31?.taskDict[id]?.completeNum ?? 0;

/** One task that drops tokens. */
export class Act31SurprisedItem extends ListItemBase<Act31SurpriseDefine> {
  imageIcon = node(Image);
  labelTitle = node(Label);
  labelLeft = node(Label);
  imageToken = node(Image);
  labelEach = node(Label);
  btnGo = node(Node);

  override onAwake(): void {
    // The task is read at the click, so a row given other data jumps to its new place.
    this.onClick(this.btnGo, () => CommonViewUtil.jumpToView(this.data.cfgData.jump ?? 0));
  }

  override updateItem(): void {
    const { title, icon, times } = this.data.cfgData;
    // With 5 times and 2 completed, 3 are left in the good colour; at 0 the number turns quiet.
    const left = times - completionsOf(this.data);
    this.imageIcon.skin = `atlas/strong/${icon}.png`;
    this.labelTitle.text = title;
    this.labelLeft.text = `${LANG('common.subNumDec')}：${left}`;
    this.labelLeft.color = left > 0 ? onPaper.good : onPaper.quiet;
    this.imageToken.skin = MaterialUtil.getMaterialCfg(tokensOf(this.data))?.iconPath;
    this.labelEach.text = `X${tokensOf(this.data).n}`;
  }
}
