import { onPaper } from '@/core/const/palette';
import { Label, Node, node, Script } from '@/engine';
import type { RatedLine } from './washLines';

/** One wash line in the colour of its grade; no line hides it. */
export class WashLineScript extends Script {
  labelLine = node(Label);
  imageStar = node(Node);

  show(line: RatedLine | undefined, marksMax: boolean): void {
    this.node.visible = line !== undefined;
    if (!line) return;
    this.labelLine.text = line.isMax && marksMax ? `${line.text}(MAX)` : line.text;
    this.labelLine.color = onPaper.quality[line.grade];
    this.imageStar.visible = line.isFine;
  }
}
