/*
 * Registers the bag's windows: the main dialog, popups that show or merge things, and the
 * quick-use offer as a prompt, which blocks nothing.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { defineTables } from '../defineTables';
import { dialog, popup, prompt } from './location';

const { Equip, Package } = LocationIds;

/**
 * The path of the second gift window has a capital H in `GiftSHowView2`, so its row sets the name
 * itself.
 */
export default defineTables({
  cfgLocation: [
    dialog(Package.PackageMainView, 'package/PackageMainView', { sound: 'hit.mp3' }),
    popup(Package.PackageItemShowView, 'package/PackageItemShowView'),
    popup(Package.PackageGiftShowView, 'package/PackageGiftShowView'),
    popup(Package.PackageMarketItemShowView, 'package/PackageMarketItemShowView'),
    popup(Package.PackageEquipShowView, 'package/PackageEquipShowView'),
    popup(Package.PackageGiftShowView2, 'package/PackageGiftSHowView2', {
      name: 'package.PackageGiftShowView2',
    }),
    popup(Package.PackageHeroMergeView, 'package/PackageHeroMergeView'),
    prompt(Equip.GiftQuickUseView, 'equip/GiftQuickUseView'),
  ],
});
