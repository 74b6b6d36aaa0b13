/*
 * Shows a reminder for one boss with its icon and name, a button to go there and one to close it.
 * The boss on show is kept in this.args: a refresh event replaces it while the view is up, and the
 * row, the jump and the dismissal all read it from there.
 */
import { BossType } from '@/core/const/contest/boss';
import { LocationIds } from '@/core/const/LocationIds';
import { BossServiceEvents, type WhichBoss } from '@/core/events/contest/BossServiceEvents';
import { LANG } from '@/core/text/LANG';
import { Image, Label, Node, node } from '@/engine';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { BossUtil } from '@/services/boss/BossUtil';
import { ServiceCenter } from '@/services/ServiceCenter';

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Boss.BossTipsView]: WhichBoss;
  }
}

/** Reminds the player, on the main screens, of a boss that he has ticked. */
export class BossTipsScript extends ViewScriptBase<WhichBoss> {
  bossIcon = node(Image);
  bossName = node(Label);
  battleButton = node(Node);
  closeImage = node(Node);

  override onEnable(): void {
    this.onClick(this.closeImage, this.#dismiss);
    this.onClick(this.battleButton, this.#challenge);
    this.listen(ServiceCenter.bossService, BossServiceEvents.BossTipsRefreshEvent, ({ data }) =>
      this.#show(data),
    );
    this.#show(this.args);
  }

  /**
   * Looked up at each use, so it follows this.args. It is undefined for a boss without a row,
   * which the users below allow for.
   */
  get #row() {
    return ServiceCenter.cfgService.bossContainer.getBossInfoById(this.args.bossType, this.args.bossId);
  }

  #show(boss: WhichBoss): void {
    // This must come before the drawing, because #row reads this.args and not the parameter.
    this.args = boss;
    this.bossIcon.skin = this.#row?.iconPath;
    // A shenyu boss goes by the name of its series, found through the row's type; the others get a
    // fixed text for their kind.
    this.bossName.text =
      boss.bossType === BossType.ShenYuBoss
        ? (ServiceCenter.cfgService.bossContainer.getShenyuBossSeriesInfoById(this.#row?.type)?.cfgData
            .name ?? '')
        : LANG(boss.bossType === BossType.WorldBoss ? 'boss.bosstypedes1' : 'boss.bosstypedes2');
  }

  #dismiss(): void {
    BossUtil.removeBossTipsView(this.args.bossType, this.#row?.type);
  }

  #challenge(): void {
    // When the way is barred the reminder stays up, so the player can try again.
    if (!this.#row || !CommonViewUtil.isCanEnterBattle()) return;
    const { BossMainView, BossShenyuMainView } = LocationIds.Boss;
    const tab = this.args.bossType;
    // The shenyu page is opened by series id, the main page by a tab that equals the boss type.
    if (tab === BossType.ShenYuBoss)
      LocationUtil.shared.showLocationView(BossShenyuMainView, { id: this.#row.type });
    else LocationUtil.shared.showLocationView(BossMainView, { tab });
    this.#dismiss();
  }
}
