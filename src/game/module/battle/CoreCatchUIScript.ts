import { BattleResult, GetHeroViewType } from '@/core/const/battle/battle';
import { LocationIds } from '@/core/const/LocationIds';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { followUp } from '@/game/view/followUp';
import { LocationUtil } from '@/game/view/LocationUtil';
import type { msgBattle } from '@/generated/messages';
import { GiftQuickUseChecker } from '@/services/bag/GiftQuickUseChecker';
import { EquipQuickPutOnChecker } from '@/services/equip/EquipQuickPutOnChecker';
import { ServiceCenter } from '@/services/ServiceCenter';
import { BattleEntryBase } from './BattleEntryBase';

export interface CoreCatchArgs {
  /** Of the NPC on the story map. */
  uid: number | string;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Battle.CoreCatchUI]: CoreCatchArgs;
  }
}

const { Battle, Common, Equip } = LocationIds;

/** The capture of a hero that stands on the story map, from the request to the popup with the outcome. */
export class CoreCatchUIScript extends BattleEntryBase<CoreCatchArgs> {
  #battle: msgBattle.Battle | undefined;

  protected override async prepare({ uid }: CoreCatchArgs): Promise<boolean> {
    this.#battle = await new Promise(resolve =>
      ServiceCenter.mainCopyService.catchHero(
        Number(uid),
        ({ battle }) => resolve(battle),
        () => resolve(undefined),
      ),
    );
    return this.#battle !== undefined;
  }

  override onEnable(): void {
    LocationUtil.shared.removeLocationView(Equip.EquipQuickPutOnView);
    this.openScene(Battle.CatchMain, { battle: this.#battle!, endHandler: result => this.#onEnd(result) });
  }

  override onDisable(): void {
    super.onDisable();
    EquipQuickPutOnChecker.getInstance().delayCheckEquips();
    GiftQuickUseChecker.getInstance().delayCheckGift();
  }

  #onEnd(result: BattleResult | undefined): void {
    const story = ServiceCenter.mainCopyService;
    if (result === undefined) {
      this.close();
    } else if (result === BattleResult.Win) {
      story.catchEnd(
        this.whileEnabled(({ awards }) => this.#showOutcome(awards[0]?.id)),
        this.whileEnabled(() => this.close()),
      );
    } else {
      story.catchEnd();
      this.#showOutcome(undefined);
    }
  }

  #showOutcome(heroId: number | undefined): void {
    const popup = heroId ? Common.CommonGetHeroView : Battle.CoreCatchFailView;
    const close = followUp(this, popup, () => this.close());
    if (heroId) CommonViewUtil.showCommonGetHeroView(GetHeroViewType.ZhuBuChengGong, heroId, close);
    else LocationUtil.shared.showLocationView(Battle.CoreCatchFailView, { cb: close });
  }
}
