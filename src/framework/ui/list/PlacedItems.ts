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
    this.#itemBoxMap.delete(item.itemIndex);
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

  /** The items after a removed one move up by one index. */
  closeGap(removed: number): void {
    const items = this.all;
    for (const item of items) {
      if (item.itemIndex > removed) item.setItemIndex(item.itemIndex - 1);
    }
    this.#itemBoxMap = new Map(items.map(item => [item.itemIndex, item]));
  }
}
