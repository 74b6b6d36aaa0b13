/*
 * Lights red dot 610000 by asking `yeZhanService` for its state.
 */
import { declareRedDots } from '../redball/declareRedDots';
import { ServiceCenter } from '../ServiceCenter';

declareRedDots({ checks: { 610000: () => ServiceCenter.yeZhanService.checkYeZhanRedState() } });
