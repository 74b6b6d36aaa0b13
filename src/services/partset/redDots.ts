/*
 * Runs on import and declares three families of red dots over the seats, each dot asking a
 * service's check about its own seat.
 */
import { declareRedDots, family } from '../redball/declareRedDots';
import { ServiceCenter } from '../ServiceCenter';
import { SEATS } from '../seat/seats';

declareRedDots({
  checks: {
    ...family(100326, SEATS, (_, seat) => ServiceCenter.equipService.checkShenZhuang(seat)),
    ...family(100330, SEATS, (_, seat) => ServiceCenter.battleListService.checkLxEquipRed(seat)),
    ...family(100334, SEATS, (_, seat) => ServiceCenter.battleListService.checkLmEquipRed(seat)),
  },
});
