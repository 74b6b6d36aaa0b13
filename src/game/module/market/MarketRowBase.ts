/*
 * Draws what the market's rows have in common; subclasses run this updateItem first and then fill
 * their own labels. A countdown that runs out sends MarketRefresh through the service, on which
 * MarketAll asks for its market again.
 */
import type { MarketDefine } from '@/config/rows/item';
import { onPaper } from '@/core/const/palette';
import { MarketServiceEvents } from '@/core/events/trade/MarketServiceEvents';
import { Label, node } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import type { msgMarket } from '@/generated/messages';
import { goodsOf } from '@/services/market/bids';
import { ServiceCenter } from '@/services/ServiceCenter';
import { CountdownScript } from '../kit/CountdownScript';
import { MaterialIconSimpleScript } from '../material/MaterialIconSimpleScript';

/** A listing with its goods, its price so far and the time it has left. */
export abstract class MarketRowBase extends ListItemBase<msgMarket.GoodsItem> {
  goods = node(MaterialIconSimpleScript);
  labelName = node(Label);
  labelOffer = node(Label);
  time = node(CountdownScript);

  protected get lot(): MarketDefine {
    return ServiceCenter.marketService.getMaterialById(this.data.itemCid)!;
  }

  override updateItem(): void {
    const { lot, data } = this;
    this.goods.updataView(goodsOf(lot));
    this.labelName.text = lot.name;
    this.labelName.color = onPaper.quality[lot.qual];
    // An offer of 0 means that nobody has bid, and the floor stands in: with a floor of 84 the
    // label shows 84, and after a bid of 101 it shows 101.
    this.labelOffer.text = data.offer || lot.floor;
    this.time.until(data.endTime, {
      done: () => ServiceCenter.marketService.dispatchEvent(MarketServiceEvents.MarketRefresh),
    });
  }
}
