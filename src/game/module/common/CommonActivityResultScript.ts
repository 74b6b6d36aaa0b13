import type { ItemRef } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { LANG } from '@/core/text/LANG';
import { Label, Node, node, RichText } from '@/engine';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { countOnButton } from '../kit/countDown';
import { MaterialListScript } from '../material/MaterialListScript';
import { itemsOf, shortenForOneRow } from './rewards';

export interface ActivityResultArgs {
  /** Markup: the caller escapes what players wrote. */
  des?: string;
  awards?: readonly ItemRef[];
  rewardId?: number;
  /** Below 0 the popup waits for a button. */
  time?: number;
  cb?: (popup: CommonActivityResultScript) => void;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Common.CommonActivityResultView]: ActivityResultArgs;
  }
}

const SECONDS = 5;

/** The end of a timed event: how it went and what it paid. */
export class CommonActivityResultScript extends ViewScriptBase<ActivityResultArgs> {
  boxDes = node(Node);
  htmlDiv = node(RichText);
  boxRewardsList = node(MaterialListScript);
  btnRewards = node(Node);
  labBut = node(Label);

  override onEnable(): void {
    const { des = '', awards, rewardId, time } = this.args;
    const items = itemsOf({ rewardId, materials: awards }, 'materials');
    this.htmlDiv.text = des;
    this.boxDes.visible = des !== '';
    shortenForOneRow(this.boxRewardsList.node, items);
    this.boxRewardsList.updataMaterials(items);

    this.onClick(this.btnRewards, this.close);
    const second = time || SECONDS;
    if (second > 0)
      countOnButton(this, this.labBut, { label: `${LANG('Common.Reward')}({p0})`, second }, () =>
        this.close(),
      );
  }

  /** Both buttons and the countdown come here; whoever closes it from outside doesn't. */
  override close(): void {
    super.close();
    this.args.cb?.(this);
  }
}
