/*
 * Builds the tables for the sect boss: the bosses with their maps, a personal reward, and sect
 * rewards by number of participants. Bosses and bands are worked out first, because the export
 * reads the maps and package ids from them. Personal packages are numbered by `Rewards`, whereas
 * the shown package and those of the bands use fixed ids.
 */
import { ActType } from '@/core/const/activity/activity';
import { NpcType } from '@/core/const/adventure/map';
import { ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { SECT_BOSS_MAIL, SECT_BOSS_NPC, SECT_BOSS_RULE } from '@/core/const/sect/sectBoss';
import { SceneEventKey } from '@/core/events/adventure/SceneEventKey';
import { eventRes } from '../../map/places';
import { timedEvent } from '../adventure/dailyTasks';
import { field } from '../adventure/map.table';
import { coins, ingots, props, resource, rewardOf } from '../amounts';
import { BESIDE_THE_LAIR, lotOf } from '../contest/boss.table';
import { SECT_BOSSES } from '../contest/bossCast';
import { defineTables } from '../defineTables';
import { JumpId, PropsId } from '../ids';
import { marked, Rewards, rules } from '../shared';
import { param } from '../social/mail.table';

const SECT_FUNCTION = 8100011;
/**
 * The package that every boss row names in `show`; it holds one each of the first five `GOODS`.
 */
const SHOWN = 21500003;
/**
 * Must ascend, since each band ends just below the next entry. The first value also stands in the
 * rule text as the least number of participants.
 */
const LEAST_MEMBERS = [5, 10, 20, 30, 40, 50];
/** The smallest band earns the first two, and each further band one more. */
const GOODS = [
  PropsId.GodFragment,
  PropsId.ForgeStone,
  PropsId.SummonCharm,
  PropsId.RebirthPill,
  PropsId.HuntCharm,
  PropsId.RefineStone,
  PropsId.FabaoDew,
];

const rewards = new Rewards(LocationIds.Boss.SectBossMapUIView);
/**
 * Serves as both the package paid out and the `yields` of the daily entry, so the two agree.
 */
const share = [resource(ResourceId.SectDevote, 150), props(PropsId.GoldenFruit, 2), coins(10_000)];
/**
 * Added once, so all bosses share one package. This has to run before the export spreads
 * `rewards.rows`.
 */
const reward = rewards.add(...share);

/**
 * The cast entry is spread first, so the fields set here win over any of the same name. Maps and
 * activity ids follow the position in the cast: the first boss has map 20001 and activity 10601.
 */
const bosses = SECT_BOSSES.map((who, index) => ({
  ...who,
  id: index + 1,
  show: SHOWN,
  reward,
  map: 20001 + index,
  playerrevive: 18,
  cost: ingots(10),
  actid: 10601 + index,
}));

/**
 * Gives the ranges 5 to 9, 10 to 19 and so on up to 40 to 49; the last band, from 50, has no
 * `max`. The export gives band 1 two goods and band 6 all seven, so a seventh band would need
 * another entry in `GOODS` to earn more than the sixth.
 */
const bands = LEAST_MEMBERS.map((min, index) => ({
  id: index + 1,
  min,
  max: index + 1 < LEAST_MEMBERS.length ? LEAST_MEMBERS[index + 1] - 1 : undefined,
  reward: 21400001 + index,
}));

export default defineTables({
  cfgCropsBoss: bosses,
  cfgCropsBossReward: bands,
  cfgReward: [
    ...rewards.rows,
    rewardOf(SHOWN, ...GOODS.slice(0, 5).map(id => props(id, 1))),
    ...bands.map(band => rewardOf(band.reward, ...GOODS.slice(0, band.id + 1).map(lotOf))),
  ],
  cfgMap: bosses.map(({ map }) =>
    field(map, '宗门封魔台', 'marsh', { resId: eventRes.sectAltar, synchro: 1, bron: [BESIDE_THE_LAIR] }),
  ),
  cfgNpc: [
    {
      id: SECT_BOSS_NPC,
      type: NpcType.Placed,
      scale: 1.7,
      direction: 1,
      openParam: { evt: SceneEventKey.SectBoss },
    },
  ],
  cfgDailyTaskTime: [
    timedEvent({
      id: 1005,
      name: '宗门BOSS',
      way: JumpId.SectBoss,
      open: SECT_FUNCTION,
      acttype: ActType.ActType10,
      when: '加入宗门后每日12:30~12:50、19:30~19:50、21:05~21:25开启',
      des: '与同门共伐强敌，为宗门赢得拍品。',
      yields: share,
    }),
  ],
  cfgRuleTips: [
    {
      id: SECT_BOSS_RULE,
      title: '宗门BOSS',
      content: rules(
        `每日${marked('12:30')}、${marked('19:30')}、${marked('21:05')}各有一位BOSS现身20分钟，加入宗门后方可挑战。`,
        `造成过伤害并${marked('留到最后')}的成员可获得个人奖励。`,
        `参与人数达到${marked('5人')}的宗门可获得宗门奖励：人数越多、伤害排名越高，奖励越多。`,
        '宗门奖励全部进入宗门拍卖，由本宗成员竞拍。',
        '鼓舞对本宗全体成员生效。',
      ),
    },
  ],
  cfgMail: [
    {
      id: SECT_BOSS_MAIL,
      title: '宗门BOSS奖励',
      body: `时辰已到，${param(0)}负伤遁走。道友力战到底，奖励随信奉上，请查收。`,
    },
  ],
});
