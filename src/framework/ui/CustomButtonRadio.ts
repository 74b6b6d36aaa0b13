import type { Button, Image } from '@/engine';
import { CustomRadio } from './CustomRadio';

/** A radio on a button whose caption, written or drawn, changes with the selection too. */
export class CustomButtonRadio extends CustomRadio {
  declare node: Button;

  labelNomalColor = '';
  labelSelectColor = '';
  skinLabelNomal = '';
  skinLabelSelect = '';
  labelImage: Image | undefined;

  protected override draw(): void {
    const [skin, colour, labelSkin] = this.selected
      ? [this.skinSelect, this.labelSelectColor, this.skinLabelSelect]
      : [this.skinNomal, this.labelNomalColor, this.skinLabelNomal];
    if (!skin) return;
    this.node.skin = skin;
    if (colour) this.node.captionColor = colour;
    if (this.labelImage) this.labelImage.skin = labelSkin;
  }
}
