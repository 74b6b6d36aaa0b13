import { LocationIds } from '@/core/const/LocationIds';
import { LocationType } from '@/core/const/views';
import { defineTables } from '../defineTables';
import { dialog, popup } from './location';

const { Equip, Package } = LocationIds;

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
    {
      id: Equip.GiftQuickUseView,
      name: 'equip.GiftQuickUseView',
      type: LocationType.View,
      path: 'equip/GiftQuickUseView',
    },
  ],
});
