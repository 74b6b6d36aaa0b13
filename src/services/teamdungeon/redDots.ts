/*
 * Lights the team dungeon's dot while its counter has uses left.
 */
import { TimesId } from '@/core/const/TimesId';
import { declareRedDots } from '../redball/declareRedDots';
import { ServiceCenter } from '../ServiceCenter';

declareRedDots({
  checks: { 600000: () => ServiceCenter.timesService.getSubNumById(TimesId.Teamdungeon) > 0 },
});
