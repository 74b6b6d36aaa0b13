/*
 * Gives the forecast base the picks for the best eight, their reward and the way to withdraw one.
 * It counts as open while the info has no knockout.
 */
import { GameConst } from '@/core/const/GameConst';
import { ServiceCenter } from '@/services/ServiceCenter';
import { type Forecast, WudaohuiForecastBase } from './WudaohuiForecastBase';

/** The forecast of the best eight, open until the bracket is drawn. */
export class Wudaohui8ForecastScript extends WudaohuiForecastBase {
  protected describe(): Forecast {
    const { wudaohuiService } = ServiceCenter;
    const { knockout, idol8Dict, idol8Dict2 } = wudaohuiService.info;
    return {
      reward: GameConst.wudaohui_forecast_reward,
      isOpen: !knockout,
      uids: idol8Dict2,
      withdraw(uid) {
        // The service is sent all remaining picks, so the uid is left out of a copy and idol8Dict
        // stays unchanged.
        const { [uid]: _slot, ...others } = idol8Dict;
        wudaohuiService.wudaohuiFans8(others);
      },
    };
  }
}
