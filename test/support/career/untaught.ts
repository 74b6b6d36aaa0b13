import type { Role } from '@server/kit/Role';
import { goal } from '@server/ledger/chain';
import { isFunctionOpen } from '@server/ledger/functions';
import { WelfareDeed } from '@/core/const/activity/activity';
import { ROAD_LESSON } from '@/core/const/activity/soaring';
import { MAIL_CLAIM } from '@/core/const/social/mail';
import { TaskType } from '@/core/const/TaskType';
import { MARKET_VISIT } from '@/core/const/trade/market';
import * as wire from '@/generated/messages';

const CITY = 1;

/** The world would grant these earlier, but he learns of each from the first task of its kind. */
const TAUGHT_BY = new Map<object, number>([
  [wire.msgActivity.CSActivityAct8Battle, ROAD_LESSON.kind],
  [wire.msgActivity.CSActivityAct12Claims, WelfareDeed.SevenDayClaim],
  [wire.msgActivity.CSActivityAct13Claims, WelfareDeed.LevelGiftClaim],
  [wire.msgActivity.CSActivityAct24Claims, WelfareDeed.HonourClaim],
  [wire.msgDailytask.CSDailytaskClaims, TaskType.DailyTaskClaim],
  [wire.msgFriend.CSFriendApply, TaskType.Friends],
  [wire.msgMail.CSMailClaims, MAIL_CLAIM],
  [wire.msgMarket.CSMarketShow, MARKET_VISIT],
  [wire.msgRank.CSRankWorship, TaskType.Worship],
  [wire.msgSeat.CSSeatPatternPuton, TaskType.PatternPower],
  [wire.msgStartower.CSStartowerBattle, TaskType.StartowerFloor],
  [wire.msgVipboss.CSVipbossBattle, TaskType.VipBossKill],
]);
const IN_THE_CITY: object[] = [
  wire.msgZhaohuan.CSZhaohuanSuperbCall,
  wire.msgZhaohuan.CSZhaohuanFriendlyCall,
];

export const mayBeUntaught = (request: object) => TAUGHT_BY.has(request) || IN_THE_CITY.includes(request);

/** Whether he knows no way to this request yet. */
export function isUntaught(role: Role, request: object): boolean {
  if (IN_THE_CITY.includes(request)) return !isFunctionOpen(role, CITY);
  const lesson = role.tables.coreContainer
    .getAllTargetTaskDefines()
    .find(row => row.cfgData.taskType === TAUGHT_BY.get(request));
  const current = goal(role).id;
  return current > 0 && current < (lesson?.cfgData.id ?? 0);
}
