/*
 * Declares one red dot, lit while the free sweep counter has something left.
 */
import { TimesId } from '@/core/const/TimesId';
import { declareRedDots } from '../redball/declareRedDots';
import { ServiceCenter } from '../ServiceCenter';

declareRedDots({
  checks: {
    700104: () => ServiceCenter.timesService.getSubNumById(TimesId.ImmortalSaodangFree) > 0,
  },
});
