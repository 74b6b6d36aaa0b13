/*
 * Draws one player of the friends window. The uid comes from the list, the player's details from
 * the player service and the tab from the shared friend info, which the window sets before it
 * draws its rows. A row is drawn at once with what is known and again when the queried details
 * arrive. The buttons send requests and leave the row as it is; the window redraws it on the
 * events that follow.
 */
import { onPaper } from '@/core/const/palette';
import { FriendListType } from '@/core/const/social/social';
import { ChatServiceEvent } from '@/core/events/social/ChatServiceEvent';
import { LANG } from '@/core/text/LANG';
import { Digits, Image, Label, Node, node } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import type { Friend } from '@/services/chat/FriendInfo';
import type { PlayerFlags } from '@/services/player/PlayerInfo';
import { ServiceCenter } from '@/services/ServiceCenter';
import { headPictureOf } from '../main/heads';
import { ChatUtil } from './ChatUtil';

const ASKED: PlayerFlags = {
  level: true,
  nick: true,
  power: true,
  logoutTime: true,
  isOnline: true,
  leadid: true,
  head: true,
};

/** A player in the friends window, by uid, with the buttons of the tab that is shown. */
export class ChatFriendItemScript extends ListItemBase<string> {
  imageRow = node(Node);
  imageHead = node(Image);
  labelName = node(Label);
  labelLevel = node(Label);
  fontPower = node(Digits);
  labelTime = node(Label);
  giveIcon = node(Image);
  chatIcon = node(Node);
  btnApply = node(Node);
  btnAgree = node(Node);
  btnRefuse = node(Node);
  btnUnblock = node(Node);

  override onAwake(): void {
    const { chatService } = ServiceCenter;
    // The row's menu is for friends; on the other tabs #friend is undefined and the click does
    // nothing.
    this.onClick(this.imageRow, () => {
      if (this.#friend) chatService.dispatchEvent(ChatServiceEvent.ClickFriendHead, this.itemIndex);
    });
    // The index goes along with the request, since the window takes a row out by its index.
    this.onClick(this.btnApply, () => chatService.friendApply([this.data], this.itemIndex));
    this.onClick(this.btnAgree, () => chatService.friendReply([this.data], [], this.itemIndex));
    this.onClick(this.btnRefuse, () => chatService.friendReply([], [this.data], this.itemIndex));
    this.onClick(this.btnUnblock, () =>
      chatService.friendRemove(undefined, this.data, undefined, this.itemIndex),
    );
    this.onClick(this.giveIcon, this.#tradeHearts);
  }

  override setParam(uid: string, index: number): void {
    // Comes before the query, because the callback compares this.data with the uid.
    super.setParam(uid, index);
    ServiceCenter.playerService.queryPlayer(uid, ASKED, () => {
      // By the time of the answer the row may be gone or show somebody else. An answer for A that
      // reaches a row now showing B is dropped.
      if (!this.destroyed && this.data === uid) this.#drawPlayer();
    });
  }

  override updateItem(): void {
    const { chatService } = ServiceCenter;
    const { friendType } = chatService.getFriendInfo();
    const friend = this.#friend;
    this.btnApply.visible = friendType === FriendListType.Recommend;
    this.btnAgree.visible = friendType === FriendListType.Apply;
    this.btnRefuse.visible = friendType === FriendListType.Apply;
    this.btnUnblock.visible = friendType === FriendListType.Block;
    this.labelTime.visible = friend !== undefined;
    this.chatIcon.visible = friend !== undefined && chatService.hasUnreadFrom(friend.uid);
    this.giveIcon.visible = friend !== undefined;
    if (friend) this.giveIcon.skin = heartOf(friend);
    this.#drawPlayer();
  }

  get #friend(): Friend | undefined {
    const info = ServiceCenter.chatService.getFriendInfo();
    // Undefined outside the friends tab, even for a uid that is a friend. This is what hides the
    // time, the chat icon and the heart there.
    return info.friendType === FriendListType.Friend ? info.getFreiendInfoById(this.data) : undefined;
  }

  #drawPlayer(): void {
    // May be undefined until the query is answered; the row then shows empty texts and a power of
    // 0.
    const player = ServiceCenter.playerService.getPlayer(this.data);
    this.imageHead.skin = player && headPictureOf(player);
    this.labelName.text = player?.nick ?? '';
    // A level of 0 is left blank as well.
    this.labelLevel.text = player?.level ? player.level + LANG('common.level') : '';
    this.fontPower.value = player?.power ?? 0;
    const away = player?.logoutTime ? ChatUtil.getOfflineTimeStr(player.logoutTime) : '';
    this.labelTime.text = player?.isOnline ? LANG('chat.wzonline') : away;
    this.labelTime.color = player?.isOnline ? onPaper.good : onPaper.quiet;
  }

  #tradeHearts(): unknown {
    const { uid, canGive, canClaim } = this.#friend ?? {};
    // Must return when there is nothing to trade: friendHeart without a uid is the call the window
    // makes for all friends at once.
    if (!canGive && !canClaim) return undefined;
    // One tap does whatever is open. A friend who can be given to and claimed from is sent as
    // both; if there is just a heart to claim, the first argument stays undefined.
    return ServiceCenter.chatService.friendHeart(canGive ? uid : undefined, canClaim ? uid : undefined);
  }
}

function heartOf({ canClaim, canGive }: Friend): string {
  // Claiming comes first: if both are open, the claim picture is shown, and the tap still does
  // both.
  if (canClaim) return 'atlas/main/tb_gfit2.png';
  return canGive ? 'atlas/main/tb_gfit1.png' : 'atlas/main/tb_gift0.png';
}
