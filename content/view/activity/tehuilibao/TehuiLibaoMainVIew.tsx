/*
 * Lays out the special offers window, with activity tabs above two pages: flash sales as a plain
 * list, and a discount shop with a banner and a grid. Each page has its own script.
 */
import {
  ACTIVITY_PAGE,
  ActivityTabs,
  Box,
  FeastBanner,
  ink,
  PAGE_WIDTH,
  RimText,
  VirtualList,
  Window,
} from '@content/kit';
import { GOOD_CELL, SALE_CELL } from './cells';

const SCRIPTS = 'game/module/activity/tehuilibao';
const PREFABS = 'prefab/activity/tehuilibao';

/**
 * Both pages fill the same box, so one must be hidden while the other shows. The goods start 10
 * below the 220 high banner, and three cells of 212 take 636 of the width.
 */
export default (
  <Window title="特惠礼包" script={`${SCRIPTS}/TehuiMainView`}>
    <ActivityTabs at={[18, 52, 270, 120]} />
    <RimText
      text="每日上新 过时不候"
      font="Brush"
      bold={false}
      fontSize={40}
      color={ink.heading}
      right={36}
      y={90}
    />
    <Box at={[18, 178, ...ACTIVITY_PAGE]}>
      <Box id="flashSales" inset={0} script={`${SCRIPTS}/XsmsScript`}>
        <VirtualList id="sales" item={`${PREFABS}/XsmsItem`} cell={SALE_CELL} select="none" inset={0} />
      </Box>
      <Box id="discounts" inset={0} script={`${SCRIPTS}/ZksdScript`}>
        <FeastBanner
          picture="bg_zhekou.jpg"
          height={220}
          title="折扣商店"
          note="全场低至三折，售完即止"
          timed
        />
        <VirtualList
          id="goods"
          item={`${PREFABS}/ZksdItem`}
          cell={GOOD_CELL}
          columns={3}
          select="none"
          at={[0, 230, PAGE_WIDTH, 750]}
        />
      </Box>
    </Box>
  </Window>
);
