/*
 * Builds the treasury's boxes and their contents. `box` creates the row and its reward package
 * together, `bossBoxes` and `GIFTS` supply the two main kinds, and the export parts the pairs
 * again into `cfgCropsBox` and `cfgReward`.
 */
import { GameConst } from '@/core/const/GameConst';
import { type ItemRef, Quality } from '@/core/const/items';
import {
  BOSS_BOXES,
  BOSS_BOXES_A_SERIES,
  FIRST_GIFT_BOX,
  LEVELS_A_BOSS_BOX,
  SectRule,
  SYSTEM_BOX_LEVEL,
} from '@/core/const/sect/sect';
import { coins, devotion, ingots, props, range, rewardOf } from '../amounts';
import { incomeAt } from '../curve';
import { defineTables } from '../defineTables';
import { PropsId } from '../ids';
import { marked, rules } from '../shared';

const ICON = { boss: 105, gift: 101, great: 103 };

/**
 * Uses `reward` both in the row and as the id of the package, so the two halves always match.
 */
const box = (
  id: number,
  name: string,
  qual: number,
  icon: number,
  score: number,
  reward: number,
  ...items: ItemRef[]
) => ({
  row: { id, name, qual, icon, score, reward },
  contents: rewardOf(reward, ...items),
});

/**
 * One box for each step of a series; box id and reward id advance together with the level.
 */
const bossBoxes = (series: keyof typeof BOSS_BOXES, place: string, firstReward: number) =>
  range(0, BOSS_BOXES_A_SERIES - 1).map(step => {
    const level = BOSS_BOXES[series].level + LEVELS_A_BOSS_BOX * step;
    // The coins grow with the level of the box, while the devotion stays at 5.
    const items = [coins(incomeAt(level, 10).coins), devotion(5)];
    return box(
      BOSS_BOXES[series].id + step,
      `${place}${level}级BOSS宝箱`,
      Quality.Purple,
      ICON.boss,
      5,
      firstReward + step,
      ...items,
    );
  });

/**
 * The position sets the box id and the reward id, so the list is not sorted by score; a new gift
 * goes at the end to keep the existing ids.
 */
const GIFTS: [name: string, qual: number, score: number][] = [
  ['精铁礼盒', 2, 5],
  ['青铜礼盒', 2, 10],
  ['白银礼盒Ⅱ', 3, 30],
  ['黄金礼盒Ⅱ', 4, 75],
  ['铂金礼盒', 4, 150],
  ['钻石礼盒', 5, 300],
  ['王者礼盒', 5, 450],
  ['至尊礼盒', 6, 900],
  ['白银礼盒Ⅰ', 3, 15],
  ['黄金礼盒Ⅰ', 4, 30],
];

/**
 * Amounts are rounded up, so even the smallest gift holds something: a score of 5 gives 1 ingot
 * and 1 fruit, 75 gives 15 and 2, and 900 gives 180 and 18. The icon changes at 150.
 */
const BOXES = [
  box(1, '测试宝箱', Quality.Blue, ICON.gift, 5, 21600001, coins(1000)),
  ...bossBoxes('mingyu', '冥域', 21601001),
  ...bossBoxes('lingxiao', '凌霄', 21602001),
  ...bossBoxes('shenjing', '神禁', 21603001),
  ...GIFTS.map(([name, qual, score], index) =>
    box(
      FIRST_GIFT_BOX + index,
      name,
      qual,
      score < 150 ? ICON.gift : ICON.great,
      score,
      21604001 + index,
      ingots(Math.ceil(score / 5)),
      props(PropsId.GreenFruit, Math.ceil(score / 50)),
    ),
  ),
];

export default defineTables({
  cfgCropsBox: BOXES.map(({ row }) => row),
  cfgReward: [
    ...BOXES.map(({ contents }) => contents),
    rewardOf(GameConst.crops_box_gift_score_reward, devotion(200), ingots(50)),
  ],
  cfgRuleTips: [
    {
      id: SectRule.Treasury,
      title: '宗门宝库',
      content: rules(
        '同门充值，或击杀冥域、神域BOSS时，宗门的每位成员都可领取一个宝箱。',
        `宝箱保留${marked(`${GameConst.crops_box_time / 3600}小时`)}，最多存放${marked(`${GameConst.crops_box_max}个`)}。`,
        `发放宝箱可得积分，每${marked(`${GameConst.crops_box_gift_score}积分`)}可兑换一份礼包，积分最多累积${GameConst.crops_box_gift_score_max}。`,
        `超过${marked(`${SYSTEM_BOX_LEVEL}级`)}后，只有在玩家创建的宗门中才能领取宝箱。`,
      ),
    },
  ],
});
