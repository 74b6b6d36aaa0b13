/*
 * Fills a row of the score ranking: the base draws rank, name and score from what describe
 * returns, and the sect's name is added after it.
 */
import { Label, node } from '@/engine';
import type { msgJuezhanlingxiao } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';
import { type Standing, StandingRowBase } from './JZLXSignupSimpleItemScript';

export class JZLXScoreRankItemScript extends StandingRowBase<msgJuezhanlingxiao.CityScoreLeaderboard> {
  labelSectName = node(Label);

  override updateItem(): void {
    super.updateItem();
    this.labelSectName.text = this.data.sectName;
  }

  protected describe({ rank, nick, score }: msgJuezhanlingxiao.CityScoreLeaderboard): Standing {
    // The own row is recognised by its nick. The base then gives it another skin and colours its
    // rank and name.
    return { rank, name: nick, value: score, isOwn: nick === ServiceCenter.playerService.userInfo.nick };
  }
}
