import { LANG } from '@/core/text/LANG';
import { Image, Label, Node, node, Script } from '@/engine';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { type ClaimState, itemsIn, type Reward } from './claims';

export interface Chest {
  /** The value at which it opens. */
  need: number;
  /** In place of that number. */
  caption?: string;
  state: ClaimState;
  reward: Reward;
  claim(): void;
}

/** A reward on a track. A tap claims it when it is ready, and else shows what it holds. */
export class ChestScript extends Script {
  imageGlow = node(Node);
  imageChest = node(Image);
  imageRed = node(Node);
  labelNeed = node(Label);

  #chest: Chest | undefined;

  override onAwake(): void {
    this.onFirstClick(this.node, this.#tap);
  }

  show(chest: Chest): void {
    this.#chest = chest;
    this.imageChest.skin = `atlas/common/chest-${chest.state}.png`;
    this.imageGlow.visible = this.imageRed.visible = chest.state === 'ready';
    this.labelNeed.text = chest.caption ?? chest.need;
  }

  #tap(): void {
    const chest = this.#chest;
    if (chest?.state === 'ready') chest.claim();
    else if (chest) CommonViewUtil.showAwardPreview(LANG('common.rewardPreview'), itemsIn(chest.reward));
  }
}
