/*
 * Describes the window of daily activities, a single scrolling list whose rows are filled through
 * the script.
 */
import { PAGE_WIDTH, VirtualList, Window } from '@content/kit';

export default (
  <Window title="日常活动" script="game/module/activity/dailyact/DailyActivityScript">
    <VirtualList
      id="panelList"
      item="prefab/activity/dailyact/DailyActivityItem"
      cell={[PAGE_WIDTH, 266]}
      select="none"
      at={[18, 58, PAGE_WIDTH, 1100]}
    />
  </Window>
);
