import { GamePool } from '@/core/GamePool';
import { NodeRecoverUtil } from '@/core/util/NodeRecoverUtil';
import type { Class, Script, Template } from '@/engine';

/** The nodes that one script has taken from the pool, known by their component, until it gives all of them back. */
export class PooledNodes<Item extends Script> {
  #taken: { item: Item; sign: string }[] = [];

  constructor(private readonly type: Class<Item>) {}

  get all(): Item[] {
    return this.#taken.map(({ item }) => item);
  }

  take(sign: string, prefab: Template): Item {
    const item = GamePool.shared.getItemByCreateFun(sign, () => prefab.create()).getComponent(this.type)!;
    this.#taken.push({ item, sign });
    return item;
  }

  giveBack(): void {
    for (const { item, sign } of this.#taken.splice(0))
      GamePool.shared.recover(sign, NodeRecoverUtil.recoverNode(item.node));
  }
}
