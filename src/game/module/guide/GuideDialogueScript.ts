import { LANG } from '@/core/text/LANG';
import { Label, node } from '@/engine';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';

/** One line of advice from the guide. */
export class GuideDialogueScript extends ViewScriptBase {
  labDes = node(Label);

  override onEnable(): void {
    this.labDes.text = LANG('xsyd.qrdldh');
  }
}
