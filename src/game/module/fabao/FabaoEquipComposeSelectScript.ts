import type { LocationIds } from '@/core/const/LocationIds';
import { Node, node } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';

interface ComposeSelectArgs {
  /** The candidates. */
  eUids: readonly number[];
  selectNum: number;
  selectUids: readonly number[];
  cb(uids: number[]): void;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.General.FabaoEquipComposeSelectView]: ComposeSelectArgs;
  }
}

/** Picks the pieces for one entry of a compose price. */
export class FabaoEquipComposeSelectScript extends ViewScriptBase<ComposeSelectArgs> {
  candidates = node(CustomListScript<number>);
  btnOk = node(Node);

  override onEnable(): void {
    const { eUids, selectNum, selectUids, cb } = this.args;
    this.candidates.setParam(eUids);
    this.candidates.setSelectMax(selectNum);
    for (const [index, uid] of eUids.entries())
      if (selectUids.includes(uid)) this.candidates.selectItem(index, false);
    this.onClick(this.btnOk, () => {
      cb(this.candidates.getSelectedDatas());
      this.close();
    });
  }
}
