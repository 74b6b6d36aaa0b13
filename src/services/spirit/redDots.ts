/*
 * Lights a dot while some configured spirit can be activated or, if owned, fed.
 */
import { declareRedDots } from '../redball/declareRedDots';
import { ServiceCenter } from '../ServiceCenter';

declareRedDots({
  checks: {
    100210: () =>
      ServiceCenter.cfgService.spiritContainer.spiritMap
        .values()
        .some(({ id }) => ServiceCenter.spiritService.checkUpOrActive(id)),
  },
});
