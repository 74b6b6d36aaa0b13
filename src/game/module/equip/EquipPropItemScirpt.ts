/*
 * Builds property lines in code: `words` makes a label, `addLine` sets labels side by side, and
 * subclasses combine the two for richer lines. Lines are appended, and nothing here removes
 * earlier ones.
 */
import { onPaper } from '@/core/const/palette';
import { HBox, Label, Node, node, optional, Script } from '@/engine';

const FONT_SIZE = 24;

/** A block of property lines. */
export class EquipPropItemScirpt extends Script {
  boxLines = node(Node);
  labelBlockTitle = optional(Label);

  #color = onPaper.text;

  updateTitle(text: string): void {
    if (this.labelBlockTitle) this.labelBlockTitle.text = text;
  }

  /** For the lines added from now on. */
  setLabelColor(color: string): void {
    this.#color = color;
  }

  addPropDes(text: string): void {
    this.addLine(this.words(text));
  }

  /**
   * The default colour is read at the call, so labels made before a `setLabelColor` keep theirs.
   */
  protected words(text: string, color = this.#color): Label {
    return Object.assign(new Label(), { text, bold: true, fontSize: FONT_SIZE, color });
  }

  protected addLine(...parts: Node[]): void {
    const line = Object.assign(new HBox(), { gap: 6, align: 'center' });
    line.addChild(...parts);
    this.boxLines.addChild(line);
  }
}
