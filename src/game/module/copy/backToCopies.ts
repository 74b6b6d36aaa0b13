import { COPY_WINDOW, type CopyTab } from '@/core/const/adventure/copy';
import { LocationIds } from '@/core/const/LocationIds';
import { LocationUtil } from '@/game/view/LocationUtil';

/** The window is asked for at once, so that one which the fail popup opens next comes to lie over it. */
export async function backToCopies(tab: CopyTab): Promise<void> {
  const city = LocationUtil.shared.switchMapUI(LocationIds.MainCity.MainCityMapView);
  void LocationUtil.shared.showLocationView(COPY_WINDOW, { tab });
  await city;
}
