/*
 * Lays out the sign-in page: the count of days signed on the banner, a progress track with five
 * milestone rewards, and a five-column grid of days beneath.
 */
import {
  ActivityPage,
  Box,
  Glass,
  HBox,
  ink,
  PAGE_WIDTH,
  ProgressBar,
  RedDot,
  RimText,
  UNDER_FEAST_BANNER,
  VirtualList,
} from '@content/kit';
import { SignReward } from '../welfare/signMarks';

/**
 * Sets both the height of the track and the start of the grid, which begins 10 below it.
 */
const TRACK_HEIGHT = 150;

/**
 * The five markers share the id "markers" and have no x of their own, so they start stacked on one
 * spot; this layout does not spread them along the bar.
 */
export default (
  <ActivityPage
    script="game/module/activity/welfare/DailySingInScript"
    banner={{ picture: 'banner_qiandao.jpg', title: '日日有礼', note: '每天凌晨5点刷新签到次数' }}
  >
    <HBox at={[28, 170, 300, 60]} gap={4} align="center">
      <RimText text="累计签到：" fontSize={28} />
      <RimText id="labelDays" fontSize={44} stroke={3} color={ink.heading} />
    </HBox>
    <Glass at={[0, UNDER_FEAST_BANNER, PAGE_WIDTH, TRACK_HEIGHT]}>
      <ProgressBar id="bar" width={612} x={22} y={92} colour="gold" />
      <Box x={25} size={[0, 0]}>
        {Array.from({ length: 5 }, () => (
          <Box id="markers" size={[72, 144]} script="game/module/activity/welfare/SignMarkerScript">
            <SignReward side={72} x={0} y={14} />
            <RimText id="labelDay" fontSize={20} centerX={0} y={116} />
            <RedDot id="imageRed" top={6} />
          </Box>
        ))}
      </Box>
    </Glass>
    <VirtualList
      id="rows"
      item="prefab/activity/welfare/DailySingInItem"
      cell={[124, 136]}
      columns={5}
      gap={[9, 9]}
      select="none"
      inset={[UNDER_FEAST_BANNER + TRACK_HEIGHT + 10, 0, 0, 0]}
    />
  </ActivityPage>
);
