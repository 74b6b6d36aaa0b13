/*
 * Declares two red dots, one for a run that can be started or continued and one for a possible
 * revival, and ties the service's run event to their change kind.
 */
import { TreasureEventNames } from '@/core/events/adventure/TreasureEventNames';
import { declareRedDots } from '../redball/declareRedDots';
import { RedBallChangeType as Kind } from '../redball/RedBallChangeType';
import { ServiceCenter } from '../ServiceCenter';

declareRedDots({
  checks: {
    300231: () => ServiceCenter.treasureService.checkLonggongTimes(),
    300232: () => ServiceCenter.treasureService.checkReliveRedBall(),
  },
  changes: [
    { source: 'treasureService', event: TreasureEventNames.LongGongNotice, kind: Kind.TreasureInfoChange },
  ],
});
