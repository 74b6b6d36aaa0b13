/*
 * Keeps the pill panel on the seat chosen in the head list. Enabling the window draws that seat
 * once, and each tab change reported by the list draws the newly selected one through the same
 * method.
 */
import { MaterialType } from '@/core/const/items';
import { type Node, node } from '@/engine';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { HeroHeadListScript } from '../HeroHeadListScript';
import { DanYaoMainPrefabScript } from './DanYaoMainPrefabScript';

/** The pills of the seats. */
export class GeneralDanYaoMainScript extends ViewScriptBase {
  headList = node(HeroHeadListScript);
  pills = node(DanYaoMainPrefabScript);

  override onEnable(): void {
    this.headList.tabChangeCallBack = () => this.#showSeat();
    this.#showSeat();
  }

  override getGuideNode(index: number): Node | undefined {
    return index === 100 ? this.btnClose : this.pills.nextPress;
  }

  #showSeat(): void {
    this.pills.updateOnwer(MaterialType.Hero, this.headList.selectIndex);
  }
}
