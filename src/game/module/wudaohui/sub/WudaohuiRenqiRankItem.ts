/*
 * Adds to the shared ranking row a mark for participants in the player's best-eight forecast,
 * whose dictionary is keyed by uid, and hands the row's score to the buff display.
 */
import { Node, node } from '@/engine';
import { ServiceCenter } from '@/services/ServiceCenter';
import { WudaohuiBuffScript } from './WudaohuiBuffScript';
import { WudaohuiRankItemBase } from './WudaohuiRankItemBase';

/** A place by popularity, with the buff that it gives. */
export class WudaohuiRenqiRankItem extends WudaohuiRankItemBase {
  markForecast = node(Node);
  buff = node(WudaohuiBuffScript);

  override updateItem(): void {
    super.updateItem();
    this.markForecast.visible = this.data.uid in ServiceCenter.wudaohuiService.info.idol8Dict;
    this.buff.show(this.data.score);
  }
}
