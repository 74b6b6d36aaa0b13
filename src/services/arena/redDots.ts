/*
 * Ties red dot 700105 to the arena service's own check.
 */
import { declareRedDots } from '../redball/declareRedDots';
import { ServiceCenter } from '../ServiceCenter';

declareRedDots({ checks: { 700105: () => ServiceCenter.arenaService.checkArenaRedState() } });
