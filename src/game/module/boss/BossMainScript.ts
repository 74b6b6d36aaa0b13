import { BossType } from '@/core/const/boss';
import { LocationIds } from '@/core/const/LocationIds';
import { node } from '@/engine';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { ServiceCenter } from '@/services/ServiceCenter';
import { TabsScript } from '../kit/TabsScript';
import { BossPageBase } from './BossPageBase';

export interface BossMainArgs {
  tab?: BossType;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Boss.BossMainView]: BossMainArgs;
  }
}

/** All bosses, a kind to a tab. */
export class BossMainScript extends ViewScriptBase<BossMainArgs> {
  tabs = node(TabsScript);

  protected override prepare(): Promise<boolean> {
    return new Promise(answer =>
      ServiceCenter.bossService.vipbossQuery(
        () => answer(true),
        () => answer(false),
      ),
    );
  }

  override onEnable(): void {
    this.tabs.open(this.args.tab, () => this.tabs.page(BossPageBase)?.updateView());
  }

  protected override guideNodes() {
    const challenge = (tab: BossType, cell = 0) => this.tabs.page(BossPageBase, tab)?.getGuideNode(cell);
    return {
      ...this.tabs.buttons.slice(0, BossType.SectBoss),
      4: challenge(BossType.VipBoss),
      5: challenge(BossType.VipBoss, 1),
      6: challenge(BossType.WorldBoss),
      7: challenge(BossType.ShenYuBoss),
      8: this.btnClose,
      9: challenge(BossType.MingYuBoss),
    };
  }
}
