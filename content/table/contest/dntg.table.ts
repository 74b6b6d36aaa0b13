/*
 * Builds the rows of a contest played on nine stacked floors: the floors with their maps and
 * guards, the prizes, the figures on the map, the timetable, the rules and the mail. `FLOORS` is
 * the source for the floor rows, and the rewards and maps are then derived from those rows, so a
 * floor's position decides its id, map and prize. One prize function feeds the rank bands, the
 * preview and the daily task, which keeps the three in step.
 */
import { ActType } from '@/core/const/activity/activity';
import { NpcType } from '@/core/const/adventure/map';
import { DNTG_MAIL, DNTG_RULE, DNTGNpc, DNTGRefusal } from '@/core/const/contest/dntg';
import { Quality } from '@/core/const/items';
import { SceneEventKey } from '@/core/events/adventure/SceneEventKey';
import { AMONG_THE_POSTS, eventRes } from '../../map/places';
import { timedEvent } from '../adventure/dailyTasks';
import { field } from '../adventure/map.table';
import { coins, ingots, props, rewardOf } from '../amounts';
import { type MonsterName, monsterId } from '../battle/monster.table';
import { defineTables } from '../defineTables';
import { JumpId, PropsId } from '../ids';
import { rankBands } from '../rankBands';
import { marked, rules } from '../shared';
import { param } from '../social/mail.table';
import { DNTG_BOSS } from './bossCast';

/**
 * The order is the climb. The floor without a promotion score is the top one, and that gap is also
 * what places the boss there.
 */
const FLOORS: [name: string, promotion: number | undefined, guard: MonsterName][] = [
  ['中天', 80, '天兵'],
  ['羡天', 80, '泼猴'],
  ['从天', 120, '天兵'],
  ['更天', 120, '白额虎王'],
  ['粹天', 160, '天兵'],
  ['廓天', 200, '毕方'],
  ['咸天', 240, '墨麒麟'],
  ['沈天', 320, '孽龙'],
  ['成天', undefined, '天兵'],
];
/**
 * Floors 1 to 4 use the garden map and blue guards, the later ones the court map and purple
 * guards. It is compared with an index from 0 in one place and an id from 1 in the other, hence
 * `<` there and `<=` below.
 */
const LAST_GARDEN_FLOOR = 4;
const PREVIEW = 10000006;

/**
 * The third floor, for example, gets id 3, map 18003 and reward 20000002. The first has no reward,
 * since nobody is promoted to it. The score of 40 is typed again in the rule text, so both must
 * change together.
 */
const floors = FLOORS.map(([, promotion, guard], index) => ({
  id: index + 1,
  promotion,
  map: 18001 + index,
  reward: index > 0 ? 20000000 + index : undefined,
  group: [guard, '天兵', '天兵'].map(name =>
    monsterId(name as MonsterName, index < LAST_GARDEN_FLOOR ? Quality.Blue : Quality.Purple),
  ),
  score: 40,
  refresh: 5,
  boss: promotion ? undefined : DNTG_BOSS.role,
}));

/**
 * One share is 20 ingots, 10 feathers and 1 scroll; all three grow in proportion.
 */
const prizeOf = (share: number) => [
  ingots(20 * share),
  props(PropsId.WingFeather, 10 * share),
  props(PropsId.MindScroll, share),
];
const ranks = rankBands(20100001, prizeOf);

/**
 * Floors without a reward id drop out of `cfgReward` through the empty list. The second floor pays
 * 4 feathers and 4000 coins, the ninth 18 and 18,000. Map names are looked up by `id - 1`, so ids
 * must stay consecutive from 1.
 */
export default defineTables({
  cfgTiangong: floors,
  cfgTiangongRank: ranks.rows,
  cfgReward: [
    ...floors.flatMap(({ id, reward }) =>
      reward ? rewardOf(reward, props(PropsId.WingFeather, 2 * id), coins(2000 * id)) : [],
    ),
    ...ranks.rewards,
    rewardOf(PREVIEW, ...prizeOf(1)),
  ],
  cfgMap: floors.map(({ id, map }) =>
    field(map, `天宫·${FLOORS[id - 1][0]}`, 'heaven', {
      resId: id <= LAST_GARDEN_FLOOR ? eventRes.peachGarden : eventRes.jadeCourt,
      synchro: 1,
      bron: [AMONG_THE_POSTS],
    }),
  ),
  cfgNpc: Object.values(DNTGNpc).map(id => ({
    id,
    type: NpcType.Placed,
    scale: id === DNTGNpc.Boss ? 1.6 : 1,
    direction: 1,
    openParam: { evt: SceneEventKey.DaNaoTianGong },
  })),
  cfgDailyTaskTime: [
    timedEvent({
      id: 1003,
      name: '大闹天宫',
      way: JumpId.DNTG,
      open: 1,
      acttype: ActType.ActType4,
      when: '每周二、四、六20:00~20:20开启',
      des: '打上九重天，争做齐天大圣。',
      yields: prizeOf(1),
    }),
  ],
  cfgRuleTips: [
    {
      id: DNTG_RULE,
      title: '大闹天宫',
      content: rules(
        `每周二、四、六${marked('20:00~20:20')}开启，天宫共有九重。`,
        `击败守卫得${marked('40积分')}；自二重天起可与他人PK，胜者得${marked('80积分')}。`,
        '本层积分攒满即晋升一层，首次到达每一层都有奖励。',
        `战败后可花费元宝原地复活；免费复活${marked('有几率掉落一层')}。`,
        `被他人击杀超过3次后获得奋战，每多一次，PK中生命与攻击提升${marked('10%')}。`,
        `活动结束时按总积分排名发奖；击杀过九天仙尊者中积分最高的获得称号${marked('齐天大圣')}。`,
      ),
    },
  ],
  cfgMail: [
    {
      id: DNTG_MAIL,
      title: '大闹天宫奖励',
      body: `道友在本次大闹天宫中名列第${param(0)}，排名奖励随信奉上，请查收。`,
    },
  ],
  cfgErrorCode: [
    { key: 'DNTG_OTHER_FLOOR', code: DNTGRefusal.OtherFloor, desc: '你已不在这一层' },
    { key: 'DNTG_PEACEFUL_FLOOR', code: DNTGRefusal.PeacefulFloor, desc: '本层不能PK' },
  ],
});
