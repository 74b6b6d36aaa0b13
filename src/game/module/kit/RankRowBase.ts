import { onPaper } from '@/core/const/palette';
import { LANG } from '@/core/text/LANG';
import { Image, Label, node, optional } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import { ROW_SKINS } from './claims';

export interface Ranked {
  /** From 1; less is no place at all. */
  rank: number;
  name: string;
  /** Under the name: level, sect. */
  note?: string;
  /** What the value is, above it. */
  caption?: string;
  value: string | number;
  /** The picture of a row that has a `head`. */
  head?: string;
}

const MEDALS = 3;

/** Red, purple and blue for the first three. */
export const PODIUM_COLOURS = [onPaper.bad, onPaper.quality[4], onPaper.name];

/** The picture of a rank; empty for one without a medal. */
export const medalOf = (rank: number) => (rank >= 1 && rank <= MEDALS ? `atlas/jjc/tb_rank${rank}.png` : '');

/** The ground of a row: gold, silver and bronze under the medals. */
export const rowOf = (rank: number) => (medalOf(rank) ? `atlas/common/p9g_ph${rank}.png` : ROW_SKINS.open);

/** The script of a `RankRow`. The player's own row under a list is fed with `setParam`, as the list feeds the others. */
export abstract class RankRowBase<Data> extends ListItemBase<Data> {
  imageRow = node(Image);
  imageRank = node(Image);
  labelRank = node(Label);
  imageHead = optional(Image);
  labelName = node(Label);
  labelNote = node(Label);
  labelCaption = node(Label);
  labelValue = node(Label);

  protected abstract describe(data: Data): Ranked;

  override updateItem(): void {
    const { rank, name, note = '', caption = '', value, head } = this.describe(this.data);
    const hasMedal = medalOf(rank) !== '';
    this.imageRow.skin = rowOf(rank);
    this.imageRank.skin = medalOf(rank);
    this.labelRank.visible = !hasMedal;
    this.labelRank.text = rank >= 1 ? rank : LANG('common.unranked');
    if (this.imageHead) this.imageHead.skin = head;
    this.labelName.text = name;
    this.labelName.centerY = note ? -16 : 0;
    this.labelNote.text = note;
    this.labelCaption.text = caption;
    this.labelValue.text = value;
    this.labelValue.centerY = caption ? 14 : 0;
  }
}
