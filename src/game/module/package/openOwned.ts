/*
 * Picks the view for a thing from the bag by its material type, and for props and gifts by their
 * configuration as well. Stacks are passed on as an item reference, while lots and equipment go by
 * uid, because two of them can share a material id.
 */
import { GiftKind } from '@/config/rows/item';
import { JewelComposeFrom } from '@/core/const/equipment/jewel';
import { MaterialType } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { LocationUtil } from '@/game/view/LocationUtil';
import type { UserMaterial } from '@/services/bag/UserMaterial';
import { ServiceCenter } from '@/services/ServiceCenter';

const { Package, Forge } = LocationIds;

/** Opens the view in which something of the bag is looked at and used. */
export function openOwned({ materialType: t, materialId: id, uid, define }: UserMaterial): void {
  const views = LocationUtil.shared;
  // The number is left at 0, as the stack views count what is owned themselves.
  const info = { t, id, n: 0 };
  const { stype } = define.cfgData;
  switch (t) {
    case MaterialType.Props: {
      // Props with a fusion row are fragments to merge; the others are just shown.
      const merges = ServiceCenter.cfgService.recoveryContainer.getFusionDefine(id);
      views.showLocationView(merges ? Package.PackageHeroMergeView : Package.PackageItemShowView, { info });
      break;
    }
    case MaterialType.Gift:
      // A gift of some other kind opens nothing.
      if (stype === GiftKind.Choice) views.showLocationView(Package.PackageGiftShowView2, { info });
      if (stype === GiftKind.Whole || stype === GiftKind.Chance)
        views.showLocationView(Package.PackageGiftShowView, { info });
      break;
    case MaterialType.Market:
      // Overrides the material id with the uid, which is what the lot's view looks up.
      views.showLocationView(Package.PackageMarketItemShowView, { info: { ...info, id: uid } });
      break;
    case MaterialType.Jewel:
      views.showLocationView(Forge.ForgeJewelInfoView, {
        jewelId: id,
        composeType: JewelComposeFrom.PackCompose,
      });
      break;
    // What remains is taken for equipment, whose view closes itself if the uid finds nothing.
    default:
      views.showLocationView(Package.PackageEquipShowView, { type: t, uid });
  }
}
