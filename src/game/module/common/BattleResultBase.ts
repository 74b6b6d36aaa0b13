import { BattleResultViewType } from '@/core/const/battle/battle';
import { Image, Label, Node, node } from '@/engine';
import { TweenUtil } from '@/game/view/TweenUtil';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { countOnButton } from '../kit/countDown';
import { MaterialListScript } from '../material/MaterialListScript';
import { itemsOf, type RewardArgs, shortenForOneRow } from './rewards';

export interface BattleResultArgs extends RewardArgs {
  type?: BattleResultViewType;
  /** The words of the main button; "{p0}" stands for the seconds left. */
  label?: string;
  /** Without it the popup waits for a button. */
  second?: number;
}

/** A won battle with its rewards, and a main button that presses itself when its countdown ends. */
export abstract class BattleResultBase<Args extends BattleResultArgs> extends ViewScriptBase<Args> {
  boxMain = node(Node);
  imageTitle = node(Image);
  materialListBox = node(MaterialListScript);
  labelBtn = node(Label);

  /** How much lower the popup is for one row of rewards. */
  protected abstract readonly rowHeight: number;

  protected showResult(button: Node, press: () => void): void {
    const { type, label = this.labelBtn.text, second } = this.args;
    const items = itemsOf(this.args, 'materials');
    if (type === BattleResultViewType.TiaoZhanChengGong)
      this.imageTitle.skin = 'atlas/battle/wz_tiaozhancg.png';
    shortenForOneRow(this.node, items, this.rowHeight);
    this.materialListBox.updataMaterials(items);
    TweenUtil.viewPop(this.boxMain);

    this.onClick(button, press);
    countOnButton(this, this.labelBtn, { label, second }, press);
  }
}
