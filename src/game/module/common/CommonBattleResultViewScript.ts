/*
 * Hands the button and a closing handler to the shared base, which shows the result. The opener is
 * called back from the disable hook and not from the button, so the callback also runs when
 * something else closes the popup.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { Node, node } from '@/engine';
import { type BattleResultArgs, BattleResultBase } from './BattleResultBase';

export interface CommonBattleResultArgs extends BattleResultArgs {
  /** Runs when the popup closes, by whatever means. */
  cb?: (popup: CommonBattleResultViewScript) => void;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Common.CommonBattleResultView]: CommonBattleResultArgs;
  }
}

/** The rewards of a won battle. */
export class CommonBattleResultViewScript extends BattleResultBase<CommonBattleResultArgs> {
  imageButton = node(Node);

  protected readonly rowHeight = 140;

  override onEnable(): void {
    this.showResult(this.imageButton, () => this.close());
  }

  override onDisable(): void {
    this.args.cb?.(this);
  }
}
