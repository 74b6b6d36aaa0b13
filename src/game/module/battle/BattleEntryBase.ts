import { LocationUtil } from '@/game/view/LocationUtil';
import type { ArgsOf, ShownHandler } from '@/game/view/ViewArgs';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';

/** Base of the views through which a battle's scene is opened. The two live and go together. */
export abstract class BattleEntryBase<Args extends object = object> extends ViewScriptBase<Args> {
  #sceneId: number | undefined;

  /** For `onEnable`: by then the entry before this one has taken its own scene away. */
  protected async openScene<Id extends number>(
    id: Id,
    args: ArgsOf<Id>,
    shown?: ShownHandler,
  ): Promise<void> {
    this.#sceneId = id;
    await this.whileEnabled(LocationUtil.shared.visit<number>(id, args as object, shown));
    // Without its scene it would hide the main interface for ever.
    this.close();
  }

  override onDisable(): void {
    if (this.#sceneId) LocationUtil.shared.removeLocationView(this.#sceneId);
  }
}
