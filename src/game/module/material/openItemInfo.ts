/*
 * Chooses the view for an item by its kind and opens it. Heroes and fashion items go to views that
 * take ids of their own, and the remaining kinds go to one of three tooltips that take the whole
 * item.
 */
import { type ItemRef, MaterialType } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { FragmentKind } from '@/core/const/lineup/attire';
import { AppearanceType } from '@/core/const/views';
import { LocationUtil } from '@/game/view/LocationUtil';
import { MaterialUtil } from '@/services/bag/MaterialUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { GEAR_KINDS } from './itemLooks';

const { Attire, Call, Material } = LocationIds;

/** Opens the view that explains an item of that kind. */
export function openItemInfo(material: ItemRef): void {
  const locations = LocationUtil.shared;
  const { t, id } = material;
  if (t === MaterialType.Hero) locations.showLocationView(Call.HandbookHeroInfoView, { heroCid: id });
  else if (t === MaterialType.Fashion)
    locations.showLocationView(Attire.AttireSuitInfoView, skinOf(material));
  else locations.showLocationView(tooltipOf(t), { material });
}

/**
 * Kinds not named here, FabaoEquip among them, fall through to the simple tooltip.
 */
function tooltipOf(kind: MaterialType) {
  if (kind === MaterialType.Pet) return Material.MaterialPetSimpleInfoView;
  const isEquipment = kind === MaterialType.Equip || GEAR_KINDS.includes(kind);
  return isEquipment ? Material.MaterialEquipSimpleInfoView : Material.MaterialSimpleInfoView;
}

/** One fashion item stands for a skin of each of the two characters. */
function skinOf(item: ItemRef): { type: AppearanceType; id: number } {
  // The leadid of the current player picks which of the two skins is meant, so the same item can
  // open different ids for different players. A fashion item whose row is missing counts as
  // clothes, and a skin that isn't found gives id 0.
  const skins = ServiceCenter.cfgService.userContainer;
  const { leadid } = ServiceCenter.playerService.userInfo;
  return MaterialUtil.getMaterialCfg(item)?.cfgData.stype === FragmentKind.Weapon
    ? { type: AppearanceType.Weapon, id: skins.getUserWeaponDefineByItemId(item.id, leadid)?.cfgData.id ?? 0 }
    : {
        type: AppearanceType.Clothes,
        id: skins.getUserClothesDefineByItemId(item.id, leadid)?.cfgData.id ?? 0,
      };
}
