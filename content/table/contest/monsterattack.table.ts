/*
 * Builds the rows of a contest in which waves of monsters attack the city gate: the waves, the
 * damage thresholds and coins by level, the prizes, the map and the texts. The level rows are
 * calculated from a few fixed points, while the waves are listed outright. Rank prizes, preview
 * and daily task draw on the same prize function, so a change to it reaches all three.
 */
import { ActType } from '@/core/const/activity/activity';
import { NpcType } from '@/core/const/adventure/map';
import {
  MONSTER_ATTACK_MAIL,
  MONSTER_ATTACK_MAP,
  MONSTER_ATTACK_RULE,
  MonsterAttackNpc,
} from '@/core/const/contest/monsterattack';
import { Quality } from '@/core/const/items';
import { SceneEventKey } from '@/core/events/adventure/SceneEventKey';
import { AMONG_THE_POSTS, eventRes } from '../../map/places';
import { timedEvent } from '../adventure/dailyTasks';
import { field } from '../adventure/map.table';
import { ingots, props, range, rewardOf } from '../amounts';
import { type MonsterName, monsterId } from '../battle/monster.table';
import { defineTables } from '../defineTables';
import { JumpId, PropsId } from '../ids';
import { rankBands } from '../rankBands';
import { marked, rules } from '../shared';
import { param } from '../social/mail.table';

/**
 * The position gives the wave its id. The first monster is used in blue quality, the second in
 * orange, so each needs a row of that quality.
 */
const WAVES: [rankAndFile: MonsterName, leader: MonsterName][] = [
  ['山魈', '赤炎鬼王'],
  ['碧毒蛛', '盘丝蛛后'],
  ['石灵', '熔岩巨灵'],
  ['青鳞蛇妖', '幽冥蛇皇'],
  ['提灯鬼', '业火判官'],
  ['苍狼', '白额虎王'],
  ['野狐精', '九尾妖后'],
  ['熊罴怪', '墨麒麟'],
  ['泼猴', '毕方'],
  ['老鼋', '孽龙'],
];

/**
 * Thresholds are kept and rounded in this unit, so the finished figures are whole multiples of
 * 10,000.
 */
const STEP = 10_000;
/** The ten thresholds at three server levels, in steps; between them they grow by a steady factor. */
const THRESHOLDS: [level: number, steps: number[]][] = [
  [1, [5, 13, 22, 37, 53, 71, 96, 123, 152, 184]],
  [100, [1697, 4750, 8313, 13742, 19850, 26636, 35967, 46146, 57174, 69051]],
  [330, [35150, 98421, 172237, 284718, 411259, 551861, 745188, 956090, 1184567, 1430620]],
];
const COIN = { first: 11.36, last: 9577.3 };
/**
 * Must equal the last level in `THRESHOLDS`: the coins reach their final figure at this level, and
 * beyond the last threshold level the curve would run on past its end point.
 */
const TOP_LEVEL = 330;
const PREVIEW = 10000005;

function levelRow(id: number) {
  // Picks the two fixed points around the level. Level 100 still belongs to the first pair, where
  // it lands exactly on the upper point.
  const [[from, low], [to, high]] = THRESHOLDS.slice(id <= THRESHOLDS[1][0] ? 0 : 1);
  // Geometric interpolation: equal steps in level multiply the threshold by an equal factor. Level
  // 215 lies halfway between 100 and 330, so its first tier is the root of 1697 × 35150, rounded
  // to 7723 steps, or 77,230,000.
  const buff = low.map(
    (steps, tier) => STEP * Math.round(steps * (high[tier] / steps) ** ((id - from) / (to - from))),
  );
  // The cube keeps coins low for long and lets them climb late: level 1 gives 11.36, level 166,
  // about halfway, 1218.04, and level 330 the full 9577.3.
  const coin = COIN.first + (COIN.last - COIN.first) * ((id - 1) / (TOP_LEVEL - 1)) ** 3;
  // `toFixed` returns text, so it is turned back into a number for the column.
  return { id, buff, coin: Number(coin.toFixed(2)) };
}

/**
 * One share is 20 ingots, 15 feed and 5 stones.
 */
const prizeOf = (share: number) => [
  ingots(20 * share),
  props(PropsId.MountFeed, 15 * share),
  props(PropsId.RefineStone, 5 * share),
];
const ranks = rankBands(27200001, prizeOf);

/**
 * The rule text promises at most ten tiers of attack, which matches the ten thresholds in each
 * `buff` list. The ten waves are a separate count and may change without it.
 */
export default defineTables({
  cfgGongCheng: WAVES.map(([group, boss], index) => ({
    id: index + 1,
    group: monsterId(group, Quality.Blue),
    boss: monsterId(boss, Quality.Orange),
    refresh: 5,
  })),
  cfgGongChengLevel: range(1, TOP_LEVEL).map(levelRow),
  cfgGongChengRank: ranks.rows,
  cfgReward: [...ranks.rewards, rewardOf(PREVIEW, ...prizeOf(1))],
  cfgMap: [
    field(MONSTER_ATTACK_MAP, '城关之外', 'maple', {
      resId: eventRes.cityGate,
      synchro: 1,
      bron: [AMONG_THE_POSTS],
    }),
  ],
  cfgNpc: Object.values(MonsterAttackNpc).map(id => ({
    id,
    type: NpcType.Placed,
    scale: id === MonsterAttackNpc.Leader ? 1.35 : 1,
    direction: 1,
    openParam: { evt: SceneEventKey.GongCheng },
  })),
  cfgDailyTaskTime: [
    timedEvent({
      id: 1002,
      name: '怪物攻城',
      way: JumpId.MonsterAttack,
      open: 1,
      acttype: ActType.ActType3,
      when: '每周一、三、五、日20:00~20:20开启',
      des: '妖潮压境，与众道友共守城关。',
      yields: prizeOf(1),
    }),
  ],
  cfgRuleTips: [
    {
      id: MONSTER_ATTACK_RULE,
      title: '怪物攻城',
      content: rules(
        `每周一、三、五、日${marked('20:00~20:20')}开启，一波怪物被击退后，下一波随即来袭。`,
        '每次战斗不论胜负都可获得金币，造成的伤害计入排行。',
        `累计伤害每达到一档，攻击提升${marked('10%')}，最多十档。`,
        `战败后须等待${marked('20秒')}，也可花费元宝立即复活。`,
        `活动结束时按伤害排名发奖，第一名获得称号${marked('护城英雄')}。`,
      ),
    },
  ],
  cfgMail: [
    {
      id: MONSTER_ATTACK_MAIL,
      title: '怪物攻城奖励',
      body: `道友在本次怪物攻城中名列第${param(0)}，排名奖励随信奉上，请查收。`,
    },
  ],
});
