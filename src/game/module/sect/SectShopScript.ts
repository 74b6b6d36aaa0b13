/*
 * Fills the sect's shop from configuration: the banner text, the purse and the offers of one shop
 * type. It is filled once on enable, and both purse and offers hang on the same ShopType, so
 * change them together.
 */
import type { ShopDefine } from '@/config/rows/shop';
import { GameConst } from '@/core/const/GameConst';
import { ShopType } from '@/core/const/trade/shop';
import { LANG } from '@/core/text/LANG';
import { Label, node } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { ServiceCenter } from '@/services/ServiceCenter';
import { PurseScript } from '../kit/PurseScript';
import { SectViewBase } from './SectViewBase';

/** What contribution buys. */
export class SectShopScript extends SectViewBase {
  bannerNote = node(Label);
  purse = node(PurseScript);
  offers = node(CustomListScript<ShopDefine>);

  override onEnable(): void {
    this.bannerNote.text = LANG('shop.tips5');
    // The shop's resource entry is a list, and its first element tells the purse what to show.
    this.purse.show(GameConst.shop_resource[ShopType.GangsShop][0]);
    this.offers.setParam(ServiceCenter.cfgService.shopContainer.getOffers(ShopType.GangsShop));
  }
}
