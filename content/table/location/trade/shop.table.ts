/*
 * Registers two shop dialogs: the main one is tied to the shop function and carries tab 0 in its
 * `args`, the other names just a sound.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { SHOP_FUNCTION } from '@/core/const/trade/shop';
import { defineTables } from '../../defineTables';
import { dialog } from '../location';

const { ShopMain, ShopZhanwen } = LocationIds.Shop;

export default defineTables({
  cfgLocation: [
    dialog(ShopMain, 'shop/ShopMainView', { sound: 'hit.mp3', funId: SHOP_FUNCTION, args: { tab: 0 } }),
    dialog(ShopZhanwen, 'shop/ShopZhanwenView', { sound: 'hit.mp3' }),
  ],
});
