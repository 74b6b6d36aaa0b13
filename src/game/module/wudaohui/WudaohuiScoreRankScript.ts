/*
 * Fetches the qualifying ranking of the player's group once per showing and adds two buttons that
 * open the forecast windows.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { Node, node } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { WudaohuiRankPageBase } from './WudaohuiRankPageBase';

const { Wudaohui8ForecastView, WudaohuiChampionForecastView } = LocationIds.Wudaohui;

/** The points of the qualifying, asked for once. */
export class WudaohuiScoreRankScript extends WudaohuiRankPageBase {
  btnTop8 = node(Node);
  btnKing = node(Node);

  #isAsked = false;

  override onAwake(): void {
    super.onAwake();
    this.onClick(this.btnTop8, () => LocationUtil.shared.showLocationView(Wudaohui8ForecastView));
    this.onClick(this.btnKing, () => LocationUtil.shared.showLocationView(WudaohuiChampionForecastView));
  }

  override onDisable(): void {
    this.#isAsked = false;
  }

  override async updateView(): Promise<void> {
    if (this.#isAsked) return;
    // Set before the request goes out, so a second updateView during the wait does not send
    // another.
    this.#isAsked = true;
    const { wudaohuiService } = ServiceCenter;
    const { qualifying, isKingForecastOpen } = wudaohuiService.info;
    this.btnKing.visible = isKingForecastOpen;
    // The two buttons sit symmetrically about the middle: with the king's at 120 this one goes to
    // -120. Alone, it is centred.
    this.btnRewards.centerX = isKingForecastOpen ? -this.btnKing.centerX! : 0;
    const board = await this.whileEnabled(wudaohuiService.wudaohuiQualifyingLeadboard(qualifying?.teamId));
    if (board) this.show(board);
    else this.#isAsked = false;
  }
}
