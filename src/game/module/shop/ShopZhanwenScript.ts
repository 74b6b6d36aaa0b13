/*
 * Lists the offers from getXumiShops and shows one purse beside them; the offers sell themselves
 * through their own row script.
 */
import type { ShopDefine } from '@/config/rows/shop';
import { node } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { ServiceCenter } from '@/services/ServiceCenter';
import { PurseScript } from '../kit/PurseScript';

/** The pattern shop of the sumeru tower. */
export class ShopZhanwenScript extends ViewScriptBase {
  purse = node(PurseScript);
  offers = node(CustomListScript<ShopDefine>);

  override onEnable(): void {
    const offers = ServiceCenter.cfgService.shopContainer.getXumiShops();
    this.offers.setParam(offers);
    // The first offer's currency stands for the whole list; an empty list passes undefined.
    this.purse.show(offers[0]?.goodsDefine.cost);
  }
}
