/*
 * Points the embedded pill panel at the pets' material type every time the window is enabled, and
 * adds no other logic.
 */
import { MaterialType } from '@/core/const/items';
import { node } from '@/engine';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { DanYaoMainPrefabScript } from '../general/danyao/DanYaoMainPrefabScript';

/** The pills that all pets share. */
export class PetDanYaoMainScript extends ViewScriptBase {
  pills = node(DanYaoMainPrefabScript);

  override onEnable(): void {
    this.pills.updateOnwer(MaterialType.Pet);
  }
}
