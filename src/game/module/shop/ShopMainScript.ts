/*
 * Shows one shop at a time under a row of tabs. Choosing a tab runs #showShop, which sets the
 * banner, the purses for that shop's currencies and the list of offers, all looked up by the
 * shop's type. The same tabs and offers are handed to the guide by index through getGuideNode.
 */
import type { ShopDefine } from '@/config/rows/shop';
import { GameConst } from '@/core/const/GameConst';
import { LocationIds } from '@/core/const/LocationIds';
import { ShopType } from '@/core/const/trade/shop';
import { LANG } from '@/core/text/LANG';
import { Label, type Node, node, nodes } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { ServiceCenter } from '@/services/ServiceCenter';
import { PurseScript } from '../kit/PurseScript';
import { TabsScript } from '../kit/TabsScript';
import { ShopItemScript } from './sub/ShopItemScript';

export interface ShopMainArgs {
  /** The shop's type less 1. */
  tab?: number;
}

/**
 * Ties the window's id to the type of its arguments.
 */
declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Shop.ShopMain]: ShopMainArgs;
  }
}

/** They take ingots, diamonds and coins, which the main screen shows. */
const WITHOUT_PURSE = [ShopType.DiscountShop, ShopType.SystemShop];
/** The jump to a shop, which bears its name, is this and its type. */
const JUMPS = 50;
/**
 * Guide indices below this are tabs and those from it on are offers: 8 means the offer at 8 - 6 =
 * 2, the third.
 */
const GUIDED_TABS = 6;
const GUIDE_CLOSE = 100;

/** Eight shops, a tab each. */
export class ShopMainScript extends ViewScriptBase<ShopMainArgs> {
  tabs = node(TabsScript);
  bannerTitle = node(Label);
  bannerNote = node(Label);
  purses = nodes(PurseScript, 3);
  offers = node(CustomListScript<ShopDefine>);

  override onEnable(): void {
    // Tabs count from 0 and shop types from 1, so tab 3 shows type 4.
    this.tabs.open(this.args.tab, tab => this.#showShop(tab + 1));
  }

  override getGuideNode(index: number): Node | undefined {
    // Has to come before the offers, or 100 would be taken for the offer at 94.
    if (index === GUIDE_CLOSE) return this.btnClose;
    if (index < GUIDED_TABS) return this.tabs.buttons[index];
    return this.offers.getItemByIndex(index - GUIDED_TABS)?.getComponent(ShopItemScript)?.buyButton;
  }

  #showShop(shop: ShopType): void {
    const { coreContainer, shopContainer } = ServiceCenter.cfgService;
    // Type 3, for example, takes its title from jump 53.
    this.bannerTitle.text = coreContainer.getJumpInfoById(JUMPS + shop)!.jumpName;
    this.bannerNote.text = LANG(`shop.tips${shop}`);
    const currencies = WITHOUT_PURSE.includes(shop) ? [] : GameConst.shop_resource[shop];
    const link = shop === ShopType.GangsShop ? LANG('shop.getpropdes1') : LANG('shop.getpropdefine');
    this.purses.forEach((purse, slot) => {
      // Slots beyond the shop's currencies are called too, with undefined, so that a purse of the
      // former shop doesn't stay.
      purse.show(currencies[slot]);
      purse.labelLink!.text = link;
    });
    this.offers.setParam(shopContainer.getOffers(shop));
    this.offers.scrollToItem(0);
  }
}
