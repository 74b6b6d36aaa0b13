/*
 * Adds the runs left and the offer of a card to the common copy tab. The figures are written at
 * each refresh and again when the times service reports a change, so an open tab does not have to
 * be chosen anew to be current.
 */
import { CopyPreview } from '@/core/const/adventure/copy';
import { RuleTipsId } from '@/core/const/battle/battle';
import { LocationIds } from '@/core/const/LocationIds';
import { TimesServiceEvents } from '@/core/events/TimesServiceEvents';
import { Label, Node, node } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { CopyEntryBase } from './CopyEntryBase';

/** The way into the dragon palace, with the runs left today. */
export class TreasureEntryScript extends CopyEntryBase {
  labelTimes = node(Label);
  labelBought = node(Node);
  btnBuy = node(Node);

  protected readonly copy = {
    ruleId: RuleTipsId.Treasure,
    preview: CopyPreview.Treasure,
    mapScreen: LocationIds.Treasure.TreasureMapUIView,
  };

  override onAwake(): void {
    // The base wires the challenge button here; without this call a tap on it would do nothing.
    super.onAwake();
    this.onClick(this.btnBuy, () =>
      LocationUtil.shared.showLocationView(LocationIds.Zhizun.ZhizunCardMainView),
    );
    this.listen(ServiceCenter.timesService, TimesServiceEvents.RefreshTimes, this.#showRuns);
  }

  override refreshView(): void {
    super.refreshView();
    this.#showRuns();
  }

  #showRuns(): void {
    this.labelTimes.text = ServiceCenter.treasureService.runsLeft;
    this.labelBought.visible = ServiceCenter.playerService.userInfo.hasZhiZun();
    // Taken as the opposite of the mark above, so the two are not shown together.
    this.btnBuy.visible = !this.labelBought.visible;
  }
}
