/*
 * Shows a lot with its floor and its price, and has the service use it or put it up for sale. The
 * id finds the row to draw, while the uid names the lot in both requests.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { Label, Node, node } from '@/engine';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { goodsOf } from '@/services/market/bids';
import { ServiceCenter } from '@/services/ServiceCenter';
import { MaterialIconSimpleScript } from '../material/MaterialIconSimpleScript';

export interface MarketUseArgs {
  /** The lot's row. */
  id: number;
  uid: number;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Market.MarketUseTips]: MarketUseArgs;
  }
}

/** The choice between using a lot and putting it up for sale. */
export class MarketUseTips extends ViewScriptBase<MarketUseArgs> {
  goods = node(MaterialIconSimpleScript);
  labelFloor = node(Label);
  labelPrice = node(Label);
  btnSell = node(Node);
  btnUse = node(Node);

  protected override prepare({ id }: MarketUseArgs): boolean {
    return ServiceCenter.marketService.hasMaterial(id);
  }

  override onAwake(): void {
    const { marketService } = ServiceCenter;
    const { id, uid } = this.args;
    // The lookup goes unchecked because prepare has already put the same id to hasMaterial.
    const lot = marketService.getMaterialById(id)!;
    this.goods.updataView(goodsOf(lot));
    this.labelFloor.text = lot.floor;
    this.labelPrice.text = lot.price;
    this.onClick(this.btnUse, async () => {
      // Only a truthy answer closes the window; after any other the player can still choose.
      if (await this.whileEnabled(marketService.useMarket(uid))) this.close();
    });
    this.onFirstClick(this.btnSell, () => {
      // Selling does not wait for its answer, unlike using, and the window closes at once.
      void marketService.sellMarket(uid);
      this.close();
    });
  }
}
