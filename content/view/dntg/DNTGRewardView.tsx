/*
 * Lays out two tabs of prizes, one by floor reached and one by rank, as a banner over a table.
 * Neither page has a script, so the window's script serves both lists.
 */
import {
  Box,
  Image,
  ink,
  PAGE_WIDTH,
  Page,
  RimText,
  TabWindow,
  Text,
  TopBanner,
  VirtualList,
} from '@content/kit';

/**
 * The caption row is 44 high and the list starts at 52, which leaves a gap of 8. Captions stand at
 * fixed places and must match the columns of the row prefab.
 */
const Prizes = ({ id, item, head }: { id: string; item: string; head: string }) => (
  <Box inset={[230, 0, 0, 0]}>
    <Box size={[PAGE_WIDTH, 44]} fill="#0B171C80">
      <Text
        text={head}
        fontSize={22}
        bold
        color={ink.heading}
        x={20}
        width={220}
        align="center"
        centerY={0}
      />
      <Text text="奖励" fontSize={22} bold color={ink.heading} x={440} centerY={0} />
    </Box>
    <VirtualList id={id} item={item} cell={[PAGE_WIDTH, 104]} inset={[52, 0, 0, 0]} />
  </Box>
);

const floors = (
  <Page>
    <TopBanner picture="bg_dntg.jpg" title="直上九重" note="积分攒满即可晋升，首次到达每一层都有奖励" />
    <Prizes id="panList1" item="prefab/dntg/DNTGRiseRewardItem" head="层数" />
  </Page>
);

const ranks = (
  <Page>
    <TopBanner picture="bg_dntg.jpg" title="名动天庭">
      <Box at={[26, 92, 220, 64]}>
        <Image id="imageTitleIcon" centered />
      </Box>
      <RimText text="九天仙尊击杀" at={[26, 164]} width={220} align="center" />
    </TopBanner>
    <Prizes id="panList2" item="prefab/activity/dailyact/DailyActRankItem" head="积分排名" />
  </Page>
);

/**
 * The lists need different ids, as one script handles both.
 */
export default (
  <TabWindow
    title="奖励"
    script="game/module/dntg/DNTGRewardScript"
    tabs={[
      { caption: '晋升', page: floors },
      { caption: '排名奖励', page: ranks },
    ]}
  />
);
