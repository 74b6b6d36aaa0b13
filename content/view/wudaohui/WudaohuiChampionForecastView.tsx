/*
 * Sets up the shared forecast window for a single guess, the champion.
 */
import { ForecastWindow } from './parts';

export default (
  <ForecastWindow
    title="预测冠军"
    script="WudaohuiChampionForecastScript"
    question={{ text: '请预测本次武道会的冠军' }}
    promise="预测成功可获得奖励："
    slots={1}
  />
);
