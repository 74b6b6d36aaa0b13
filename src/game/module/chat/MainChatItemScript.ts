import { Image, node, RichText, Script } from '@/engine';
import type { ChatInfo } from '@/services/chat/ChatInfo';
import { ServiceCenter } from '@/services/ServiceCenter';
import { ChatUtil } from './ChatUtil';
import { analysisReceiveChatInfo } from './chatText';

/** A line of the chat bar, behind the sign of its channel. */
export class MainChatItemScript extends Script {
  imageChannel = node(Image);
  htmlTxt = node(RichText);

  /** The line that it shows. */
  line: ChatInfo | undefined;
  #given = 0;
  #shown = 0;

  /** A typed line shows once its speaker's name is known. */
  setParam(line: ChatInfo, onShown: () => void): void {
    const turn = ++this.#given;
    const show = (nick?: string) => {
      if (this.destroyed || turn < this.#shown) return;
      this.#shown = turn;
      this.line = line;
      this.imageChannel.skin = ChatUtil.iconOf(line.type);
      this.htmlTxt.text = analysisReceiveChatInfo(line, true, nick);
      onShown();
    };
    if (line.id || !line.uid) show();
    else ServiceCenter.playerService.queryPlayer(line.uid, { nick: true }, player => show(player?.nick));
  }
}
