/*
 * Lights dot 690100 while the pack's paid ingots wait unclaimed.
 */
import { declareRedDots } from '../redball/declareRedDots';
import { ServiceCenter } from '../ServiceCenter';

declareRedDots({ checks: { 690100: () => ServiceCenter.rechargeService.checkRed() } });
