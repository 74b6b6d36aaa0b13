import type { Act15ExplainDefine } from '@/config/rows/activityTypes';
import type { LocationIds } from '@/core/const/LocationIds';
import { node } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';

interface OddsArgs {
  listData: readonly Act15ExplainDefine[];
}

const LINE_STEP = 106;
const MOST_ROWS = 10;
/** The title and the frame's foot, less the gap after the last row. */
const AROUND_LINES = 94;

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
