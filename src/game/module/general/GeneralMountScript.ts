/*
 * Fills the shared ride tab with the mount face and reports two of its taps to the guide.
 */
import { GuideTrigger } from '@/core/events/GuideTrigger';
import { GuideManager } from '@/services/guide/GuideManager';
import { RideTabBase } from './mount/RideTabBase';
import { MOUNT } from './mount/rideFaces';

/** The mount tab of the character window. */
export class GeneralMountScript extends RideTabBase {
  protected readonly face = MOUNT;

  protected override tapUpgrade(): void {
    super.tapUpgrade();
    GuideManager.getInstance().onTrigger(GuideTrigger.TriggerZuoqiShenJieClick);
  }

  protected override tapShow(): Promise<unknown> {
    GuideManager.getInstance().onTrigger(GuideTrigger.TriggerZuoqiHuanhuaClick);
    // Returned so that the caller can still wait for the base method; the trigger has gone out
    // before it starts.
    return super.tapShow();
  }
}
