import { GameConst } from '@/core/const/GameConst';
import { LocationIds } from '@/core/const/LocationIds';
import { LocationUtil } from '@/game/view/LocationUtil';
import { GameLayerScript } from '../GameLayerScript';
import { type Fight, showFight } from './showFight';

/** A window closes for its fight and opens again after it, so the game scene sees the fight through. */
export function fightAwayFrom(viewId: number, fight: Omit<Fight, 'onOver'>, args?: object): void {
  const locations = LocationUtil.shared;
  const onOver = () => {
    if (locations.isLoctionOpen(LocationIds.Battle.CoreBattleMapUIView)) locations.switchPreMapUI();
    locations.showLocationView(viewId, args);
  };
  locations.removeLocationView(viewId);
  showFight(GameLayerScript.shared!, { map: GameConst.common_no_scene_map, ...fight, onOver });
}
