import { LocationIds } from '@/core/const/LocationIds';
import { defineTables } from '../../defineTables';
import { mapScene, mapScreen } from '../location';

export default defineTables({
  cfgLocation: [
    mapScreen(LocationIds.Map.CoreMapSceneUI, 'map/CoreMapUIView'),
    mapScene(LocationIds.Map.MapScene, 'map/MapScene'),
    // Without a group, asking for the city in the city changes nothing.
    mapScreen(LocationIds.MainCity.MainCityMapView, 'maincity/MainCityMapView', {
      funId: 1,
      group: undefined,
    }),
  ],
});
