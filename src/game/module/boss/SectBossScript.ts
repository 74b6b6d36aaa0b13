/*
 * Fills the page with the sect bosses and opens one drawer by itself a little later. The rows ask
 * for room through a service event, which the page turns into a change of size in the list.
 */
import type { CropsBossDefine } from '@/config/rows/boss';
import { SectBossServiceEvents } from '@/core/events/sect/SectBossServiceEvents';
import { LANG } from '@/core/text/LANG';
import { Label, type Node, node, timers } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { ServiceCenter } from '@/services/ServiceCenter';
import { BossPageBase } from './BossPageBase';
import type { SectBossItemScript } from './SectBossItemScript';

const FIRST_DRAWER_MS = 300;

/** The list of the sect bosses; the drawer of the one that is up, or comes next, opens by itself. */
export class SectBossScript extends BossPageBase {
  list = node(CustomListScript<CropsBossDefine>);
  labelNeed = node(Label);
  labelBottom = node(Label);

  protected fill(): void {
    const { cfgService, sectBossService } = ServiceCenter;
    const rows = [...cfgService.bossContainer.getSectBossDefines()];
    // The listener is set before the list is filled, so no request from a row is missed.
    this.listen(sectBossService, SectBossServiceEvents.ChangSectBossItemSize, ({ data }) =>
      this.list.changeItemSizeByIndex(data.index, data.size),
    );
    this.labelNeed.text = LANG(
      'common.numberdes',
      cfgService.bossContainer.getSectBossRewardDefines()[0].cfgData.min,
    );
    this.labelBottom.text = LANG('boss.sectbottomdes');
    this.list.setParam(rows);
    // The list gets a moment to build its rows first. The turns are worked out inside the timer,
    // so they reflect the state at that time.
    timers.once(this, FIRST_DRAWER_MS, () => {
      const turns = rows.map(turnOf);
      // Turns of 500, 0 and 900 pick index 1. On a tie the first row wins, also when no boss has a
      // known time.
      this.list.selectItem(turns.indexOf(Math.min(...turns)));
    });
  }

  getGuideNode(cell: number): Node | undefined {
    // Undefined when the list has no row script for the cell.
    return (this.list.getItemListScriptByIndex(cell) as SectBossItemScript | undefined)?.btnJoin;
  }
}

/** The lower, the sooner. */
function turnOf({ cfgData: { actid } }: CropsBossDefine): number {
  const { activityService } = ServiceCenter;
  if (activityService.activityIsOpenByActId(actid)) return 0;
  // An opening time is above 0, so a boss that is up comes before it; one without data goes last.
  return activityService.getActivityDataByActId(actid)?.openTime ?? Number.POSITIVE_INFINITY;
}
