import type { FieldBossDefine } from '@/config/rows/boss';
import { BossType } from '@/core/const/contest/boss';
import { LocationIds } from '@/core/const/LocationIds';
import { node } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { ServiceCenter } from '@/services/ServiceCenter';

export interface ReminderListArgs {
  bossType: BossType;
  /** The series, for shenyu bosses. */
  shenyuBossType?: number;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Boss.WorldBossReviveView]: ReminderListArgs;
  }
}

/** The bosses of a kind or series, for the player to tick those he wants to be reminded of. */
export class WorldBossReviveScript extends ViewScriptBase<ReminderListArgs> {
  tipsListNode = node(CustomListScript<FieldBossDefine>);

  override onEnable(): void {
    this.tipsListNode.setParam([...this.#rows]);
  }

  get #rows(): FieldBossDefine[] {
    const { bossContainer } = ServiceCenter.cfgService;
    const { bossType, shenyuBossType = 0 } = this.args;
    if (bossType === BossType.WorldBoss) return bossContainer.getWorldBossArr();
    if (bossType === BossType.MingYuBoss) return bossContainer.getMingyuBossArr();
    return bossContainer.getShenyuBossArrById(shenyuBossType) ?? [];
  }
}
