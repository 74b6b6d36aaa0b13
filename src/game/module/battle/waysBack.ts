import { LocationUtil } from '@/game/view/LocationUtil';
import { MAIN_CITY } from '@/game/view/OpenLocations';
import { rememberPlace } from '@/game/view/rememberPlace';
import { ServiceCenter } from '@/services/ServiceCenter';
import { GameLayerScript } from '../GameLayerScript';
import { MapUIBase } from '../map/MapUIBase';
import { CoreBattleMapUIScript } from './CoreBattleMapUIScript';

/** How often a player has set out for fights. */
let departures = 0;

/**
 * For whoever sets out for fights, as his window closes. The answer leads back to a window: what the player has opened
 * meanwhile goes first, and once he has set out anew only that way leads back.
 */
export function setOut(): (viewId: number, args?: object) => Promise<void> {
  const own = ++departures;
  const isBack = rememberPlace();
  return async (viewId, args) => {
    if ((await GameLayerScript.shared!.whileEnabled(isBack())) && own === departures)
      void LocationUtil.shared.showLocationView(viewId, args);
  };
}

/** The map screen that was entered for one battle, if that is where the player stands. */
function battleMap(): CoreBattleMapUIScript | undefined {
  const screen = MapUIBase.current;
  return screen instanceof CoreBattleMapUIScript ? screen : undefined;
}

/** Goes back from a map that was entered for one battle. */
export function leaveBattleMap(): void {
  battleMap()?.leave();
}

/** To the city, from wherever a fight was shown; to a player for whom it is still closed it says nothing. */
export function goToCity(): void {
  const { cfgService, functionOpenService } = ServiceCenter;
  if (!functionOpenService.isOpen(cfgService.funcContainer.gateOf(MAIN_CITY))) {
    leaveBattleMap();
    return;
  }
  const way = () => LocationUtil.shared.switchMapUI(MAIN_CITY);
  const map = battleMap();
  if (map) map.leave(way);
  else void way();
}
