/*
 * Draws one pattern cell from a pattern, or hides the whole node when there is none.
 */
import { Image, Label, Node, node, Script } from '@/engine';
import type { UserPattern } from '@/services/pattern/UserPattern';
import { MaterialIconSimpleScript } from '../../material/MaterialIconSimpleScript';
import { showStars } from '../../material/showStars';

/** A pattern with its level, stars and slot sign; without one it is hidden. */
export class PatternItemScript extends Script {
  item = node(MaterialIconSimpleScript);
  imageSlot = node(Image);
  labelStre = node(Label);
  boxStars = node(Node);

  show(pattern: UserPattern | null | undefined): void {
    this.node.visible = Boolean(pattern);
    // An empty cell returns after clearing the icon, so the slot sign, level and stars keep their
    // former contents until the next pattern overwrites them.
    if (!pattern) {
      this.item.showEmpty();
      return;
    }
    const { define, materialType: t, materialId: id, stre } = pattern;
    this.item.updataView({ t, id, n: 1 });
    this.imageSlot.skin = define.stypePath;
    this.labelStre.text = `+${stre}`;
    showStars(this.boxStars, define.cfgData.star);
  }
}
