/*
 * Registers three VIP dialogs with nothing beyond the defaults: a mask of 0.6 and names such as
 * `vip.VipMainView`.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { defineTables } from '../../defineTables';
import { dialog } from '../location';

const { Vip } = LocationIds;

export default defineTables({
  cfgLocation: [
    dialog(Vip.VipMainView, 'vip/VipMainView'),
    dialog(Vip.VipActivateView, 'vip/VipActivateView'),
    dialog(Vip.VipTalkView, 'vip/VipTalkView'),
  ],
});
