/*
 * Shows the recommended lineups as a single-column virtual list under a banner; the size of a row
 * comes from the item prefab's own module, so the two stay in step.
 */
import { PAGE_WIDTH, TopBanner, VirtualList, Window } from '@content/kit';
import { LINEUP_ROW } from '@content/prefab/call/CallRecommendItem';

export default (
  <Window id="CallRecommendView" script="game/module/call/CallRecommendScript" title="推荐阵容">
    <TopBanner picture="bg_lineups.jpg" title="前人阵图" note="三位伙伴一只宠物，各有打法。" at={[18, 58]} />
    <VirtualList
      id="lineups"
      item="prefab/call/CallRecommendItem"
      cell={LINEUP_ROW}
      margin={[4, 8]}
      at={[18, 286, PAGE_WIDTH, 870]}
    />
  </Window>
);
