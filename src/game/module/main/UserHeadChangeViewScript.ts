/*
 * Lists the offered heads and, when the choice is confirmed, sends the selected one's id to the
 * player service and closes.
 */
import type { UserHeadDefine } from '@/config/rows/user';
import { Tips } from '@/core/Tips';
import { ServiceCenter } from '@/services/ServiceCenter';
import { ChoiceViewBase } from '../kit/ChoiceViewBase';
import { offeredHeads } from './heads';

/** Lets the player pick another head picture. */
export class UserHeadChangeViewScript extends ChoiceViewBase<UserHeadDefine> {
  override onEnable(): void {
    this.offer(offeredHeads());
  }

  protected confirm(): void {
    // With nothing selected head is undefined, and the window stays open for another try.
    const [head] = this.candidates.getSelectedDatas();
    if (!head) {
      Tips.shared.showTips('请选择一个新头像');
      return;
    }
    ServiceCenter.playerService.playerChangeHead(head.cfgData.id);
    this.close();
  }
}
