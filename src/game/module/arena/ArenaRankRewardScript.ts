import { ArenaServiceEvents } from '@/core/events/ArenaServiceEvents';
import { LANG } from '@/core/text/LANG';
import { Button, Label, Node, node, Script } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { MaterialListScript } from '../material/MaterialListScript';
import { ArenaRankRewardItemScript, dailyRewardOf } from './ArenaRankRewardItemScript';

/** The ladder's page: who holds each rank and what it pays, the player's own, and a menu for the others. */
export class ArenaRankRewardScript extends Script {
  labelMyRank = node(Label);
  myRewards = node(MaterialListScript);
  ladder = node(CustomListScript<string>);
  menu = node(Node);
  imageMask = node(Node);
  boxMenu = node(Node);
  btnLook = node(Node);
  btnFriend = node(Button);

  #uid = '';

  override onAwake(): void {
    this.onClick(this.imageMask, this.#hideMenu);
    this.onClick(this.btnLook, this.#look);
    this.onClick(this.btnFriend, this.#befriendOrBlock);
  }

  override onEnable(): void {
    const { arenaService } = ServiceCenter;
    const { rank = 0, uids = [] } = arenaService.getRankInfo() ?? {};
    this.labelMyRank.text = `${LANG('arena.myRank')}:  ${rank}`;
    this.myRewards.updataMaterials(dailyRewardOf(rank));
    this.ladder.setParam(uids);
    this.listen(arenaService, ArenaServiceEvents.clickPlayerHeadEvent, ({ data }) =>
      this.#showMenu(data.index),
    );
  }

  get #isFriend(): boolean {
    return ServiceCenter.chatService.getFriendInfo().isFriend(this.#uid);
  }

  #showMenu(index: number): void {
    const row = this.ladder.getItemByIndex(index)?.getComponent(ArenaRankRewardItemScript);
    if (!row?.imageHead || row.data === ServiceCenter.playerService.userInfo.uid) return;
    this.#uid = row.data;
    this.btnFriend.caption = this.#isFriend ? LANG('chat.blockdes2') : LANG('arena.addFriend');
    const head = row.imageHead;
    const { x, y } = this.node.toLocal({ x: head.width / 2, y: head.height / 2 }, head);
    this.boxMenu.position.set(x, Math.min(y, this.node.height - this.boxMenu.height));
    this.menu.visible = true;
  }

  #hideMenu(): void {
    this.menu.visible = false;
  }

  #look(): void {
    this.#hideMenu();
    CommonViewUtil.showPlayerInfoView(this.#uid);
  }

  #befriendOrBlock(): void {
    const { chatService } = ServiceCenter;
    const hide = this.whileEnabled(() => this.#hideMenu());
    if (this.#isFriend) chatService.firendBlock(this.#uid, undefined, hide);
    else chatService.friendApply([this.#uid], undefined, hide);
  }
}
