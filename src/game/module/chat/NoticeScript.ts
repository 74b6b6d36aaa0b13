import { Node, node, RichText, tweens } from '@/engine';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { ServiceCenter } from '@/services/ServiceCenter';
import { analysisReceiveChatInfo } from './chatText';

const MS_A_PIXEL = 10;

/** The marquee: runs the queued lines across its strip, the newest first, and closes when none is left. */
export class NoticeScript extends ViewScriptBase {
  bg = node(Node);
  htmlTxt = node(RichText);

  override onEnable(): void {
    this.#runNext();
  }

  override onDisable(): void {
    tweens.clear(this.htmlTxt);
  }

  #runNext(): void {
    const line = ServiceCenter.chatService.getNoticeInfos().pop();
    if (!line) {
      this.close();
      return;
    }
    const text = this.htmlTxt;
    text.text = analysisReceiveChatInfo(line, true);
    text.x = this.bg.width;
    const ms = MS_A_PIXEL * Math.max(this.bg.width, text.textWidth);
    tweens.to(text, { x: -text.textWidth }, ms, { done: () => this.#runNext() });
  }
}
