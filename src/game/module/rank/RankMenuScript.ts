/*
 * Offers friendship, a look at the profile, a block and a sparring match for the player of the
 * chosen row. Opening a window hides the menu first. Applying and blocking wait for the server,
 * and confirm with a tip when it agrees.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { Button, Node, node } from '@/engine';
import { ServiceCenter } from '@/services/ServiceCenter';
import { PlayerMenuBase } from '../kit/PlayerMenuBase';

/** What can be done with another player of a rank list. */
export class RankMenuScript extends PlayerMenuBase {
  btnFriend = node(Button);
  btnLook = node(Node);
  btnBlock = node(Node);
  btnSpar = node(Node);

  override onAwake(): void {
    super.onAwake();
    this.onClick(this.btnFriend, this.#befriend);
    this.onClick(this.btnLook, this.open, LocationIds.Common.CommonPlayerInfoView);
    this.onClick(this.btnBlock, this.#block);
    this.onClick(this.btnSpar, this.spar, LocationIds.Rank.SystemRankView);
  }

  override show(uid: string, row: Node): void {
    super.show(uid, row);
    // Follows super.show, because the caption is worked out from this.uid.
    this.btnFriend.caption = this.#friendCaption();
  }

  protected override open(viewId: number): void {
    this.hide();
    super.open(viewId);
  }

  get #isFriend(): boolean {
    return ServiceCenter.chatService.getFriendInfo().isFriend(this.uid);
  }

  get #hasApplied(): boolean {
    return ServiceCenter.chatService.getUserApplyUids().includes(this.uid);
  }

  #friendCaption(): string {
    if (this.#isFriend) return LANG('chat.btndes1');
    // A pending application has its own caption, and a press on it does nothing in #befriend.
    return this.#hasApplied ? LANG('chat.friendapplydes2') : LANG('chat.btndes2');
  }

  async #befriend(): Promise<void> {
    // Kept before the wait, because the menu may have moved to another player when the answer
    // comes.
    const { uid } = this;
    // A friend gets the chat at once; for anyone else a tip follows only an application that went
    // through.
    if (this.#isFriend) this.open(LocationIds.Chat.PlayerChat);
    else if (!this.#hasApplied && (await ServiceCenter.chatService.friendApply([uid])))
      this.#confirm(uid, LANG('chat.friendapplydes'));
  }

  async #block(): Promise<void> {
    const { uid } = this;
    if (await ServiceCenter.chatService.firendBlock(uid)) this.#confirm(uid, LANG('chat.friendblockdes'));
  }

  #confirm(uid: string, tip: string): void {
    // Takes the uid of the request, not the current one, so a menu opened for someone else
    // meanwhile is not the one addressed.
    this.hideFrom(uid);
    Tips.shared.showTips(tip);
  }
}
