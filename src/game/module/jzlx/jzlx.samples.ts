/*
 * Describes, for each window of the war, the situations in which it can be shown. The order lists
 * at the top bring the world into a state, and the helpers below them build arguments from the
 * state reached. The default export joins the two under a window's id and a sample's name.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { WarLog } from '@/core/const/sect/jzlx';
import { DateUtil } from '@/core/util/DateUtil';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import type { WindowSamples } from '@/game/view/ViewArgs';
import { msgJuezhanlingxiao } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';

const { Activity, JZLX } = LocationIds;

const BLOWS = Array<string>(4).fill('war blow');
const EARLY = ['war open'];
const MIDWAY = ['war city 2', 'war raided', 'war day', ...BLOWS, 'war boss', 'war gather'];
const SIGNUP = ['war city 5', 'war signup'];
/**
 * Builds on the sign-up orders, so the hall's city and sign-up come before the enrolment, the
 * battle and its decision.
 */
const DECIDED = [...SIGNUP, 'war enrol', 'war hall', 'war throne'];

const war = () => ServiceCenter.jzlxService;
const ownIsland = () => ({ sid: war().getJzlxInfo().mainSid });
/**
 * Needs at least one entry in `masses`; the samples that use it all run the orders of `MIDWAY`
 * first.
 */
const rivalIsland = () => ({ sid: war().getJzlxInfo().masses[0].sid });
const prize = (rewardId: number) =>
  ServiceCenter.cfgService.recoveryContainer.getRewardDefine(rewardId)!.cfgData.show;

const capture = () => ({
  cityWarData: msgJuezhanlingxiao.SCJuezhanlingxiaoCityWarEnd.create({
    isWin: true,
    cityId: 3,
    sectName: '万宝楼',
    score: 900,
    rank: 1,
    awards: prize(35020301),
    sectAwards: prize(35010003),
  }),
  label: '领取奖励({p0}s)',
  second: 5,
});

/**
 * The window sends no query itself, so its data must be fetched before it opens.
 */
async function signupDetails(tab: number): Promise<{ tab: number }> {
  await war().juezhanlingxiaoSignupQuery();
  return { tab };
}

async function enteredRaid(): Promise<{ sid: string }> {
  const { sid } = rivalIsland();
  // Enters only if no raid scene is known yet, so that preparing the sample again sends no second
  // request.
  if (!war().getMassWar().sceneId) await war().juezhanlingxiaoMassEnter(sid);
  return { sid };
}

/** Every notice, over two days and with the longest of names. */
function wholeLog(): object {
  // A numeric enum also maps its values back to names at run time; the filter drops those names
  // and keeps the ids.
  const ids = Object.values(WarLog).filter(id => typeof id === 'number');
  const names = ['10区 云海仙踪', '百里紫棠棠', '30'];
  // The notices lie two hours apart and end two hours ago: with 12 ids the first is dated 24 hours
  // back, the last 2.
  const logs = ids.map((id, index) => {
    const time = ServerTimeUtil.now() - (ids.length - index) * 2 * DateUtil.TimeHour;
    return msgJuezhanlingxiao.Log.create({ id, time, params: names });
  });
  // Replaces the logs in the service's live info, which is why no arguments are needed.
  Object.assign(war().getJzlxInfo(), { logs });
  return {};
}

/**
 * `gm` lists orders and `args` makes the arguments; a bare function is for a sample without
 * orders. Arguments are functions because several read service state that exists only once the
 * orders have run.
 */
export default {
  [JZLX.JZLXServiceMainView]: { midway: { gm: MIDWAY }, decided: { gm: DECIDED }, refusedClosed: () => ({}) },
  [JZLX.JZLXCityMainView]: {
    own: { gm: MIDWAY, args: ownIsland },
    rival: { gm: MIDWAY, args: rivalIsland },
    bare: { gm: EARLY, args: ownIsland },
  },
  [JZLX.JZLXServiceRewardView]: { all: () => ({}) },
  [JZLX.JZLXRankRewardView]: {
    scores: { gm: MIDWAY, args: () => ({ cityId: 3 }) },
    rewards: { gm: MIDWAY, args: () => ({ cityId: 3, tab: 1 }) },
  },
  [JZLX.JZLXAttackCityRewardView]: { won: capture },
  [JZLX.JZLXAttackCitySectRewardView]: { won: capture },
  [JZLX.JZLXMassRewardView]: { first: () => ({ cityId: 1 }) },
  [JZLX.JZLXDefMemeberListView]: { midway: { gm: MIDWAY }, empty: { gm: EARLY } },
  [JZLX.JZLXLogInfoView]: {
    empty: () => ({}),
    midway: { gm: MIDWAY },
    whole: { gm: MIDWAY, args: wholeLog },
  },
  [JZLX.JZLXSignupSimpleView]: { open: { gm: SIGNUP } },
  [JZLX.JZLXSignupInfoView]: {
    members: { gm: DECIDED, args: () => signupDetails(0) },
    sects: { gm: DECIDED, args: () => signupDetails(1) },
  },
  [JZLX.JZLXMassLXCityInfoView]: { decided: { gm: DECIDED } },
  [JZLX.JZLXRankInfoView]: {
    // The scores fall by 200 a rank: 900, 700, 500 and 300.
    sects: () => ({
      isSect: true,
      data: ['万宝楼', '青云门', '听雨轩', '碧落宫'].map((sectName, i) => ({
        rank: i + 1,
        sectName,
        score: 900 - 200 * i,
      })),
    }),
  },
  [JZLX.JZLXCityBallteMapUIView]: { third: { gm: MIDWAY, args: () => ({ ...ownIsland(), cityId: 3 }) } },
  [JZLX.JZLXBossMapUIView]: { risen: { gm: MIDWAY } },
  [JZLX.JZLXMassAttackMapUIView]: { running: { gm: [...MIDWAY, 'war attack'], args: enteredRaid } },
  [JZLX.LXCityOccupyWarMapUIView]: { running: { gm: [...SIGNUP, 'war enrol', 'war hall'] } },
  [Activity.DailyActRankView]: {
    warBoss: () => ({ rankDatas: ServiceCenter.cfgService.jzlxContainer.getJZLXBossRankRewardDefines(1) }),
  },
} satisfies WindowSamples;
