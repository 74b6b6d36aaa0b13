/*
 * Lights dot 800101 while today's worship is still to be done, and has it looked at again once
 * `rankWorship` got its reply.
 */
import { RankServiceEvents } from '@/core/events/social/RankServiceEvents';
import { declareRedDots } from '../redball/declareRedDots';
import { RedBallChangeType as Kind } from '../redball/RedBallChangeType';
import { ServiceCenter } from '../ServiceCenter';

declareRedDots({
  checks: { 800101: () => ServiceCenter.rankService.checkWorshipRed() },
  changes: [
    { source: 'rankService', event: RankServiceEvents.RankWorshipChangeEvent, kind: Kind.WorshipChange },
  ],
});
