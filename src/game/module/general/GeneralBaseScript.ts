import { ViewScriptBase } from '@/game/view/ViewScriptBase';

/** A tab of the character window. */
export class GeneralBaseScript extends ViewScriptBase {
  /** Called when the tab is shown or the seat changes, for a seat that holds a hero. */
  refreshGeneral(_seat: number): void {
    console.log('GeneralBaseScript----- refreshGeneral');
  }
}
