/*
 * Declares two red dots for the tournament, one for free qualifying fights and one that lights
 * when either the edition's or the day's flower rewards wait. The listed service events all map to
 * one change kind, so both dots share their triggers.
 */
import { WudaohuiServiceEvents as Events } from '@/core/events/contest/WudaohuiServiceEvents';
import { declareRedDots } from '../redball/declareRedDots';
import { RedBallChangeType as Kind } from '../redball/RedBallChangeType';
import { ServiceCenter } from '../ServiceCenter';

declareRedDots({
  checks: {
    900001: () => ServiceCenter.wudaohuiService.checkWudaohuiYuxuanBattleRed(),
    900002: () =>
      ServiceCenter.wudaohuiService.checkWudaohuiFlowerRed() ||
      ServiceCenter.wudaohuiService.checkWudaohuiTodayFlowerRed(),
  },
  changes: [
    Events.WudaohuiChangeStatusEvent,
    Events.WudaohuiChangeQualifyingEvent,
    Events.WudaohuiChangeKnockoutEvent,
    Events.WudaohuiOperateEvent,
    Events.WudaohuiFlowerRewardEvent,
  ].map(event => ({ source: 'wudaohuiService', event, kind: Kind.WuDaoHuiChange })),
});
