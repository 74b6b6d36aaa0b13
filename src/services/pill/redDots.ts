/*
 * Declares when the pill red dots light: a seat's dot as soon as one of the six cells passes its
 * check, the dots of the other two families cell by cell, with the pets' pill event as a source of
 * change.
 */
import { PetsServiceEvents } from '@/core/events/lineup/PetsServiceEvents';
import { declareRedDots, family } from '../redball/declareRedDots';
import { RedBallChangeType as Kind } from '../redball/RedBallChangeType';
import { ServiceCenter } from '../ServiceCenter';
import { SEATS } from '../seat/seats';
import { PILL_CELLS } from './pills';

declareRedDots({
  checks: {
    ...family(100250, SEATS, (_, seat) =>
      PILL_CELLS.some(index => ServiceCenter.playerService.checkDanYaoRed(seat, index)),
    ),
    ...family(100260, PILL_CELLS, (dot, index) => dot.ask('checkItemRed', index)),
    ...family(200141, PILL_CELLS, (_, index) => ServiceCenter.petService.checkDanYaoRed(index)),
  },
  changes: [{ source: 'petService', event: PetsServiceEvents.PetDanYaoUpdate, kind: Kind.PetChanged }],
});
