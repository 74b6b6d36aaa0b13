/*
 * Registers the market's windows as dialogs, the main one tied to the market's function.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { MARKET_FUNCTION } from '@/core/const/trade/market';
import { defineTables } from '../../defineTables';
import { dialog } from '../location';

const { Market } = LocationIds;

/**
 * `m: undefined` is spread over the usual 0.6, so the item window ends up with no mask value, not
 * even 0.
 */
export default defineTables({
  cfgLocation: [
    dialog(Market.MarketMainView, 'market/MarketMainView', { sound: 'hit.mp3', funId: MARKET_FUNCTION }),
    dialog(Market.MarketTips, 'market/MarketTips'),
    dialog(Market.MarketUseTips, 'market/MarketUseTips'),
    dialog(Market.MarketItem, 'market/MarketItemView', { typeParam: { m: undefined } }),
  ],
});
