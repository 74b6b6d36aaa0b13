/*
 * Lets the player pick one of the offered blessings or pay for new ones. The service holds the
 * offer, and the window reads it afresh before opening, on enabling and on each notice. Choosing
 * and refreshing leave the list alone here: the notice that follows redraws it, or closes the
 * window once nothing is on offer.
 */
import { GameConst } from '@/core/const/GameConst';
import { TreasureEventNames } from '@/core/events/adventure/TreasureEventNames';
import { Tips } from '@/core/Tips';
import { Button, Node, node } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { checkAndPay } from '@/game/view/shortage';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { ServiceCenter } from '@/services/ServiceCenter';
import { MaterialCostScript } from '../material/MaterialCostScript';

const offers = () => ServiceCenter.treasureService.getLonggongInfo()?.selectZhufuIds ?? [];

/** The choice of a blessing after a won room. It stays for as long as something is on offer. */
export class TreasureWishSelectScript extends ViewScriptBase {
  wishes = node(CustomListScript<number>);
  cost = node(MaterialCostScript);
  btnOk = node(Button);
  btnRefresh = node(Node);

  protected override prepare(): boolean {
    return offers().length > 0;
  }

  override onAwake(): void {
    const { treasureService } = ServiceCenter;
    this.onClick(this.btnOk, this.#choose);
    this.onClick(this.btnRefresh, () =>
      checkAndPay(GameConst.Longgong_refresh_cost, () => treasureService.refresh()),
    );
  }

  override onEnable(): void {
    this.listen(ServiceCenter.treasureService, TreasureEventNames.LongGongNotice, this.#showOffers);
    this.wishes.setSelectHandler(() => {
      this.btnOk.grey = false;
    });
    this.#showOffers();
  }

  protected override guideNodes() {
    // The guide takes two steps through slot 0: the first blessing while nothing is picked, then
    // the button.
    return { 0: this.btnOk.grey ? this.wishes.getItemByIndex(0) : this.btnOk };
  }

  #showOffers(): void {
    if (offers().length === 0) {
      this.close();
      return;
    }
    this.wishes.setParam(offers());
    this.cost.updateMaterial(GameConst.Longgong_refresh_cost);
    // New offers need a new pick, so the button stays grey until the select handler runs again.
    this.btnOk.grey = true;
  }

  #choose(): void {
    const [id] = this.wishes.getSelectedDatas();
    // The button is greyed but not disabled, so a tap without a pick is answered by the tip.
    if (id) ServiceCenter.treasureService.selectZhufu(id);
    else Tips.shared.showTips('请选择一个深海祝福');
  }
}
