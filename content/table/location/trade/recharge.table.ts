/*
 * Registers the recharge window, tied to function 17, and the card window, whose id comes from
 * another group.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { defineTables } from '../../defineTables';
import { dialog } from '../location';

export default defineTables({
  cfgLocation: [
    dialog(LocationIds.Recharge.RechargeView, 'recharge/RechargeView', { funId: 17 }),
    dialog(LocationIds.Zhizun.ZhizunCardMainView, 'zhizun/ZhizunMainView'),
  ],
});
