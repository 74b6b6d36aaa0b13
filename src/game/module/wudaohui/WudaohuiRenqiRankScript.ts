/*
 * Fetches the popularity ranking on every updateView and draws the buff from the player's own
 * score in it, or from 0 when the player has no entry.
 */
import { node } from '@/engine';
import { ServiceCenter } from '@/services/ServiceCenter';
import { WudaohuiBuffScript } from './sub/WudaohuiBuffScript';
import { WudaohuiRankPageBase } from './WudaohuiRankPageBase';

/** The popularity, asked for whenever it is shown. */
export class WudaohuiRenqiRankScript extends WudaohuiRankPageBase {
  buff = node(WudaohuiBuffScript);

  override async updateView(): Promise<void> {
    const board = await this.whileEnabled(ServiceCenter.wudaohuiService.wudaohuiHotLeadboard());
    // Without a board, the earlier contents stay.
    if (!board) return;
    this.show(board);
    this.buff.show(board.mine?.score ?? 0);
  }
}
