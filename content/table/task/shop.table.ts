/*
 * Declares task 10, a first purchase in the shop. The tour goes from the entrance to the discounts
 * tab, to one offer and into the buying window, and afterwards out of the shop.
 */
import { GuidePointer } from '@/core/const/adventure/task';
import { LocationIds } from '@/core/const/LocationIds';
import { TaskType } from '@/core/const/TaskType';
import { GuideTrigger } from '@/core/events/GuideTrigger';
import { FIRST_PURCHASE } from '../trade/shop.table';
import { lessons } from './lessons';
import { onMainUI, opened, tour } from './steps';

const SHOP = LocationIds.Shop.ShopMain;
const BUYING = LocationIds.Common.ShopBuyView;
const ENTRANCE = 20102;
/**
 * `DISCOUNTS` is both the tab's node and the number its cue reports.
 */
const [DISCOUNTS, SECOND_OFFER, CLOSE, LEADS_ON] = [1, 7, 100, 1000];

/**
 * Task 9 pays `FIRST_PURCHASE`, so the purchase does not depend on savings. If the buying window
 * is closed without buying, the stop on the offer starts again.
 */
export default lessons({
  id: 10,
  des: '在商店购买1次道具',
  kind: TaskType.ShopBuy,
  count: 1,
  go: [{ loc: SHOP }],
  needs: [FIRST_PURCHASE],
  steps: tour(
    10,
    [
      { at: onMainUI(ENTRANCE), until: opened(SHOP), tip: '商店每天都有折扣', side: GuidePointer.Right },
      { at: [SHOP, DISCOUNTS], until: [GuideTrigger.TriggerShopTabChange, DISCOUNTS] },
      {
        at: [SHOP, SECOND_OFFER],
        until: opened(BUYING),
        tip: '先备些草料，坐骑很快就来',
        side: GuidePointer.Down,
        isFree: true,
      },
      { at: [BUYING, LEADS_ON], isFree: true },
    ],
    [[SHOP, CLOSE]],
  ),
});
