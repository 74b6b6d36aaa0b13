/*
 * Declares the rows of four offer windows, two dialogs and two popups. The zerormb dialog takes
 * its funId from INVESTMENT_FUNCTION, so it is tied to that constant and not to a literal here.
 */
import { INVESTMENT_FUNCTION } from '@/core/const/activity/investment';
import { LocationIds } from '@/core/const/LocationIds';
import { defineTables } from '../../defineTables';
import { dialog, popup } from '../location';

const { Activity } = LocationIds;

export default defineTables({
  cfgLocation: [
    dialog(Activity.TehuilibaoMainView, 'activity/tehuilibao/TehuiLibaoMainVIew'),
    popup(Activity.XsmsBuyMainView, 'activity/tehuilibao/XsmsPackMainView'),
    popup(Activity.Act45ShopBuyView, 'activity/tehuilibao/Act45ShopBuyView'),
    dialog(Activity.ZeroRmbView, 'activity/zerormb/ZeroRmbView', { funId: INVESTMENT_FUNCTION }),
  ],
});
