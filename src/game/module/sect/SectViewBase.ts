import { SectServiceEvents } from '@/core/events/sect/SectServiceEvents';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { ServiceCenter } from '@/services/ServiceCenter';

/** A window that is only for members: it closes when the player loses his sect. */
export class SectViewBase<Args extends object = object> extends ViewScriptBase<Args> {
  override onAwake(): void {
    const { sectService } = ServiceCenter;
    this.listen(sectService, SectServiceEvents.SectInfoChangeEvent, () => {
      if (sectService.getUserSectInfo().sect) this.onSectChange();
      else this.close();
    });
  }

  protected onSectChange(): void {}
}
