/*
 * Stands for one hole and decides where a tap on it leads. Its page hands it part, hole and jewel
 * through updataView, and both the drawing and a later tap work from these stored values. A filled
 * hole opens the jewel's card; an empty, unlocked one opens the list of fitting jewels, or the
 * shortage prompt if the player owns none.
 */
import { JewelComposeFrom, JewelOpenFrom } from '@/core/const/equipment/jewel';
import { EquipPart } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { LocationUtil } from '@/game/view/LocationUtil';
import { verifyMaterialEnough } from '@/game/view/shortage';
import { ForgeUtil } from '@/services/forge/ForgeUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { JewelHoleScript } from '../jewel/JewelHoleScript';

const { ForgeJewelChangeView, ForgeJewelInfoView } = LocationIds.Forge;

/** A hole of a seat's part, which leads to its jewel, to the choice of one, or to where they are sold. */
export class ForgeJewelItemScript extends JewelHoleScript {
  /**
   * Placeholders until the first updataView.
   */
  #part = EquipPart.Helmet;
  #hole = 0;
  #jewelId: number | undefined;

  override onEnable(): void {
    this.onClick(this.node, this.#tap);
  }

  updataView(part: EquipPart, hole: number, jewelId: number | undefined): void {
    this.#part = part;
    this.#hole = hole;
    this.#jewelId = jewelId;
    // Comes after the three fields, since the rule is looked up by the stored part and hole.
    this.show(this.#rule, jewelId);
  }

  jewelIsLock(): boolean {
    return !ForgeUtil.isCanPutJewel(this.#part, this.#hole);
  }

  get #rule() {
    // Looked up anew on each read, so it follows the fields. The table must have an entry for the
    // part.
    return ServiceCenter.cfgService.forgetContainer.getEquipJewelById(this.#part)!.getJewel(this.#hole);
  }

  #tap(): void {
    const jewelId = this.#jewelId;
    // Only the hole is reported here; the part was set when the ring chose it. It comes before any
    // window opens, because those windows act on the chosen hole.
    ServiceCenter.jewelService.setJewelIdx(this.#hole);
    // Both undefined and 0 count as an empty hole. A filled one opens its card without asking
    // about the lock, while a locked empty one does nothing more.
    if (jewelId)
      LocationUtil.shared.showLocationView(ForgeJewelInfoView, {
        jewelId,
        composeType: JewelComposeFrom.ForgeCompose,
      });
    else if (!this.jewelIsLock()) this.#offerJewels(this.#rule.type);
  }

  #offerJewels(jewelStype: number): void {
    const { jewelService, cfgService } = ServiceCenter;
    if (jewelService.getUserJewelByStype(jewelStype).length > 0)
      LocationUtil.shared.showLocationView(ForgeJewelChangeView, {
        jewelStype,
        openType: JewelOpenFrom.ForgeOpen,
      });
    else verifyMaterialEnough(cfgService.shopContainer.getJewelShopInfoByStype(jewelStype)!.goods);
  }
}
