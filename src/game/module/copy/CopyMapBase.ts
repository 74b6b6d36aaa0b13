import { COPY_WINDOW, type CopyTab } from '@/core/const/adventure/copy';
import { LocationIds } from '@/core/const/LocationIds';
import { LocationUtil } from '@/game/view/LocationUtil';
import { FightMapBase } from '../battle/FightMapBase';

/** The map screen of a copy: it takes the place of the copy window, and leads back to its own tab. */
export abstract class CopyMapBase<Args extends object = object> extends FightMapBase<Args> {
  protected abstract tab: CopyTab;

  override onEnable(): void {
    LocationUtil.shared.removeLocationView(COPY_WINDOW);
    super.onEnable();
  }

  protected goBack(): Promise<unknown> {
    return LocationUtil.shared.switchMapUI(LocationIds.MainCity.MainCityMapView, undefined, () =>
      this.comeBackTo(COPY_WINDOW, { tab: this.tab }),
    );
  }
}
