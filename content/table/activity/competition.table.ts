/** The ten races of a server's first days: what each counts, its targets, and the rewards of its places. */
import { COMPETITION_MAIL, PARTNER_RACE } from '@/core/const/activity/competition';
import type { ItemRef } from '@/core/const/items';
import { ingots, rewardOf, rounded } from '../amounts';
import { defineTables } from '../defineTables';
import { marked, rules } from '../shared';
import { param } from '../social/mail.table';
import { prize as p } from './drawPrizes';

interface Race {
  name: string;
  /**
   * The suffix may be left out, in which case cfgCompetition puts nothing behind the value.
   */
  icon: string;
  /** The words before and after a target's value. */
  aim: [label: string, suffix?: string];
  des2: string;
  /**
   * The heading for what is ranked; without it cfgCompetition falls back to 总战力, so just the races
   * that rank something else set it.
   */
  rank?: string;
  /**
   * In ascending order, since the reward grows with the position in the list and not with the
   * value.
   */
  targets: number[];
  /** What it pays in, and how many of that are a modest prize. */
  goods: [make: (n: number) => ItemRef, n: number];
}

/**
 * Lets the long power targets be written in units of ten thousand: 40 stands for 400,000.
 */
const myriads = (...counts: number[]) => counts.map(count => count * 10_000);

/**
 * The position of a race is its identity: it gives compId, the banner number, the row ids and the
 * reward ids. Inserting a race in the middle would renumber those behind it.
 */
const RACES: Race[] = [
  {
    name: '伙伴强化',
    icon: 'jl',
    aim: ['高级召唤次数：'],
    des2: '伙伴总战力：',
    targets: [10, 20, 30, 50, 80, 120, 160, 240],
    goods: [p.summons, 1],
  },
  {
    name: '坐骑进阶',
    icon: 'zuoqi',
    aim: ['坐骑进阶达到：', '阶'],
    des2: '坐骑总战力：',
    targets: [2, 3, 4, 5],
    goods: [p.feed, 50],
  },
  {
    name: '翅膀进阶',
    icon: 'chibang',
    aim: ['翅膀进阶达到：', '阶'],
    des2: '翅膀总战力：',
    targets: [3, 4, 5, 6],
    goods: [p.feathers, 60],
  },
  {
    name: '宠物培养',
    icon: 'chongwu',
    aim: ['宠物战力达到：'],
    des2: '宠物总战力：',
    targets: myriads(40, 70, 100, 140, 180),
    goods: [p.petPills, 100],
  },
  {
    name: '宝石镶嵌',
    icon: 'baoshi',
    aim: ['宝石总等级达到：'],
    des2: '宝石总等级：',
    rank: '总等级',
    targets: [200, 240, 280, 320, 360],
    goods: [p.jewelBag, 20],
  },
  {
    name: '心法强化',
    icon: 'xinfa',
    aim: ['心法总战力达到：'],
    des2: '心法总战力：',
    targets: myriads(10, 20, 30, 45, 60),
    goods: [p.scrolls, 20],
  },
  {
    name: '法宝强化',
    icon: 'fabao',
    aim: ['法宝总战力达到：'],
    des2: '法宝总战力：',
    targets: myriads(20, 25, 30, 40, 50),
    goods: [p.dew, 70],
  },
  {
    name: '神兵强化',
    icon: 'shenbing',
    aim: ['神兵总战力达到：'],
    des2: '神兵总战力：',
    targets: myriads(40, 80, 120, 150, 180),
    goods: [p.weaponSouls, 4],
  },
  {
    name: '战力排行',
    icon: 'zhanli',
    aim: ['队伍总战力达到：'],
    des2: '玩家总战力：',
    targets: myriads(600, 800, 1000, 1300, 1600),
    goods: [p.fragments, 8],
  },
  {
    name: '通天塔排行',
    icon: 'ttt',
    aim: ['通天塔层数达到：', '层'],
    des2: '通天塔层数：',
    rank: '总层数',
    targets: [100, 120, 140, 160, 180],
    goods: [p.patterns, 70],
  },
];

