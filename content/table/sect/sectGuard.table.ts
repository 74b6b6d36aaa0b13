/*
 * Builds the tables for defending the sect: one map with the posts where monsters appear, the NPC,
 * scores by monster quality, and boxes opened by score. `BOXES` holds each threshold together with
 * its package, and the export splits them into box rows and reward rows that meet in the package
 * id. The rule text takes the thresholds from the same list.
 */
import { ActType } from '@/core/const/activity/activity';
import { NpcType } from '@/core/const/adventure/map';
import { GameConst } from '@/core/const/GameConst';
import { ResourceId } from '@/core/const/items';
import { GUARD, SectFunction, SectRule } from '@/core/const/sect/sect';
import { SceneEventKey } from '@/core/events/adventure/SceneEventKey';
import { fieldPlaces } from '../../map/places';
import { timedEvent } from '../adventure/dailyTasks';
import { field } from '../adventure/map.table';
import { coins, props, rewardOf } from '../amounts';
import { defineTables } from '../defineTables';
import { JumpId, PropsId } from '../ids';
import { marked, rules } from '../shared';

/** By the score that opens them. */
const BOXES = [200, 400, 800].map((score, index) => ({
  score,
  contents: rewardOf(
    21300001 + index,
    props(PropsId.RedFruit, 1 + index),
    props(ResourceId.Wash, score / 100),
    coins(100 * score),
  ),
}));

/** Where monsters appear: in the great clearing, and two in each small one. */
const POSTS = [
  ...fieldPlaces.posts,
  ...fieldPlaces.round.flatMap(({ x, y }) => [
    { x: x - 1, y },
    { x: x + 1, y },
  ]),
];

/**
 * The amounts in a box grow with its threshold: 200 points give 1 fruit, 2 `Wash` and 20,000
 * coins, while 800 give 3, 8 and 80,000. A threshold should stay a multiple of 100, as the `Wash`
 * amount is the score divided by that. The points for each quality in `cfgCropsGuare` are typed
 * again in the rules and need to be changed in both places.
 */
export default defineTables({
  cfgMap: [field(GUARD.map, '山门外', 'maple', { synchro: 1, aiMove: POSTS })],
  cfgNpc: [
    { id: GUARD.npc, type: NpcType.Placed, direction: 1, openParam: { evt: SceneEventKey.SectGuard } },
  ],
  cfgCropsGuare: [
    { id: 2, score: 10, contribu: 20 },
    { id: 3, score: 20, contribu: 30 },
    { id: 4, score: 50, contribu: 50 },
    { id: 5, score: 100, contribu: 80 },
  ],
  cfgCropsGuareBox: BOXES.map(({ score, contents }, index) => ({
    id: index + 1,
    score,
    reward: contents.id,
    des: `积分达${score}分`,
  })),
  cfgReward: BOXES.map(({ contents }) => contents),
  cfgRuleTips: [
    {
      id: SectRule.Guard,
      title: '守卫宗门',
      content: rules(
        `击败来犯的妖魔，可得积分与${marked('宗门贡献')}。`,
        `绿、蓝、紫、橙品各值${marked('10、20、50、100')}分。`,
        `积分达到${marked(BOXES.map(({ score }) => score).join('、'))}时各可领取一个宝箱，积分满后不能再战。`,
        `每场最多获得${marked(String(GameConst.crops_guare_contribu_max))}宗门贡献。`,
        '点击其他宗门的玩家可以发起PK。',
        `战败后须等待${marked(`${GameConst.crops_guare_revive_cd}秒`)}，也可花费元宝立即复活。`,
      ),
    },
  ],
  cfgDailyTaskTime: [
    timedEvent({
      id: 1001,
      name: '宗门守卫',
      acttype: ActType.ActType6,
      way: JumpId.SectGuard,
      open: SectFunction.Sect,
      when: '加入宗门后每日12:00~12:20开启',
      des: '妖魔来犯，与同门并肩守住山门。',
      yields: [...GameConst.crops_guare_reward],
    }),
  ],
});
