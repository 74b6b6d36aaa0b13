import { Image, Node, node, RichText, Script } from '@/engine';
import { type ChatEntry, ChatUtil } from './ChatUtil';

const BESIDE_TEXT = 110;

/** A line that nobody speaks, behind the sign of its channel. */
export class OtherChatItemScript extends Script {
  imageGround = node(Node);
  imageChannel = node(Image);
  htmlTxt = node(RichText);

  setParam({ data, txt, size }: ChatEntry): void {
    this.htmlTxt.text = txt;
    this.imageGround.width = size.width + BESIDE_TEXT;
    this.imageChannel.skin = ChatUtil.iconOf(data.type);
  }
}
