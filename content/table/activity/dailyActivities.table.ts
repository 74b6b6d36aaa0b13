/** The four recurring events, as the activity master of the city lists them. */
import { ActType, DailyActId } from '@/core/const/activity/activity';
import { type ItemRef, ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { coins, resource, rewardOf } from '../amounts';
import { defineTables } from '../defineTables';
import { PARTNERS } from '../lineup/heroIds';
import { marked, rules } from '../shared';
import { partner } from './prizes';

const { Activity, Copy, MonsterAttack } = LocationIds;

/**
 * One of each, as these items are here to be displayed and not to set an amount.
 */
const [exp, heroExp] = [ResourceId.Exp, ResourceId.HeroExp].map(id => resource(id, 1));
/**
 * Taken by position, so reordering PARTNERS changes which four are shown for the catching event.
 */
const CATCHABLE = PARTNERS.slice(0, 4).map(({ name }) => partner(name));

/**
 * Spread into the two events that take place on the story map. It has no timedes, so each of them
 * adds its own hours.
 */
const onStoryMap = { isrank: 0, localid: Copy.MainCopyMapUI, des: '每日开启' };
/**
 * The counterpart for the two ranked evening events: it fixes the hours, and each event adds its
 * own location and weekdays.
 */
const evening = { isrank: 1, timedes: '活动时间：20：00-20：20' };

/** What each yields; the window shows no counts. */
const SHOWN: Record<number, ItemRef[]> = {
  10000003: CATCHABLE,
  10000004: [exp, heroExp, coins(1)],
};

// biome-ignore format: a table
const EVENTS = [
  { id: DailyActId.ZhuoYao, res: 'pic_huodong1', reward: 10000003, acttype: ActType.ActType1, sort: 1, explain: 1014, ...onStoryMap, timedes: '活动时间：8：00-24：00' },
  { id: DailyActId.ZhuoGuei, res: 'pic_huodong2', reward: 10000004, acttype: ActType.ActType2, sort: 2, explain: 1015, ...onStoryMap, timedes: '活动时间：全天' },
  { id: DailyActId.DNTG, res: 'pic_huodong6', reward: 10000006, acttype: ActType.ActType4, sort: 4, explain: 1016, ...evening, localid: Activity.DailyActRankView, des: '每周二、四、六开启' },
  { id: DailyActId.Monsterattack, res: 'pic_huodong5', reward: 10000005, acttype: ActType.ActType3, sort: 3, explain: 1017, ...evening, localid: MonsterAttack.MonsterAttackMapUIView, des: '每周一、三、五、日开启' },
];

/**
 * Object.entries turns the numeric keys of SHOWN into strings, hence the Number before rewardOf.
 * The tips 1014 and 1015 are the ones that the first two events name in explain. The ten ghost
 * fights a day in the second tip repeat the max of the daily task in the ghost hunt table, so the
 * two change together. The sort column, not the position in EVENTS, carries the sequence: DNTG
 * stands third but has sort 4.
 */
export default defineTables({
  cfgDailyAct: EVENTS,
  cfgReward: Object.entries(SHOWN).map(([id, items]) => rewardOf(Number(id), ...items)),
  cfgRuleTips: [
    {
      id: 1014,
      title: '捉妖',
      content: rules(
        `在主线战斗获胜，有机会惊动路边的高手，${marked('至多同时出现3位')}。`,
        '走近后撒网捕捉，抓到即成为伙伴；品质越高，越容易逃走。',
        '每天有免费的捉妖次数，用完后每次消耗一张捕网。',
      ),
    },
    {
      id: 1015,
      title: '抓鬼',
      content: rules(
        `主线地图上有鬼怪出没，每天可挑战${marked('10次')}，胜负都计次数。`,
        '击败鬼怪可得经验、灵元与金币，星级与主角等级越高，奖励越多。',
        `可花费元宝将鬼怪刷至满星；持有至尊卡或飞升令，鬼怪${marked('固定满星')}。`,
        '限时兑换活动期间，鬼怪还会按星级掉落兑换信物。',
      ),
    },
  ],
});
