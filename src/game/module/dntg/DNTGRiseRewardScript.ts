/*
 * Shows the floor the player has risen to, with its reward and a countdown that closes the window.
 * The floor comes from the service through `ownFloor`, while the seconds and the callback come
 * from the opener. The countdown's end calls `close`, and the callback waits for `onDisable`.
 */
import type { LocationIds } from '@/core/const/LocationIds';
import { LANG } from '@/core/text/LANG';
import { Label, Node, node } from '@/engine';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { ServiceCenter } from '@/services/ServiceCenter';
import { countDown } from '../kit/countDown';
import { MaterialListScript } from '../material/MaterialListScript';
import { floorRow, numeralOf, ownFloor } from './floors';

export interface RiseArgs {
  second: number;
  /** Runs when the popup closes, by whatever means. */
  cb?: () => void;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.DaNaoTianGong.DNTGRiseRewardView]: RiseArgs;
  }
}

/** The first arrival on a floor, and what it pays. */
export class DNTGRiseRewardScript extends ViewScriptBase<RiseArgs> {
  labelFloor = node(Label);
  boxReward = node(Node);
  labelRiseDes = node(Label);
  materialList = node(MaterialListScript);
  labelSubTime = node(Label);

  protected override prepare(): boolean {
    // Refuses floor 1 and also 0, which stands for no floor. A pass also proves that the info
    // exists, which `onEnable` asserts.
    return ownFloor() > 1;
  }

  override onEnable(): void {
    const floor = ownFloor();
    this.labelFloor.text = LANG('tiangong.risedes', numeralOf(floor));
    // A return to the floor hides the reward box, though its list is still filled below.
    this.boxReward.visible = ServiceCenter.dntgService.getTiangongInfo()!.isFirstEnter;
    this.labelRiseDes.text = LANG('tiangong.riserewarddes', numeralOf(floor));
    this.materialList.updateReward(floorRow(floor).reward!);
    const show = (seconds: number) => {
      this.labelSubTime.text = LANG('tiangong.riserewardtime', seconds);
    };
    countDown(this, { from: this.args.second, show, end: () => this.close() });
  }

  override onDisable(): void {
    this.args.cb?.();
  }
}
