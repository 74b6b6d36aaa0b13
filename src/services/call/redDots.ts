/*
 * Ties three red-dot ids to the checks of callService and names RefreshCallInfoEvent as their
 * change, which summons, exchanges, claims and a free summon coming due all dispatch.
 */
import { CallServiceEvents } from '@/core/events/lineup/CallServiceEvents';
import { declareRedDots } from '../redball/declareRedDots';
import { RedBallChangeType as Kind } from '../redball/RedBallChangeType';
import { ServiceCenter } from '../ServiceCenter';

declareRedDots({
  checks: {
    670000: () => ServiceCenter.callService.checkCallScoreRed(),
    670001: () => ServiceCenter.callService.checkCallActivateRed(),
    700101: () => ServiceCenter.callService.checkCallRedState(),
  },
  changes: [{ source: 'callService', event: CallServiceEvents.RefreshCallInfoEvent, kind: Kind.CallChange }],
});
