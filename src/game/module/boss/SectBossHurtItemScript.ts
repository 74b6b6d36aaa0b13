/*
 * Draws one row of the damage ranking of a sect boss. The base gets its texts from describe, and
 * updateItem adds the join count and the colour.
 */
import { onPaper } from '@/core/const/palette';
import { LANG } from '@/core/text/LANG';
import { NumberUtil } from '@/core/util/NumberUtil';
import { Label, node } from '@/engine';
import type { msgSectboss } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';
import { type Ranked, RankRowBase } from '../kit/RankRowBase';

/** A sect in the ranking of a sect boss; the player's own is green. */
export class SectBossHurtItemScript extends RankRowBase<msgSectboss.LeaderBoard> {
  labelJoin = node(Label);

  protected describe({ rank, nick, hurt }: msgSectboss.LeaderBoard): Ranked {
    return { rank, name: nick, value: NumberUtil.num2Str(hurt) };
  }

  override updateItem(): void {
    super.updateItem();
    // Sects are matched by name. For a player without a sect the right side is undefined.
    const isOwn = this.data.nick === ServiceCenter.sectService.getUserSectInfo().sect?.sectName;
    this.labelJoin.text = LANG('common.numberdes', this.data.joinNum);
    // Both cases set a colour, or a reused row would keep the last one.
    for (const label of [this.labelRank, this.labelName]) label.color = isOwn ? onPaper.good : onPaper.text;
  }
}
