import { GameConst } from '@/core/const/GameConst';
import { LocationIds } from '@/core/const/LocationIds';
import { PlayerServiceEvent } from '@/core/events/PlayerServiceEvent';
import { LANG } from '@/core/text/LANG';
import { Button, type Node, node, RichText } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { ServiceCenter } from '@/services/ServiceCenter';

/** The immortal offers his card: from the task that leads to him on, and only to who has no VIP level yet. */
export class VipTalkView extends ViewScriptBase {
  htmlTalk = node(RichText);
  btnTake = node(Button);

  protected override prepare(): boolean {
    const { playerService, taskService } = ServiceCenter;
    return playerService.userInfo.vip === 0 && taskService.hasTaskAcitivited(GameConst.XSYD_smxr);
  }

  override onAwake(): void {
    this.htmlTalk.text = LANG('vip.immortal');
    this.btnTake.caption = LANG('vip.get');
    this.onClick(this.btnTake, () => {
      LocationUtil.shared.showLocationView(LocationIds.Vip.VipActivateView);
      this.close();
    });
  }

  /** A second tap on him may have opened it anew before the card was activated. */
  override onEnable(): void {
    const { playerService } = ServiceCenter;
    this.listen(playerService, PlayerServiceEvent.PropertyChange, () => {
      if (playerService.userInfo.vip > 0) this.close();
    });
  }

  override getGuideNode(): Node {
    return this.btnTake;
  }
}
