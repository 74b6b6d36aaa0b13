import type { UserHeadDefine } from '@/config/rows/user';
import { Tips } from '@/core/Tips';
import { Node, node } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { ServiceCenter } from '@/services/ServiceCenter';
import { offeredHeads } from './heads';

/** Lets the player pick another head picture. */
export class UserHeadChangeViewScript extends ViewScriptBase {
  headList = node(CustomListScript<UserHeadDefine>);
  btnSave = node(Node);

  override onAwake(): void {
    this.onClick(this.btnSave, this.#save);
  }

  override onEnable(): void {
    this.headList.setParam(offeredHeads());
  }

  #save(): void {
    const [head] = this.headList.getSelectedDatas();
    if (!head) {
      Tips.shared.showTips('请选择一个新头像');
      return;
    }
    ServiceCenter.playerService.playerChangeHead(head.cfgData.id);
    this.close();
  }
}
