import { Node, node } from '@/engine';
import { TweenUtil } from '@/game/view/TweenUtil';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';

export interface NoticeResultArgs {
  /** Runs when the popup closes. */
  cb?: () => void;
}

/** A result without buttons: it pops up, and a tap closes it. */
export class NoticeResultBase<Args extends NoticeResultArgs> extends ViewScriptBase<Args> {
  boxMain = node(Node);

  override onEnable(): void {
    TweenUtil.viewPop(this.boxMain);
  }

  override onDisable(): void {
    this.args.cb?.();
  }
}
