import { Label, node, Script } from '@/engine';

/** The number that leaps up when an upgrade rolls a critical rate. */
export class CritEffectScript extends Script {
  labCrit = node(Label);
  labAdd = node(Label);

  setText(crit: string, add: string): void {
    this.labCrit.text = crit;
    this.labAdd.text = add;
  }
}
