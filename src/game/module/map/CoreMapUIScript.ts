/*
 * Opens the map whose id it is given and, once enabled, calls switch2MainCity on the main screen's
 * control bar if there is one; its empty wakeUp adds nothing on waking.
 */
import type { LocationIds } from '@/core/const/LocationIds';
import { mainScreen } from '@/game/view/mainScreen';
import { MapUIBase } from './MapUIBase';

export interface CoreMapUIArgs {
  sceneId: number;
}

/** The plain map screen: any map, and nothing over it. */
export class CoreMapUIScript extends MapUIBase<CoreMapUIArgs> {
  protected override prepare({ sceneId }: CoreMapUIArgs): void {
    this.openMap(sceneId);
  }

  override onEnable(): void {
    mainScreen()?.controlBar?.switch2MainCity();
  }

  override wakeUp(): void {}
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Map.CoreMapSceneUI]: CoreMapUIArgs;
  }
}
