import { GameConst } from '@/core/const/GameConst';
import { LocationIds } from '@/core/const/LocationIds';
import { type Node, untilGone } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import type { ShownHandler } from '@/game/view/ViewArgs';
import { ViewUtil } from '@/game/view/ViewUtil';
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
  const before = [...ViewUtil.shared.currentDialogs];
  const isWon = await showFight(GameLayerScript.shared!, { map: GameConst.common_no_scene_map, ...fight });
  leaveBattleMap();
  const hasGoneElsewhere = await untilClosedAllBut(before);
  if (own === fights && (isWon || !fight.endsOnLoss) && !hasGoneElsewhere)
    locations.showLocationView(viewId, args);
}

/** Waits while other windows are open, and answers whether one of them has led the player to another place. */
async function untilClosedAllBut(known: readonly Node[]): Promise<boolean> {
  const other = () => ViewUtil.shared.currentDialogs.find(view => !known.includes(view));
  if (!other()) return false;
  for (let view = other(); view; view = other()) await untilGone(view);
  return LocationUtil.shared.isInCopy && !battleMap();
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
