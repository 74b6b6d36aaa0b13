/*
 * Draws a sign-in reward and answers its tap from one description that subclasses supply.
 * `updateItem` and `#tap` each call `describe` anew, so nothing is kept between them.
 */
import type { Act11Define } from '@/config/rows/activityTypes';
import { Label, Node, node } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import { type ClaimState, itemsIn } from '../../kit/claims';
import { MaterialIconSimpleScript } from '../../material/MaterialIconSimpleScript';
import { openItemInfo } from '../../material/openItemInfo';

export interface SignReward {
  caption: string;
  reward: number;
  state: ClaimState;
  claim(): void;
}

/** A reward of the sign-in. A tap claims it while it waits, and else explains it. */
export abstract class SignRewardBase extends ListItemBase<Act11Define> {
  item = node(MaterialIconSimpleScript);
  boxEffect = node(Node);
  imageRed = node(Node);
  labelDay = node(Label);

  /**
   * Runs on every draw and every tap, so it should just read the state and leave the request to
   * `claim`.
   */
  protected abstract describe(): SignReward;

  override onAwake(): void {
    this.onFirstClick(this.node, this.#tap);
  }

  override updateItem(): void {
    const { caption, reward, state } = this.describe();
    this.labelDay.text = caption;
    this.item.updataView({ ...itemsIn(reward)[0], f: Number(state === 'done') });
    // Glow and red dot go together, and show just while the reward can be claimed.
    this.boxEffect.active = this.imageRed.visible = state === 'ready';
  }

  #tap(): void {
    // Asked again at the tap, so the choice rests on the present state and not on the one last
    // drawn.
    const { reward, state, claim } = this.describe();
    if (state === 'ready') claim();
    else openItemInfo(itemsIn(reward)[0]);
  }
}
