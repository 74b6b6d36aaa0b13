import type { Containers } from '@/config/Containers';
import type { ItemRef } from '@/core/const/items';

/** What can be claimed once for a stage that is passed: the spoils of one more of its idle fights. */
export function stageAward({ copyContainer, recoveryContainer }: Containers, stageId: number): ItemRef[] {
  return (
    recoveryContainer.getRewardDefine(copyContainer.getStroyStateDefine(stageId)?.cfgData.reward)?.reward ??
    []
  );
}
