/** What lies in the bag, for its window and its red dots. */
import { MaterialType, Quality } from '@/core/const/items';
import { ServiceCenter } from '../ServiceCenter';
import type { UserMaterial } from './UserMaterial';

/** The unworn pieces of all five kinds of equipment. */
export function spareEquipment(): UserMaterial[] {
  const { equipService, petEquipService, fabaoEquipService, wingEquipService, mountEquipService } =
    ServiceCenter;
  const spares = [
    [equipService, equipService.getEquipOnlineAllUids(false)],
    [petEquipService, petEquipService.getAllUnOnlinePetEquips()],
    [fabaoEquipService, fabaoEquipService.getAllUnOnlineFabaoEquips()],
    [wingEquipService, wingEquipService.getAllUnOnlineWingEquips()],
    [mountEquipService, mountEquipService.getAllUnOnlineMountEquips()],
  ] as const;
  return spares.flatMap(([service, uids]) =>
    uids.map((uid): UserMaterial => service.getUserMaterialByUnique(uid)!),
  );
}

export function bagItems(): UserMaterial[] {
  const { itemService, giftService, marketService, jewelService } = ServiceCenter;
  return [itemService, giftService, marketService, jewelService].flatMap((service): UserMaterial[] =>
    service.getUserMaterials(),
  );
}

/** A gift, a lot of the market, or fragments enough to merge. */
export function waitsForUse({ materialType, materialId, count }: UserMaterial): boolean {
  if (materialType === MaterialType.Gift || materialType === MaterialType.Market) return true;
  const fusion = ServiceCenter.cfgService.recoveryContainer.getFusionDefine(materialId);
  return fusion !== undefined && count >= fusion.cfgData.cost;
}

/** Tells which spare pieces smelting ticks by itself. Of the red ones, only those without a level can be among them. */
export function smeltingChoice(): (piece: UserMaterial) => boolean {
  const { equipService, petEquipService, fabaoEquipService, wingEquipService, mountEquipService } =
    ServiceCenter;
  const keptIfRed = [equipService, petEquipService, fabaoEquipService].flatMap(kind =>
    kind.getRetainEquips(),
  );
  const kept = [...keptIfRed, ...wingEquipService.getRetainEquips(), ...mountEquipService.getRetainEquips()];
  return ({ uid, define: { cfgData: row } }) =>
    row.qual < Quality.Red ? !kept.includes(uid) : row.wearLv === 0 && !keptIfRed.includes(uid);
}
