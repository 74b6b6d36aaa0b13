/*
 * Gives a service for one kind of item a typed view of the shared bag. The subclass names its
 * kind; rows then come from the config and stacks from the material service, both narrowed to that
 * kind. A few members pass the call on without narrowing.
 */
import type { ItemRef, MaterialType } from '@/core/const/items';
import { ImmediateService } from '../ImmediateService';
import { ServiceCenter } from '../ServiceCenter';
import type { MaterialSource } from './MaterialSource';
import type { UserMaterial } from './UserMaterial';

/** The bag's stacks of one kind, with that kind's rows. It keeps nothing itself. */
export abstract class BagKindService<Stack extends UserMaterial>
  extends ImmediateService
  implements MaterialSource<Stack['define']>
{
  /**
   * Every lookup bound to a kind rests on this; FashionService sets it to MaterialType.Fashion.
   */
  abstract readonly materialType: MaterialType;

  /** The whole bag. */
  get materialMap(): Readonly<Record<number, UserMaterial>> {
    return ServiceCenter.materialService.materialMap;
  }

  /**
   * Tells whether the config has such a row, not whether the bag holds any.
   */
  hasMaterial(id: number): boolean {
    return this.getMaterialById(id) !== undefined;
  }

  getMaterialById(id: number): Stack['define'] | undefined {
    return ServiceCenter.cfgService.materialContainer.getMaterial(this.materialType, id);
  }

  /** Every row of the kind, in display order. */
  getMaterials(): Stack['define'][] {
    return ServiceCenter.cfgService.materialContainer.getMaterialByQuality(this.materialType);
  }

  getUserCountById(id: number | undefined): number {
    // No stack counts as 0.
    return this.getUserMaterialById(id)?.count ?? 0;
  }

  getUserMaterials(): Stack[] {
    const stacks = ServiceCenter.materialService.getUserMaterials();
    return stacks.filter((stack): stack is Stack => stack.materialType === this.materialType);
  }

  getUserMaterialById(id: number | undefined): Stack | null {
    // The cast relies on the kind passed along with the id.
    return ServiceCenter.materialService.getUserMaterialById(id, this.materialType) as Stack | null;
  }

  /** The stack under a key, whatever its kind. */
  getUserMaterialByUnique(uid: number | undefined): UserMaterial | null {
    return ServiceCenter.materialService.getUserMaterialByUnique(uid);
  }

  /**
   * Uses the kind it is given, not the service's own.
   */
  getMaterialSimpleByType(kind: MaterialType): ItemRef[] {
    return ServiceCenter.materialService.getMaterialSimpleByType(kind);
  }
}
