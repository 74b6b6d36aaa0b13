import { Quality } from '@/core/const/items';
import { onPaper } from '@/core/const/palette';
import { Image } from '@/engine';
import type { WashedPiece } from '@/services/equip/WashedPiece';
import { EquipPropItemScirpt } from './EquipPropItemScirpt';
import { rateLines } from './washLines';

/** The block of a piece's wash lines; fine ones have a star. */
export class EquipPropWashItemScirpt extends EquipPropItemScirpt {
  override addPropDes(text: string, star = false): void {
    const mark = Object.assign(new Image(), { skin: 'atlas/common/tb_star1.png', width: 20, height: 20 });
    this.addLine(this.words(text), Object.assign(mark, { name: 'imageStar', visible: star }));
  }

  /** The block hides for a piece without lines. */
  updateEquip(piece: WashedPiece): void {
    const lines = rateLines(piece);
    this.node.visible = lines.length > 0;
    this.setLabelColor(onPaper.quality[Quality.Purple]);
    for (const { text, isFine } of lines) this.addPropDes(text, isFine);
  }
}
