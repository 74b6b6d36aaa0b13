/** How the window system, and whatever else the in-game root imports, reaches up to the features that stand on it. */
import { byName } from '@/core/byName';
import type { GameMainScript } from '../module/GameMainScript';

declare module '@/core/byName' {
  interface NamedClasses {
    GameMainScript: typeof GameMainScript;
  }
}

/** The in-game root; none before the first game scene. */
export const mainScreen = (): GameMainScript | undefined => byName('GameMainScript')?.shared;
