/*
 * Shows how a won battle for a city ended: the city, the sect that took it, the player's own score
 * and rank, and the awards. All of it but the city's name comes from the end message in the args;
 * the name is looked up by the city's id. The window's button carries a countdown.
 */
import type { LocationIds } from '@/core/const/LocationIds';
import { Label, node } from '@/engine';
import type { msgJuezhanlingxiao } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';
import { type NoticeResultArgs, NoticeResultBase } from '../common/NoticeResultBase';
import { type ButtonWords, countOnButton } from '../kit/countDown';
import { MaterialListScript } from '../material/MaterialListScript';

export interface CaptureArgs extends NoticeResultArgs, ButtonWords {
  cityWarData: msgJuezhanlingxiao.SCJuezhanlingxiaoCityWarEnd;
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
    const end = this.args.cityWarData;
    // A city without a row in the tables gets an empty name.
    this.labCityName.text =
      ServiceCenter.cfgService.jzlxContainer.getCityDefine(end.cityId)?.cfgData.name ?? '';
    this.labSectName.text = end.sectName;
    this.labUserScore.text = end.score;
    this.labUserRank.text = end.rank;
    this.rewards.updataMaterials(end.awards);
    // The args hold the button's words too, so they are passed on whole; the callback closes the
    // window.
    countOnButton(this, this.labelBtn, this.args, () => this.close());
  }
}
