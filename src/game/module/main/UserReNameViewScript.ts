/*
 * Asks for a new name, shows whether it is free or what it costs, and has it checked before the
 * request goes out. The text check comes first and the materials after it. On success the window
 * closes through the rename event, not on sending.
 */
import { TimesId } from '@/core/const/TimesId';
import { PlayerServiceEvent } from '@/core/events/PlayerServiceEvent';
import { Tips } from '@/core/Tips';
import { Node, node } from '@/engine';
import { GameManager } from '@/game/GameManager';
import { AlertAnswer } from '@/game/view/AlertUtil';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { ignoresTap } from '@/game/view/shortage';
import { ServiceCenter } from '@/services/ServiceCenter';
import { MaterialCostScript } from '../material/MaterialCostScript';
import { InputDialog } from './InputDialog';

/** Gives the role another name: free the first time, for a price after that. */
export class UserReNameViewScript extends InputDialog {
  labelFree = node(Node);
  costLine = node(MaterialCostScript);

  override onAwake(): void {
    super.onAwake();
    this.listen(ServiceCenter.playerService, PlayerServiceEvent.PlayerReName, () => {
      Tips.shared.showTips('改名成功');
      this.close();
    });
  }

  override onEnable(): void {
    const [cost] = price();
    this.labelFree.visible = !cost;
    this.costLine.node.visible = Boolean(cost);
    if (cost) this.costLine.updateMaterial(cost);
  }

  protected async submit(nick: string): Promise<void> {
    if (ignoresTap(price())) return;
    // Without an SDK the answer is undefined, which lets the name pass; only an explicit false
    // refuses it.
    const accepted = await GameManager.getInstance().currentSDK?.checkString(nick);
    // The window may have been closed during the wait, and then nothing more is asked or sent.
    if (this.destroyed) return;
    if (accepted === false) {
      Tips.shared.showTips('名字中含有敏感字符！');
      return;
    }
    const rename = () => ServiceCenter.playerService.playerReName(nick);
    const handler = (answer: AlertAnswer) => answer === AlertAnswer.Ok && rename();
    // The price is worked out again here, since it may have changed during the wait.
    if (CommonViewUtil.verifyMaterialEnough(price(), true, { handler })) rename();
    else this.close();
  }
}

/** Empty while the free rename is left. */
function price() {
  if (ServiceCenter.timesService.getSubNumById(TimesId.Rename) > 0) return [];
  return ServiceCenter.cfgService.coreContainer.getTimesInfoById(TimesId.Rename)?.firstCost ?? [];
}
