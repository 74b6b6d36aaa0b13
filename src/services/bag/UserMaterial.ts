import type { ItemDefine } from '@/config/rows/ItemDefine';
import { ServiceCenter } from '../ServiceCenter';

/** What the server's records of all item kinds share. */
export interface ItemRecord {
  id: number;
  t: number;
  /** Absent for a plain stack, which is known by its item id. */
  uid?: number;
  /** The count held. */
  n?: number;
  /** The count gained or lost; it stands in where `n` is absent. */
  add?: number;
}

/** The key under which a record is kept. */
export function uidOf(record: ItemRecord): number {
  return Object.hasOwn(record, 'uid') ? record.uid! : record.id;
}

export function countOf(record: ItemRecord): number {
  return (Object.hasOwn(record, 'n') ? record.n : record.add) ?? 0;
}

/** One owned stack or piece. Item views tell the kinds apart by its class. */
export class UserMaterial<Define extends ItemDefine = ItemDefine> {
  uid = 0;
  materialId = 0;
  materialType = 0;
  count = 0;

  get material(): Define | undefined {
    const source = ServiceCenter.getMaterialService(this.materialType);
    return source?.getMaterialById(this.materialId) as Define | undefined;
  }

  /** The row of an owned item: the services keep none that lacks one. */
  get define(): Define {
    return this.material!;
  }

  get iconPath(): string {
    return this.material?.iconPath ?? '';
  }

  get iconDiPath(): string {
    return this.material?.iconDiPath ?? '';
  }

  get iconLargePath(): string {
    return this.material?.iconLargePath ?? '';
  }

  get iconMediumPath(): string {
    return this.material?.iconMediumPath ?? '';
  }

  get qualityIconPath(): string {
    return this.material?.qualityIconPath ?? '';
  }

  parse(record: ItemRecord): this {
    this.uid = uidOf(record);
    this.materialId = record.id;
    this.materialType = record.t;
    this.count = countOf(record);
    return this;
  }
}
