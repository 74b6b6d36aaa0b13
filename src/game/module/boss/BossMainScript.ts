/*
 * Queries two services before the window is shown, then opens the wanted tab and has its page fill
 * itself. The guide reaches the button of a cell through a table of tab and cell, and the tab
 * buttons and the close button by their index.
 */
import { BossType } from '@/core/const/contest/boss';
import { LocationIds } from '@/core/const/LocationIds';
import { type Node, node } from '@/engine';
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

/** The guide's nodes that are the button of a page's cell. */
const CELL_BUTTONS: Partial<Record<number, [tab: BossType, cell: number]>> = {
  4: [BossType.VipBoss, 0],
  5: [BossType.VipBoss, 1],
  6: [BossType.WorldBoss, 0],
  7: [BossType.ShenYuBoss, 0],
  9: [BossType.MingYuBoss, 0],
};

/** All bosses, a kind to a tab. */
export class BossMainScript extends ViewScriptBase<BossMainArgs> {
  tabs = node(TabsScript);

  protected override async prepare(): Promise<boolean> {
    const { bossService, sectBossService } = ServiceCenter;
    const answers = await Promise.all([bossService.vipbossQuery(), sectBossService.sectbossQuery()]);
    return answers.every(Boolean);
  }

  override onEnable(): void {
    // Running this again for the same page is harmless, as updateView fills a page only once.
    this.tabs.open(this.args.tab, () => this.tabs.page(BossPageBase)?.updateView());
  }

  override getGuideNode(index: number): Node | undefined {
    const [tab, cell = 0] = CELL_BUTTONS[index] ?? [];
    if (tab === undefined) return super.getGuideNode(index);
    const page = this.tabs.page(BossPageBase, tab);
    // A page that was not shown yet is still unfilled, so it is filled before its button is asked
    // for: index 5 leads to cell 1 of the VipBoss page.
    page?.updateView();
    return page?.getGuideNode(cell);
  }

  protected override guideNodes() {
    return { ...this.tabs.buttons.slice(0, BossType.SectBoss), 8: this.btnClose };
  }
}
