import { MainCityMapID } from '@/core/const/adventure/map';
import { LocationIds } from '@/core/const/LocationIds';
import { LocationUtil } from '@/game/view/LocationUtil';

/** Enters any map outside its mode of play, for the GM console and the address bar. */
export function goToMap(sceneId: number): void {
  if (sceneId === MainCityMapID) LocationUtil.shared.switchMapUI(LocationIds.MainCity.MainCityMapView);
  else LocationUtil.shared.switchMapUI(LocationIds.Map.CoreMapSceneUI, { sceneId });
}
