/*
 * Supplies the margins for phones with a cut-out and the reward packages whose ids are set in
 * `GameConst`.
 */
import { GameConst } from '@/core/const/GameConst';
import { ResourceId } from '@/core/const/items';
import { OsType } from '@/core/const/platform';
import { coins, ingots, props, rewardOf } from './amounts';
import { defineTables } from './defineTables';

/** The screens of phones with a cut-out, in pixels. */
const NOTCHED_SCREENS = [
  [OsType.IOS, 1125, 2436],
  [OsType.IOS, 828, 1792],
  [OsType.IOS, 1242, 2688],
  [OsType.Android, 1080, 2240],
  [OsType.Android, 1440, 3120],
  [OsType.Android, 720, 1544],
  [OsType.Android, 720, 1520],
  [OsType.Android, 1080, 2340],
  [OsType.Android, 1080, 2248],
  [OsType.Android, 1080, 2220],
  [OsType.Android, 720, 1424],
];

/**
 * Every listed screen gets the same margins, 50 at the top and 40 at the bottom. Row ids follow
 * the order of the list, so a new screen goes at the end if the others are to keep theirs.
 */
export default defineTables({
  cfgNotchInScene: NOTCHED_SCREENS.map(([type, width, height], index) => ({
    id: index + 1,
    type,
    width,
    height,
    top: 50,
    bottom: 40,
  })),
  // The packages that the game's constants name.
  cfgReward: [
    rewardOf(GameConst.wudaohui_forecast_reward, ingots(100), props(ResourceId.Flower, 5)),
    rewardOf(GameConst.wudaohui_forecast_reward2, ingots(300), props(ResourceId.Flower, 10)),
    rewardOf(GameConst.wudaohui_worship_reward, coins(20000)),
  ],
});
