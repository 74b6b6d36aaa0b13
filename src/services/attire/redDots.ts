/*
 * Ties four red dots to the attire service's checks and declares two of its events as changes of
 * the same kind, one for looks and suits and one for titles.
 */
import { AttireServiceEvent } from '@/core/events/lineup/AttireServiceEvent';
import { declareRedDots } from '../redball/declareRedDots';
import { RedBallChangeType as Kind } from '../redball/RedBallChangeType';
import { ServiceCenter } from '../ServiceCenter';

declareRedDots({
  checks: {
    // The service is looked up when the check runs, not while this module loads.
    100701: () => ServiceCenter.attireService.checkFashionRedInfo(),
    100702: () => ServiceCenter.attireService.checkWeaponRedInfo(),
    100703: () => ServiceCenter.attireService.checkSuitRedInfo(),
    100704: () => ServiceCenter.attireService.checkTitleRedInfo(),
  },
  // Neither the activation of a suit nor the end of a title changes the bag.
  changes: [
    { source: 'attireService', event: AttireServiceEvent.AttireChangeEvent, kind: Kind.AttireChanged },
    { source: 'attireService', event: AttireServiceEvent.TitleChangeNotifyEevent, kind: Kind.AttireChanged },
  ],
});
