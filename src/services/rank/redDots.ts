import { RankServiceEvents } from '@/core/events/social/RankServiceEvents';
import { declareRedDots } from '../redball/declareRedDots';
import { RedBallChangeType as Kind } from '../redball/RedBallChangeType';
import { ServiceEvents } from '../ServiceBase';
import { ServiceCenter } from '../ServiceCenter';

declareRedDots({
  checks: { 800101: () => ServiceCenter.rankService.checkWorshipRed() },
  changes: [
    { source: 'rankService', event: RankServiceEvents.RankWorshipChangeEvent, kind: Kind.WorshipChange },
    { source: 'rankService', event: ServiceEvents.RecordsRenewed, kind: Kind.WorshipChange },
  ],
});
