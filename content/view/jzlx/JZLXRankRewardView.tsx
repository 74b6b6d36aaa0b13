/*
 * A popup with two pages behind tabs: the ranking by score, and the rewards for the holding sect
 * and for each rank. Each page has a script of its own beside the popup's.
 */
import { Heading, PAGE_WIDTH, Page, RewardGrid, TabBar, ViewStack, VirtualList } from '@content/kit';
import { LIST_X, ListPopup, RankTable, warScript } from './pieces';

/**
 * TabBar finds the ViewStack by the id "pages", and its tabs stand in the order of the pages. Both
 * pages hold a list called panelList, so a lookup has to start from the page and not from the
 * popup.
 */
export default (
  <ListPopup title="排名奖励" script={warScript('JZLXRankRewardScript')}>
    <ViewStack id="pages" inset={[60, 0, 94, 0]}>
      <Page id="boxScoreRankView" script={warScript('JZLXScoreRankScript')}>
        <RankTable
          item="JZLXScoreRankItem"
          headings={['玩家名', '积分', '宗门']}
          empty="尚无人得分"
          top={0}
          bottom={0}
        />
      </Page>
      <Page id="boxScoreRewardView" script={warScript('JZLXScoreRewardScript')}>
        <Heading text="占领宗门奖励" x={28} width={636} />
        <RewardGrid id="sectRewards" centerX={0} y={42} gap={[40, 0]} height={96} middle onLacquer />
        <Heading text="积分排名奖励" at={[28, 178]} width={636} />
        <VirtualList
          id="panelList"
          item="prefab/jzlx/JZLXScoreRewardItem"
          cell={[PAGE_WIDTH, 104]}
          select="none"
          margin={[0, 6]}
          inset={[216, LIST_X, 0, LIST_X]}
        />
      </Page>
    </ViewStack>
    <TabBar id="boxTab" tabs={['积分排名', '奖励']} stack="pages" width={PAGE_WIDTH} x={LIST_X} bottom={16} />
  </ListPopup>
);
