import { ServiceBase } from '../ServiceBase';
import { ServiceCenter } from '../ServiceCenter';
import type { MaterialSource } from './MaterialSource';
import { type ItemRecord, type UserMaterial, uidOf } from './UserMaterial';

/** Base of the item kinds that are owned piece by piece, each with a uid: heroes, pets, equipment of every sort. */
export abstract class OwnedItemService<Item extends UserMaterial>
  extends ServiceBase
  implements MaterialSource<Item['define']>
{
  readonly #owned = this.perLogin(() => ({ byUid: {} as Record<number, Item> }));

  abstract readonly materialType: number;
  /** Dispatched after pieces have changed. */
  protected abstract readonly changeEvent: string;

  protected abstract createItem(): Item;

  getMaterialById(id: number): Item['define'] | undefined {
    return ServiceCenter.cfgService.materialContainer.getItemOfAnyKind(this.materialType, id);
  }

  hasMaterial(id: number): boolean {
    return this.getMaterialById(id) !== undefined;
  }

  getUserCountById(id: number): number {
    return this.getUserMaterials().reduce((sum, item) => sum + (item.materialId === id ? item.count : 0), 0);
  }

  /** Every piece, by rising uid. */
  getUserMaterials(): Item[] {
    return Object.values(this.#owned.byUid);
  }

  getUserMaterialByUnique(uid: number | undefined): Item | null {
    return (uid !== undefined && this.#owned.byUid[uid]) || null;
  }

  /** The uids of all pieces but the given ones. */
  protected uidsExcept(worn: readonly number[]): number[] {
    return this.getUserMaterials()
      .map(item => item.uid)
      .filter(uid => !worn.includes(uid));
  }

  /** What smelting doesn't choose by itself: the best few pieces of each part, worn ones first among equals. */
  protected retained(ofAPart: number, spareUids: readonly number[]): number[] {
    const spare = new Set(spareUids);
    const rank = ({ define: { cfgData }, uid }: Item) => ({
      uid,
      part: cfgData.stype ?? 0,
      wear: cfgData.wear ?? 0,
      isSpare: Number(spare.has(uid)),
    });
    return this.getUserMaterials()
      .map(rank)
      .sort((a, b) => a.part - b.part || b.wear - a.wear || a.isSpare - b.isSpare)
      .filter(({ part }, index, ranked) => ranked[index - ofAPart]?.part !== part)
      .map(({ uid }) => uid);
  }

  /** Takes the records of the start query. */
  protected fill(records: readonly ItemRecord[]): void {
    this.#owned.byUid = {};
    this.update(records);
  }

  /** Takes changed records; a count of 0 removes the piece. */
  protected update(records: readonly ItemRecord[]): void {
    for (const record of records) {
      if (record.t !== this.materialType) continue;
      if (this.hasMaterial(record.id)) this.#store(record);
      else console.warn('未定义材料：', record);
    }
    this.dispatchEvent(this.changeEvent);
  }

  #store(record: ItemRecord): void {
    const uid = uidOf(record);
    const item = (this.#owned.byUid[uid] ?? this.createItem()).parse(record);
    if (item.count > 0) this.#owned.byUid[uid] = item;
    else delete this.#owned.byUid[uid];
  }
}
