/*
 * Builds the static tables of a war over five cities and a hall: fights, maps, prizes, log lines,
 * refusals, chat, mails and rules. `CITIES` is the hand-written source; `cities` turns it into
 * rows as the module loads, and the bracket helpers derive prize rows from those. Whatever makes a
 * prize calls `reward`, which puts the package in the shared `rewards` list and hands back its id.
 * The exported object spreads that list into `cfgReward`, so all calls to `reward` must have run
 * by then.
 */
import { NpcType } from '@/core/const/adventure/map';
import { GameConst } from '@/core/const/GameConst';
import type { ItemRef } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import {
  RAID_MAP,
  WAR_RULES,
  WarLine,
  WarLog,
  WarMail,
  WarNpc,
  WarRefusal,
  WarReward,
} from '@/core/const/sect/jzlx';
import { SceneEventKey } from '@/core/events/adventure/SceneEventKey';
import { timedEvent } from '../adventure/dailyTasks';
import { field, type Land } from '../adventure/map.table';
import { coins, devotion, ingots, merit, props, rewardOf, rounded } from '../amounts';
import { lookOf, type MonsterName, monsterId } from '../battle/monster.table';
import { incomeAt, powerAt } from '../curve';
import { defineTables, type RawRows } from '../defineTables';
import { JumpId, PropsId } from '../ids';
import { marked, rules } from '../shared';
import { chatLine, Heard, link, stressed } from '../social/chatLines';
import { param } from '../social/mail.table';

/** What so many idle fights pay a player who is new to the war. */
const purse = (fights: number) => coins(rounded(incomeAt(80, fights).coins, 2));

/**
 * Filled as a side effect of `reward`, first while `cities` is built and then while the exported
 * object is evaluated from top to bottom.
 */
const rewards: RawRows['cfgReward'][] = [];
/**
 * Lets a row create its package in place: the package joins `rewards` and the caller stores only
 * the id. Callers choose the ids, so each series below keeps a number range of its own.
 */
function reward(id: number, ...items: ItemRef[]): number {
  rewards.push(rewardOf(id, ...items));
  return id;
}

interface City {
  name: string;
  colorcode: number;
  /**
   * Passed to `field` for both maps of the city. It is not copied into the city's row, so the map
   * table reads it back from `CITIES` by index.
   */
  land: Land;
  /** The level of a player who can just take it alone. Weaker ones need comrades for its boss. */
  strength: number;
  /**
   * Leads the ordinary pack at quality 4 and supplies two followers at quality 3. The same kind
   * also follows the boss.
   */
  guards: MonsterName;
  /**
   * Spread straight into `monsterId`, so the order of the pair matters. The name alone also picks
   * the city's icon.
   */
  boss: [name: MonsterName, qual: number];
  /** For taking it, and for each hour that it is held. */
  prosperity: [first: number, hourly: number];
}

/**
 * The position in this list becomes the city's id and level, and its maps, reward ids and chat
 * line are counted from it. Moving an entry therefore renumbers all of these, so the order is part
 * of the data.
 */
const CITIES: City[] = [
  {
    name: '御马监',
    colorcode: 61,
    land: 'bamboo',
    strength: 80,
    guards: '苍狼',
    boss: ['山魈', 4],
    prosperity: [200, 8],
  },
  {
    name: '蟠桃园',
    colorcode: 61,
    land: 'peach',
    strength: 86,
    guards: '泼猴',
    boss: ['九天玄女', 5],
    prosperity: [220, 9],
  },
  {
    name: '斗牛宫',
    colorcode: 71,
    land: 'dreamland',
    strength: 93,
    guards: '熊罴怪',
    boss: ['青鳞蛇妖', 5],
    prosperity: [240, 10],
  },
  {
    name: '三清宫',
    colorcode: 71,
    land: 'snow',
    strength: 100,
    guards: '毕方',
    boss: ['熔岩巨灵', 5],
    prosperity: [280, 12],
  },
  {
    name: '天王殿',
    colorcode: 34,
    land: 'pilgrimsWay',
    strength: 108,
    guards: '墨麒麟',
    boss: ['提灯鬼', 5],
    prosperity: [360, 15],
  },
];
/**
 * Takes the number after the five cities, and its score prizes start at 35020601, just where a
 * sixth city's would. A city added to `CITIES` would collide with this id, with chat 8 and with
 * those rewards, so the hall would have to move first.
 */
const HALL = { id: 6, strength: 112, map: 21301 };

/** Six in a pack: its leader, two of his kind and three soldiers. */
const pack = (leader: number, kind: MonsterName) => [
  leader,
  ...[kind, kind, '天兵', '天兵', '天兵'].map(name => monsterId(name as MonsterName, 3)),
];

