import { MARKET_FUNCTION } from '@/core/const/trade/market';
import { defineTables } from '../defineTables';
import { dark, gated, over, run } from './dots';

/** The townsfolk in the finder; each feature brings the dot of its own. */
export default defineTables({
  cfgRedBall: [...gated(1, over(700100, run(700101, 8))), ...gated(MARKET_FUNCTION, dark(700108))],
});
