import { GameConst } from '@/core/const/GameConst';
import { ResourceId } from '@/core/const/items';
import { OsType } from '@/core/const/platform';
import { coins, ingots, props, resource, rewardOf } from './amounts';
import { defineTables } from './defineTables';
import { marked, rules } from './shared';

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

export default defineTables({
  cfgNotchInScene: NOTCHED_SCREENS.map(([type, width, height], index) => ({
    id: index + 1,
    type,
    width,
    height,
    top: 50,
    bottom: 40,
  })),
  cfgRuleTips: [
    {
      id: 1001,
      title: '龙宫寻宝',
      content: rules(
        `每日可进入龙宫${marked('1次')}，持有至尊卡可多进入${marked('1次')}。`,
        '击败殿中守卫，即可从传送阵前往下一座宫殿。',
        `途中可挑选${marked('龙宫祝福')}，助你走得更远。`,
      ),
    },
    {
      id: 1006,
      title: '西天取经',
      content: rules(
        '西行路上劫难重重，须逐关挑战。',
        `首次通过某些关卡，可额外获得${marked('首通奖励')}。`,
        '走得越远，所得的奖励越丰厚。',
      ),
    },
  ],
  // The packages that the game's constants name.
  cfgReward: [
    rewardOf(GameConst.crops_box_gift_score_reward, resource(ResourceId.SectDevote, 200), ingots(50)),
    rewardOf(GameConst.wudaohui_forecast_reward, ingots(100), props(ResourceId.Flower, 5)),
    rewardOf(GameConst.wudaohui_forecast_reward2, ingots(300), props(ResourceId.Flower, 10)),
    rewardOf(GameConst.wudaohui_worship_reward, coins(20000)),
  ],
});
