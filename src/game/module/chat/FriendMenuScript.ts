/*
 * Offers the actions for one friend of a list: chat, look, remove, block and spar. showFriend
 * notes the friend's row index and then shows the menu beside that row; removing and blocking pass
 * this index to the chat service along with the uid.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { Node, node } from '@/engine';
import { ServiceCenter } from '@/services/ServiceCenter';
import { PlayerMenuBase } from '../kit/PlayerMenuBase';

/** What can be done with a friend. */
export class FriendMenuScript extends PlayerMenuBase {
  btnChat = node(Node);
  btnLook = node(Node);
  btnRemove = node(Node);
  btnBlock = node(Node);
  btnSpar = node(Node);

  #index = 0;

  override onAwake(): void {
    super.onAwake();
    const { chatService } = ServiceCenter;
    this.onClick(this.btnChat, this.open, LocationIds.Chat.PlayerChat);
    this.onClick(this.btnLook, this.open, LocationIds.Common.CommonPlayerInfoView);
    // Wrapped in a function so that uid and index are read at the click, not on awake.
    this.onClick(this.btnRemove, () => chatService.friendRemove(this.uid, undefined, undefined, this.#index));
    this.onClick(this.btnBlock, () => chatService.firendBlock(this.uid, this.#index));
    this.onClick(this.btnSpar, this.spar, LocationIds.Chat.ChatFriendMain);
  }

  showFriend(uid: string, row: Node, index: number): void {
    this.#index = index;
    this.show(uid, row);
  }
}
