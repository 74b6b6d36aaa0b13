/*
 * Shows what sits in the jewel holes of an equipment part, or why a hole is empty. One pass over
 * `HOLES` sets picture, name and gain together, with the hole number as the index into the nodes,
 * the rules and the dictionary alike.
 */
import { onPaper } from '@/core/const/palette';
import { LANG } from '@/core/text/LANG';
import { Image, Label, nodes, Script } from '@/engine';
import { lockTextOf } from '@/services/jewel/holes';
import { HOLES, type HoleRule } from '@/services/jewel/jewelRules';
import { ServiceCenter } from '@/services/ServiceCenter';
import { gainText } from '../jewel/jewelGain';

/** The block of a part's three jewel holes. */
export class EquipPropJewelItemScirpt extends Script {
  imageHole = nodes(Image, HOLES.length);
  labelJewel = nodes(Label, HOLES.length);
  labelGain = nodes(Label, HOLES.length);

  /** The block hides for a part without jewels. */
  updatePart(rules: readonly HoleRule[], jewelDict: Readonly<Record<number, number>>): void {
    // A hole absent from the dictionary gives undefined, which is not above 0, so it counts as
    // empty just as 0 does.
    this.node.visible = HOLES.some(hole => jewelDict[hole] > 0);
    if (!this.node.visible) return;
    for (const hole of HOLES) {
      const jewel = ServiceCenter.cfgService.materialContainer.getJewelInfoById(jewelDict[hole])?.cfgData;
      this.imageHole[hole].skin = jewel
        ? 'atlas/general/tb_baoshi_on.png'
        : 'atlas/general/tb_baoshi_off.png';
      // The jewel's name comes first, then the reason the hole is locked, and for an open empty
      // hole the type it takes.
      this.labelJewel[hole].text =
        jewel?.name ?? lockTextOf(rules[hole]) ?? LANG(`jewel.type${rules[hole].type}`);
      this.labelJewel[hole].color = jewel ? onPaper.quality[jewel.qual] : onPaper.quiet;
      this.labelGain[hole].text = jewel ? gainText(jewel) : '';
    }
  }
}
