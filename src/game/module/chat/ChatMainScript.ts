import type { LocationIds } from '@/core/const/LocationIds';
import { ChatChannel } from '@/core/const/social/social';
import { SectServiceEvents } from '@/core/events/sect/SectServiceEvents';
import { ChatServiceEvent } from '@/core/events/social/ChatServiceEvent';
import { LANG } from '@/core/text/LANG';
import { Label, node, timers } from '@/engine';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { opensGmConsole } from '../gm/gmPhrase';
import { TabsScript } from '../kit/TabsScript';
import { ChatUtil } from './ChatUtil';
import { ChatWindowBase } from './ChatWindowBase';

export interface ChatMainArgs {
  chatType?: ChatChannel;
  /** Stands ready in the input of the first tab shown. */
  labDef?: string;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Chat.ChatMainView]: ChatMainArgs;
  }
}

/** A row of the jump table. */
const SECT_GATE = 15;

/** The four channels. */
export class ChatMainScript extends ChatWindowBase<ChatMainArgs> {
  tabs = node(TabsScript);
  bannerTitle = node(Label);
  bannerNote = node(Label);

  #newest: object | undefined;

  override onEnable(): void {
    const { chatType = ChatChannel.World, labDef = '' } = this.args;
    this.listen(ServiceCenter.chatService, ChatServiceEvent.NoticyChatRefresh, () =>
      timers.later(this, this.#follow),
    );
    this.listen(ServiceCenter.sectService, SectServiceEvents.SectInfoChangeEvent, this.#drawInput);
    this.tabs.open(ChatUtil.getChatTabByChatType(chatType), () => this.#drawTab());
    if (this.inputChat.editable) this.inputChat.text = labDef;
  }

  protected override guideNodes() {
    return { 0: this.#leadsToLine ? this.btnSend : this.btnClose, 100: this.btnClose };
  }

  /** Whoever has no sect is led to its gate. */
  protected override submit(): void {
    if (this.#lacksSect) void CommonViewUtil.jumpToView(SECT_GATE);
    else super.submit();
  }

  protected say(text: string): void {
    if (!opensGmConsole(text)) void this.sendTo(this.#channel, text);
  }

  get #lacksSect(): boolean {
    return this.#channel === ChatChannel.Sect && !ServiceCenter.sectService.getUserSectInfo().sect;
  }

  /** In another channel than the window was opened for, or once the greeting is gone, it has to be opened anew. */
  get #leadsToLine(): boolean {
    return this.#channel === this.args.chatType && (this.#lacksSect || this.inputChat.text !== '');
  }

  get #channel(): ChatChannel {
    return ChatUtil.getChatTypeByTab(this.tabs.index);
  }

  #drawTab(): void {
    const channel = this.#channel;
    this.bannerTitle.text = LANG(`chat.channel${channel}`);
    this.bannerNote.text = LANG(`chat.about${channel}`);
    this.inputChat.text = '';
    this.#drawInput();
    this.#drawLines();
  }

  /** Whoever loses his sect loses its channel, also in the middle of a word. */
  #drawInput(): void {
    const isOpen = ChatUtil.chatTabIsOpen(this.#channel);
    this.inputChat.prompt = ChatUtil.getChatConditionDec(this.#channel);
    this.inputChat.editable = isOpen;
    if (!isOpen) this.inputChat.text = '';
    this.btnSend.grey = !isOpen;
  }

  /** The lines of other channels leave the reader where he is. */
  #follow(): void {
    if (ServiceCenter.chatService.getChatInfos(this.#channel).at(-1) !== this.#newest) this.#drawLines();
  }

  #drawLines(): void {
    const lines = ServiceCenter.chatService.getChatInfos(this.#channel);
    this.#newest = lines.at(-1);
    this.showLines(lines);
  }
}
