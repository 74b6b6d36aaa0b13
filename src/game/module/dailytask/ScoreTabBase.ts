/*
 * Draws the day's score and the track of reward boxes. The tabs built on it call this refreshView
 * first and then fill their own list.
 */
import { Label, node } from '@/engine';
import { ServiceCenter } from '@/services/ServiceCenter';
import { claimState } from '../kit/claims';
import { RewardTrackScript } from '../kit/RewardTrackScript';
import { DailyTaskTabBase } from './DailyTaskTabBase';

/** A tab that is headed by the day's points and their boxes. */
export class ScoreTabBase extends DailyTaskTabBase {
  labelScore = node(Label);
  track = node(RewardTrackScript);

  override refreshView(): void {
    const { dailyTaskService: service, cfgService } = ServiceCenter;
    // A box's id is also the score it needs: box 30 is reached at a dayScore of 30, not at 29.
    const chests = cfgService.dailyTaskContainer.dailyTaskBoxMap.values().map(({ id, reward }) => ({
      need: id,
      state: claimState(service.dayScore >= id, service.boxIdClaimes.includes(id)),
      reward,
      claim: () => service.dailyTaskBoxClaims(id),
    }));
    this.labelScore.text = service.dayScore;
    this.track.show(service.dayScore, chests);
  }
}
