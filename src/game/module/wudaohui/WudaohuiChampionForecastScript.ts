/*
 * Gives the forecast base the pick for the champion, its reward and whether it is still open.
 */
import { GameConst } from '@/core/const/GameConst';
import { ServiceCenter } from '@/services/ServiceCenter';
import { type Forecast, WudaohuiForecastBase } from './WudaohuiForecastBase';

/** The forecast of the champion. */
export class WudaohuiChampionForecastScript extends WudaohuiForecastBase {
  protected describe(): Forecast {
    const { wudaohuiService } = ServiceCenter;
    const { isKingForecastOpen, idolKing } = wudaohuiService.info;
    return {
      reward: GameConst.wudaohui_forecast_reward2,
      isOpen: isKingForecastOpen,
      uids: [idolKing],
      // There is a single pick, so no uid is needed and undefined takes its place.
      withdraw: () => wudaohuiService.wudaohuiFansKing(undefined),
    };
  }
}
