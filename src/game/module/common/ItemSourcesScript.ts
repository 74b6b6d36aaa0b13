/*
 * Lists the jump targets from an item's table row as pooled entries, and makes each one open its
 * target when tapped. The entries stay until the script is disabled, which hands them back to the
 * pool.
 */
import type { ItemRef } from '@/core/const/items';
import { prefab, Script } from '@/engine';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { MaterialUtil } from '@/services/bag/MaterialUtil';
import { PooledNodes } from '../material/PooledNodes';
import { MaterialAccessScript } from './MaterialAccessScript';

const RECOMMENDED_WEIGHT = 10;
const SOURCE_SIGN = 'jumpIconPrefab';

/** The places where an item can be had, the best first; a tap leads there. */
export class ItemSourcesScript extends Script {
  itemPrefab = prefab();

  readonly #sources = new PooledNodes(MaterialAccessScript);

  override onDisable(): void {
    // The nodes are used again for other targets, so the old tap has to go before they return to
    // the pool.
    for (const source of this.#sources.all) source.node.offClick(this);
    this.#sources.giveBack();
  }

  /** Tells how many there are. */
  show(item: ItemRef): number {
    const weights = Object.entries(MaterialUtil.getMaterialCfg(item)?.cfgData.jump ?? {});
    // Equal weights keep the order of the ids: { 2: 5, 8: 11, 33: 5 } gives 8, 2, 33, with only 8
    // recommended.
    for (const [jumpId, weight] of weights.sort(([, a], [, b]) => b - a)) {
      const source = this.#sources.take(SOURCE_SIGN, this.itemPrefab);
      source.updateView(Number(jumpId), weight >= RECOMMENDED_WEIGHT);
      this.node.addChild(source.node);
      this.onClick(source.node, CommonViewUtil.jumpToView, Number(jumpId));
    }
    return weights.length;
  }
}
