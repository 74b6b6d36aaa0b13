/*
 * Sets the present bounty level beside the next one, each time the window is enabled. Each column
 * takes its total and its qualities from the level table, and the row after the present one
 * decides whether the condition for rising or the mark of the top level is shown.
 */
import { Quality } from '@/core/const/items';
import { LANG } from '@/core/text/LANG';
import { Label, Node, node, nodes } from '@/engine';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { ServiceCenter } from '@/services/ServiceCenter';

/** What the present bounty level brings, and the next. */
export class OfferTaskLevelViewScript extends ViewScriptBase {
  labelLevels = nodes(Label);
  labelTotals = nodes(Label);
  columns = nodes(Node);
  imageArrow = node(Node);
  boxNext = node(Node);
  labelCondition = node(Label);
  labelTop = node(Node);

  override onEnable(): void {
    const { cfgService, playerService, taskService } = ServiceCenter;
    const { offerTaskLevelMap, offerTaskMap } = cfgService.coreContainer;
    const level = taskService.getCurOfferLevel();
    for (const [sheet, column] of this.columns.entries()) {
      // Column 0 is the present level and column 1 the next. Beyond the last level the defaults
      // give a total of 0 and no quality lines.
      const { total = 0, task = {} } = offerTaskLevelMap.get(level + sheet)?.cfgData ?? {};
      const qualities = Object.keys(task).map(id => offerTaskMap.get(id)?.cfgData.qual);
      this.labelLevels[sheet].text = level + sheet + LANG('common.level');
      this.labelTotals[sheet].text = total;
      for (const [index, line] of column.nodes.entries())
        line.visible = qualities.includes(Quality.Green + index);
    }
    // A missing next row means the top level; otherwise this is the player level that the next one
    // asks for.
    const needed = offerTaskLevelMap.get(level + 1)?.cfgData.level;
    this.labelTop.visible = needed === undefined;
    this.labelCondition.visible = this.boxNext.visible = this.imageArrow.visible = !this.labelTop.visible;
    if (needed)
      this.labelCondition.text = `${LANG('offerTask.upgradeDes', needed)}(${playerService.userInfo.level}/${needed})`;
  }
}
