/*
 * Shows the items of a draw and lets the player draw again without leaving the popup. Opening it
 * and each accepted loot event both go through #reveal, which clears the old icons, sizes the box
 * and starts #revealFrom; that places icons and either runs on or waits for a card's effect. The
 * flag #playing spans the whole reveal: until it ends, the buttons stay hidden and loot is turned
 * away. A press on the again button only calls cb; the new items arrive as an event.
 */
import type { ItemRef } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { ActivityServiceEvents, type Loot } from '@/core/events/activity/ActivityServiceEvents';
import { Label, Node, node, Panel, prefab } from '@/engine';
import { TweenUtil } from '@/game/view/TweenUtil';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { ServiceCenter } from '@/services/ServiceCenter';
import { MaterialCostScript } from '../material/MaterialCostScript';
import { MaterialIconSimpleScript } from '../material/MaterialIconSimpleScript';
import { PooledNodes } from '../material/PooledNodes';
import { ICONS_IN_A_ROW, itemsOf, type RewardArgs, shortenForOneRow } from './rewards';

export interface DrawPanelArgs extends RewardArgs {
  /** Draws again, at every press; the new items come by the activity service's loot event. */
  cb?: () => void;
  /** The price of one more draw. */
  costMaterial?: ItemRef;
  againBtnDes?: string;
  /** Reveals the items as turning cards. */
  isShowEffect?: boolean;
  /** Turns all cards at once. */
  isSynEffect?: boolean;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Common.RewardPanel2]: DrawPanelArgs;
  }
}

const { Act15Loot, ActivityAct31Loot, ActivityAct35Loot } = ActivityServiceEvents;
const ICON_SIGN = 'effectMaterialItem';
const ICON_SIZE = 96;
const STEP = { x: 116, y: 140 };
/** Above the first row, so that the panel doesn't cut its glow. */
const HEADROOM = 20;

/** The items of a lucky draw, revealed one by one, and the button that draws again. */
export class CommonRewardTipSprite2 extends ViewScriptBase<DrawPanelArgs> {
  containerBox = node(Node);
  panel = node(Panel);
  boxItems = node(Node);
  imageOk = node(Node);
  imageAgain = node(Node);
  labelAgainDes = node(Label);
  materialCost = node(MaterialCostScript);
  itemPrefab = prefab();

  readonly #icons = new PooledNodes(MaterialIconSimpleScript);
  #items: readonly ItemRef[] = [];
  #playing = true;
  #fullHeight = 0;

  override onAwake(): void {
    const { costMaterial, againBtnDes } = this.args;
    // Kept before shortenForOneRow can change the height. #reveal starts from it each time, so a
    // one-row draw doesn't leave a later, longer one short.
    this.#fullHeight = this.node.height;
    if (costMaterial && againBtnDes) this.labelAgainDes.text = againBtnDes;
    this.onClick(this.imageOk, this.close);
    this.onClick(this.imageAgain, () => this.args.cb?.());
  }

  override onEnable(): void {
    for (const loot of [Act15Loot, ActivityAct31Loot, ActivityAct35Loot])
      this.listen(ServiceCenter.activityService, loot, this.#onLoot);
    this.#reveal(itemsOf(this.args, 'rewardId'));
    TweenUtil.viewPop(this.containerBox);
  }

  override onDisable(): void {
    this.#clearIcons();
  }

  /**
   * Loot that comes during a reveal is dropped, not queued.
   */
  #onLoot({ data }: { data: Loot }): void {
    if (!this.#playing) this.#reveal(data.rewards);
  }

  #reveal(items: readonly ItemRef[]): void {
    this.#clearIcons();
    this.#items = items;
    this.#setPlaying(true);
    this.node.height = this.#fullHeight;
    shortenForOneRow(this.node, items);
    this.boxItems.height = HEADROOM + Math.ceil(items.length / ICONS_IN_A_ROW) * STEP.y;
    this.panel.value = 0;
    this.#revealFrom(0);
  }

  /**
   * With isShowEffect alone a call places one card and returns, and the card's callback goes on
   * from the next index. Three items give calls with 0, 1, 2 and 3; the last skips the loop and
   * brings back the buttons. With isSynEffect nothing waits, so the buttons return without regard
   * to the turning cards. An empty list ends at once.
   */
  #revealFrom(first: number): void {
    const { isShowEffect, isSynEffect } = this.args;
    for (let index = first; index < this.#items.length; index++) {
      const icon = this.#place(index);
      if (!isShowEffect) continue;
      if (isSynEffect) {
        icon.playEffect();
      } else {
        icon.playEffect(() => this.#revealFrom(index + 1));
        return;
      }
    }
    this.#setPlaying(false);
  }

  #place(index: number): MaterialIconSimpleScript {
    const icon = this.#icons.take(ICON_SIGN, this.itemPrefab);
    icon.isOnLacquer = true;
    icon.setIsShowEffect(!this.args.isShowEffect);
    icon.updataView(this.#items[index]);
    if (icon.hboxStars) icon.hboxStars.visible = false;

    // No gap counts after the last icon: three in one row take 2 * 116 + 96 = 328. Later rows
    // start at the same left edge, even when they aren't full.
    const rowWidth = (Math.min(this.#items.length, ICONS_IN_A_ROW) - 1) * STEP.x + ICON_SIZE;
    icon.node.x = (this.panel.width - rowWidth) / 2 + (index % ICONS_IN_A_ROW) * STEP.x;
    icon.node.y = HEADROOM + Math.floor(index / ICONS_IN_A_ROW) * STEP.y;
    this.boxItems.addChild(icon.node);
    // Scrolls down to the row of this icon. In the second row y is 160 and the row ends at 300, so
    // a panel 250 high scrolls by 50.
    this.panel.value = Math.max(0, icon.node.y + STEP.y - this.panel.height);
    return icon;
  }

  #setPlaying(playing: boolean): void {
    const { costMaterial } = this.args;
    this.#playing = playing;
    this.imageOk.visible = !playing;
    this.imageAgain.visible = !playing;
    this.materialCost.node.visible = !playing && costMaterial !== undefined;
    if (costMaterial) this.materialCost.updateMaterial(costMaterial);
  }

  #clearIcons(): void {
    for (const icon of this.#icons.all) icon.recover();
    this.#icons.giveBack();
  }
}
