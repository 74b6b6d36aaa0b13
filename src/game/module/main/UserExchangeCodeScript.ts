import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { InputDialog } from './InputDialog';

const REWARD_SECONDS = 3;

/** Redeems a gift code. */
export class UserExchangeCodeScript extends InputDialog {
  /** What it brings is shown even if the player has closed the window by then. */
  protected async submit(code: string): Promise<void> {
    const reply = code && (await ServiceCenter.playerService.activiteCode(code));
    if (!reply) return;
    await CommonViewUtil.showRewardPanel({ materials: reply.awards, showTime: REWARD_SECONDS });
    if (!this.destroyed) this.close();
  }
}
