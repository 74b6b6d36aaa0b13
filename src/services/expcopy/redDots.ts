/*
 * Lights the dot if a layer matches the player's level and an entry is left.
 */
import { declareRedDots } from '../redball/declareRedDots';
import { ServiceCenter } from '../ServiceCenter';

declareRedDots({
  checks: {
    300304: () =>
      ServiceCenter.cfgService.copyContainer
        .getAllExpDungeonDefines()
        .some(layer => ServiceCenter.expCopyService.checkExpcopyTimes(layer)),
  },
});
