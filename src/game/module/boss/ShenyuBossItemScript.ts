/*
 * Draws the card of one shenyu series and opens its page. updateItem draws everything from the
 * config row and then the remaining tries with the red dot, which are redrawn alone when the times
 * refresh. A series without a funId is shown, but leads nowhere.
 */
import type { ShenyuBossSeriesDefine } from '@/config/rows/boss';
import { LocationIds } from '@/core/const/LocationIds';
import { seriesColours } from '@/core/const/palette';
import { TimesServiceEvents } from '@/core/events/TimesServiceEvents';
import { Image, Label, Node, node, RichText } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import { LocationUtil } from '@/game/view/LocationUtil';
import { BossUtil } from '@/services/boss/BossUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { BossDropsScript } from './BossDropsScript';

/** The card of a shenyu series. */
export class ShenyuBossItemScript extends ListItemBase<ShenyuBossSeriesDefine> {
  imageBg = node(Image);
  labelName = node(Label);
  boxOffered = node(Node);
  labelSoon = node(Node);
  htmlDes = node(RichText);
  drops = node(BossDropsScript);
  labelTimes = node(Label);
  btnGo = node(Node);
  redDot = node(Node);

  override onEnable(): void {
    this.onClick(this.btnGo, this.#open);
    this.listen(ServiceCenter.timesService, TimesServiceEvents.RefreshTimes, this.#drawTimes);
  }

  /** In the pool it must not keep the large picture loaded. */
  override onDisable(): void {
    this.imageBg.skin = '';
  }

  override updateItem(): void {
    const { id, name, funId, des, killreward, probreward, vipreward } = this.data.cfgData;
    const shown = (rewardId: number) => ServiceCenter.cfgService.recoveryContainer.getShownItems(rewardId);
    // Set at each update, because onDisable clears it.
    this.imageBg.skin = `texture/bigImage/pic_sybossbg${id}.png`;
    this.labelName.text = name;
    this.labelName.color = seriesColours[id];
    // Exactly one of the two shows: the offer for a series with a funId, the notice for one
    // without.
    this.boxOffered.visible = funId !== undefined;
    this.labelSoon.visible = funId === undefined;
    this.htmlDes.text = des;
    // The three reward ids are each turned into their shown items first, then merged into one list
    // of drops.
    this.drops.show(
      BossUtil.getShenyuBossRewards(shown(killreward), shown(probreward), shown(vipreward), false),
    );
    this.#drawTimes();
  }

  #drawTimes(): void {
    const { id, num } = this.data.cfgData;
    this.labelTimes.text = BossUtil.getShenyuBossSubNum(num);
    // Asked anew together with the number of tries, so that the dot and the label change at the
    // same time.
    this.redDot.visible = ServiceCenter.bossService.checkShenyuBossRedByType(id);
  }

  #open(): void {
    const { id, funId } = this.data.cfgData;
    // A missing funId ends the tap here; with one, isFunOpened decides whether the page opens.
    if (funId && LocationUtil.shared.isFunOpened(funId))
      LocationUtil.shared.showLocationView(LocationIds.Boss.BossShenyuMainView, { id });
  }
}
