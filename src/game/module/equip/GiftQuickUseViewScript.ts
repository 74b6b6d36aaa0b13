import { GiftKind } from '@/config/rows/item';
import type { ItemRef } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { GiftEventNames } from '@/core/events/GiftEventNames';
import { LANG } from '@/core/text/LANG';
import { Button, type Node, node, taps } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { GiftQuickUseChecker } from '@/services/bag/GiftQuickUseChecker';
import { GuideManager } from '@/services/guide/GuideManager';
import { ServiceCenter } from '@/services/ServiceCenter';
import { GameLayerScript } from '../GameLayerScript';
import { countDown } from '../kit/countDown';
import { MaterialIconSimpleScript } from '../material/MaterialIconSimpleScript';

export interface GiftQuickUseArgs {
  /** The gift, and how many of it were gained. */
  material: ItemRef;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Equip.GiftQuickUseView]: GiftQuickUseArgs;
  }
}

const SECONDS = 10;

/** Offers a gift that was just gained, beside the play, and opens it by itself after a while. */
export class GiftQuickUseViewScript extends ViewScriptBase<GiftQuickUseArgs> {
  gift = node(MaterialIconSimpleScript);
  btnAccept = node(Button);
  btnDecline = node(Button);

  protected override prepare({ material }: GiftQuickUseArgs): boolean {
    return ServiceCenter.giftService.hasMaterial(material.id);
  }

  override onEnable(): void {
    this.gift.updataView(this.args.material);
    this.onClick(this.btnAccept, this.#use);
    this.onClick(this.btnDecline, this.#dismissAll);
    this.listen(ServiceCenter.giftService, GiftEventNames.GigtUseResp, this.#makeWay);
    countDown(this, {
      from: SECONDS,
      show: seconds => {
        this.btnAccept.caption = `${LANG('common.use')}(${seconds})`;
      },
      end: () => taps.unasked(() => this.#useUnasked()),
    });
  }

  override getGuideNode(): Node {
    return this.btnAccept;
  }

  get #isChoice(): boolean {
    return (
      ServiceCenter.giftService.getMaterialById(this.args.material.id)!.cfgData.stype === GiftKind.Choice
    );
  }

  /** The window of a choice stays until it is answered, so beside a busy player such a gift is left in the bag. */
  #useUnasked(): void {
    const { isBattleShown, isInCopy } = LocationUtil.shared;
    const isBusy = isBattleShown || isInCopy || GameLayerScript.isInWindow;
    if (this.#isChoice && (isBusy || GuideManager.getInstance().isTeaching)) this.#makeWay();
    else void this.#use(true);
  }

  /** The last try makes way for the next gift where it is refused; else the player may press again. */
  async #use(isLast = false): Promise<void> {
    const { giftService } = ServiceCenter;
    const { material } = this.args;
    const count = Math.min(giftService.getUserCountById(material.id), material.n);
    if (count === 0) {
      this.#makeWay();
    } else if (this.#isChoice) {
      this.close();
      LocationUtil.shared.showLocationView(LocationIds.Package.PackageGiftShowView2, { info: material });
    } else if (!(await giftService.giftUse(material.id, count)) && isLast && !this.destroyed) {
      this.#makeWay();
    }
  }

  #makeWay(): void {
    this.close();
    GiftQuickUseChecker.getInstance().delayCheckGift();
  }

  #dismissAll(): void {
    GiftQuickUseChecker.getInstance().clear();
    this.close();
  }
}
