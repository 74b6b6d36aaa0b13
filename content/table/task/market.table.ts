/*
 * Declares task 32, a look into the market. A single stop points at the entrance on the main
 * screen, and once the task is complete the tour leads out by the close button and back to the
 * task box.
 */
import { GuidePointer } from '@/core/const/adventure/task';
import { LocationIds } from '@/core/const/LocationIds';
import { MARKET_VISIT } from '@/core/const/trade/market';
import { lessons } from './lessons';
import { onMainUI, opened, tour } from './steps';

const MARKET = LocationIds.Market.MarketMainView;
const ENTRANCE = 20101;
const CLOSE = 100;

/**
 * There is nothing to pay for, so no `needs` are given and no reward row is made for task 31. The
 * arrow's side takes effect only because the stop has a tip.
 */
export default lessons({
  id: 32,
  des: '逛一逛拍卖行',
  kind: MARKET_VISIT,
  count: 1,
  go: [{ loc: MARKET }],
  steps: tour(
    32,
    [
      {
        at: onMainUI(ENTRANCE),
        until: opened(MARKET),
        tip: '拍卖行里常有便宜的珍品',
        side: GuidePointer.Right,
        isFree: true,
      },
    ],
    [[MARKET, CLOSE]],
  ),
});
