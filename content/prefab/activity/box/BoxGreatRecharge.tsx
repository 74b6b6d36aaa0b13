/*
 * Lays out the consecutive recharge page: the rule and today's total on the banner, a band that
 * shows off the prizes, and the list of claim rows under it.
 */
import {
  ActivityPage,
  FeastTitle,
  Lacquer,
  PAGE_WIDTH,
  RewardGrid,
  UNDER_FEAST_BANNER,
  VirtualList,
  WIDE_CLAIM_ROW,
} from '@content/kit';
import { takings } from '../rebates/parts';

/**
 * The band is 116 high and the list starts at 126, leaving a gap of 10. Icons of 80 placed at 18
 * sit in the middle of the band.
 */
export default (
  <ActivityPage
    script="game/module/activity/rebates/GreatRecharge"
    banner={{ picture: 'banner_lianchong.jpg', title: '豪华连充', timed: true, children: takings }}
  >
    <Lacquer at={[0, UNDER_FEAST_BANNER, PAGE_WIDTH, 116]}>
      <FeastTitle text={'珍品\n一览'} fontSize={32} stroke={3} x={20} centerY={0} />
      <RewardGrid
        id="showcase"
        line="horizontal"
        cell={80}
        gap={[10, 0]}
        showName={false}
        at={[104, 18, 540, 80]}
      />
    </Lacquer>
    <VirtualList
      id="rows"
      item="prefab/activity/rebates/GreatRechargeItem"
      cell={WIDE_CLAIM_ROW}
      select="none"
      inset={[UNDER_FEAST_BANNER + 126, 0, 0, 0]}
    />
  </ActivityPage>
);
