/*
 * Fades in the lines one after another, with the visibility of labelClose as the only record of
 * whether a touch may close. While it is hidden, a touch finishes the fades; afterwards it closes
 * the window and stores the GameCG flag.
 */
import { ClientDataKey } from '@/core/const/ClientDataKey';
import { Label, Node, node, tweens } from '@/engine';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { ServiceCenter } from '@/services/ServiceCenter';

const FADE_MS = 1500;

/** The captions that close the opening story. A first touch shows them all, the next one closes. */
export class CGEndViewScript extends ViewScriptBase {
  boxBg = node(Node);
  /** Each of its children is one line. */
  boxLines = node(Node);
  labelName = node(Label);
  labelClose = node(Node);
  labelSkip = node(Node);

  override onAwake(): void {
    this.onClick(this.boxBg, this.#touch);
  }

  override onEnable(): void {
    this.labelName.text = ServiceCenter.playerService.userInfo.nick ?? '';
    this.#allowClosing(false);
    const lines = this.boxLines.nodes;
    for (const [index, line] of lines.entries()) {
      line.alpha = 0;
      // Each line's end sets the permission anew, so the last line has to end last. The delays see
      // to that: the lines start at 0, 1500 and 3000 ms, each as the one before it ends.
      const done = () => this.#allowClosing(index === lines.length - 1);
      tweens.to(line, { alpha: 1 }, FADE_MS, { delay: FADE_MS * index, done });
    }
  }

  #allowClosing(allowed: boolean): void {
    this.labelClose.visible = allowed;
    this.labelSkip.visible = !allowed;
  }

  #touch(): void {
    if (!this.labelClose.visible) {
      for (const line of this.boxLines.nodes) tweens.finish(line);
      return;
    }
    this.close();
    ServiceCenter.playerService.updateClientData(ClientDataKey.GameCG, 'true');
  }
}
