/*
 * Turns a target of a race into a row with a reward and a button to claim it. `stateOfTarget` asks
 * the service for the state, and both the row and the list around it rely on that one answer.
 */
import type { CompetitionTargetDefine } from '@/config/rows/competition';
import { FormatUtil } from '@/core/text/FormatUtil';
import { LANG } from '@/core/text/LANG';
import { node, RichText } from '@/engine';
import { ServiceCenter } from '@/services/ServiceCenter';
import { type Claim, ClaimRowBase } from '../kit/ClaimRowBase';
import { type ClaimState, claimState } from '../kit/claims';
import { raceRow } from './races';

export function stateOfTarget({ id, compId }: CompetitionTargetDefine): ClaimState {
  const { competitionService } = ServiceCenter;
  return claimState(
    competitionService.canNowAimRewardGet(id, compId),
    competitionService.isGetedOrCannot(id, compId),
  );
}

/** A target, whose title is rich text. */
export class CompetitionRewardItem extends ClaimRowBase<CompetitionTargetDefine> {
  htmlAim = node(RichText);

  protected describe(target: CompetitionTargetDefine): Claim {
    return {
      title: '',
      reward: target.reward,
      state: stateOfTarget(target),
      claimCaption: LANG('zhizun.get'),
      // The state is asked for again at the click, as it may have changed since the row was drawn.
      // Unless it is `ready`, no request is sent.
      claim: () =>
        stateOfTarget(target) === 'ready' && ServiceCenter.competitionService.claimsCompetition(target.id),
    };
  }

  override updateItem(): void {
    super.updateItem();
    // The wording comes from the race and the number from the target, so all targets of a race
    // share one sentence.
    this.htmlAim.text = FormatUtil.replace(raceRow(this.data.compId).cfgData.des, this.data.value);
  }
}
