/*
 * Declares three tower windows, all of them popups, the main view included. Only the main view
 * carries a funId; the rank and reward views pass no options.
 */
import { TowerFunction } from '@/core/const/adventure/tower';
import { LocationIds } from '@/core/const/LocationIds';
import { defineTables } from '../../defineTables';
import { popup } from '../location';

const { Tower } = LocationIds;

export default defineTables({
  cfgLocation: [
    popup(Tower.TowerMainView, 'tower/TowerMainView', { funId: TowerFunction.TongTian }),
    popup(Tower.TongTianTowerRankView, 'tower/TongTianTowerRankView'),
    popup(Tower.TongTianTowerReward, 'tower/TongTianReward'),
  ],
});
