import { Image, Node, optional } from '@/engine';
import type { PartSet } from '@/services/partset/PartSet';
import { showStars } from '../../../material/showStars';
import { PartCellScript } from '../PartCellScript';

/** A piece of a set, with its grade as one numbered star or as a row of them. */
export class SetCellScript extends PartCellScript {
  imageGrade = optional(Image);
  hboxGrade = optional(Node);

  /** Grade 0 leaves the part bare. */
  showPiece(set: PartSet, grade: number, level?: string, isRed?: boolean): void {
    this.show(grade > 0 ? set.unit(this.part).activate[0] : undefined, level, isRed);
    if (this.imageGrade) this.imageGrade.skin = grade > 0 ? `atlas/general/tb_star${grade + 1}.png` : '';
    if (this.hboxGrade) showStars(this.hboxGrade, grade);
  }
}
