/*
 * Offers actions on another player from a menu opened beside that player's head. The friend button
 * has two meanings, and `#isFriend` decides both its caption and what a press does, asked anew
 * each time.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { LANG } from '@/core/text/LANG';
import { Button, Node, node } from '@/engine';
import { ServiceCenter } from '@/services/ServiceCenter';
import { PlayerMenuBase } from '../kit/PlayerMenuBase';

/** What can be done with another player of the ladder: a look, and befriending a stranger or blocking a friend. */
export class ArenaRankMenuScript extends PlayerMenuBase {
  btnLook = node(Node);
  btnFriend = node(Button);

  override onAwake(): void {
    super.onAwake();
    this.onClick(this.btnLook, this.#look);
    this.onClick(this.btnFriend, this.#befriendOrBlock);
  }

  /**
   * The base is shown first, since the caption depends on `this.uid`.
   */
  override show(uid: string, head: Node): void {
    super.show(uid, head);
    this.btnFriend.caption = this.#isFriend ? LANG('chat.blockdes2') : LANG('arena.addFriend');
  }

  get #isFriend(): boolean {
    return ServiceCenter.chatService.getFriendInfo().isFriend(this.uid);
  }

  #look(): void {
    // The menu is put away before the player's window opens.
    this.hide();
    this.open(LocationIds.Common.CommonPlayerInfoView);
  }

  async #befriendOrBlock(): Promise<void> {
    // Held from before the wait: the menu may show someone else when the answer comes, and
    // `hideFrom` must be told whom the request was about.
    const { uid } = this;
    const { chatService } = ServiceCenter;
    if (await (this.#isFriend ? chatService.firendBlock(uid) : chatService.friendApply([uid])))
      this.hideFrom(uid);
  }
}
