/*
 * Shows one line of a chat list in whichever of three boxes suits its speaker, and hands taps on
 * links to ChatUtil together with the line held at that moment. The boxes get their link listeners
 * once, on awake; an update then picks one box, hides the other two and fills the chosen one.
 */
import { node } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import { ServiceCenter } from '@/services/ServiceCenter';
import { type ChatEntry, ChatUtil } from './ChatUtil';
import { OtherChatItemScript } from './OtherChatItemScript';
import { PlayerChatItemScript } from './PlayerChatItemScript';

/** A line of a chat window: another player's bubble, the player's own, or a system box. */
export class ChatItemScript extends ListItemBase<ChatEntry> {
  palyerChatBox = node(PlayerChatItemScript);
  userChatBox = node(PlayerChatItemScript);
  otherChatBox = node(OtherChatItemScript);

  override onAwake(): void {
    for (const { htmlTxt } of this.#boxes)
      this.listen(htmlTxt, 'link', ({ data: name }: { data: string }) =>
        ChatUtil.chatLinkEvent(name, this.data.data),
      );
  }

  override updateItem(): void {
    const speaker = ChatUtil.speakerOf(this.data.data);
    // Also picked when there is no speaker; the next step then replaces it with the system box.
    const bubble =
      speaker === ServiceCenter.playerService.userInfo.uid ? this.userChatBox : this.palyerChatBox;
    const shown = speaker ? bubble : this.otherChatBox;
    for (const box of this.#boxes) box.node.visible = box === shown;
    shown.setParam(this.data);
  }

  get #boxes() {
    return [this.palyerChatBox, this.userChatBox, this.otherChatBox];
  }
}