/**
 * Derives the rows from the position and strength of each city. For the third, id 3 gives map
 * 21003, boss map 21103, chat 5 and reward 35010003 with merit 60, devotion 600 and 60 ingots.
 */
const cities = CITIES.map(({ name, colorcode, strength, guards, boss, prosperity }, index) => {
  // Counts from 1, as do the ids built on it; `index` itself counts from 0.
  const id = index + 1;
  return {
    id,
    name,
    colorcode,
    level: id,
    number: 2,
    map: 21000 + id,
    bossmap: 21100 + id,
    monsterrole: pack(monsterId(guards, 4), guards),
    bossrole: pack(monsterId(...boss), guards),
    bossrole2: monsterId(...boss),
    icon: lookOf(boss[0]),
    power: powerAt(strength),
    reward: reward(35010000 + id, merit(30 + 10 * id), devotion(200 * id), ingots(20 * id)),
    firstflourish: prosperity[0],
    flourish: prosperity[1],
    chat: [id + 2],
    playerrevive: 20,
    cost: ingots(10),
  };
});

/** The first and the last rank of each bracket, and its share of the first one's prize. */
const BRACKETS = [
  [1, 1, 1],
  [2, 2, 0.8],
  [3, 3, 0.65],
  [4, 10, 0.5],
  [11, 50, 0.35],
  [51, 0, 0.2],
];

/**
 * Makes one row and one package for each bracket, with ids running on from `firstReward`. `max`
 * holds the better rank and so the smaller number: ranks 4 to 10 give max 4 and min 10. Each
 * amount is scaled by the share before rounding, so a prize of 300 merit comes to 150 in that
 * bracket. The items are copied, which leaves the caller's prize unchanged for the next bracket.
 */
const brackets = (firstReward: number, ...prize: ItemRef[]) =>
  BRACKETS.map(([max, min, share], index) => ({
    id: index + 1,
    max,
    min,
    reward: reward(firstReward + index, ...prize.map(item => ({ ...item, n: rounded(item.n * share, 2) }))),
  }));

/**
 * Repeats the brackets for each city, leaving a hundred reward ids to each: with base 35020000,
 * city 2 uses 35020201 to 35020206. The new `id` must follow the spread, because it replaces the
 * bracket's own number, which repeats in every city, with a key such as `2-4`.
 */
const cityBrackets = (base: number, prizeOf: (city: number) => ItemRef[]) =>
  cities.flatMap(({ id: city }) =>
    brackets(base + 100 * city + 1, ...prizeOf(city)).map(row => ({ ...row, id: `${city}-${row.id}`, city })),
  );

/**
 * Each threshold is itself the id of its row, while its position sets the prize. So 400 gives
 * reward 35030001 with merit 20 and 4 stones, and 30000, the ninth, gives 35030009 with merit 100
 * and 20 stones. A threshold put in the middle shifts the rewards of all later ones.
 */
const PROSPERITY = [400, 1000, 2000, 4000, 8000, 12000, 18000, 24000, 30000];

/**
 * The `Record` type makes the compiler demand a text for each key of `WarLog` and reject unknown
 * ones. The keys are used again below to look up the numeric ids. The `{p0}` marks are numbered by
 * parameter, so a text may be reworded but must keep their numbers.
 */
const LOGS: Record<keyof typeof WarLog, string> = {
  CityBegun: '对{p0}的攻略开启',
  CityMissed: '攻略{p0}失败',
  CityTaken: '攻略{p0}成功',
  RaidLost: '攻掠{p0}{p1}失败',
  RaidWon: '攻掠{p0}{p1}成功，获得{p2}繁荣度',
  RaidBegun: '{p0}发起对{p1}{p2}的攻掠',
  RaidRepelled: '{p0}对我服发起掠夺失败',
  Plundered: '{p0}对我服发起掠夺成功，损失{p1}繁荣度',
  BossSlain: '{p0}已被玩家成功击杀',
  BossFled: '玩家未能成功击杀{p0}',
  HallRaidBegun: '{p0}发起对{p1}凌霄殿的攻掠',
  HallTaken: '成功占领凌霄殿,{p0}宗门门主{p1}成为玉皇大帝',
  HallRaidLost: '占领他服凌霄殿失败',
};

/**
 * Keyed by name like `LOGS`; the error table puts `War` before each name and takes the code from
 * `WarRefusal`. The hours and the ten days in these texts are typed out and appear again in
 * `RULES`, so both places must change together.
 */
