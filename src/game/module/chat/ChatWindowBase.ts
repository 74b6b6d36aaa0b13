/*
 * Joins a list of chat lines with an input, a send button and emoticons, leaving to subclasses
 * where a text goes. A click or the enter key runs submit, which strips the text and passes it to
 * the subclass's say; that in turn is expected to call sendTo. Subclasses fill the list through
 * showLines.
 */
import type { ChatChannel } from '@/core/const/social/social';
import { ChatServiceEvent } from '@/core/events/social/ChatServiceEvent';
import { Node, node, TextInput } from '@/engine';
import { ChatSystemListScript } from '@/framework/ui/list/ChatSystemListScript';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { ServiceCenter } from '@/services/ServiceCenter';
import { type ChatEntry, ChatUtil } from './ChatUtil';

/** A list of lines over an input. */
export abstract class ChatWindowBase<Args extends object> extends ViewScriptBase<Args> {
  chatList = node(ChatSystemListScript<ChatEntry>);
  boxEmpty = node(Node);
  inputChat = node(TextInput);
  btnSend = node(Node);

  protected abstract say(text: string): void;

  override onAwake(): void {
    // Looked up on the instance, so a subclass that overrides submit is reached by both button and
    // key.
    this.onClick(this.btnSend, this.submit);
    this.listen(this.inputChat, 'enter', this.submit);
    this.listen(ServiceCenter.chatService, ChatServiceEvent.AddEmoticonStr, ({ data: { addStr } }) => {
      if (this.inputChat.editable) this.inputChat.text += addStr;
    });
  }

  protected showLines(lines: readonly ChatEntry['data'][], keep = false): void {
    this.boxEmpty.visible = lines.length === 0;
    this.chatList.setParam(ChatUtil.getSysChatDatas(lines), keep);
  }

  /** An accepted line leaves the input; what was typed after it meanwhile stays. */
  protected async sendTo(channel: ChatChannel, text: string, uid?: string): Promise<void> {
    const input = this.inputChat;
    // Kept as typed, since the stripped text may be shorter. If "hi" is accepted after the input
    // has grown to "hi there", " there" remains; if the beginning was changed meanwhile, nothing
    // is cut.
    const typed = input.text;
    if (!(await this.whileEnabled(ServiceCenter.chatService.sendChatInfo(channel, text, uid)))) return;
    if (input.text.startsWith(typed)) input.text = input.text.slice(typed.length);
  }

  protected submit(): void {
    const text = ChatUtil.analysisSendChatInfo(this.inputChat.text);
    if (text) this.say(text);
  }
}
