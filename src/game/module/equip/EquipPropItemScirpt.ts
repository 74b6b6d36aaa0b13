import { ColorConfig } from '@/core/const/ColorConfig';
import { Label, Node, node, Script } from '@/engine';

const FONT_SIZE = 24;

/** A box of property lines. */
export class EquipPropItemScirpt extends Script {
  boxLines = node(Node);

  #color = ColorConfig.getColor(21)!;

  /** For the lines added from now on. */
  setLabelColor(color: string): void {
    this.#color = color;
  }

  addPropDes(text: string): void {
    this.boxLines.addChild(
      Object.assign(new Label(), { text, bold: true, fontSize: FONT_SIZE, color: this.#color }),
    );
  }
}
