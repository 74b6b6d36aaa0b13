/*
 * Keeps the newest chat lines in a small bar on the main screen and opens the chat window when the
 * bar is tapped. A refresh event adds the newest line to the kept ones and puts off the drawing;
 * each item then calls back when it has its text, and the items are stacked anew by their real
 * heights. The bar's own size follows the screen separately.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { ScreenAdapterConst } from '@/core/const/views';
import { EnvManager } from '@/core/EnvManager';
import { ChatServiceEvent } from '@/core/events/social/ChatServiceEvent';
import { Node, node, nodes, Script, timers } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import type { ChatInfo } from '@/services/chat/ChatInfo';
import { ServiceCenter } from '@/services/ServiceCenter';
import { followSize, isTwiceAsWide, isWide } from '../main/screenWidth';
import { ChatUtil } from './ChatUtil';
import { MainChatItemScript } from './MainChatItemScript';

const MARGIN = 10;
const LINE_GAP = 3;

/** The two newest lines of the channels, above the bottom bar. */
export class MainChatInfoScript extends Script {
  containerBox = node(Node);
  chatBox = node(Node);
  chatLines = nodes(MainChatItemScript);
  labelEmpty = node(Node);

  #lines: ChatInfo[] = [];
  /** A tap on a link goes on to the bar, which must not take it for its own. */
  #isHtmlEvent = false;

  override onAwake(): void {
    this.onClick(this.containerBox, this.#open);
    for (const item of this.chatLines) {
      this.listen(item.htmlTxt, 'link', ({ data: name }: { data: string }) => {
        // Must be set before the same tap reaches the bar, where #open uses it up and leaves the
        // window closed.
        this.#isHtmlEvent = true;
        if (item.line) ChatUtil.chatLinkEvent(name, item.line);
      });
    }
    followSize(this, this.#fit);
  }

  override onEnable(): void {
    this.listen(ServiceCenter.chatService, ChatServiceEvent.NoticyChatRefresh, this.#hear);
  }

  #open(): void {
    if (this.#isHtmlEvent) this.#isHtmlEvent = false;
    else if (!EnvManager.getInstance().blockChat)
      LocationUtil.shared.showLocationView(LocationIds.Chat.ChatMainView);
  }

  #hear(): void {
    // Keeps as many lines as there are items, so every index in #draw has its item.
    this.#lines = [...this.#lines, ServiceCenter.chatService.getNewChatInfo()!].slice(-this.chatLines.length);
    timers.later(this, this.#draw);
  }

  #draw(): void {
    for (const [index, line] of this.#lines.entries())
      this.chatLines[index].setParam(line, () => this.#stack());
  }

  /** From the top while the lines fit; where they don't, the older gives way. */
  #stack(): void {
    // Items still waiting for their first line take no space.
    const shown = this.chatLines.filter(item => item.line);
    // Starting at -LINE_GAP leaves out the gap after the last line: heights 30 and 40 make 73. In
    // a box 60 high y starts at -13, the newest stands at 20 and ends at 60, exactly on the lower
    // edge.
    const length = shown.reduce((sum, item) => sum + item.htmlTxt.textHeight + LINE_GAP, -LINE_GAP);
    const { height } = this.chatBox;
    const newest = shown.at(-1)?.htmlTxt.textHeight ?? 0;
    // A line longer than the bar shows its beginning.
    let y = Math.min(0, Math.max(height, newest) - length);
    for (const item of shown) {
      item.node.y = y;
      y += item.htmlTxt.textHeight + LINE_GAP;
    }
    this.labelEmpty.visible = shown.length === 0;
  }

  #fit(): void {
    const besideBar = isTwiceAsWide(this.node);
    const width = (isWide(this.node) ? ScreenAdapterConst.DesignWidth : this.node.width) - 2 * MARGIN;
    this.containerBox.width = width;
    // On a narrow screen the width is the node's less 20, so this comes to 10, an equal margin on
    // both sides; with the capped width it moves the bar to the right edge.
    this.containerBox.left = besideBar ? MARGIN : this.node.width - width - MARGIN;
    this.containerBox.bottom = besideBar ? 34 : 146;
  }
}
