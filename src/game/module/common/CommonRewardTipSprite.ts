/*
 * Shows gained items in a panel whose button carries a countdown. Pressing the button and letting
 * the time run out lead to the same collect step, which closes the panel, shows the items as tips
 * and calls the opener back. The item list is worked out once on opening and handed to both paths.
 */
import type { ItemRef } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { Label, Node, node } from '@/engine';
import { TweenUtil } from '@/game/view/TweenUtil';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { countDown } from '../kit/countDown';
import { MaterialListScript } from '../material/MaterialListScript';
import { itemsOf, type RewardArgs, shortenForOneRow } from './rewards';

export interface RewardPanelArgs extends RewardArgs {
  /**
   * In seconds; 0 counts as not given and becomes 3.
   */
  showTime?: number;
  /** Runs after the button or the countdown alone. */
  cb?: () => void;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Common.RewardPanel]: RewardPanelArgs;
  }
}

const SECONDS = 3;

/** What the player has just gained; as it closes, the items float up as tips. */
export class CommonRewardTipSprite extends ViewScriptBase<RewardPanelArgs> {
  containerBox = node(Node);
  materialListNode = node(MaterialListScript);
  rewardButton = node(Node);
  labBtn = node(Label);

  override onEnable(): void {
    const items = itemsOf(this.args, 'rewardId');
    shortenForOneRow(this.node, items);
    this.materialListNode.updataMaterials(items);
    TweenUtil.viewPop(this.containerBox);

    this.onClick(this.rewardButton, this.#collect, items);
    countDown(this, {
      from: this.args.showTime || SECONDS,
      lingers: true,
      show: seconds => {
        this.labBtn.text = `${LANG('Common.Reward')}(${seconds}s)`;
      },
      end: () => this.#collect(items),
    });
  }

  /**
   * Closing the panel in another way skips this method, and with it the tips as well as the
   * callback.
   */
  #collect(items: readonly ItemRef[]): void {
    this.close();
    Tips.shared.showMaterials(items);
    this.args.cb?.();
  }
}
