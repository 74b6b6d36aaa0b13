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
    const { data = {} } = this.args;
    const special = Object.entries(data).filter(([key]) => !BASE_AND_SPEED_KEYS.some(base => base === key));
    this.#fill(
      this.boxBasePro,
      BASE_AND_SPEED_KEYS.map(key => [key, propertyText(key, data[key])]),
    );
    this.#fill(
      this.boxSpecialPro,
      special.map(([key, value]) => [key, propertyText(key, value)]),
    );
  }

  override onDisable(): void {
    this.#entries.giveBack();
  }

  #fill(box: Node, lines: [key: string, value: string][]): void {
    lines.forEach(([key, value], index) => {
      const entry = this.#entries.take(PoolSign.CommonPropertyItemPrefab, this.prefabPropertyItem);
      entry.updateView(key, value);
      entry.node.x = (index % COLUMNS) * (entry.node.width + GAP.x);
      entry.node.y = Math.floor(index / COLUMNS) * (entry.node.height + GAP.y);
      box.addChild(entry.node);
    });
  }
}
