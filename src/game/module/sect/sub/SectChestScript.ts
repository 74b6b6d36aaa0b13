import { Image, Label, Node, node, Script } from '@/engine';

/** A box that glows while it can be claimed. */
export class SectChestScript extends Script {
  imageGlow = node(Node);
  imageChest = node(Image);
  labelNeed = node(Label);

  show(picture: string, caption: string | number, isReady: boolean): void {
    this.imageChest.skin = picture;
    this.labelNeed.text = caption;
    this.imageGlow.visible = isReady;
  }
}
