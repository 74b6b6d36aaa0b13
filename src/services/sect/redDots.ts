/*
 * Gives six of the sect's red dots their checks and declares four events as changes of the one
 * kind `SectRedChange`. The checks are arrow functions, so `ServiceCenter.sectService` is looked
 * up when a check runs and not while this module loads.
 */
import { TimesId } from '@/core/const/TimesId';
import { SectServiceEvents } from '@/core/events/sect/SectServiceEvents';
import { TimesServiceEvents } from '@/core/events/TimesServiceEvents';
import { declareRedDots } from '../redball/declareRedDots';
import { RedBallChangeType as Kind } from '../redball/RedBallChangeType';
import { ServiceCenter } from '../ServiceCenter';

declareRedDots({
  checks: {
    400101: () => ServiceCenter.sectService.checkPartyRed(),
    // One beast that can be activated or upgraded is enough to light it.
    400102: () => ServiceCenter.sectService.checkSectBeastActOrUpgradeRed(),
    400105: () => ServiceCenter.sectService.checkSectTaskRed(),
    400202: () => ServiceCenter.sectService.checkSectClaimBoxRed(),
    400203: () => ServiceCenter.sectService.checkSectBoxGiftRed(),
    400300: () => ServiceCenter.sectService.checkSectGuardRedState(),
  },
  changes: [
    { source: 'sectService', event: SectServiceEvents.SectRedChangeEvent, kind: Kind.SectRedChange },
    { source: 'sectService', event: SectServiceEvents.SectApplyChangeEvent, kind: Kind.SectRedChange },
    { source: 'sectService', event: SectServiceEvents.SectInfoChangeEvent, kind: Kind.SectRedChange },
    {
      source: 'timesService',
      event: TimesServiceEvents.RefreshTimes,
      kind: Kind.SectRedChange,
      // Other counters are passed over; these two are the ones that `checkPartyRed` and
      // `checkSectTaskRed` read.
      when: id => id === TimesId.Sectparty || id === TimesId.SectTask,
    },
  ],
});
