import { TowerFunction } from '@/core/const/adventure/tower';
import { TimesId } from '@/core/const/TimesId';
import { declareRedDots } from '../redball/declareRedDots';
import { ServiceCenter } from '../ServiceCenter';

declareRedDots({
  checks: {
    700104: () =>
      ServiceCenter.functionOpenService.isOpen(TowerFunction.TongTian) &&
      ServiceCenter.timesService.getSubNumById(TimesId.ImmortalSaodangFree) > 0,
  },
});
