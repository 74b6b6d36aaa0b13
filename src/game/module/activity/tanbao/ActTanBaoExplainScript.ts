import type { Act15ExplainDefine } from '@/config/rows/activityTypes';
import type { LocationIds } from '@/core/const/LocationIds';
import { node } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';

interface OddsArgs {
  listData: readonly Act15ExplainDefine[];
}

const LINE_STEP = 56;
const MOST_ROWS = 14;
/** The frame and the sheet's margins. */
const AROUND_LINES = 118;

/** The odds of a draw, two to a row; it is as high as they are. */
export class ActTanBaoExplainScript extends ViewScriptBase<OddsArgs> {
  lines = node(CustomListScript<Act15ExplainDefine>);

  override onEnable(): void {
    const { listData = [] } = this.args;
    this.node.height = AROUND_LINES + LINE_STEP * Math.min(Math.ceil(listData.length / 2), MOST_ROWS);
    this.lines.setParam(listData);
  }
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Activity.ActTanBaoExplainView]: OddsArgs;
  }
}
