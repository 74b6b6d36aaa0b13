import { LocationIds } from '../LocationIds';

/** The three towers, as the tabs of their window. */
export enum TowerTab {
  TongTian = 0,
  Star = 1,
  Sumeru = 2,
}

/** The sumeru tower opens with the window. */
export enum TowerFunction {
  TongTian = 2050011,
  Star = 2050012,
}

export enum TowerMap {
  TongTian = 22001,
  Star = 23001,
}

export const TOWER_WINDOW = LocationIds.Tower.TowerMainView;

/** So many floors of the tongtian tower are cleared before it can be swept. */
export const FLOORS_BEFORE_SWEEP = 10;
