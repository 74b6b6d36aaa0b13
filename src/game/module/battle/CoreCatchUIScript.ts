/*
 * Asks the service for a capture, has the scene play it and shows what came of it. The battle
 * fetched in `prepare` is kept in `#battle` until `onEnable` passes it on, and the scene's result
 * returns through `#onEnd`. Only after the outcome popup has been dealt with does the view close
 * itself.
 */
import { BattleResult, GetHeroViewType } from '@/core/const/battle/battle';
import { MaterialType } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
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
    this.#battle = (await ServiceCenter.mainCopyService.catchHero(Number(uid)))?.battle;
    // No reply and a reply without a battle both give false, so `onEnable` may rely on `#battle`
    // being set.
    return this.#battle !== undefined;
  }

  override onEnable(): void {
    LocationUtil.shared.removeLocationView(Equip.EquipQuickPutOnView);
    void this.openScene(Battle.CatchMain, {
      battle: this.#battle!,
      endHandler: result => this.#onEnd(result),
    });
  }

  override onDisable(): void {
    super.onDisable();
    EquipQuickPutOnChecker.getInstance().delayCheckEquips();
    GiftQuickUseChecker.getInstance().delayCheckGift();
  }

  async #onEnd(result: BattleResult | undefined): Promise<void> {
    // An undefined result means the player gave up or ran out of time without enough nets: the
    // service isn't told of an end, and no popup appears.
    if (result !== undefined) {
      // Sent for a win and a loss alike. Only a win waits for the reply, because the hero's id
      // comes from its first award.
      const reply = ServiceCenter.mainCopyService.catchEnd();
      if (result !== BattleResult.Win) await this.#showOutcome(undefined);
      else if (await this.whileEnabled(reply)) await this.#showOutcome((await reply)?.awards[0]?.id);
    }
    this.close();
  }

  #showOutcome(heroId: number | undefined): Promise<boolean> {
    const locations = LocationUtil.shared;
    // Without an id `hero` is falsy, which selects the failure popup below.
    const hero = heroId && { type: GetHeroViewType.ZhuBuChengGong, heroId, itemType: MaterialType.Hero };
    return this.whileEnabled(
      hero ? locations.visit(Common.CommonGetHeroView, hero) : locations.visit(Battle.CoreCatchFailView),
    );
  }
}
