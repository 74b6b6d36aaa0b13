/*
 * Lays out the outcome of an event: the title won on a banner, the ranking, the player's own rank
 * and score, and the rewards.
 */
import {
  Box,
  Glass,
  HBox,
  Heading,
  Image,
  ink,
  PAGE_WIDTH,
  RANK_ROW,
  RewardGrid,
  RimText,
  Text,
  TopBanner,
  VirtualList,
  Window,
} from '@content/kit';

/**
 * Kept as literals so that 'center' still fits the props it is spread into.
 */
const line = { gap: 6, align: 'center', centerY: 0 } as const;
const value = { bold: true, color: ink.heading };

/**
 * The title's icon is centred in a box as wide as the name under it, so both share a middle
 * whatever the picture's size. The list ends at 878 and the strip at 952, which leaves the rest
 * for the rewards.
 */
export default (
  <Window title="活动结束" script="game/module/dntg/DNTGResultScript">
    <TopBanner picture="bg_dntg.jpg" at={[18, 58]}>
      <RimText id="labelDes" fontSize={26} at={[26, 24]} width={330} leading={8} wrap />
      <Box at={[26, 108, 220, 64]}>
        <Image id="imageTitleIcon" centered />
      </Box>
      <RimText id="labelTitleName" color={ink.title} at={[26, 174]} width={220} align="center" />
    </TopBanner>
    <VirtualList
      id="panelList"
      item="prefab/dntg/DNTGResultItem"
      cell={RANK_ROW}
      gap={[0, 8]}
      at={[18, 288, PAGE_WIDTH, 590]}
    />
    <Glass at={[18, 888, PAGE_WIDTH, 64]}>
      <HBox x={22} {...line}>
        <Text text="我的排名：" />
        <Text id="labelRank" {...value} />
      </HBox>
      <HBox right={22} {...line}>
        <Text text="积分：" />
        <Text id="labelScore" {...value} />
      </HBox>
    </Glass>
    <Heading text="获得奖励" x={30} y={966} width={632} />
    <RewardGrid
      id="materialList"
      line="horizontal"
      gap={[40, 0]}
      middle
      onLacquer
      at={[18, 1006, PAGE_WIDTH, 124]}
    />
  </Window>
);
