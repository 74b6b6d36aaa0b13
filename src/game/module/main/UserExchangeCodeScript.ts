import { PlayerServiceEvent } from '@/core/events/PlayerServiceEvent';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { InputDialog } from './InputDialog';

const REWARD_SECONDS = 3;

/** Redeems a gift code. */
export class UserExchangeCodeScript extends InputDialog {
  override onAwake(): void {
    super.onAwake();
    this.listen(ServiceCenter.playerService, PlayerServiceEvent.PlayerActiviteRes, ({ data }) => {
      CommonViewUtil.showRewardPanel({
        materials: data.awards,
        showTime: REWARD_SECONDS,
        cb: () => this.close(),
      });
    });
  }

  protected submit(code: string): void {
    if (code) ServiceCenter.playerService.activiteCode(code);
  }
}
