import { LANG } from '@/core/text/LANG';
import { type Label, Script } from '@/engine';

export interface FieldRank {
  rank: number;
  nick: string;
  hurt: number;
}

/** The kit's `FieldRanks`: the first few of a field, and the player's own lines. */
export class FieldRanksScript extends Script {
  playerNameLabels: Label[] = [];
  playerHurtLabels: Label[] = [];
  ownLabels: Label[] = [];

  /** The entries may come in any order. */
  show(
    entries: readonly FieldRank[],
    format: (hurt: number) => string,
    own: readonly (string | number)[] = [],
  ): void {
    const sorted = entries.toSorted((a, b) => a.rank - b.rank);
    this.playerNameLabels.forEach((label, place) => {
      label.text = sorted[place]?.nick ?? LANG('common.wzxwyd');
      this.playerHurtLabels[place].text = format(sorted[place]?.hurt ?? 0);
    });
    this.ownLabels.forEach((label, line) => {
      label.text = own[line] ?? '';
    });
  }
}