const REFUSALS: Record<keyof typeof WarRefusal, string> = {
  OutOfHours: '每日8:00~23:59方可出战',
  Gathering: '已有道友发起集结',
  OtherRaid: '本服另有攻掠正在进行',
  NoCityHeld: '该服尚未占领宫殿',
  TooFewRaiders: `集结满${GameConst.JZLX_att_min}人方可攻掠`,
  Fought: '您已参与过本次攻掠',
  PlunderedToday: '该服今日已被攻掠',
  NoRaidsLeft: '本服今日攻掠次数已用完',
  RaidersBeaten: '攻掠人马已全部败退',
  NoSignupNow: '开战10天后，每日19:30~20:00方可报名',
  NoHallFight: '凌霄殿之战未在进行',
  Comrade: '不可攻击本服道友',
};

/**
 * A list of tuples, so unlike the two records above the compiler does not notice a `WarMail` id
 * that has no entry. The parameters count from 0 in each mail, and their meaning differs between
 * mails: the rank is number 2 for a city but number 1 for the boss and the hall.
 */
const MAILS: [id: WarMail, title: string, body: string][] = [
  [WarMail.Prosperity, '仙岛繁荣奖励', `本服仙岛的繁荣度已达${param(0)}，诸宗同享其利。这是道友今日的一份。`],
  [WarMail.City, '宫殿攻略奖励', `${param(0)}已被${param(1)}占领。道友的积分名列第${param(2)}，请查收奖励。`],
  [WarMail.Capture, '宗门占领奖励', `本宗已占领${param(0)}，凡本宗弟子皆有封赏。`],
  [WarMail.Raid, '攻掠奖励', `对${param(0)}的攻掠大获全胜，这是分给道友的战利品。`],
  [WarMail.Boss, '守护BOSS奖励', `${param(0)}已被击杀。道友的伤害名列第${param(1)}，请查收奖励。`],
  [WarMail.Hall, '凌霄殿积分奖励', `凌霄殿已归${param(0)}所有。道友的积分名列第${param(1)}，请查收奖励。`],
  [
    WarMail.Victory,
    '问鼎凌霄',
    `决战凌霄已经落幕，${param(0)}稳坐凌霄宝殿，威震三界。凡本宗弟子，皆有重赏。`,
  ],
];

const toWar = [{ loc: LocationIds.JZLX.JZLXServiceMainView, funcid: 8100011 }];
/**
 * Highlighted placeholders for the first two parameters of a chat line, ready to be put into the
 * templates below.
 */
const [first, second] = ['{p0}', '{p1}'].map(stressed);
/**
 * For lines that call players to a raid: the link is appended to the text and the target `toWar`
 * goes along with it. Only the wording of the link differs between them.
 */
const rally = (id: WarLine, text: string, call: string) =>
  chatLine(id, Heard.News, text + link('jzlxgonglve', call), toWar);

/**
 * Here `first` and `second` name the parameter and not its place in the sentence, so the sender's
 * argument order must match: the city is second when it is taken, but first when a raid on it
 * begins.
 */
const LINES = [
  chatLine(
    WarLine.Begun,
    Heard.News,
    `${stressed('决战凌霄')}已经开启，诸宗速来问鼎！${link('jump', '【前往】')}`,
    toWar,
  ),
  chatLine(WarLine.CityTaken, Heard.News, `${first}力压群雄，占领了${second}！`),
  rally(WarLine.Gathering, `${first}发起了对${second}的集结。`, '【加入集结】'),
  rally(WarLine.Raid, `对${first}的攻掠已经开始！`, '【前往助战】'),
  chatLine(WarLine.Boss, Heard.News, `守护BOSS${first}现身${second}！${link('jzlxboss', '【前往讨伐】')}`),
  chatLine(
    WarLine.HallBattle,
    Heard.News,
    `${stressed('凌霄殿')}之战已经打响，本服道友速来助阵！${link('jzlxgonglve', '【前往】')}`,
  ),
  chatLine(WarLine.HallTaken, Heard.News, `${first}的${second}入主凌霄殿，威震三界！`),
  rally(WarLine.HallGathering, `${first}发起集结，誓从${second}手中夺下凌霄殿。`, '【加入集结】'),
  rally(WarLine.HallRaid, `对${first}凌霄殿的攻掠已经开始！`, '【前往助战】'),
];

/**
 * `rules` numbers these lines by position. Only the size of a raid and the daily number of raids
 * come from `GameConst`; the other figures are plain text and do not follow a change in the
 * settings.
 */
