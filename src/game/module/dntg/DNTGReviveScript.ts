import { GameConst } from '@/core/const/GameConst';
import type { LocationIds } from '@/core/const/LocationIds';
import { Node, node } from '@/engine';
import { checkAndPay } from '@/game/view/shortage';
import { ServiceCenter } from '@/services/ServiceCenter';
import { ReviveBase } from '../boss/ReviveBase';

export interface DNTGReviveArgs {
  /** Runs when the popup closes, by whatever means. */
  cb?: () => void;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.DaNaoTianGong.DNTGReviveView]: DNTGReviveArgs;
  }
}

/** In the havoc he pays to stay, or risks a floor. The screen closes the popup when he lives. */
export class DNTGReviveScript extends ReviveBase<DNTGReviveArgs> {
  imageReviveBtn0 = node(Node);

  override onEnable(): void {
    const { dntgService } = ServiceCenter;
    const cost = GameConst.tiangong_revive_cost;
    const stay = this.whileEnabled(() => dntgService.tiangongRelive(true));
    const { killerName = '', reliveTime = 0 } = dntgService.getTiangongInfo() ?? {};
    this.onClick(this.imageReviveBtn0, () => dntgService.tiangongRelive(false));
    this.onClick(this.imageReviveBtn, () => checkAndPay(cost, stay));
    this.show(killerName, cost.n);
    this.countTo(reliveTime);
  }

  override onDisable(): void {
    this.args.cb?.();
  }
}
