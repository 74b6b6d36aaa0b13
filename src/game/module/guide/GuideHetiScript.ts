/*
 * Grows the pictures in turn, the end of each one starting the next, and only then shows the
 * speech and the button. The guide is told last, when the button that getGuideNode offers is
 * already visible.
 */
import { GuideTrigger } from '@/core/events/GuideTrigger';
import { LANG } from '@/core/text/LANG';
import { ease, Label, Node, node, nodes, tweens } from '@/engine';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { GuideManager } from '@/services/guide/GuideManager';

const GROW_MS = 500;

/** Tells in four pictures how partners are merged. */
export class GuideHetiScript extends ViewScriptBase {
  pictures = nodes(Node, 4);
  arrows = nodes(Node, 3);
  imageSpeech = node(Node);
  labDes = node(Label);
  btnOk = node(Node);

  override onAwake(): void {
    this.onClick(this.btnOk, this.close);
  }

  override onEnable(): void {
    this.labDes.text = LANG('hetizhanshi');
    for (const part of [this.btnOk, this.imageSpeech, ...this.pictures, ...this.arrows]) part.visible = false;
    this.#show(0);
  }

  override getGuideNode(): Node {
    return this.btnOk;
  }

  /**
   * Picture n comes with arrow n - 1: picture 0 has none, and picture 3 brings arrow 2. Index 4
   * finds no picture, which ends the chain.
   */
  #show(index: number): void {
    if (index > 0 && index <= this.arrows.length) this.arrows[index - 1].visible = true;
    const picture = this.pictures[index];
    if (picture) {
      picture.visible = true;
      const done = () => this.#show(index + 1);
      tweens.from(picture, { scaleX: 0.2, scaleY: 0.2 }, GROW_MS, { ease: ease.backOut, done });
      return;
    }
    this.btnOk.visible = true;
    this.imageSpeech.visible = true;
    GuideManager.getInstance().onTrigger(GuideTrigger.TriggerHetiTweenComplete);
  }
}
