/*
 * Shows the one map of the main city and passes the caller's `complete` on to it. Whenever the
 * view is enabled, it also switches the control bar.
 */
import { MainCityMapID } from '@/core/const/adventure/map';
import type { LocationIds } from '@/core/const/LocationIds';
import { mainScreen } from '@/game/view/mainScreen';
import type { ShownHandler } from '@/game/view/ViewArgs';
import { MapUIBase } from '../map/MapUIBase';

export interface MainCityArgs {
  /** Runs once the city's map is shown. */
  complete?: ShownHandler;
}

/** The map screen of the main city. */
export class MainCityScript extends MapUIBase<MainCityArgs> {
  protected override prepare({ complete }: MainCityArgs): void {
    this.openMap(MainCityMapID, complete);
  }

  override onEnable(): void {
    // The story map calls `switch2MainCity` at the same point; without a main screen or bar
    // nothing happens.
    mainScreen()?.controlBar?.switch2Battle();
  }
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.MainCity.MainCityMapView]: MainCityArgs;
  }
}
