/*
 * Draws the bonds of the open tab and the summed power of the ids that the hero service lists. A
 * change of tab and the activation event run the same draw, which reads everything anew from the
 * services, so the open tab is the state that decides the list.
 */
import type { JiBanDefine } from '@/config/rows/hero';
import { HeroServiceEvents } from '@/core/events/lineup/HeroServiceEvents';
import { Digits, node } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { ServiceCenter } from '@/services/ServiceCenter';
import { TabsScript } from '../kit/TabsScript';

/** The bonds of one label, and the power of all that are active. */
export class PartnerJibanViewScript extends ViewScriptBase {
  tabs = node(TabsScript);
  bonds = node(CustomListScript<JiBanDefine>);
  fontPower = node(Digits);

  override onEnable(): void {
    this.listen(ServiceCenter.heroService, HeroServiceEvents.HeroJibanActiviteEvent, this.#draw);
    // A change of tab starts the list at its top; a draw after an activation does not ask for
    // that.
    this.tabs.open(0, () => {
      this.#draw();
      this.bonds.scrollToItem(0);
    });
  }

  #draw(): void {
    const { cfgService, heroService } = ServiceCenter;
    const { materialContainer: rows } = cfgService;
    const statusOf = (bond: JiBanDefine) => heroService.getJibanStatus(bond.cfgData.id);
    // Tabs count from 0 and labels from 1, so tab 0 lists label 1. The highest status comes first.
    this.bonds.setParam(
      rows.getHeroJibanDefinesByLabel(this.tabs.index + 1).sort((a, b) => statusOf(b) - statusOf(a)),
    );
    // An id without a row adds 0.
    this.fontPower.value = heroService
      .getJibanIds()
      .reduce((sum, id) => sum + (rows.getHeroJibanDefine(id)?.power ?? 0), 0);
  }
}
