import { ActType } from '@/core/const/activity';
import { LocationIds } from '@/core/const/LocationIds';
import { TimesId } from '@/core/const/TimesId';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { msgEscort } from '@/generated/messages';
import { ServiceBase } from '../ServiceBase';
import { registerService, ServiceCenter } from '../ServiceCenter';
import { windows } from '../windows';

/** The player's escort car and the others on the road. */
export class EscortService extends ServiceBase {
  readonly #info = this.startRecord(msgEscort.CSEscortQuery);

  getEscortInfo(): msgEscort.SCEscortQuery {
    return this.#info.value;
  }

  activityIsOpen(): boolean {
    return ServiceCenter.activityService.activityIsOpenByActTypeId(ActType.ActType5);
  }

  /** Opens the road, or the car's upgrade for a player who can still start a run. */
  enter(): void {
    if (!this.activityIsOpen()) {
      Tips.shared.showTips(LANG('activity.actescort'));
      return;
    }
    this.request(msgEscort.CSEscortQuery, {}, info => {
      this.#info.value = info;
      const canStart =
        !info.car?.endTime && ServiceCenter.timesService.getSubNumById(TimesId.EscortStart) > 0;
      windows.show(canStart ? LocationIds.Sect.EscortUpgradeView : LocationIds.Sect.EscortMainView);
    });
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    escortService: EscortService;
  }
}
registerService('escortService', EscortService, { place: 46 });
