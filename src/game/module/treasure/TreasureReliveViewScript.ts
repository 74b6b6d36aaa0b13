/*
 * Lists the fallen units of the current run and sends the picked one to be revived. Enabling the
 * window reads the service once, to choose between the list and the empty notice and to set the
 * button. A tap then passes on the list index and closes the window.
 */
import { Button, Label, Node, node } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import type { msgLonggong } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';

/** Who has fallen in this run; one of them can be brought back. */
export class TreasureReliveViewScript extends ViewScriptBase {
  boxRelive = node(Node);
  boxNobody = node(Node);
  fallen = node(CustomListScript<msgLonggong.DeadUnit>);
  labelTimes = node(Label);
  btnRelive = node(Button);

  override onAwake(): void {
    this.onClick(this.btnRelive, this.#relive);
  }

  override onEnable(): void {
    const { treasureService } = ServiceCenter;
    const fallen = treasureService.getLonggongInfo()?.deadUnits ?? [];
    this.boxRelive.visible = fallen.length > 0;
    this.boxNobody.visible = fallen.length === 0;
    this.fallen.setParam(fallen);
    this.labelTimes.text = treasureService.revivesLeft;
    this.btnRelive.disabled = !treasureService.checkReliveRedBall();
    this.btnRelive.grey = this.btnRelive.disabled;
  }

  #relive(): void {
    const [index] = this.fallen.getSelectedIndexs();
    // Index 0 is a valid pick, so the test is against undefined, which an empty selection gives.
    if (index === undefined) return;
    ServiceCenter.treasureService.relive(index);
    this.close();
  }
}
