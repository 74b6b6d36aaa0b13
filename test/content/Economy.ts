import { PropsId } from '@content/table/ids';
import type { SourceTables } from '@tools/check/tables';
import { Containers } from '@/config/Containers';
import type { Reference } from '@/config/column';
import type { ItemData } from '@/config/rows/ItemDefine';
import { MaterialType } from '@/core/const/items';
import { FOR_MONEY, ONLY_SHOWN, PRICES, paidByCode, WITHHELD, YIELDS } from './payers';

/** So many items by id, which one row pays, perhaps for a price. */
interface Payment {
  column: string;
  row?: number | string;
  ids: number[];
  price: number[];
}

const ITEM_TABLES = /^cfg(Item\d|Hero|Pet|Jewel|Fashion|Pattern|\w*Equip)$/;

/** Follows every item from who pays it to where it is spent. */
export class Economy {
  readonly cfg: Containers;
  readonly items = new Map<number, ItemData>();
  /** What some row asks as a price. */
  readonly spent = new Set<number>();
  readonly #payments: Payment[] = [];
  readonly #yields = new Map<number, number[]>();

  constructor(tables: SourceTables) {
    this.cfg = new Containers().fill(name => tables[name]?.map(({ row }) => row) ?? []);
    for (const { name, rowClass } of this.cfg.tables) {
      for (const { row } of tables[name] ?? []) {
        if (ITEM_TABLES.test(name)) this.items.set((row as ItemData).id, row as ItemData);
        const named: [column: string, ids: number[]][] = [];
        rowClass.columns.follow(row, '', (field, reference) => {
          const column = `${name.slice(3)}.${field.match(/\w+/)}`;
          if (reference.to === 'row' && reference.table === 'cfgGoods') {
            const { goods, cost } = this.cfg.shopContainer.getGoodsDefine(Number(reference.key))!;
            named.push([column, [goods.id]], [`${column}.cost`, [cost.id]]);
          } else named.push([column, this.#idsOf(reference, column)]);
        });
        this.#enter((row as ItemData).id, named);
      }
    }
    const godPieces = this.cfg.materialContainer.equipMap.where({ isGod: 1 }).map(row => row.cfgData);
    this.#yields.set(
      PropsId.GodFragment,
      godPieces.flatMap(({ id, wearLv }) => (wearLv ? id : [])),
    );
    const byCode = Object.entries(paidByCode(this.cfg));
    this.#payments.push(...byCode.map(([column, ids]) => ({ column, ids, price: [] })));
    for (const { cfgData } of this.cfg.userContainer.titleMap.values()) {
      if (cfgData.taskType)
        this.#payments.push({
          column: 'Title.task',
          ids: cfgData.cost?.map(({ id }) => id) ?? [],
          price: [],
        });
    }
  }

  /** All that a player comes to own in time, with money or without. */
  reached({ forMoney }: { forMoney: boolean }): Set<number> {
    const open = this.#payments.filter(
      ({ column }) => !WITHHELD.test(column) && (forMoney || !FOR_MONEY.test(column)),
    );
    let owned = new Set<number>();
    for (let size = -1; size < owned.size; ) {
      size = owned.size;
      owned = this.#withYields(
        open.filter(({ price }) => price.length === 0 || price.some(id => owned.has(id))),
      );
    }
    return owned;
  }

  /** What comes of the columns with such a name, which the id of the row follows. */
  paidBy(columns: RegExp): Set<number> {
    return this.#withYields(this.#payments.filter(({ column, row }) => columns.test(`${column} ${row}`)));
  }

  yields(id: number): boolean {
    return this.#yields.has(id);
  }

  #enter(id: number, named: [column: string, ids: number[]][]): void {
    const price = named.flatMap(([column, ids]) => (PRICES.test(column) ? ids : []));
    for (const each of price) this.spent.add(each);
    for (const [column, ids] of named) {
      if (ids.length === 0 || PRICES.test(column) || ONLY_SHOWN.test(column)) continue;
      if (YIELDS.test(column)) this.#yields.set(id, [...(this.#yields.get(id) ?? []), ...ids]);
      else {
        const isWon = /Boss|JZLX|Sumeru(?!Ex)/.test(column);
        this.#payments.push({ column, row: id, ids, price: isWon ? [] : price });
      }
    }
  }

  #idsOf(reference: Reference, column: string): number[] {
    if (reference.to === 'item') return this.#unpacked(reference.kind, reference.id);
    if (reference.to !== 'row') return [];
    if (reference.table === 'cfgReward') return this.#unpacked(MaterialType.Award, Number(reference.key));
    // Other columns that name a hero name a foe.
    return reference.table === 'cfgPet' || YIELDS.test(column) ? [Number(reference.key)] : [];
  }

  #unpacked(kind: number, id: number): number[] {
    if (kind !== MaterialType.Award) return [id];
    const row = this.cfg.recoveryContainer.getRewardDefine(id)?.cfgData;
    return (row?.reward ?? row?.show ?? []).flatMap(item => this.#unpacked(item.t, item.id));
  }

  #withYields(payments: Payment[]): Set<number> {
    const owned = new Set(payments.flatMap(({ ids }) => ids));
    for (const id of owned) for (const each of this.#yields.get(id) ?? []) owned.add(each);
    return owned;
  }
}
