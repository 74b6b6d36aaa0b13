/*
 * Draws the war's state as `jzlxService` holds it and leads on to the daily rewards, the shop and
 * the hall. `prepare` decides first whether the window opens at all. The script keeps no copy of
 * the state: one drawing method reads the islands and the other the hall, each called on enabling
 * and again on its own events.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { WAR_SHOP_TAB } from '@/core/const/sect/jzlx';
import { JZLXServiceEvents } from '@/core/events/sect/JZLXServiceEvents';
import { Image, Node, node, nodes } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { JzlxUtil } from '@/services/jzlx/JzlxUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { CountdownScript } from '../kit/CountdownScript';
import { headPictureOf } from '../main/heads';
import { SectFlagScript } from '../sect/sub/SectFlagScript';
import { JZLXServiceInfoItemScript } from './sub/JZLXServiceInfoItemScript';
import { HALL_EVENTS, needOpenWar, WarWindowBase } from './WarWindowBase';

/** The war's front window: the islands of the four servers under the Lingxiao hall. */
export class JZLXServiceMainScript extends WarWindowBase {
  imageReward = node(Node);
  imageShop = node(Node);
  imageLXD = node(Node);
  flag = node(SectFlagScript);
  imgHeadIcon = node(Image);
  labSubTime = node(CountdownScript);
  UserJZLXServiceItem = node(JZLXServiceInfoItemScript);
  JZLXServiceItems = nodes(JZLXServiceInfoItemScript);
  hallClash = node(Node);

  protected override prepare(): boolean {
    return needOpenWar();
  }

  override onAwake(): void {
    super.onAwake();
    const locations = LocationUtil.shared;
    this.onClick(this.imageReward, () => locations.showLocationView(LocationIds.JZLX.JZLXServiceRewardView));
    this.onClick(this.imageShop, () =>
      locations.showLocationView(LocationIds.Shop.ShopMain, { tab: WAR_SHOP_TAB }),
    );
    this.onClick(this.imageLXD, JzlxUtil.onClickLxCity);
  }

  override onEnable(): void {
    const { jzlxService, playerService } = ServiceCenter;
    this.imgHeadIcon.skin = headPictureOf(playerService.userInfo);
    for (const event of HALL_EVENTS) this.listen(jzlxService, event, this.#drawHall);
    this.listen(jzlxService, JZLXServiceEvents.JuezhanlingxiaoIslandChange, this.#drawIslands);
    this.#drawIslands();
    this.#drawHall();

    const { endTime } = jzlxService.getJzlxInfo();
    this.labSubTime.until(endTime);
  }

  #drawIslands(): void {
    const own = ServiceCenter.jzlxService.getUserIsland();
    // The own island is left out by identity, not by `sid`, so `getUserIsland` must return the
    // very object that `getIslands` lists; a copy would be shown twice.
    const others = ServiceCenter.jzlxService.getIslands().filter(island => island !== own);
    this.UserJZLXServiceItem.updateView(own);
    // The slots set the count: with two others and three slots, the third gets undefined and must
    // cope with it.
    for (const [index, slot] of this.JZLXServiceItems.entries()) slot.updateView(others[index]);
  }

  #drawHall(): void {
    const { lingxiaoOccupy, occupyAttack } = ServiceCenter.jzlxService.getJzlxInfo();
    this.flag.show(lingxiaoOccupy, JzlxUtil.getFlagIconPath);
    // The clash shows only while nobody holds the hall and an attack is known; an occupier hides
    // it.
    this.hallClash.active = !lingxiaoOccupy && occupyAttack !== undefined;
  }
}
