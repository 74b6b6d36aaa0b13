import { BattleResult } from '@/core/const/battle';
import { LocationIds } from '@/core/const/LocationIds';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { Button, Node, node, Script } from '@/engine';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { LocationUtil } from '@/game/view/LocationUtil';
import type { msgBattle } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';

const BELOW_MIDDLE = 5;

/** What can be done with another player of a rank list. Its node covers the page, and a tap beside the menu hides it. */
export class RankMenuScript extends Script {
  imageMask = node(Node);
  boxMenu = node(Node);
  btnFriend = node(Button);
  btnLook = node(Node);
  btnBlock = node(Node);
  btnSpar = node(Node);

  #uid = '';

  override onAwake(): void {
    this.onClick(this.imageMask, this.hide);
    this.onClick(this.btnFriend, this.#befriend);
    this.onClick(this.btnLook, () => this.#open(LocationIds.Common.CommonPlayerInfoView));
    this.onClick(this.btnBlock, this.#block);
    this.onClick(this.btnSpar, this.#spar);
  }

  /** Hangs from the middle of the row, or stands on it where it would not fit. */
  show(uid: string, row: Node): void {
    this.#uid = uid;
    this.btnFriend.caption = this.#friendCaption();
    const { x, y } = this.node.toLocal({ x: row.width / 2, y: row.height / 2 + BELOW_MIDDLE }, row);
    const { height } = this.boxMenu;
    this.boxMenu.position.set(x, y + height > this.node.height ? y - height : y);
    this.node.visible = true;
  }

  hide(): void {
    this.node.visible = false;
  }

  get #isFriend(): boolean {
    return ServiceCenter.chatService.getFriendInfo().isFriend(this.#uid);
  }

  get #hasApplied(): boolean {
    return ServiceCenter.chatService.getUserApplyUids().includes(this.#uid);
  }

  #friendCaption(): string {
    if (this.#isFriend) return LANG('chat.btndes1');
    return this.#hasApplied ? LANG('chat.friendapplydes2') : LANG('chat.btndes2');
  }

  #befriend(): void {
    if (this.#isFriend) this.#open(LocationIds.Chat.PlayerChat);
    else if (!this.#hasApplied)
      ServiceCenter.chatService.friendApply([this.#uid], undefined, () =>
        this.#confirm(LANG('chat.friendapplydes')),
      );
  }

  #block(): void {
    ServiceCenter.chatService.firendBlock(this.#uid, undefined, () =>
      this.#confirm(LANG('chat.friendblockdes')),
    );
  }

  #spar(): void {
    if (!CommonViewUtil.isCanEnterBattle()) return;
    ServiceCenter.chatService.friendBattle(
      this.#uid,
      this.whileEnabled(({ battle }) => playSparring(battle)),
    );
  }

  #open(viewId: number): void {
    this.hide();
    LocationUtil.shared.showLocationView(viewId, { uid: this.#uid });
  }

  #confirm(tip: string): void {
    if (!this.destroyed) this.hide();
    Tips.shared.showTips(tip);
  }
}

function playSparring(battle: msgBattle.Battle): void {
  const locations = LocationUtil.shared;
  const closeBattle = () => locations.removeLocationView(LocationIds.Battle.CoreBattleUI);
  const endHandler = (result: BattleResult) =>
    result === BattleResult.Lose ? CommonViewUtil.showBattleFailView(closeBattle) : closeBattle();
  locations.removeLocationView(LocationIds.Rank.SystemRankView);
  // A fight of the story may be playing behind the window.
  closeBattle();
  locations.showLocationView(LocationIds.Battle.CoreBattleUI, { battle, endHandler });
}
