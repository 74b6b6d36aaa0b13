/*
 * Shows how far one entry of the cost has been filled, purely from the values passed to show.
 */
import { qualityFrame } from '@/config/rows/paths';
import type { PetEquipDefine } from '@/config/rows/pet';
import { onPaper } from '@/core/const/palette';
import { Image, Label, Node, node, Script } from '@/engine';

interface AdvanceSlot {
  /** None where any piece of the quality will do and none is chosen. */
  piece?: PetEquipDefine;
  qual: number;
  chosen: number;
  needed: number;
  candidates: number;
}

/** One entry of an advance's cost. */
export class AdvanceSlotScript extends Script {
  imageFodder = node(Image);
  imageFodderFrame = node(Image);
  labelChosen = node(Label);
  imageEnough = node(Node);

  show({ piece, qual, chosen, needed, candidates }: AdvanceSlot): void {
    // With 1 chosen of 2 needed and 3 candidates, the icon is grey, the label reads 1/2 in the bad
    // colour and imageEnough appears. Once 2 are chosen, the icon has its colours and imageEnough
    // goes, however many candidates remain.
    const isShort = chosen < needed;
    this.imageFodder.skin = piece?.iconPath ?? 'atlas/pet/tb_eq_any.png';
    this.imageFodder.grey = isShort;
    this.imageFodderFrame.skin = qualityFrame(qual);
    this.labelChosen.text = `${chosen}/${needed}`;
    this.labelChosen.color = isShort ? onPaper.bad : onPaper.good;
    this.imageEnough.visible = isShort && candidates >= needed;
  }
}
