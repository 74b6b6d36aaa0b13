import { GameConst } from '@/core/const/GameConst';
import { type ItemRef, MaterialType } from '@/core/const/items';
import { MaterialServiceEvents } from '@/core/events/MaterialServiceEvents';
import { msgBag } from '@/generated/messages';
import { ServiceBase, ServiceEvents, ServiceState } from '../ServiceBase';
import { registerService, ServiceCenter } from '../ServiceCenter';
import { bagItems, spareEquipment, waitsForUse } from './contents';
import { GiftQuickUseChecker } from './GiftQuickUseChecker';
import { stackClasses, UserResource } from './stacks';
import { countOf, type ItemRecord, type UserMaterial, uidOf } from './UserMaterial';

/** The bag: every owned stack of the five bag kinds. The services of those kinds are views of it. */
export class MaterialService extends ServiceBase {
  readonly #bag = this.perLogin(() => ({
    byUid: {} as Record<number, UserMaterial>,
    /** The same in key order, kept because counts are asked far more often than they change. */
    inOrder: [] as UserMaterial[],
    /** The last count heard of each record, those that ran out included. */
    raw: [] as ItemRef[],
  }));

  get materialMap(): Readonly<Record<number, UserMaterial>> {
    return this.#bag.byUid;
  }

  override init(): void {
    super.init();
    // The bag starts before the tables are read.
    this.listen(ServiceCenter.cfgService, ServiceEvents.ServiceComplete, this.#dropUndefined);
    this.onNotice('SCBagChange', ({ items }) => this.#change(items));
    this.startQuery(msgBag.CSBagQuery, {}, ({ items }) => this.#fill(items));
  }

  /** The count of the first stack of an item, not the sum of all. */
  getUserCountById(id: number | undefined): number {
    return this.getUserMaterialById(id)?.count ?? 0;
  }

  getUserMaterials(): UserMaterial[] {
    return [...this.#bag.inOrder];
  }

  getUserMaterialById(id: number | undefined, kind?: MaterialType): UserMaterial | null {
    const matches = (stack: UserMaterial) =>
      stack.materialId === id && (kind === undefined || stack.materialType === kind);
    return this.#bag.inOrder.find(matches) ?? null;
  }

  getUserMaterialByUnique(uid: number | undefined): UserMaterial | null {
    return (uid && this.#bag.byUid[uid]) || null;
  }

  getMaterialSimpleByType(kind: MaterialType): ItemRef[] {
    return this.#bag.raw.filter(record => record.t === kind);
  }

  /** The bag's red dot: no room for more equipment, or something to open or put together. */
  checkPackageRed(): boolean {
    return this.checkPackageFullRed() || this.checkPackageItemRed();
  }

  checkPackageFullRed(): boolean {
    return spareEquipment().length >= GameConst.equip_pack_max;
  }

  checkPackageItemRed(): boolean {
    return bagItems().some(waitsForUse);
  }

  #fill(records: readonly msgBag.Item[]): void {
    this.#bag.byUid = {};
    this.#bag.raw = records.map(toRef);
    for (const record of records) this.#store(record);
    this.#bag.inOrder = Object.values(this.#bag.byUid);
    // An answer that comes after a refusal finds windows that show the empty bag.
    if (this.status === ServiceState.Complete) this.#announce(records);
  }

  #change(records: readonly msgBag.Item[]): void {
    for (const record of records) {
      const stack = this.#store(record);
      if (stack?.count === 0 && !(stack instanceof UserResource)) delete this.#bag.byUid[stack.uid];
      this.#noteGain(toRef(record));
    }
    this.#bag.inOrder = Object.values(this.#bag.byUid);
    this.#announce(records);
  }

  #store(record: ItemRecord): UserMaterial | undefined {
    const Stack = stackClasses[record.t];
    if (!Stack || lacksRow(record)) {
      console.warn('未定义材料：', record);
      return undefined;
    }
    const uid = uidOf(record);
    this.#bag.byUid[uid] ??= new Stack();
    return this.#bag.byUid[uid].parse(record);
  }

  /** Keeps the raw list current and queues what was gained of a gift. */
  #noteGain(item: ItemRef): void {
    const known = this.#bag.raw.filter(record => record.id === item.id);
    const gain = item.n - (known[0]?.n ?? 0);
    if (known.length === 0) this.#bag.raw.push(item);
    for (const record of known) record.n = item.n;
    if (item.t !== MaterialType.Gift || gain <= 0) return;
    GiftQuickUseChecker.getInstance().putCheckGift({ ...item, n: gain });
  }

  #dropUndefined(): void {
    for (const { uid, materialId: id, materialType: t, count: n } of this.#bag.inOrder) {
      if (!lacksRow({ t, id })) continue;
      console.warn('未定义材料：', { t, id, n });
      delete this.#bag.byUid[uid];
    }
    this.#bag.inOrder = Object.values(this.#bag.byUid);
  }

  #announce(records: readonly msgBag.Item[]): void {
    this.dispatchEvent(MaterialServiceEvents.NotifyMaterialMultipleUpdate, records);
  }
}

function toRef(record: ItemRecord): ItemRef {
  return { t: record.t, id: record.id, n: countOf(record) };
}

/** False as long as the tables can't tell. */
function lacksRow({ t, id }: ItemRecord): boolean {
  const { cfgService } = ServiceCenter;
  return cfgService.inited && !cfgService.materialContainer.getMaterial(t, id);
}

declare module '@/services/ServiceCenter' {
  interface Services {
    materialService: MaterialService;
  }
}
registerService('materialService', MaterialService, { place: 4, priority: 10 });
