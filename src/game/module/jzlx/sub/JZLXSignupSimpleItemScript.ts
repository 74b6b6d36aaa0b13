import { onPaper } from '@/core/const/palette';
import { ROW_SKINS } from '../../kit/claims';
import { type Ranked, RankRowBase } from '../../kit/RankRowBase';

export interface Standing extends Ranked {
  /** The player, his sect or his server. */
  isOwn?: boolean;
}

/** A place in any of the war's rankings, with the own one marked. */
export abstract class StandingRowBase<Data> extends RankRowBase<Data> {
  protected abstract override describe(data: Data): Standing;

  override updateItem(): void {
    super.updateItem();
    const { isOwn } = this.describe(this.data);
    if (isOwn) this.imageRow.skin = ROW_SKINS.ready;
    for (const label of [this.labelRank, this.labelName]) label.color = isOwn ? onPaper.good : onPaper.text;
  }
}

/** The row of the sign-up, progress and fight rankings, whose windows word their records for it. */
export class JZLXSignupSimpleItemScript extends StandingRowBase<Standing> {
  protected describe(standing: Standing): Standing {
    return standing;
  }
}
