/*
 * Holds the private conversation with the player named in the arguments. It draws the stored lines
 * on enabling and again whenever private chat refreshes, and sends what is typed to that same uid.
 * The name in the banner is asked for separately and arrives on its own time.
 */
import type { LocationIds } from '@/core/const/LocationIds';
import { ChatChannel } from '@/core/const/social/social';
import { ChatServiceEvent } from '@/core/events/social/ChatServiceEvent';
import { Label, node } from '@/engine';
import { ServiceCenter } from '@/services/ServiceCenter';
import { ChatWindowBase } from './ChatWindowBase';

export interface PlayerChatArgs {
  uid: string;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Chat.PlayerChat]: PlayerChatArgs;
  }
}

/** The conversation with one player. */
export class PlayerChatScript extends ChatWindowBase<PlayerChatArgs> {
  bannerTitle = node(Label);

  protected override prepare({ uid }: PlayerChatArgs): boolean {
    // The uid is needed for the name, the lines and sending alike, so an empty one is refused
    // here.
    return Boolean(uid);
  }

  override onEnable(): void {
    const { chatService, playerService } = ServiceCenter;
    this.listen(chatService, ChatServiceEvent.NoticyPlayerChatRefresh, () => this.#draw(true));
    playerService.queryPlayer(
      this.args.uid,
      { nick: true },
      this.whileEnabled(player => {
        this.bannerTitle.text = player?.nick ?? '';
      }),
    );
    this.#draw(false);
  }

  protected say(text: string): void {
    void this.sendTo(ChatChannel.Player, text, this.args.uid);
  }

  #draw(keep: boolean): void {
    const { chatService } = ServiceCenter;
    // Undefined, for a player without a stored conversation, becomes an empty list, which shows
    // the empty box.
    this.showLines(chatService.getPlayerChatInfo(this.args.uid) ?? [], keep);
    // Done with each drawing, so lines that come in while the window is open count as read too.
    chatService.markRead(this.args.uid);
  }
}
