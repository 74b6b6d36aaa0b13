import { LANG } from '@/core/text/LANG';
import { Image, Label, Node, node, nodes, optional, Script } from '@/engine';
import { type PartSet, SetStep } from '@/services/partset/PartSet';
import { playOnce } from '../../../kit/playOnce';
import { SetCellScript } from './SetCellScript';

export const levelText = (level: number) => LANG('general.lingxiao.level', level);

/** What the window is on: a tab, a part, and on the quench tab the piece itself (0) or one of its sub-parts. */
export interface SetChoice {
  step: SetStep;
  part: number;
  subPart: number;
}

/** The strip under the stage: the chosen piece, and beside it its next grade or the choice of its sub-parts. */
export class SetStripScript extends Script {
  /** This and the next two: now, and after an advance. */
  faces = nodes(SetCellScript, 2);
  labelHeading = nodes(Label, 2);
  labelDetail = nodes(Label, 2);
  boxAdvanced = node(Node);
  btnObtain = node(Node);
  boxEntries = optional(Node);
  entries = nodes(Node);
  imageEntry = nodes(Image);
  imageEntryMarker = nodes(Node);
  labelEntry = nodes(Label);
  effectEntry = nodes(Node);

  show(set: PartSet, { step, part, subPart }: SetChoice, heading: string): void {
    const rows = [set.row(part), step === SetStep.Advance ? set.nextRow(part) : undefined];
    rows.forEach((row, index) => {
      if (!row) return;
      this.faces[index].part = part;
      this.faces[index].showPiece(set, row.grade);
      this.labelHeading[index].text = index === 0 ? heading : row.name;
      this.labelDetail[index].text = LANG('general.lingxiao.quenchlv', row.refinemax);
    });
    this.boxAdvanced.visible = rows[1] !== undefined;
    this.btnObtain.visible = !set.pieceOn(part);
    if (this.boxEntries) this.boxEntries.visible = step === SetStep.Quench;
    if (step !== SetStep.Quench) return;
    const level = set.levelOf(part, subPart);
    const levels = set.costOf(step, part, subPart) ? [level, level + 1] : [level];
    this.labelDetail[0].text = levels.map(levelText).join(' → ');
    this.#showEntries(set, part, subPart);
  }

  playOpening(subPart: number, done: () => void): void {
    playOnce(this.effectEntry[subPart], done);
  }

  #showEntries(set: PartSet, part: number, chosen: number): void {
    this.entries.forEach((_, index) => {
      const isOpen = index === 0 || set.levelOf(part) >= set.subParts[index - 1].activate;
      if (index === 0) this.imageEntry[0].skin = this.faces[0].item.icon.skin;
      this.imageEntry[index].grey = !isOpen;
      this.imageEntryMarker[index].visible = index === chosen;
      this.labelEntry[index].text = isOpen ? levelText(set.levelOf(part, index)) : '';
    });
  }
}
