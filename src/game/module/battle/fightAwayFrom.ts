import { GameConst } from '@/core/const/GameConst';
import { LocationIds } from '@/core/const/LocationIds';
import { LocationUtil } from '@/game/view/LocationUtil';
import { rememberPlace } from '@/game/view/rememberPlace';
import type { ShownHandler } from '@/game/view/ViewArgs';
import { GameLayerScript } from '../GameLayerScript';
import { MapUIBase } from '../map/MapUIBase';
import { CoreBattleMapUIScript } from './CoreBattleMapUIScript';
import { type Fight, showFight } from './showFight';

interface FightAway extends Fight {
  /** After a lost fight the window stays closed. */
  endsOnLoss?: boolean;
}

let fights = 0;

/**
 * A window closes for its fight and opens again after it, so the game scene sees the fight through. Of two such fights
 * the later one leads back, and what the player has opened meanwhile goes first.
 */
export async function fightAwayFrom(viewId: number, fight: FightAway, args?: object): Promise<void> {
  const locations = LocationUtil.shared;
  const own = ++fights;
  locations.removeLocationView(viewId);
  const isBack = rememberPlace();
  const isWon = await showFight(GameLayerScript.shared!, { map: GameConst.common_no_scene_map, ...fight });
  leaveBattleMap();
  if ((await isBack()) && own === fights && (isWon || !fight.endsOnLoss))
    locations.showLocationView(viewId, args);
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

/** To the city, from wherever a fight was shown. */
export function goToCity(shown?: ShownHandler): void {
  const way = () =>
    LocationUtil.shared.switchMapUI(LocationIds.MainCity.MainCityMapView, shown && { complete: shown });
  const map = battleMap();
  if (map) map.leave(way);
  else void way();
}
