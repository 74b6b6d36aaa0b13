import { GameConst } from '@/core/const/GameConst';
import { LocationIds } from '@/core/const/LocationIds';
import { LocationUtil } from '@/game/view/LocationUtil';
import { GameLayerScript } from '../GameLayerScript';
import { type Fight, showFight } from './showFight';

interface FightAway extends Fight {
  /** After a lost fight the window stays closed. */
  endsOnLoss?: boolean;
}

let fights = 0;

/**
 * A window closes for its fight and opens again after it, so the game scene sees the fight through. Of two such fights
 * the later one leads back.
 */
export async function fightAwayFrom(viewId: number, fight: FightAway, args?: object): Promise<void> {
  const locations = LocationUtil.shared;
  const own = ++fights;
  locations.removeLocationView(viewId);
  const isWon = await showFight(GameLayerScript.shared!, { map: GameConst.common_no_scene_map, ...fight });
  leaveBattleMap();
  if (own === fights && (isWon || !fight.endsOnLoss)) locations.showLocationView(viewId, args);
}

/** Goes back from a map that was entered for one battle. */
export function leaveBattleMap(): void {
  const locations = LocationUtil.shared;
  if (locations.isLoctionOpen(LocationIds.Battle.CoreBattleMapUIView)) locations.switchPreMapUI();
}
