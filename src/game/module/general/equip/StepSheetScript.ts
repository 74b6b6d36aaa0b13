import { BASE_KEYS, type BaseKey, type Properties } from '@/config/rows/properties';
import type { ItemRef } from '@/core/const/items';
import { Button, Label, Node, node, Script } from '@/engine';
import { PropertyRowsScript } from '../../kit/PropertyRowsScript';
import { MaterialCostScript } from '../../material/MaterialCostScript';

/** The lower half of the windows of god equipment and sets: values, and the next step or why there is none. */
export class StepSheetScript extends Script {
  valuesNow = node(PropertyRowsScript);
  valuesNext = node(PropertyRowsScript);
  boxStep = node(Node);
  stepCost = node(MaterialCostScript);
  btnStep = node(Button);
  boxDone = node(Node);
  labelDone = node(Label);

  showValues(now: Properties, next?: Properties, keys: readonly BaseKey[] = BASE_KEYS): void {
    this.valuesNow.node.visible = !next;
    this.valuesNext.node.visible = !!next;
    if (next) this.valuesNext.show(now, next, keys);
    else this.valuesNow.showLines(keys.map(key => ({ key, now: `+${now[key] ?? 0}` })));
  }

  /** Without a price there is no step, and `whyNone` stands in its place. */
  showStep(price: ItemRef | undefined, caption: string, whyNone: string): void {
    this.boxStep.visible = !!price;
    this.boxDone.visible = !price;
    this.labelDone.text = whyNone;
    this.btnStep.caption = caption;
    if (price) this.stepCost.updateMaterial(price);
  }
}
