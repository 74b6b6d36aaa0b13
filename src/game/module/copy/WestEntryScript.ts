/*
 * Adds the progress through the stages and a countdown to the common copy tab. Both come from the
 * same record of the west service and are written at each refresh and whenever the records are
 * renewed.
 */
import { CopyPreview } from '@/core/const/adventure/copy';
import { RuleTipsId } from '@/core/const/battle/battle';
import { LocationIds } from '@/core/const/LocationIds';
import { Label, Node, node } from '@/engine';
import { ServiceEvents } from '@/services/ServiceBase';
import { ServiceCenter } from '@/services/ServiceCenter';
import { CountdownScript } from '../kit/CountdownScript';
import { CopyEntryBase } from './CopyEntryBase';

/** The way to the west, with the stages won and the time to their reset. */
export class WestEntryScript extends CopyEntryBase {
  labelProgress = node(Label);
  labelTime = node(CountdownScript);
  labelPassed = node(Node);

  protected readonly copy = {
    ruleId: RuleTipsId.West,
    preview: CopyPreview.West,
    mapScreen: LocationIds.West.WestMapUIView,
  };

  override onEnable(): void {
    this.listen(ServiceCenter.westService, ServiceEvents.RecordsRenewed, this.#showProgress);
  }

  override refreshView(): void {
    super.refreshView();
    this.#showProgress();
  }

  #showProgress(): void {
    const { id, isPass, endTime } = ServiceCenter.westService.westInfo;
    const stages = ServiceCenter.cfgService.copyContainer.getAllRewardDefines().length;
    // An unwon stage does not count itself: id 23 gives 22, while id 81 with isPass gives 81. The
    // floor keeps an id of 0 from showing as -1.
    this.labelProgress.text = `${isPass ? id : Math.max(0, id - 1)}/${stages}`;
    this.labelTime.until(endTime);
    this.labelPassed.visible = isPass;
    this.btnChallenge.visible = !isPass;
  }
}
