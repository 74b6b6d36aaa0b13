import type { LocationIds } from '@/core/const/LocationIds';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';

export interface CatchFailArgs {
  /** Runs when the popup closes. */
  cb?: (script: CoreCatchFailViewScript) => void;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Battle.CoreCatchFailView]: CatchFailArgs;
  }
}

/** Tells that the creature to be caught got away. */
export class CoreCatchFailViewScript extends ViewScriptBase<CatchFailArgs> {
  override onDisable(): void {
    this.args.cb?.(this);
  }
}
