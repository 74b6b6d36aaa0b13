import { Label, node } from '@/engine';
import { WudaohuiRankItemBase } from './WudaohuiRankItemBase';

/** A place by points, with the number of fights. */
export class WudaohuiScoreRankItem extends WudaohuiRankItemBase {
  labelFights = node(Label);

  override updateItem(): void {
    super.updateItem();
    this.labelFights.text = this.data.battleNum;
  }
}
