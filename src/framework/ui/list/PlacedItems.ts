import { GamePool } from '@/core/GamePool';
import { type Template, timers, tweens } from '@/engine';
import { ListItemBase } from './ListItemBase';

/** The items that a list has taken from the pool, by the index they show. Each goes back exactly once. */
export class PlacedItems<Data> {
  #itemBoxMap = new Map<number, ListItemBase<Data>>();
  /** A list may change its prefab while items of the old one are out. */
  readonly #signs = new Map<ListItemBase<Data>, string>();

  get(index: number): ListItemBase<Data> | undefined {
    return this.#itemBoxMap.get(index);
  }

  /** A copy, so that items may leave while it is walked. */
  get all(): ListItemBase<Data>[] {
    return [...this.#itemBoxMap.values()];
  }

  take(index: number, prefab: Template, sign: string): ListItemBase<Data> {
    const node = GamePool.shared.getItemByCreateFun(sign, prefab.create, prefab);
    const item = node.getComponent<ListItemBase<Data>>(ListItemBase);
    if (!item) throw new Error(`${prefab.path} has no ListItemBase on its root`);
    item.setItemIndex(index);
    this.#itemBoxMap.set(index, item);
    this.#signs.set(item, sign);
    return item;
  }

  giveBack(item: ListItemBase<Data>): void {
    const sign = this.#signs.get(item);
    if (sign === undefined) return;
    this.#signs.delete(item);
    if (this.get(item.itemIndex) === item) this.#itemBoxMap.delete(item.itemIndex);
    // A countdown must not go on ticking in the pool.
    timers.clearAll(item);
    tweens.clear(item.node);
    item.node.removeFromParent();
    item.setSelected(false);
    GamePool.shared.recover(sign, item.node);
  }

  /** Gives each item the index that it has now; one with -1 goes back. */
  follow(indexOf: (item: ListItemBase<Data>) => number): void {
    const moves = this.all.map(item => ({ item, index: indexOf(item) }));
    for (const { item } of moves.filter(move => move.index < 0)) {
      item.recover();
      this.giveBack(item);
    }
    this.#itemBoxMap = new Map(moves.flatMap(({ item, index }) => (index < 0 ? [] : [[index, item]])));
    for (const [index, item] of this.#itemBoxMap) item.setItemIndex(index);
  }

  /** The item of a removed entry shows none from now on, until it is given back; those after it move up. */
  closeGap(removed: number): void {
    this.#itemBoxMap.delete(removed);
    this.follow(({ itemIndex }) => (itemIndex > removed ? itemIndex - 1 : itemIndex));
  }

  /** Items of removed entries. */
  get leaving(): ListItemBase<Data>[] {
    return [...this.#signs.keys()].filter(item => this.get(item.itemIndex) !== item);
  }
}