/**
 * The first and last id of the ActType44 rows in the activity table; the two have to change
 * together.
 */
const [FIRST_SALE, LAST_SALE] = [22401, 22409];

/**
 * Here max is the best place and min the last one of a bracket, so the second covers places 2 to
 * 5. The share multiplies both the race's goods and 200 ingots: for the mounts, first place gets
 * 50 × 10 feed and 2000 ingots.
 */
const BRACKETS = [
  { max: 1, min: 1, share: 10, prize: p.jewelBox(2) },
  { max: 2, min: 5, share: 5, prize: p.jewelBox() },
  { max: 6, min: 20, share: 2, prize: p.charms(3) },
];

const span = (words: string, colour: string) =>
  `<span style='color:${colour};font-size:20;bold:true;font-family:Microsoft YaHei'>${words}</span>`;

/** The rows of a race have the ids from 1001, 1101, … on. */
const idOf = (race: number, place: number) => 1001 + 100 * race + place;

/**
 * Reward ids are spaced like the row ids, a hundred to a race: the third bracket of the second
 * race is row 1103 with reward 32180203. Row and items stay paired until the export sends them to
 * different tables.
 */
const brackets = RACES.flatMap(({ goods: [make, n] }, race) =>
  BRACKETS.map(({ max, min, share, prize }, place) => ({
    row: { id: idOf(race, place), compId: race + 1, max, min, reward: 32180101 + 100 * race + place },
    items: [prize, make(n * share), ingots(200 * share)],
  })),
);

/**
 * The goods grow by half of n with each target and the ingots by 50. For the mounts that is 50,
 * 75, 100 and 125 feed before rounding, with 50 to 200 ingots. These rewards start at 32185101,
 * clear of those of the brackets, while the row ids may repeat because they belong to another
 * table.
 */
const targets = RACES.flatMap(({ targets, goods: [make, n] }, race) =>
  targets.map((value, place) => ({
    row: { id: idOf(race, place), compId: race + 1, value, reward: 32185101 + 100 * race + place },
    items: [make(rounded(n * (1 + place / 2), 2)), ingots(50 * (place + 1))],
  })),
);

/**
 * There are ten races for nine sales, so Math.min gives the ninth and tenth the same one, 22409.
 * In des, {p0} has no dollar sign and therefore stays in the text as a placeholder for the
 * target's value. The mail takes the race's name first and the place second. The rules speak of
 * the first twenty places, which has to agree with the last bracket.
 */
export default defineTables({
  cfgCompetition: RACES.map(({ name, icon, aim: [label, suffix = ''], des2, rank = '总战力' }, race) => ({
    id: race + 1,
    name,
    res: `banner_jingsai${race + 1}`,
    icon: `tb_${icon}`,
    des: span(label, '#b75b0a') + span(`{p0}${suffix}`, '#764519'),
    des2,
    rank,
    gift: Math.min(FIRST_SALE + race, LAST_SALE),
  })),
  cfgCompetitionRank: brackets.map(({ row }) => row),
  cfgCompetitionTarget: targets.map(({ row }) => row),
  cfgReward: [...brackets, ...targets].map(({ row, items }) => rewardOf(row.reward, ...items)),
  cfgMail: [
    {
      id: COMPETITION_MAIL,
      title: '开服竞赛排名奖励',
      body: `${param(0)}竞赛已经落幕，道友位列第${param(1)}名。奖励随信奉上，还请查收。`,
    },
  ],
  cfgRuleTips: [
    {
      id: PARTNER_RACE.ruleId,
      title: '伙伴强化竞赛',
      content: rules(
        `排名比的是${marked('上阵伙伴的总战力')}，前二十名的奖励在竞赛结束时由邮件发放。`,
        `个人目标计的是${marked('高级召唤')}的次数，十连召唤计十次。`,
        '目标奖励须在竞赛结束前领取，过时不补。',
      ),
    },
  ],
});
