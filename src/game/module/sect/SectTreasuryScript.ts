import { node } from '@/engine';
import { ServiceCenter } from '@/services/ServiceCenter';
import { TabsScript } from '../kit/TabsScript';
import { SectViewBase } from './SectViewBase';

/** The treasury: the boxes that wait, and those that the player has handed out. */
export class SectTreasuryScript extends SectViewBase {
  tabs = node(TabsScript);

  protected override async prepare(): Promise<boolean> {
    return (await ServiceCenter.sectService.sectboxQuery()) !== undefined;
  }

  override onEnable(): void {
    this.tabs.open(0);
  }
}
