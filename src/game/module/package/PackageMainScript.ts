/*
 * Shows the bag in two tabs, equipment and items, and runs the smelting of spare equipment.
 * Everything on screen is redrawn by one method, which takes the cell style: plain cells open
 * their item, smelting cells are ticked. Service events that change the bag redraw it plain, which
 * ends the smelting on screen but keeps the pieces that the player has spared. A tab change or the
 * cancel button forgets those too. A smelting request clears only the spares it started with.
 */
import { SMELT_FUNCTION } from '@/core/const/equipment/equip';
import { GameConst } from '@/core/const/GameConst';
import { MaterialType } from '@/core/const/items';
import { onLacquer } from '@/core/const/palette';
import { EquipServiceEvents } from '@/core/events/equipment/EquipServiceEvents';
import { JewelServiceEvents } from '@/core/events/equipment/JewelServiceEvents';
import { GiftEventNames } from '@/core/events/GiftEventNames';
import { GuideTrigger } from '@/core/events/GuideTrigger';
import { HeroServiceEvents } from '@/core/events/lineup/HeroServiceEvents';
import { MarketServiceEvents } from '@/core/events/trade/MarketServiceEvents';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { Label, Node, node } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { bagItems, smeltingChoice, spareEquipment } from '@/services/bag/contents';
import type { UserMaterial } from '@/services/bag/UserMaterial';
import { GuideManager } from '@/services/guide/GuideManager';
import { GeneralUtil } from '@/services/hero/GeneralUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { Spared } from '../kit/Spared';
import { TabsScript } from '../kit/TabsScript';
import { openOwned } from './openOwned';
import { CellStyle } from './PackageItemScript';

const EQUIPMENT_TAB = 0;
/**
 * Space left below the cells for the smelting buttons, which the item tab doesn't have.
 */
const BUTTON_ROOM = 104;

/** All that the player owns and doesn't use: equipment, which can be smelted here, and items. */
export class PackageMainScript extends ViewScriptBase {
  tabs = node(TabsScript);
  cells = node(CustomListScript<UserMaterial | undefined>);
  sheet = node(Node);
  labelCount = node(Label);
  bannerNote = node(Label);
  btnSmelt = node(Node);
  btnOk = node(Node);
  btnCancel = node(Node);

  /** Until he ends the smelting himself. */
  #spared = new Spared();

