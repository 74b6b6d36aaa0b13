/*
 * Texts for the whole course of the tournament, from matching and qualifying to the final,
 * together with forecasts, popularity buffs and flowers.
 */
import { onPaper, tinted } from '@/core/const/palette';

const marked = (words: string) => tinted(words, onPaper.good);
/**
 * Gives the four reward notes one sentence pattern with the end time and prize tinted; the first
 * argument stays plain and opens the sentence.
 */
const settled = (what: string, end: string, prize: string) =>
  `${what}持续至${marked(end)}。结束后结算${marked(prize)}`;

/**
 * Days and hours are written into the strings rather than passed in, so a new schedule means
 * editing the top8 to top1 times, jinjistate3 and 4, and the reward notes together. Countdowns, by
 * contrast, take their time from {p0}.
 */
export const texts = {
  'wudaohui.matching': '服务器匹配中，暂未开启',
  'wudaohui.opensIn': '{p0}后开启',
  'wudaohui.nextOpensIn': '下一届{p0}\n后开启',

  'wudaohui.qualifyingGoal': '预选赛前16强晋级淘汰赛',
  'wudaohui.roundGoal': '跨服区组决胜武道{p0}强',
  'wudaohui.finalGoal': '跨服区组决胜武道冠军',
  'wudaohui.top8Time': '周六21:00开启8强赛',
  'wudaohui.top4Time': '周六21:30开启4强赛',
  'wudaohui.top2Time': '周日21:00开启半决赛',
  'wudaohui.top1Time': '周日21:30开启决赛',
  'wudaohui.won': '你战胜了',
  'wudaohui.lost': '你败给了',

  'wudaohui.over': '已结束',
  'wudaohui.underWay': '正在进行中',
  'wudaohui.jinjistate3': '21:00',
  'wudaohui.jinjistate4': '21:30',
  'wudaohui.notBegun': '比赛未开始',
  'wudaohui.game': '第{p0}局',
  'wudaohui.winner': '胜者',

  'wudaohui.fanskingdec': `确定预测${marked('{p0}')}为武道会冠军？`,
  'wudaohui.fansdec': `确定预测${marked('{p0}')}为武道会前8强选手？（您还可以预测${marked('{p1}')}名玩家）`,
  'wudaohui.forecastMade': '预测成功',
  'wudaohui.forecastFull': '预测人数已满',
  'wudaohui.alreadyKing': '您已预测该玩家为冠军',
  'wudaohui.alreadyTop8': '您已预测该玩家为八强玩家',
  'wudaohui.forecastEndsIn': '{p0}后截止预测',
  'wudaohui.forecastEnded': '预测已截止',

  'wudaohui.buffdec1':
    '全体上阵角色生命+{p0}，攻击+{p1}，防御+{p2}，致命一击+{p3}（仅武道会进行比武时生效）\n人气越高,\nBUFF等级越高,加成属性越多!',
  'wudaohui.nextBuff': '再获得{p0}点人气激活下一级BUFF',
  'wudaohui.rewarddec1': settled('预选赛', '周五23:59:59', '预选积分排名奖励'),
  'wudaohui.rewarddec2': settled('决赛', '周日21:30:00', '决赛排名奖励'),
  'wudaohui.rewarddec3': settled('人气排名', '周日21:30:00', '人气排名奖励'),
  'wudaohui.rewarddec4': settled('累计积分', '周日21:30:00', '累计积分奖励'),

  'wudaohui.giveflowersuccess': '赠花成功',
  'wudaohui.flowersGiven': '累计赠送{p0}朵鲜花',
  'wudaohui.flowersToGo': '今日再赠送{p0}朵鲜花可获得：',
  'wudaohui.flowersDone': '今日送花奖励已达上限',
};
