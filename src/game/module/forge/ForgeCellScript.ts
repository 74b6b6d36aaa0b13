/*
 * Draws a single cell with its level, its marked look and a short swelling, each set from outside
 * through its own method; the cell keeps no state beyond its nodes.
 */
import { onLacquer, onPaper } from '@/core/const/palette';
import { ease, Image, Label, Node, node, Script, tweens } from '@/engine';
import { MovieClipScript } from '@/framework/avatar/MovieClipScript';

const POP = { scaleX: 1.22, scaleY: 1.22 };
const POP_MS = 260;

/** One part on the ring of the forge page. */
export class ForgeCellScript extends Script {
  imageMarker = node(Node);
  imagePart = node(Image);
  imageTag = node(Image);
  labelLevel = node(Label);
  effect = node(MovieClipScript);

  showLevel(level: number): void {
    this.labelLevel.text = `+${level}`;
  }

  /** The marked part is the next to rise. */
  mark(isMarked: boolean): void {
    this.imageMarker.visible = isMarked;
    this.imageTag.skin = isMarked ? 'atlas/common/tag-gold.png' : 'atlas/common/tag-ink.png';
    this.labelLevel.color = isMarked ? onPaper.text : onLacquer.text;
  }

  pop(): void {
    // A pop still running is ended first, so that the new one settles at the cell's own scale and
    // not at one caught midway.
    tweens.finish(this.node);
    tweens.from(this.node, POP, POP_MS, { ease: ease.backOut });
  }

  rest(): void {
    this.effect.node.active = false;
  }
}
