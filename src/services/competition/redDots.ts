/*
 * Ties red dot 630000 to isCompetitionReds, which asks every race in turn, and lists the events
 * after which it may change, among them the server's notice and the player's own claim.
 */
import { CompetitionEvents } from '@/core/events/activity/CompetitionEvents';
import { declareRedDots } from '../redball/declareRedDots';
import { RedBallChangeType as Kind } from '../redball/RedBallChangeType';
import { ServiceCenter } from '../ServiceCenter';

declareRedDots({
  checks: { 630000: () => ServiceCenter.competitionService.isCompetitionReds() },
  changes: [
    {
      source: 'competitionService',
      event: CompetitionEvents.ChangeCompetition,
      kind: Kind.CompetitionChange,
    },
    { source: 'competitionService', event: CompetitionEvents.ClaimCompetition, kind: Kind.CompetitionChange },
    { source: 'competitionService', event: CompetitionEvents.BuyCompetition, kind: Kind.CompetitionChange },
  ],
});