  override onEnable(): void {
    const { equipService, giftService, jewelService, marketService, heroService } = ServiceCenter;
    // These events lead to the plain view and not to the end of smelting, so an unrelated gain
    // doesn't undo what the player has spared.
    this.listen(equipService, EquipServiceEvents.EquipDecompose, this.#showPlain);
    this.listen(giftService, GiftEventNames.GigtUseResp, this.#showPlain);
    this.listen(jewelService, JewelServiceEvents.JewelComposeEvent, this.#showPlain);
    this.listen(marketService, MarketServiceEvents.NotifyMarketItemUpdate, this.#showPlain);
    this.listen(heroService, HeroServiceEvents.HeroFusionMergeEvent, this.#showPlain);
    this.onClick(this.btnSmelt, this.#beginSmelting);
    this.onClick(this.btnOk, this.#smelt);
    this.onClick(this.btnCancel, this.#endSmelting);
    this.cells.setSelectHandler((index, owned) => {
      // Empty places are cells as well, but have nothing to open or to spare.
      if (!owned) return;
      // The uid is recorded and not the position, as positions shift whenever the bag changes.
      if (this.cells.itemStyle === CellStyle.Smelt) this.#spared.hear(this.cells, index, owned.uid);
      else openOwned(owned);
    });
    this.tabs.open(EQUIPMENT_TAB, () => {
      this.cells.scrollToItem(0);
      this.#endSmelting();
    });
  }

  protected override guideNodes() {
    // Spreading an array into an object makes its positions the keys. With two tabs, the smelt
    // button is 2, the confirm button 3 and the close button 4, so a change of order renames the
    // nodes.
    return { ...[...this.tabs.buttons, this.btnSmelt, this.btnOk, this.btnClose] };
  }

  #endSmelting(): void {
    // A new object, not a cleared one: a request still under way holds the old one and will clear
    // that.
    this.#spared = new Spared();
    this.#showPlain();
  }

  #showPlain(): void {
    this.#show(CellStyle.Plain);
  }

  #show(style: CellStyle): void {
    const isEquipment = this.tabs.index === EQUIPMENT_TAB;
    const isSmelting = style === CellStyle.Smelt;
    const room = isEquipment ? GameConst.equip_pack_max : GameConst.common_item_pack_max;
    // Sorting comes before the cut, so an overfull bag hides its weakest pieces. What is cut off
    // can't be ticked either.
    const owned = (isEquipment ? strongestFirst(spareEquipment()) : bagItems()).slice(0, room);
    this.sheet.bottom = isEquipment ? BUTTON_ROOM : 0;
    this.cells.clearAllSelectItem();
    // Fills up with undefined: 7 pieces in a room of 200 give 193 empty cells.
    this.cells.updateView(Array.from({ length: room }, (_, index) => owned[index]));
    this.cells.setItemStyle(style);
    // Ticking comes last, once the cells have their data and the style in which they can be
    // ticked.
    if (isSmelting) this.#tickSpares(owned);

    this.labelCount.text = `${owned.length}/${room}`;
    // A bag that is exactly full already counts as bad.
    this.labelCount.color = owned.length < room ? onLacquer.text : onLacquer.bad;
    this.bannerNote.text = isEquipment ? LANG('package.equipNote') : LANG('package.itemNote');
    this.btnSmelt.visible = isEquipment && !isSmelting;
    this.btnOk.visible = this.btnCancel.visible = isSmelting;
  }

  #tickSpares(pieces: readonly UserMaterial[]): void {
    // A fresh chooser for each pass, asked about each shown piece in the order of the cells,
    // strongest first.
    const isChosen = smeltingChoice();
    pieces.forEach((piece, index) => {
      if (isChosen(piece) && !this.#spared.has(piece.uid)) this.cells.selectItem(index, false);
    });
  }

  #beginSmelting(): void {
    // The button can be tapped while the function is still locked; then the view stays plain.
    if (!LocationUtil.shared.isFunOpened(SMELT_FUNCTION)) return;
    this.#show(CellStyle.Smelt);
    GuideManager.getInstance().onTrigger(GuideTrigger.TriggerPackageRongLianClick);
  }

  async #smelt(): Promise<void> {
    // An empty array from flatMap drops out, so the list holds only the uids of real pieces.
    const uids = this.cells.getSelectedDatas().flatMap(piece => piece?.uid ?? []);
    if (uids.length === 0) {
      Tips.shared.showTips(LANG('package.nothingTicked'));
      return;
    }
    GuideManager.getInstance().onTrigger(GuideTrigger.TriggerPackageRongLianOKClick);
    // Until the answer he may have begun another smelting, and spared pieces from that one.
    const spared = this.#spared;
    const gain = await ServiceCenter.equipService.equipDecompose(uids);
    // A refusal leaves ticks and spares as they are, so that the same choice can be sent again.
    if (!gain) return;
    spared.clear();
    Tips.shared.showMaterials(gain.awards);
  }
}

/** Only the seats' equipment, which comes first, is ranked. */
function strongestFirst(pieces: UserMaterial[]): UserMaterial[] {
  // Other kinds get -1 and so come after the seats' equipment. The sort is stable, so they keep
  // their own order.
  const powerOf = ({ materialType, uid }: UserMaterial) =>
    materialType === MaterialType.Equip ? GeneralUtil.getMaterialEquipPower(uid) : -1;
  // The power is worked out once for each piece, not in every comparison.
  return pieces
    .map(piece => ({ piece, power: powerOf(piece) }))
    .sort((a, b) => b.power - a.power)
    .map(({ piece }) => piece);
}
