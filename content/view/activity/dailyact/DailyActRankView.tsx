/*
 * Describes the popup of ranking rewards, a list with one row per rank under fixed column
 * headings.
 */
import { Box, ink, PAGE_WIDTH, Popup, Text, VirtualList } from '@content/kit';

/**
 * The headings lie outside the list, so they stay put while it scrolls. They end at 60 + 44 = 104,
 * and the list begins at 112.
 */
export default (
  <Popup title="排名奖励" size={[692, 820]} script="game/module/activity/dailyact/DailyActRankScript">
    <Box at={[18, 60, PAGE_WIDTH, 44]} fill="#0B171C80">
      <Text text="积分排名" fontSize={22} bold color={ink.heading} x={86} centerY={0} />
      <Text text="奖励" fontSize={22} bold color={ink.heading} x={440} centerY={0} />
    </Box>
    <VirtualList
      id="panelList"
      item="prefab/activity/dailyact/DailyActRankItem"
      cell={[PAGE_WIDTH, 104]}
      select="none"
      margin={[0, 6]}
      inset={[112, 18, 20, 18]}
    />
  </Popup>
);
