import { Image, Label, node } from '@/engine';
import { PooledLabel } from './PooledLabel';

/** The bubble's rim and tail around the text. */
const BUBBLE_ROOM = 42;

/** What a figure says, in a bubble that grows upwards with the text. */
export class BattleTalkScript extends PooledLabel {
  labTalk = node(Label);
  imageBubble = node(Image);

  setTalk(text: string): void {
    this.labTalk.text = text;
    this.imageBubble.height = this.labTalk.height + BUBBLE_ROOM;
  }
}
