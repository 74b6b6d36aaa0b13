/*
 * Sets up the shared forecast window for guessing the last eight, with FORECAST_SLOTS places to
 * fill.
 */
import { FORECAST_SLOTS } from '@/core/const/contest/wudaohui';
import { ForecastWindow } from './parts';

export default (
  <ForecastWindow
    title="预测八强"
    script="Wudaohui8ForecastScript"
    question={{ text: '请预测海选赛结束时，[前8强选手]是？', width: 286 }}
    promise="每猜中1位可获得奖励："
    slots={FORECAST_SLOTS}
  />
);
