import { Image, Label, node, Script } from '@/engine';

const SIDE_ROOM = 100;
const TOP_AND_BOTTOM_ROOM = 20;
/** Longer texts break into lines, so that a tip never leaves a phone's screen. */
export const WIDEST_TEXT = 600;

/** A floating text on a band that is as large as the text needs. */
export class TipsScript extends Script {
  textTips = node(Label);
  imageBg = node(Image);

  setTips(text: string): void {
    const label = this.textTips;
    label.clearSize();
    label.text = text;
    if (label.width > WIDEST_TEXT) label.width = WIDEST_TEXT;
    this.imageBg.setSize(label.width + SIDE_ROOM, label.height + TOP_AND_BOTTOM_ROOM);
    this.node.setSize(this.imageBg.width, this.imageBg.height);
  }
}