const RULES = rules(
  `开服${marked('第3天')}开启，持续${marked('20天')}，休战${marked('1天')}后重开。80级以上的宗门成员均可参战。`,
  `每日${marked('8:00~23:59')}，全服合力依次攻略五座宫殿，积分最高的宗门占领该宫殿。`,
  `已占领的宫殿每小时产出繁荣度。每日${marked('12点、18点、22点')}会出现守护BOSS，击杀后按伤害排名发奖。`,
  `门主或副门主可发起集结，满${marked(`${GameConst.JZLX_att_min}人`)}即可攻掠他服，夺取繁荣度。每服每日最多得手${marked(`${GameConst.JZLX_plunder_times}次`)}，最多被攻掠${marked('1次')}。`,
  `驻守战力${marked('前30名')}的玩家会自动抵御他服的攻掠。`,
  `每日${marked('0点')}重置攻掠，并按繁荣度给所有宗门玩家发放奖励。`,
  `开战${marked('10天')}后，已占领天王殿的服务器可由门主或副门主在${marked('19:30~20:00')}报名。战力前二的服务器随即决战凌霄殿，两服玩家可互相攻击，胜方积分最高的宗门入主凌霄殿。`,
  `攻掠占有凌霄殿的服务器，得手即可夺殿。活动结束时，占领宗门另有重赏，门主获称号${marked('凌霄之主')}。`,
);

/**
 * Shared by the three NPC rows, which differ in id and, for the boss, in scale. All of them open
 * the same scene event.
 */
const onTouch = { type: NpcType.Placed, direction: 1, openParam: { evt: SceneEventKey.JueZhanLingXiao } };
/** Players appear among the guards, so that these are in sight. */
const shared = { synchro: 1, bron: [{ x: 20, y: 22 }] };

/**
 * The order of the properties matters: the prosperity, score and boss tables call `reward` while
 * they are evaluated, so `cfgReward` has to stay after them or their packages would be absent from
 * it. In `cfgMap`, `cities` and `CITIES` share their indexes, and each city yields two fields with
 * the same name and land.
 */
export default defineTables({
  cfgJZLXCity: cities,
  cfgJZLXLingxiao: [
    {
      id: HALL.id,
      name: '凌霄殿',
      colorcode: 35,
      number: 3,
      map: HALL.map,
      monsterrole: pack(monsterId('天兵', 5), '墨麒麟'),
      bossrole: pack(monsterId('孽龙', 5), '墨麒麟'),
      power: powerAt(HALL.strength),
      chat: [8],
    },
  ],
  cfgJZLXFlourish: PROSPERITY.map((id, index) => ({
    id,
    reward: reward(
      35030001 + index,
      merit(20 + 10 * index),
      props(PropsId.RefineStone, 4 + 2 * index),
      purse(30 + 15 * index),
    ),
  })),
  cfgJZLXCityScore: cityBrackets(35020000, city => [
    merit(60 + 20 * city),
    props(PropsId.ForgeStone, 10 + 5 * city),
    purse(60 + 20 * city),
  ]),
  cfgJZLXBOSS: cityBrackets(35040000, city => [merit(15 + 5 * city), devotion(50 + 30 * city), purse(40)]),
  cfgJZLXLingxiaoScore: brackets(35020601, merit(300), ingots(300), props(PropsId.SummonCharm, 5)),
  cfgJZLXNotice: Object.entries(LOGS).map(([key, body]) => ({ id: WarLog[key as keyof typeof LOGS], body })),
  cfgReward: [
    ...rewards,
    rewardOf(WarReward.Raid, merit(25), devotion(100), purse(40)),
    rewardOf(WarReward.Victory, merit(500), ingots(500), props(PropsId.SummonCharm, 10)),
  ],
  cfgMap: [
    ...cities.flatMap(({ name, map, bossmap }, index) =>
      [map, bossmap].map(id => field(id, name, CITIES[index].land, shared)),
    ),
    field(RAID_MAP, '他服仙岛', 'maple', shared),
    field(HALL.map, '凌霄殿', 'heaven', shared),
  ],
  cfgNpc: [
    { id: WarNpc.Monster, ...onTouch },
    { id: WarNpc.Guard, ...onTouch },
    { id: WarNpc.Boss, ...onTouch, scale: 1.4 },
  ],
  cfgErrorCode: Object.entries(REFUSALS).map(([key, desc]) => ({
    key: `War${key}`,
    code: WarRefusal[key as keyof typeof REFUSALS],
    desc,
  })),
  cfgChat: LINES,
  cfgMail: MAILS.map(([id, title, body]) => ({ id, title, body })),
  cfgRuleTips: [{ id: WAR_RULES, title: '决战凌霄', content: RULES }],
  cfgDailyTaskTime: [
    timedEvent({
      id: 1004,
      name: '决战凌霄',
      way: JumpId.SectWar,
      open: 8100011,
      when: '开服第3天开启',
      des: '四服争锋，攻宫殿、掠仙岛，问鼎凌霄宝殿。',
      yields: [merit(1), devotion(1), ingots(1)],
    }),
  ],
});
