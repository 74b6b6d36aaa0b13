/*
 * Gathers what the escort feature needs from the tables: the cars with their loads, the report and
 * chat lines, the mail, the rules, the refusals and the daily task. A car and its load are made
 * together in `CARS` and then split, the car row keeping the load's id as `reward`. The constants
 * for running time, robbed share and helper's thanks also feed the rule text, so those numbers
 * can't drift apart.
 */
import { ActType } from '@/core/const/activity/activity';
import { ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { onLacquer, tinted } from '@/core/const/palette';
import { ESCORT, EscortRefusal, EscortReportId, HELPER_THANKS } from '@/core/const/sect/escort';
import { SectFunction, SectHouse } from '@/core/const/sect/sect';
import { TimesId } from '@/core/const/TimesId';
import { dailyTasks } from '../adventure/dailyTasks';
import { coins, props, resource, rewardOf } from '../amounts';
import { defineTables } from '../defineTables';
import { JumpId, PropsId } from '../ids';
import { marked, rules } from '../shared';
import { chatLine, Heard, link, stressed } from '../social/chatLines';
import { param } from '../social/mail.table';

/**
 * The rules show this divided by 60, here 15 minutes, so it should stay a multiple of 60.
 */
const RUN_SECONDS = 900;
/**
 * Applies to the cars that can still gain luck; the top one has a `lucky` of 0 and so a `rob` of
 * 0, in line with the rule that it can't be robbed.
 */
const ROBBED_SHARE = 0.3;

/** By quality: the luck to leave it, ingots or tokens for the top, and the load as a multiple of the poorest. */
const CARS = [
  [1, 500, 13, 1],
  [4, 480, 12, 1.5],
  [8, 410, 10, 2],
  [16, 290, 7, 3],
  [0, 0, 0, 5],
].map(([lucky, cost, costItem, worth], index) => ({
  row: { id: index + 1, lucky, time: RUN_SECONDS, rob: lucky ? ROBBED_SHARE : 0, cost, costItem },
  load: rewardOf(
    21200001 + index,
    resource(ResourceId.SectDevote, 60 * worth),
    props(PropsId.RefineStone, 10 * worth),
    coins(20_000 * worth),
  ),
}));

/**
 * The `Record` type demands a text for each key of `EscortRefusal`, so a new refusal won't compile
 * without one. The key also forms the name of the error row: `Robbed` becomes `EscortRobbed`.
 */
const REFUSALS: Record<keyof typeof EscortRefusal, string> = {
  OnTheRoad: '上一趟镖尚未了结',
  NotArrived: '护送未结束',
  CarGone: '该镖车已到达终点',
  Robbed: '该镖车已被劫过',
  Guarded: '满星镖车不可被劫',
  SameSect: '同一宗门不能劫镖',
  Seized: '奖励已被夺回',
  Forgotten: '该记录已过期',
  JustCalled: '刚刚求助过，请稍候',
  NotAMate: '只有同门才能相助',
};

/**
 * Colours a name for the report lines; the placeholder inside stays as it is, to be filled in
 * later.
 */
const named = (words: string) => tinted(words, onLacquer.name);

/**
 * Placeholders go by position, so whoever fills a line must keep its order: in the robbery report
 * `{p0}` is the owner, `{p1}` the robber and `{p2}` the link's colour. The three runs and five
 * robberies a day are typed into the rules by hand, and the first must agree with `max: 3` in the
 * daily task. `dailyTasks` is spread last, so a table of the same name in its result would replace
 * the one above it. The five-star car's load is worth 5: 300 contribution, 50 stones and 100,000
 * coins.
 */
export default defineTables({
  cfgEscort: CARS.map(({ row, load }) => ({ ...row, reward: load.id })),
  cfgReward: CARS.map(({ load }) => load),
  cfgEscortReport: [
    { id: EscortReportId.Started, chat: `${named('{p0}')}接取{p1}星镖车护送任务。` },
    {
      id: EscortReportId.Robbed,
      chat: `${named('{p0}')}镖车被玩家${named('{p1}')}抢劫。<span href="escort" color="{p2}">[点击查看]</span>`,
    },
    { id: EscortReportId.Arrived, chat: `${named('{p0}')}镖车护送成功。` },
  ],
  cfgChat: [
    chatLine(
      ESCORT.helpLine,
      Heard.Sect,
      `我的镖车被${stressed('{p0}')}的${stressed('{p1}')}（{p2}级，战力{p3}）劫了，请求支援！${link('jiebiaohanren', '立即前往')}`,
    ),
    chatLine(ESCORT.topCarLine, Heard.World, `${link('player', '{p0}')}押着${stressed('五星镖车')}上路了！`),
    chatLine(
      ESCORT.helpedLine,
      Heard.Sect,
      `${link('player', '{p0}')}击败了{p1}，为${stressed('{p2}')}夺回了镖银！`,
    ),
  ],
  cfgMail: [
    {
      id: ESCORT.seizedMail,
      title: '镖银夺回',
      body: `同门${param(0)}击败了${param(1)}，为你夺回了被劫的镖银，请查收。`,
    },
  ],
  cfgRuleTips: [
    {
      id: ESCORT.rule,
      title: '三界行镖',
      content: rules(
        `宗门成员每日可护送${marked('3')}次，每趟${marked(`${RUN_SECONDS / 60}分钟`)}，离线也会继续。`,
        `消耗${marked('行镖令')}或元宝积攒幸运值，满值即升一星；领取奖励后镖车回到一星。`,
        `每日可向其他宗门劫镖${marked('5')}次，胜者夺走${marked(`${100 * ROBBED_SHARE}%`)}的奖励，战败同样消耗次数。`,
        `每辆镖车只会被劫一次，${marked('五星镖车')}不可被劫。`,
        '被劫后可在记录中挑战劫镖者，获胜即夺回损失。',
        `也可向宗门求助：同门获胜后，损失由邮件送回，相助者得${marked(String(HELPER_THANKS.n))}宗门贡献。`,
      ),
    },
  ],
  cfgErrorCode: Object.entries(REFUSALS).map(([name, desc]) => ({
    key: `Escort${name}`,
    code: EscortRefusal[name as keyof typeof EscortRefusal],
    desc,
  })),
  ...dailyTasks({
    id: 16,
    name: '三界行镖',
    way: JumpId.Sect,
    window: { loc: LocationIds.Sect.SectMainView, param: { house: SectHouse.Escort } },
    open: SectFunction.Sect,
    counts: { frequency: TimesId.EscortStart },
    active: 2,
    max: 3,
    during: { acttype: ActType.ActType5, when: '每日6:00~24:00开启' },
    retrieve: { id: 5, cost: 5 },
    des: '为宗门镖局押送镖车，提防别派拦路打劫。',
    yields: [resource(ResourceId.SectDevote, 1), props(PropsId.RefineStone, 1), coins(1)],
  }),
});
