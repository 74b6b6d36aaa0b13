/*
 * Lays out the daily rebate page: today's recharge on the banner, a scrolling list of tiers, and
 * the grand prize pinned below it.
 */
import {
  ActivityPage,
  ClaimRow,
  Heading,
  PAGE_WIDTH,
  UNDER_FEAST_BANNER,
  VirtualList,
  WIDE_CLAIM_ROW,
} from '@content/kit';
import { takings } from '../rebates/parts';

/**
 * The list stops 200 short of the bottom to leave room for the heading and lastRow, which runs the
 * same script as the list rows.
 */
export default (
  <ActivityPage
    script="game/module/activity/rebates/DayRebate"
    banner={{ picture: 'banner_fanli.jpg', title: '天天返利', timed: '活动剩余时间：', children: takings }}
  >
    <VirtualList
      id="rows"
      item="prefab/activity/rebates/GreatRechargeItem"
      cell={WIDE_CLAIM_ROW}
      select="none"
      inset={[UNDER_FEAST_BANNER, 0, 200, 0]}
    />
    <Heading text="压轴大奖" at={[8, 786, PAGE_WIDTH - 16, 32]} />
    <ClaimRow id="lastRow" wide y={824} script="game/module/activity/rebates/GreatRechargeItem" />
  </ActivityPage>
);
