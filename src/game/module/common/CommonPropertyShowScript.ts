/*
 * Lists property values in two boxes: the base ones with speed, and whatever else the data holds.
 * Preparation gives false when there is no data. The entries are taken from a pool on opening and
 * given back on disable.
 */
import { BASE_AND_SPEED_KEYS, type Properties, propertyText } from '@/config/rows/properties';
import { LocationIds } from '@/core/const/LocationIds';
import { PoolSign } from '@/core/const/PoolSign';
import { Node, node, prefab } from '@/engine';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { PooledNodes } from '../material/PooledNodes';
import { PropertyItemScript } from './PropertyItemScript';

export interface PropertyShowArgs {
  data?: Properties;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Common.CommonPropertyShowView]: PropertyShowArgs;
  }
}

const COLUMNS = 2;
const GAP = { x: 10, y: 5 };

/** All properties of a partner or pet. */
export class CommonPropertyShowScript extends ViewScriptBase<PropertyShowArgs> {
  boxBasePro = node(Node);
  boxSpecialPro = node(Node);
  prefabPropertyItem = prefab();

  readonly #entries = new PooledNodes(PropertyItemScript);

  protected override prepare({ data }: PropertyShowArgs): boolean {
    return Boolean(data);
  }

  override onEnable(): void {
    const isSpecial = (key: string) => !BASE_AND_SPEED_KEYS.some(base => base === key);
    // This box gets an entry for every base and speed key, even one that the data lacks; the other
    // box gets just the keys present in the data.
    this.#fill(this.boxBasePro, BASE_AND_SPEED_KEYS);
    this.#fill(this.boxSpecialPro, Object.keys(this.args.data ?? {}).filter(isSpecial));
  }

  override onDisable(): void {
    this.#entries.giveBack();
  }

  #fill(box: Node, keys: readonly string[]): void {
    const values: Partial<Record<string, number>> = this.args.data ?? {};
    for (const [index, key] of keys.entries()) {
      const entry = this.#entries.take(PoolSign.CommonPropertyItemPrefab, this.prefabPropertyItem);
      entry.updateView(key, propertyText(key, values[key]));
      // Entries run left to right, then down. With entries 200 wide and 30 high, index 3 is column
      // 1 of row 1: x = 1 * 210 = 210 and y = 1 * 35 = 35.
      entry.node.x = (index % COLUMNS) * (entry.node.width + GAP.x);
      entry.node.y = Math.floor(index / COLUMNS) * (entry.node.height + GAP.y);
      box.addChild(entry.node);
    }
  }
}
