/*
 * Shows the damage ranking of one boss together with the figures of the player's own sect. The
 * ranking is requested in prepare, while the own figures are read from records the service already
 * holds.
 */
import type { LocationIds } from '@/core/const/LocationIds';
import { NumberUtil } from '@/core/util/NumberUtil';
import { Label, node } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import type { msgSectboss } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Boss.SectBossHurtRankView]: { bossId: number };
  }
}

/** All sects by their damage to one boss. */
export class SectBossHurtRankScript extends ViewScriptBase<{ bossId: number }> {
  list = node(CustomListScript<msgSectboss.LeaderBoard>);
  labelJoin = node(Label);
  labelHurt = node(Label);

  /**
   * Set in prepare and read in onEnable, which counts on it being there.
   */
  #reply: msgSectboss.SCSectbossLeadboard | undefined;

  protected override async prepare({ bossId }: { bossId: number }): Promise<boolean> {
    this.#reply = await ServiceCenter.sectBossService.sectbossLeadboard(bossId);
    // Without a reply the answer is false, so onEnable never meets an empty ranking.
    return this.#reply !== undefined;
  }

  override onEnable(): void {
    const own = ServiceCenter.sectBossService.getSectBossInfo().getSectInfoByBossId(this.args.bossId);
    this.list.setParam(this.#reply!.leaderBoard);
    // A sect with no record for this boss gets 0 here and for its damage.
    this.labelJoin.text = own?.joinNum ?? 0;
    this.labelHurt.text = NumberUtil.num2Str(own?.hurt ?? 0);
  }
}
