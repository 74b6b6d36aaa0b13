/*
 * Builds the tables for sect jobs, levels, feasts, the dismissal mail and refusals. Rights are
 * plain flags that higher jobs take over by spreading those of lower ones. Levels and feast boxes
 * are kept in compact form above and unfolded in the export, where a box's package goes to
 * `cfgReward` and its id to the row that grants it.
 */
import { ResourceId } from '@/core/const/items';
import { SECT_DISMISSED_MAIL, SectRefusal } from '@/core/const/sect/sect';
import { SectJob } from '@/core/const/social/social';
import { coins, diamonds, ingots, props, resource, rewardOf } from '../amounts';
import { defineTables } from '../defineTables';
import { PropsId } from '../ids';
import { param } from '../social/mail.table';

const ELDER_RIGHTS = { apply: 1, notice: 1 };
/**
 * Contains the elders' rights, so a right added there also reaches deputies and the master, whose
 * row spreads this object too.
 */
const DEPUTY_RIGHTS = { ...ELDER_RIGHTS, upgrade: 1, expel: 1, enroll: 1, beast: 1 };

/**
 * The position gives the level, from 1. It also sets the member limit in the export: 60 at the
 * first level, 5 more at each further one and 80 at the fifth. The last level has no cost, so its
 * `cost` is undefined. The numbers of tasks are also written out in the rule text of the sect
 * tasks and must agree with it.
 */
const LEVELS: [elites: number, elders: number, deputies: number, tasks: number, cost?: number][] = [
  [20, 2, 1, 2, 90_000],
  [20, 3, 1, 3, 650_000],
  [25, 3, 1, 3, 1_450_000],
  [25, 4, 2, 4, 2_300_000],
  [30, 4, 2, 4],
];

/** By the feast value that opens them. */
const FEAST_BOXES = {
  15: rewardOf(21000001, coins(20_000), props(PropsId.GreenFruit, 3)),
  30: rewardOf(21000002, resource(ResourceId.SectDevote, 50), props(PropsId.RedFruit, 1)),
  60: rewardOf(21000003, ingots(30), props(PropsId.RedFruit, 3)),
};

/**
 * The compiler demands an entry for each key of `SectRefusal`. The name becomes the key of the
 * error row with `Sect` before it, as in `SectNoSect`, so renaming one changes that key too.
 */
const REFUSALS: Record<keyof typeof SectRefusal, string> = {
  NoSect: '未加入宗门',
  AlreadyInSect: '你已有宗门',
  Gone: '该宗门已解散',
  Full: '该宗门人数已满',
  TooWeak: '战力未达到该宗门的要求',
  NoneFits: '暂无可加入的宗门',
  NotAMember: '对方已不在本宗门',
  NoSeat: '该职位人数已满',
  MasterStays: '门主不能退出宗门',
  NoWealth: '宗门资金不足',
  BadFlagName: '旗号只能使用一个汉字',
  BoxGone: '宝箱已领取或已过期',
  SystemBox: '无法领取，请创建或加入玩家宗门',
  TooManyTasks: '同时进行的任务已达上限',
  SameSect: '同一宗门不能PK',
  NothingToRefresh: '没有可刷新的任务',
};

/**
 * The keys of `FEAST_BOXES` come back from `Object.entries` as strings, in ascending order because
 * they are whole numbers; `Number` turns them into ids again, so the box for 15 gets id 15 and
 * reward 21000001.
 */
export default defineTables({
  cfgCropsPower: [
    { id: SectJob.Slave, name: '成员' },
    { id: SectJob.Worker, name: '精英' },
    { id: SectJob.Leader, name: '长老', ...ELDER_RIGHTS },
    { id: SectJob.Manager, name: '副门主', ...DEPUTY_RIGHTS },
    { id: SectJob.Boss, name: '门主', ...DEPUTY_RIGHTS, dismiss: 1, transfer: 1 },
  ],
  cfgCrops: LEVELS.map(([elites, elders, deputies, task, cost], index) => ({
    id: index + 1,
    managenum: {
      [SectJob.Worker]: elites,
      [SectJob.Leader]: elders,
      [SectJob.Manager]: deputies,
      [SectJob.Boss]: 1,
    },
    max: 60 + 5 * index,
    cost,
    task,
  })),
  cfgCropsParty: [
    { id: 1, name: '百年蟠桃', cost: coins(50_000), contribute: 100, party: 1, money: 20 },
    { id: 2, name: '万年蟠桃', cost: diamonds(50), contribute: 800, party: 5, money: 1000 },
    { id: 3, name: '千年蟠桃', cost: ingots(80), contribute: 500, party: 3, money: 500 },
  ],
  cfgCropsPartyBox: Object.entries(FEAST_BOXES).map(([score, { id }]) => ({ id: Number(score), reward: id })),
  cfgReward: Object.values(FEAST_BOXES),
  cfgMail: [
    {
      id: SECT_DISMISSED_MAIL,
      title: '宗门解散通知',
      body: `宗门「${param(0)}」已由门主${param(1)}解散。山高水长，道友可另觅同道。`,
    },
  ],
  cfgErrorCode: Object.entries(REFUSALS).map(([name, desc]) => ({
    key: `Sect${name}`,
    code: SectRefusal[name as keyof typeof SectRefusal],
    desc,
  })),
});
