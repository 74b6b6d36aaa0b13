import { LocationIds } from '@/core/const/LocationIds';
import { ChatChannel } from '@/core/const/social';
import { ScreenAdapterConst } from '@/core/const/views';
import { ChatServiceEvent } from '@/core/events/ChatServiceEvent';
import { LANG } from '@/core/text/LANG';
import { escapeMarkup, Node, node, nodes, RichText, Script } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import type { msgChat } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';
import { followSize, isTwiceAsWide, isWide } from '../main/screenWidth';

const MARGIN = 10;
const SPEAKER_COLOUR = '#F5D98B';
const CHANNEL_COLOURS: Record<number, string | undefined> = {
  [ChatChannel.World]: '#7FD8C0',
  [ChatChannel.System]: '#FF8A70',
  [ChatChannel.Sect]: '#F0B98E',
  [ChatChannel.Global]: '#9CC8FF',
};

/** The newest lines of the chat channels, above the bottom bar. */
export class MainChatInfoScript extends Script {
  containerBox = node(Node);
  chatLines = nodes(RichText);
  labelEmpty = node(Node);

  override onAwake(): void {
    this.onClick(this.containerBox, () =>
      LocationUtil.shared.showLocationView(LocationIds.Chat.ChatMainView),
    );
    this.listen(ServiceCenter.chatService, ChatServiceEvent.NoticyChatRefresh, this.#draw);
    followSize(this, this.#fit);
  }

  override onEnable(): void {
    this.#draw();
  }

  #draw(): void {
    const newest = ServiceCenter.chatService.channelLines.slice(-this.chatLines.length);
    this.labelEmpty.visible = newest.length === 0;
    for (const [index, line] of this.chatLines.entries())
      line.text = newest[index] ? markupOf(newest[index]) : '';
  }

  #fit(): void {
    const besideBar = isTwiceAsWide(this.node);
    const width = (isWide(this.node) ? ScreenAdapterConst.DesignWidth : this.node.width) - 2 * MARGIN;
    this.containerBox.width = width;
    this.containerBox.left = besideBar ? MARGIN : this.node.width - width - MARGIN;
    this.containerBox.bottom = besideBar ? 34 : 146;
  }
}

function markupOf({ type, nick, txt }: msgChat.SCChatNotify): string {
  const tinted = (text: string, colour = SPEAKER_COLOUR) => `<span style='color:${colour}'>${text}</span>`;
  const channel = tinted(`[${LANG(`chat.channel${type}`)}]`, CHANNEL_COLOURS[type]);
  return `${channel} ${nick && tinted(`${escapeMarkup(nick)}：`)}${escapeMarkup(txt)}`;
}
