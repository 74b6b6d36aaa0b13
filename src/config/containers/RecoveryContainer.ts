import type { ItemRef } from '@/core/const/items';
import { CfgContainer } from '../CfgContainer';
import { byKey } from '../CfgTable';
import { FusionDefine, RecoveryDefine, RewardDefine } from '../rows/item';

/** Reward packages, and what taking items apart or fusing them gives. */
export class RecoveryContainer extends CfgContainer {
  readonly mRecoveryMap = this.table('cfgRecovery', RecoveryDefine);
  readonly getRecoveryDefine = byKey(this.mRecoveryMap);

  readonly mRewardMap = this.table('cfgReward', RewardDefine);
  readonly getRewardDefine = byKey(this.mRewardMap);

  readonly mFusionMap = this.table('cfgFusion', FusionDefine);
  readonly getFusionDefine = byKey(this.mFusionMap);

  /** What a reward package displays; nothing for a package that is missing or shows nothing. */
  getShownItems(rewardId: number | undefined): ItemRef[] {
    return this.getRewardDefine(rewardId)?.cfgData.show ?? [];
  }
}
