/*
 * Describes a row of the feast's draw log by looking up the turntable slot that the entry names.
 * An id without a slot gives an empty prize in colour 0 rather than an error.
 */
import { ColorConfig } from '@/core/const/ColorConfig';
import type { msgActivity } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';
import { LogItemBase, nameAndCount } from '../draws/LogItemBase';

const NAME_COLOR = 43;

export class Act35LogItemScript extends LogItemBase {
  protected describe({ turntableId }: msgActivity.DrawLog) {
    const slot = ServiceCenter.cfgService.activityContainer.getAct35TurntableDefine(turntableId);
    return {
      prize: slot?.reward ? nameAndCount(slot.reward) : '',
      prizeColor: ColorConfig.getColor(slot?.cfgData.color ?? 0),
      nameColor: ColorConfig.getColor(NAME_COLOR),
    };
  }
}
