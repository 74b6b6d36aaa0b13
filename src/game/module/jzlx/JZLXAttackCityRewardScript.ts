import type { LocationIds } from '@/core/const/LocationIds';
import { FormatUtil } from '@/core/text/FormatUtil';
import { Label, node } from '@/engine';
import type { msgJuezhanlingxiao } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';
import { countDown } from '../common/countDown';
import { type NoticeResultArgs, NoticeResultBase } from '../common/NoticeResultBase';
import { MaterialListScript } from '../material/MaterialListScript';

export interface CaptureArgs extends NoticeResultArgs {
  cityWarData: msgJuezhanlingxiao.SCJuezhanlingxiaoCityWarEnd;
  /** The button's words, with "{p0}" for the seconds. */
  label: string;
  /** Without them it waits for the button. */
  second?: number;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.JZLX.JZLXAttackCityRewardView]: CaptureArgs;
    [LocationIds.JZLX.JZLXAttackCitySectRewardView]: CaptureArgs;
  }
}

/** The end of a won city battle. */
export class JZLXAttackCityRewardScript extends NoticeResultBase<CaptureArgs> {
  labCityName = node(Label);
  labSectName = node(Label);
  labUserScore = node(Label);
  labUserRank = node(Label);
  rewards = node(MaterialListScript);
  labelBtn = node(Label);

  override onEnable(): void {
    super.onEnable();
    const { cityWarData: end, label, second } = this.args;
    this.labCityName.text =
      ServiceCenter.cfgService.jzlxContainer.getCityDefine(end.cityId)?.cfgData.name ?? '';
    this.labSectName.text = end.sectName;
    this.labUserScore.text = end.score;
    this.labUserRank.text = end.rank;
    this.rewards.updataMaterials(end.awards);
    this.labelBtn.text = label;
    if (!second) return;
    countDown(this, {
      from: second,
      show: seconds => {
        this.labelBtn.text = FormatUtil.replace(label, seconds);
      },
      end: () => this.close(),
    });
  }
}
